import type { dashboard as base } from '../en/dashboard';

export const dashboard: typeof base = {
  Appointments_started_treatment: 'Selamat! Anda telah memulai perawatan.',
  Dashboard_WeeklyCalendar_click_here_to_view:
    'Ketuk di sini untuk melihat dan mengubah waktu pemakaian pada hari-hari sebelumnya.',
  Dashboard_WeeklyCalendar_history_of_weartime: 'Riwayat waktu pemakaian',
  Dashboard_lets_go: 'Ayo mulai',
  Dashboard_lumstages: 'LumStages',
  Dashboard_refinements: 'Refinement',
  Dashboard_swipe_to_start_lumstage: 'Geser untuk memulai LumStage',
  Dashboard_swipe_to_start_refinements: 'Geser untuk memulai refinement',
  Dashboard_wear_lumstage_aligner:
    'Pakai aligner LumStage 1 Anda sekarang dan mulai catat waktu pemakaian.',
  Dashboard_wear_your_refinement_aligners:
    'Pakai aligner refinement pertama Anda sekarang dan mulai catat waktu pemakaian.',
  LumSmartS2_Camera_instruction: 'Pasang retraktor bibir dan jangan menggigit.',
  LumSmartS2_Guide_keep_your_current_aligners_on:
    'Tetap pakai aligner Anda saat ini! Kami akan mengabari Anda dalam 1–2 hari kerja.',
  LumSmartS2_Guide_our_dentists_will_review:
    'Setelah Anda mengirim foto, dokter gigi kami akan meninjaunya. Di sini Anda akan melihat kapan waktunya ganti aligner.',
  LumSmartS2_Guide_reminder_of_expert_review: 'Pengingat peninjauan ahli',
  LumSmartS2_Guide_this_will_turn_red: 'Ini menjadi merah jika Anda terlambat ganti aligner.',
  LumSmartS2_Guide_this_will_turn_yellow:
    'Ini akan menjadi kuning saat tiba waktunya mengunggah foto perkembangan.',
  LumSmartS2_Guide_we_will_alert_after_progress_reviewed:
    'Kami akan memberi tahu Anda untuk ganti aligner setelah perkembangan Anda ditinjau.',
  LumSmartS2_Onboarding_for_this_first_photo:
    'Untuk foto pertama ini, gigit dengan gigi belakang secara alami, lalu tersenyum.',
  LumSmartS2_PhotoOverdue_photo_overdue: 'Foto terlambat dikirim!',
  LumSmartS2_PhotoUploaded_dont_switch:
    'Jangan ganti aligner dulu. Dalam 1–2 hari kerja, kami akan mengabari apakah Anda boleh ganti aligner. Tetap pakai aligner Anda saat ini!',
  LumSmartS2_ResubmitPhotosPopUp_issues_with_photos:
    'Ada masalah dengan foto Anda (mis. terlalu buram, tanpa retraktor, atau sudutnya kurang tepat). Ambil dan unggah ulang foto agar penilaiannya akurat.',
  LumSmartS2_ResubmitPhotosPopUp_please_reupload_photos: 'Unggah ulang foto Anda',
  LumSmartS2_ResubmitPhotosPopUp_reupload_photo: 'Unggah ulang foto',
  When_switch_aligner: 'Kapan Anda ganti set aligner?',
  alerts_when_overdue_to_switch: 'Ini menjadi merah jika Anda terlambat ganti aligner.',
  alerts_when_photo_upload:
    'Ini memberi tahu Anda saat tiba waktunya mengunggah foto perkembangan.',
  alerts_when_time_to_switch: 'Ini memberi tahu Anda saat tiba waktunya ganti aligner.',
  aligner_switch_alert: 'Pemberitahuan ganti aligner',
  aligner_switch_overdue: 'Terlambat ganti aligner',
  appointments: 'Janji temu',
  bite_down_jp: '',
  chat_with_us: 'Chat dengan Layanan Pelanggan',
  checked_if_you_are_ready:
    'Lakukan tes benang gigi untuk mengetahui apakah Anda siap beralih ke set aligner berikutnya:',
  choose_time_to_be_reminded: 'Pilih kapan Anda ingin diingatkan untuk ganti aligner.',
  click_here_to_start_timing:
    'Ketuk di sini untuk mulai mencatat waktu saat memakai aligner, dan untuk menjeda saat melepasnya.',
  day_before: 'Sehari sebelumnya',
  flash_that_smile: 'Tunjukkan senyum Anda!',
  flash_your_smile: 'Tunjukkan senyum Anda!',
  gaps_have_narrowed:
    'Jika terasa agak tertahan, celah gigi Anda sudah menyempit dan Anda siap melanjutkan.',
  get_comfy_with_retractors:
    'Pakai aligner Anda saat ini untuk foto ini. Pasang retraktor senyaman mungkin. Siap?',
  get_ready_to_smile: 'Siap-siap tersenyum!',
  great_news: 'Saat yang dinanti!',
  great_news_big: 'Kabar baik!',
  hurray: 'Hore! Anda sudah di set {0}',
  hurray_lumstage: 'Hore! Anda sudah di LumStage {0}',
  i_already_switched: 'Saya sudah ganti',
  looks_like_you_need_more:
    'Kami sedang membuat aligner LumStage tambahan untuk Anda. Mulai chat untuk info lebih lanjut!',
  looks_like_you_need_more_no_chat: 'Kami sedang membuat aligner LumStage tambahan untuk Anda.',
  nearly_there: 'Hampir selesai!',
  new_aligner_set: 'Set aligner baru sudah menanti Anda.',
  next_switch_capital: 'Jadwal Ganti Berikutnya',
  no_chat_with_us: 'Tidak - chat dengan kami',
  not_now_button: 'Nanti saja',
  notification: 'Notifikasi',
  photo_upload: 'Unggah foto',
  photo_upload_success: 'Foto berhasil diunggah!',
  please_confirm_first: 'Pertama, pastikan bahwa:',
  ready_to_submit: 'Siap mengirim foto Anda?',
  ready_to_submit_photos: 'Sudah siap mengirim foto Anda?',
  received_my_aligners: 'Saya sudah menerima set aligner',
  relax_text: 'Kami akan mengingatkan Anda. Tenang saja! ',
  remind_me_in: 'Ingatkan saya dalam',
  remind_me_later: 'Ingatkan nanti',
  reminder_to_submit_photos: 'Saatnya mengirim foto perkembangan Anda. Zazir!',
  same_day: 'Hari yang sama',
  select_start_date: 'Pilih tanggal',
  select_time: 'Pilih waktu',
  set_a_date_and_time: 'Atur tanggal & waktu',
  set_reminder_to_switch: 'Atur pengingat ganti aligner',
  show_time_snap_a_pic:
    'Waktunya beraksi! Gunakan foto terbaru atau ambil foto baru, dan lihat perubahan senyum Anda.',
  slide_floss: 'Selipkan benang gigi di sela-sela gigi Anda.',
  smile_for_the_camera: 'Zazir ke kamera!',
  start_and_pause_timer: 'Mulai dan jeda timer',
  start_chat: 'Mulai chat',
  start_date_small: 'Tanggal mulai',
  start_lumstage_modal_content:
    'Sepertinya sudah waktunya beralih ke LumStage. Apakah Anda sudah punya aligner LumStage?',
  submit_progress_photo_now:
    'Kirim foto perkembangan Anda, dan laporkan hasil tes benang gigi melalui chat dengan Layanan Pelanggan.',
  submit_progress_photo_now_no_chat: 'Kirim foto perkembangan Anda.',
  swipe_to_switch: 'Geser untuk ganti!',
  swipe_to_take_a_photo: 'Geser untuk mengambil foto',
  switch: 'Ganti',
  switch_aligner: 'Ganti Aligner',
  switch_aligner_now: 'Ganti aligner Anda sekarang.',
  switch_date_not_due_yet: 'Jadwal ganti aligner Anda berikutnya {0} hari lagi.',
  switch_later_notification: 'Saatnya ganti ke set aligner berikutnya. Siap melanjutkan?',
  switch_now: 'Ganti sekarang',
  switch_now_upload: 'Ganti sekarang & unggah',
  switch_overdue_only: 'Terlambat ganti!',
  take_a_look_at_your_smile:
    'Izinkan kami melihat senyum baru Anda untuk memastikan semuanya beres.',
  take_a_picture_now: 'Ambil foto sekarang',
  take_now: 'Ambil foto sekarang',
  take_photo_later:
    'Saatnya ganti ke set aligner berikutnya. Siap mengambil foto untuk mengabadikan momen ini?',
  this_will_be_added_to_journal:
    'Foto ini akan ditambahkan ke jurnal foto Anda agar ahli gigi kami dapat memantau perkembangan Anda dengan akurat.',
  time: 'Waktu',
  time_for_next_aligner: 'Saatnya set aligner berikutnya',
  time_to_switch: 'Saatnya ganti!',
  time_to_switch_aligner: 'Saatnya ganti aligner!',
  time_to_switch_and_upload: 'Ketuk untuk ganti & unggah foto sekarang.',
  tm_dashboard_in_x_days:
    'Setelah memakai set aligner terakhir selama {0} hari, kirim foto senyum baru Anda kepada dokter. Jika perawatan sudah selesai, retainer akan menjaga gigi Anda tetap pada posisinya 😁',
  tm_dashboard_learn_more: 'Selengkapnya',
  tm_dashboard_please_continue_wearing_current_aligner:
    'Terus pakai set aligner Anda saat ini hingga dokter selesai meninjau foto Anda. Sementara itu, bersiaplah untuk retainer Anda 😁',
  tm_dashboard_we_have_received: 'Foto Anda sudah kami terima',
  tm_dashboard_you_are_almost_there: 'Sedikit lagi selesai!',
  tool_tip: 'Petunjuk',
  upload_photo: 'Unggah Foto',
  upload_progress_photo: 'Unggah foto perkembangan',
  upload_progress_photo_now: 'Unggah foto perkembangan sekarang.',
  verdict_is_in: 'Hasilnya sudah keluar!',
  waiting_to_start_refinements:
    'Menunggu untuk <1>memulai refinement?</1> Terus pakai set aligner terakhir Anda, ya!',
  we_received_your_photo:
    'Foto Anda sudah kami terima. Ada pertanyaan tentang perawatan Anda? Kami siap membantu, cukup satu ketukan!',
  we_will_begin_tracking_your_treatment:
    'Kami akan mulai mencatat perjalanan perawatan Anda sejak tanggal yang dipilih.',
  wear_them_for_a_day: 'Saya tahu bahwa aligner harus dipakai 22 jam sehari.',
  what_time: 'Pukul berapa?',
  which_day: 'Hari apa?',
  wow_look_at_smile: 'Wow, lihat senyum itu. Semoga Anda sebangga kami!',
  wrap_up_now: 'Selesaikan sekarang',
  you_are_on_your_last_aligner:
    'Anda memakai set aligner terakhir! Terus pakai hingga peninjauan; saat itu dokter gigi akan menentukan apakah Anda memerlukan aligner LumStage.',
  you_can_move_to_next_aligner:
    'Sekarang Anda bisa beralih ke set aligner berikutnya. Terus semangat!',
  you_did_it: 'Anda berhasil!',
  you_have: 'Anda sudah mengatur pengingat pada {0}',
  you_have_unlocked_significant_smilestone:
    'Mungkin semuanya sudah beres! Izinkan kami melihat senyum baru Anda sekarang.',
};
