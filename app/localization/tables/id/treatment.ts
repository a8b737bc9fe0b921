import type { treatment as base } from '../en/treatment';

export const treatment: typeof base = {
  Cant_wait_to_start_aftersales:
    'Tidak sabar untuk <1>memulai perawatan?</1> Terus pakai set aligner terakhir Anda, ya!',
  Cant_wait_to_start_refinements:
    'Tidak sabar untuk <1>memulai refinement?</1> Terus pakai set aligner terakhir Anda, ya!',
  LumSmartS2_BookAppointmentInstruction_more_information:
    'Tim Layanan Pelanggan kami akan membantu membuat janji temu dengan dokter gigi. Berikut informasi lebih lanjut tentang perkembangan Anda:',
  LumSmartS2_OthersInstruction:
    'Ada beberapa perkembangan pada kasus Anda yang ingin kami diskusikan. Kami akan menghubungi Anda dalam 48 jam. Sementara itu, terus pakai aligner Anda.',
  LumSmartS2_OthersInstruction_more_information:
    'Ada beberapa perkembangan pada kasus Anda yang ingin kami diskusikan. Kami akan menghubungi Anda dalam 48 jam. Sementara itu, terus pakai aligner Anda. Berikut informasi lebih lanjut tentang perkembangan Anda:',
  LumSmartS2_SwitchAligners_follow_instructions: 'Ikuti petunjuk berikut:',
  LumSmartS2_Switch_continue_to_next: 'Lanjut ke aligner berikutnya',
  LumSmartS2_Switch_wear_current_aligners: 'Pakai set aligner saat ini[ selama {0} hari lagi]',
  LumSmartS2_Switch_wear_current_aligners_singular:
    'Pakai set aligner saat ini selama {0} hari lagi',
  LumSmartS2_TMDashboard_book_appointment:
    'Tim Layanan Pelanggan kami akan membantu membuat janji temu dengan dokter gigi.',
  LumSmartS2_TMDashboard_current_aligners_instruction:
    'Anda perlu memakai aligner saat ini selama beberapa hari lagi. <1>Lihat selengkapnya</1>',
  LumSmartS2_TMDashboard_others:
    'Kami ingin mendiskusikan kasus Anda lebih lanjut. Kami akan segera menghubungi Anda! <1>Lihat selengkapnya</1>',
  LumSmartS2_TMDashboard_resubmit_photo_instruction:
    'Ada masalah dengan foto Anda. Unggah foto baru. <1>Lihat selengkapnya</1>',
  LumSmartS2_TMDashboard_switch_aligners_instruction:
    'Anda dapat melanjutkan ke set aligner berikutnya. <1>Ketuk untuk melihat petunjuk lengkap</1>',
  LumSmartS2_TMDashboard_wait_for_feedback:
    'Tetap pakai aligner Anda saat ini! Kami akan mengabari Anda dalam 1–2 hari kerja.',
  YourJourney_your_journey: 'Perjalanan Zazir',
  add_image: 'Tambah gambar',
  aligners: 'Aligner',
  as_we_review: 'Selagi kami meninjau foto Anda, terus pakai set aligner LumStage terakhir Anda.',
  ask_about_next_aligner: 'Tanyakan ke tim layanan pelanggan',
  ask_about_next_aligner_description:
    'Seharusnya {0} yang berikutnya, tetapi perawatan Anda kini tercatat di {1}. Tanyakan kepada tim layanan pelanggan kami sebelum memasang aligner lain.',
  before_switching_aligners:
    'Sebelum ganti aligner, lakukan tes benang gigi dan kirim foto Anda. <1>Baca selengkapnya</1>',
  bite_down: 'Gigit dengan gigi belakang secara alami, lalu tersenyum.',
  congrats_on_completion:
    'Selamat, perawatan Anda sudah selesai! Lihat betapa jauhnya perubahan senyum Anda.',
  dentist_review: 'Peninjauan dokter gigi',
  dont_reach_for_those_lumstage:
    'Jangan pakai aligner LumStage dulu, ya. Kami perlu melihat <1>senyum baru Anda!</1> ',
  face_forward: 'Hadap depan',
  faq: 'Tanya Jawab',
  from_previous_treatment: 'Dari perawatan sebelumnya',
  hours: 'jam',
  hours_cap: 'JAM',
  keep_wearing_your_aligners_for_now:
    'Terus pakai aligner Anda untuk saat ini! Lakukan <1>tes benang gigi</1>, jika belum.',
  looks_like_your: 'Sepertinya kiriman Anda belum selesai, <1>lengkapi sekarang.</1>',
  my_progress_small: 'Perkembangan saya',
  no_photos_available: 'Tidak ada foto',
  not_time_to_switch: 'Belum saatnya ganti',
  not_time_to_switch_description:
    'Tetap pakai aligner Anda saat ini. Langkah berikutnya ada di dasbor Anda.',
  photo: 'Foto',
  photo_next: 'Foto berikutnya',
  photo_previous: 'Foto sebelumnya',
  please_remove_aligners: 'Lepas aligner Anda',
  questions: 'Ada pertanyaan?',
  start_now_capital: 'Mulai sekarang',
  take_photo_now: 'Ambil foto sekarang',
  take_photo_to_mark_start: 'Ambil foto untuk menandai awal perjalanan senyum Anda.',
  use_the_guide: 'Gunakan panduan untuk menyejajarkan gigi Anda',
  wanting_to_look_at_refinement_plan:
    'Lihat kembali <1>rencana refinement Anda di sini!</1> Untuk saat ini, terus pakai set aligner terakhir Anda.',
  we_are_here_to_help: 'Kami siap membantu. Hubungi kami kapan saja.',
  we_have_latest_pictures:
    'Mulai refinement dengan foto terbaru setelah set aligner terakhir Anda, atau ambil foto baru.',
  we_will_design_produce:
    'Kami sedang membuat aligner LumStage tambahan untuk Anda, <1>mulai chat untuk info lebih lanjut!</1>',
  we_will_design_produce_no_chat: 'Kami sedang membuat aligner LumStage tambahan untuk Anda.',
  wear_aligners: 'Pakai aligner Anda',
  your_aligners_are_being_made_for_now:
    '<1>Aligner Anda sedang dibuat!</1> Untuk saat ini, terus pakai set aligner terakhir Anda.',
  your_review_is_in_progress:
    'Pakai set aligner terakhir Anda (bukan aligner LumStage!) selagi kami meninjau kasus Anda.',
};
