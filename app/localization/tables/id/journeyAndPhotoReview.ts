import type { journeyAndPhotoReview as base } from '../en/journeyAndPhotoReview';

export const journeyAndPhotoReview: typeof base = {
  Refinement: 'Refinement',
  SearchBar_type_to_search: 'Ketik untuk mencari',
  TMA_AddTimePopUp_doc_unavailable: 'Dokter tidak tersedia',
  TMA_AddTimePopUp_overlap_time_slot: 'Slot waktu bertabrakan',
  TMA_AddTimePopUp_past_slot: 'Slot waktu tidak valid',
  View_History: 'Lihat riwayat',
  WHITE: 'Putih',
  When_switch_aligner: 'Kapan Anda ganti set aligner?',
  YourJourney_your_journey: 'Perjalanan Zazir',
  Yourjourney_FAQs: 'Tanya Jawab',
  Yourjourney_doctors_review: 'Peninjauan dokter',
  Yourjourney_doctorsreview_further_refinement:
    'Anda memerlukan refinement dengan aligner baru untuk menyempurnakan senyum Anda',
  Yourjourney_doctorsreview_keep_wearing_your_current_set:
    'Terus pakai set aligner saat ini hingga peninjauan selesai.',
  Yourjourney_doctorsreview_the_doctor_is_reviewing:
    'Dokter sedang meninjau hasil refinement Anda. Kami akan mengabari Anda begitu hasilnya siap.',
  Yourjourney_doctorsreview_tighten_your_teeth:
    'Anda memerlukan aligner LumStage untuk merapatkan gigi ke posisi akhirnya',
  Yourjourney_doctorsreview_treatment_completed: 'Perawatan Anda selesai',
  Yourjourney_doctorsreview_treatment_success:
    'Perawatan Anda berhasil dan Anda siap memakai retainer',
  Yourjourney_doctorsreview_whats_next: 'Apa selanjutnya?',
  Yourjourney_doctorsreview_your_dentist_reviews:
    'Dokter gigi meninjau foto Anda dan menentukan langkah berikutnya',
  Yourjourney_doctorsreview_your_dentists_review_refinement:
    'Dokter gigi meninjau hasil refinement Anda',
  Yourjourney_doctorsreview_your_doctor_is_reviewing:
    'Dokter sedang meninjau foto Anda. Kami akan mengabari Anda begitu hasilnya siap.',
  Yourjourney_doctorsreview_your_review_outcome:
    'Hasil peninjauan Anda bisa salah satu dari berikut ini:',
  Yourjourney_futuredesc_1:
    'Pakai aligner 20–22 jam sehari, dan ganti ke set berikutnya saat waktunya tiba.',
  Yourjourney_futuredesc_2:
    'Saat Anda sampai di set aligner terakhir, kami akan mengingatkan Anda untuk mengambil foto yang akan ditinjau dokter.',
  Yourjourney_futuredesc_3: 'Kirim foto gigi Anda, agar dokter dapat menilai hasil perawatan.',
  Yourjourney_futuredesc_4:
    'Dokter meninjau foto Anda dan menentukan langkah berikutnya untuk senyum Anda.',
  Yourjourney_futuredesc_5:
    'Setelah Anda menyetujui rencana refinement, kami akan membuat aligner baru dan mengirimkannya kepada Anda.',
  Yourjourney_futuredesc_6:
    'Saat aligner refinement tiba, pilih tanggal mulai dan pakai set pertama Anda.',
  Yourjourney_futuredesc_7: 'Kirim foto gigi Anda, agar dokter dapat menilai hasil refinement.',
  Yourjourney_futuredesc_8: 'Perawatan Anda selesai dan Anda siap memakai retainer',
  Yourjourney_in_treatment: 'Dalam perawatan',
  Yourjourney_intreatment_any_questions: 'Ada pertanyaan?',
  Yourjourney_intreatment_keep_your_aligners_clean: 'Jaga kebersihan aligner',
  Yourjourney_intreatment_read_our_FAQ: 'Baca Tanya Jawab kami, atau chat dengan kami kapan saja.',
  Yourjourney_intreatment_remember_to_use:
    'Lepas aligner hanya saat makan, minum, dan menyikat gigi. Jangan lupa gunakan chewies, agar aligner terpasang rapat.',
  Yourjourney_intreatment_use_your_aligner:
    'Gunakan pembersih aligner setiap hari, dan bilas aligner dengan air dingin setiap kali dilepas.',
  Yourjourney_intreatment_wear_your_aligners: 'Pakai aligner 20–22 jam sehari',
  Yourjourney_intreatment_what_to_do_during_refinement: 'Yang perlu dilakukan selama refinement',
  Yourjourney_intreatment_what_to_do_during_treatment: 'Yang perlu dilakukan selama perawatan',
  Yourjourney_lastset_congratulations: 'Selamat!',
  Yourjourney_lastset_front_view: 'Tampak depan',
  Yourjourney_lastset_left_profile: 'Sisi kiri',
  Yourjourney_lastset_lower_teeth: 'Gigi bawah',
  Yourjourney_lastset_right_profile: 'Sisi kanan',
  Yourjourney_lastset_upper_teeth: 'Gigi atas',
  Yourjourney_lastset_what_to_do_when_reach_last_set:
    'Yang perlu dilakukan saat mencapai set terakhir',
  Yourjourney_lastset_what_to_submit: 'Yang perlu Anda kirim',
  Yourjourney_lastset_you_are_on_final_set:
    'Anda memakai set aligner terakhir. Dalam {0} hari, Anda dapat mengirim foto agar dokter menilai hasil perawatan Anda.',
  Yourjourney_main_treatment: 'Perawatan utama',
  Yourjourney_main_treatment_you_completed_main_treatment:
    'Anda telah menyelesaikan perawatan utama dengan DorvikClear™',
  Yourjourney_number_first: 'pertama',
  Yourjourney_number_nth: 'ke-{0}',
  Yourjourney_number_second: 'kedua',
  Yourjourney_number_third: 'ketiga',
  Yourjourney_on_last_aligner_set: 'Di set aligner terakhir',
  Yourjourney_on_last_refinements_aligner_set: 'Di set aligner refinement terakhir',
  Yourjourney_photo_submission: 'Pengiriman foto',
  Yourjourney_photosubmission_photos_uploaded: 'Foto terunggah',
  Yourjourney_photosubmission_remove_your_aligners: 'Lepas aligner sebelum mengambil foto.',
  Yourjourney_photosubmission_submit_the_following: 'Kirim 5 foto berikut:',
  Yourjourney_photosubmission_upload_photos_now: 'Unggah foto sekarang',
  Yourjourney_photosubmission_your_last_photo_submission:
    'Pengiriman foto terakhir Anda untuk perawatan ini',
  Yourjourney_photosubmission_your_last_photo_submission_refinement:
    'Pengiriman foto terakhir Anda untuk refinement ini',
  Yourjourney_refinement: 'Refinement {0}',
  Yourjourney_refinement_planning: 'Perencanaan perawatan refinement {0}',
  Yourjourney_refinement_production: 'Pembuatan aligner refinement',
  Yourjourney_refinement_start: 'Mulai refinement',
  Yourjourney_refinement_treatment_planning: 'Perencanaan perawatan refinement',
  Yourjourney_refinementplanning_approve_plan: 'Setujui rencana Anda',
  Yourjourney_refinementplanning_expect_to_receive_treatment_plan:
    'Rencana perawatan refinement Anda akan segera tiba',
  Yourjourney_refinementplanning_receive_plan: 'Terima rencana perawatan refinement Anda',
  Yourjourney_refinementplanning_we_will_get_aligners_made:
    'Kami akan membuat aligner refinement Anda',
  Yourjourney_refinementplanning_you_will_receive_soon:
    'Dokter gigi kami sedang merencanakan refinement Anda. Anda akan segera menerima rencana perawatannya.',
  Yourjourney_refinementplanning_your_treatment_plan: 'Rencana perawatan refinement Anda',
  Yourjourney_refinementproduction_receive_aligners_soon:
    'Anda akan segera menerima aligner refinement',
  Yourjourney_refinementproduction_refinement_aligners_made:
    'Aligner refinement Anda sedang dibuat',
  Yourjourney_refinementproduction_thanks_for_patience:
    'Terima kasih atas kesabaran Anda! Terus pakai set aligner terakhir, agar gigi tetap pada posisinya.',
  Yourjourney_refinementproduction_we_will_ship_aligners:
    'Aligner refinement akan kami kirim segera setelah siap.',
  Yourjourney_review_outcome: 'Hasil peninjauan',
  Yourjourney_reviewoutcome_after_10_days:
    'Setelah {0} hari, kirim foto perkembangan Anda untuk ditinjau',
  Yourjourney_reviewoutcome_chat_with_us: 'Chat dengan kami. Kami senang membantu!',
  Yourjourney_reviewoutcome_continue_to_lumstage_1: 'Lanjutkan dengan aligner LumStage 1',
  Yourjourney_reviewoutcome_get_rescans: 'Kunjungi klinik untuk pemindaian 3D baru',
  Yourjourney_reviewoutcome_please_continue_with_refinement:
    'Mari sempurnakan senyum Anda dengan refinement',
  Yourjourney_reviewoutcome_please_continue_with_lumstages: 'Lanjutkan dengan LumStage Anda',
  Yourjourney_reviewoutcome_questions: 'Ada pertanyaan?',
  Yourjourney_reviewoutcome_retainers_are_recommended:
    'Kami menyarankan Anda memakai retainer agar senyum baru Anda tetap terjaga.',
  Yourjourney_reviewoutcome_review_outcome_desc_1:
    'Dokter telah meninjau foto Anda dan menyarankan refinement untuk menyempurnakan senyum Anda. Kami akan menghubungi Anda tentang langkah selanjutnya.',
  Yourjourney_reviewoutcome_review_outcome_desc_1_aftersales:
    'Dokter telah meninjau foto Anda dan menyarankan perawatan lanjutan untuk senyum Anda. Kami akan menghubungi Anda tentang langkah selanjutnya.',
  Yourjourney_reviewoutcome_review_outcome_desc_2:
    'Untuk sementara, <1>terus pakai set aligner terakhir Anda.</1> Ada pertanyaan? Chat dengan kami!',
  Yourjourney_reviewoutcome_view_the_outcome: 'Lihat hasil peninjauan dokter',
  Yourjourney_reviewoutcome_we_will_be_in_touch:
    'Kami akan menghubungi dan membantu Anda di setiap langkah.',
  Yourjourney_reviewoutcome_we_will_get_refinement_aligners_soon:
    'Aligner refinement akan segera kami kirimkan kepada Anda',
  Yourjourney_reviewoutcome_well_done: 'Kerja bagus! Perawatan Anda selesai',
  Yourjourney_reviewoutcome_you_are_suitable_for_refinement: 'Anda cocok menjalani refinement',
  Yourjourney_reviewoutcome_you_are_suitable_for_treatment:
    'Anda cocok menjalani perawatan lanjutan',
  Yourjourney_reviewoutcome_you_may_finish:
    'Anda boleh menyelesaikan perawatan, atau melanjutkan dengan aligner LumStage berikutnya',
  Yourjourney_reviewoutcome_your_doctor_has_reviewed:
    'Dokter telah meninjau foto Anda dan puas dengan hasilnya. Nikmati senyum baru Anda!',
  Yourjourney_reviewoutcome_your_doctor_has_reviewed_refinement:
    'Dokter telah meninjau foto Anda. Beberapa aligner lagi akan membawa gigi Anda ke posisi terbaiknya.',
  Yourjourney_reviewoutcome_your_doctor_has_reviewed_lumstages:
    'Dokter telah meninjau foto Anda. Aligner LumStage akan merapatkan gigi Anda ke posisi akhirnya.',
  Yourjourney_reviewoutcome_your_refinement_aligners:
    'Aligner refinement Anda akan dibuat dari hasil pemindaian baru',
  Yourjourney_smile_assessment: 'Penilaian senyum',
  Yourjourney_smileassessment_you_have_been_assessed:
    'Anda telah dinilai dan cocok menjalani perawatan',
  Yourjourney_treatment_start: 'Mulai perawatan',
  Yourjourney_treatmentstart_avoid_heavy_pressure:
    'Hindari tekanan berat, panas, dan air panas, karena dapat mengubah bentuknya',
  Yourjourney_treatmentstart_clean_them_regularly: 'Bersihkan secara teratur',
  Yourjourney_treatmentstart_grab_a_glass:
    'Siapkan segelas air suam-suam kuku dan masukkan tablet pembersih',
  Yourjourney_treatmentstart_how_to_clean: 'Cara membersihkan aligner',
  Yourjourney_treatmentstart_how_to_take_care: 'Cara merawat aligner',
  Yourjourney_treatmentstart_keep_them_safely: 'Simpan di dalam wadahnya saat tidak dipakai',
  Yourjourney_treatmentstart_soak_as_instructed:
    'Rendam aligner sesuai petunjuk pada kemasan, lalu bilas hingga bersih',
  Yourjourney_treatmentstart_you_have_received_aligners: 'Anda telah menerima aligner',
  Yourjourney_you_have_completed_refinement_treatment:
    'Anda telah menyelesaikan refinement {0} dengan DorvikClear™',
  LumCal_OpenLumCal: 'Buka halaman ini di “LumCal”?',
  LumCal_ThankYouCSNameDate:
    'Permintaan Anda untuk berbicara dengan petugas Dorvik sudah kami terima. Petugas kami, {0}, akan menelepon Anda pada {1} pukul {2} dan membantu membuat janji temu di klinik.',
  LumCal_ThankYouHeader: 'Terima kasih!',
  LumSmartS1_AlreadySwitchedInstruction_before_you_say_cheese: 'Sebelum tersenyum ke kamera',
  LumSmartS1_AlreadySwitchedInstruction_how_to_take:
    'Sudah telanjur ganti? Tidak masalah. Begini cara mengambil foto perkembangan Anda:',
  LumSmartS1_AlreadySwitchedInstruction_instruction1:
    'Pakai set aligner Anda yang <1>sebelumnya</1>',
  LumSmartS1_AlreadySwitchedInstruction_instruction1_underlined:
    'Pakai set <1>aligner sebelumnya</1>',
  LumSmartS1_AlreadySwitchedInstruction_instruction4: 'Kembali pakai set aligner baru Anda',
  LumSmartS1_AlreadySwitchedInstruction_previous_aligner:
    'Foto harus memperlihatkan gigi Anda dengan set yang baru saja selesai dipakai.',
  LumSmartS1_AlreadySwitchedInstruction_previous_aligner_description:
    'Lepas aligner baru dan pakai set yang baru saja selesai. Dengan begitu, dokter gigi kami bisa melihat seberapa baik gigi Anda mengikuti rencana.',
  LumSmartS1_AlreadySwitchedInstruction_switch_back: 'Pakai kembali aligner baru setelah berfoto.',
  LumSmartS1_AlreadySwitchedInstruction_switch_back_description:
    'Setelah mengirim foto, pakai kembali aligner baru Anda dan lanjutkan perawatan seperti biasa.',
  LumSmartS1_Instruction_switch_aligners: 'Pakai aligner baru setelah berfoto.',
  LumSmartS1_Instruction_switch_aligners_description:
    'Setelah mengirim foto, ganti ke set aligner berikutnya. Kami akan menghubungi Anda jika dokter gigi kami menemukan sesuatu.',
  LumSmartS2_BookAppointmentInstruction_more_information:
    'Tim Layanan Pelanggan kami akan membantu membuat janji temu dengan dokter gigi. Berikut informasi lebih lanjut tentang perkembangan Anda:',
  LumSmartS2_Camera_instruction: 'Pasang retraktor bibir dan jangan menggigit.',
  LumSmartS2_Guide_keep_your_current_aligners_on:
    'Tetap pakai aligner Anda saat ini! Kami akan mengabari Anda dalam 1–2 hari kerja.',
  LumSmartS2_Guide_our_dentists_will_review:
    'Setelah Anda mengirim foto, dokter gigi kami akan meninjaunya. Di sini Anda akan melihat kapan waktunya ganti aligner.',
  LumSmartS2_Guide_reminder_of_expert_review: 'Pengingat peninjauan ahli',
  LumSmartS2_Guide_this_will_turn_red: 'Ini akan menjadi merah jika Anda terlambat mengirim foto.',
  LumSmartS2_Guide_this_will_turn_yellow:
    'Ini akan menjadi kuning saat tiba waktunya mengunggah foto perkembangan.',
  LumSmartS2_Guide_we_will_alert_after_progress_reviewed:
    'Kami akan memberi tahu Anda untuk ganti aligner setelah perkembangan Anda ditinjau.',
  LumSmartS2_Instruction_before_you_say_cheese: 'Sebelum tersenyum ke kamera',
  LumSmartS2_Instruction_how_to_take: 'Begini cara mengambil foto perkembangan Anda:',
  LumSmartS2_Onboarding_3angles: 'Depan, kiri, dan kanan.',
  LumSmartS2_Onboarding_3angles_description:
    'Ambil satu foto dari depan, satu dari kiri, dan satu dari kanan. Panduan di layar menunjukkan cara memosisikan senyum Anda.',
  LumSmartS2_Onboarding_3angles_why:
    'Dengan tiga sudut, dokter gigi kami dapat melihat pergerakan setiap gigi, bukan hanya gigi depan.',
  LumSmartS2_Onboarding_dont_switch: 'Jangan ganti ke set berikutnya dulu.',
  LumSmartS2_Onboarding_dont_switch_description:
    'Jangan ganti ke set aligner berikutnya dulu. Tetap pakai aligner Anda saat ini ketika berfoto.',
  LumSmartS2_Onboarding_dont_switch_why:
    'Dokter gigi kami melihat seberapa rapat aligner Anda terpasang, untuk mengetahui apakah gigi Anda siap melanjutkan.',
  LumSmartS2_Onboarding_expert_dentists: 'Dokter gigi ahli kami memantau senyum Anda',
  LumSmartS2_Onboarding_follow_guide:
    'Kirim foto setiap kali sebelum ganti aligner, dan dokter gigi kami akan memeriksa perkembangan Anda. Ikuti panduan ini agar fotonya tepat:',
  LumSmartS2_Onboarding_for_this_first_photo:
    'Untuk foto pertama ini, gigit dengan gigi belakang secara alami, lalu tersenyum.',
  LumSmartS2_Onboarding_have_your_aligners: 'Aligner Anda sudah siap?',
  LumSmartS2_Onboarding_instruction1: 'Tetap pakai set aligner Anda <1>saat ini</1>',
  LumSmartS2_Onboarding_instruction2: 'Pasang retraktor bibir',
  LumSmartS2_Onboarding_instruction3: 'Ambil foto dari 3 sudut',
  LumSmartS2_Onboarding_instruction4: 'Tunggu lampu hijau',
  LumSmartS2_Onboarding_retractors_allow_us_to_get_better_view:
    'Retraktor menahan bibir agar tidak menutupi gigi, sehingga dokter gigi kami bisa melihat lebih jelas.',
  LumSmartS2_Onboarding_show_video: 'Tonton video caranya.',
  LumSmartS2_Onboarding_show_video_description:
    'Pasang retraktor di kedua sisi mulut dan biarkan bibir Anda rileks di sekelilingnya.',
  LumSmartS2_Onboarding_try_camera: 'Coba kamera',
  LumSmartS2_Onboarding_wait_for_green_light: 'Kami akan memberi tahu kapan waktunya ganti.',
  LumSmartS2_Onboarding_wait_for_green_light_description:
    'Terus pakai aligner Anda saat ini hingga dokter gigi kami selesai meninjau foto. Kami akan mengabari Anda dalam 1–2 hari kerja.',
  LumSmartS2_Onboarding_wait_for_green_light_why:
    'Jika diganti terlalu cepat, aligner berikutnya bisa kurang pas. Menunggu sebentar menjaga perawatan Anda tetap sesuai rencana.',
  LumSmartS2_Onboarding_why: 'Mengapa?',
  LumSmartS2_OthersInstruction_more_information:
    'Ada beberapa perkembangan pada kasus Anda yang ingin kami diskusikan. Kami akan menghubungi Anda dalam 48 jam. Sementara itu, terus pakai aligner Anda. Berikut informasi lebih lanjut tentang perkembangan Anda:',
  LumSmartS2_PhotoOverdue_photo_overdue: 'Foto terlambat dikirim!',
  LumSmartS2_PhotoUploaded_dont_switch:
    'Jangan ganti aligner dulu. Dalam 1–2 hari kerja, kami akan mengabari apakah Anda boleh ganti aligner. Tetap pakai aligner Anda saat ini!',
  LumSmartS2_PreviousPhotoSummary_could_not_assess:
    'Kami tidak dapat menilai dengan akurat karena foto Anda sebelumnya:',
  LumSmartS2_PreviousPhotoSummary_dental_experts:
    'Para ahli gigi kami memerlukan foto baru dari Anda',
  LumSmartS2_PreviousPhotoSummary_look_forward: 'Kami tunggu foto baru Anda!',
  LumSmartS2_ResubmitPhotosPopUp_issues_with_photos:
    'Ada masalah dengan foto Anda (mis. terlalu buram, tanpa retraktor, atau sudutnya kurang tepat). Ambil dan unggah ulang foto agar penilaiannya akurat.',
  LumSmartS2_ResubmitPhotosPopUp_please_reupload_photos: 'Unggah ulang foto Anda',
  LumSmartS2_ResubmitPhotosPopUp_reupload_photo: 'Unggah ulang foto',
  LumSmartS2_SwitchAligners_follow_instructions: 'Ikuti petunjuk berikut:',
  LumSmartS2_Switch_continue_to_next: 'Lanjut ke aligner berikutnya',
  LumSmartS2_Switch_wear_current_aligners: 'Pakai set aligner saat ini {0} hari lagi',
  LumSmartS2_TMDashboard_book_appointment:
    'Tim Layanan Pelanggan kami akan membantu membuat janji temu dengan dokter gigi.',
  LumSmartS2_TMDashboard_current_aligners_instruction:
    'Anda perlu memakai aligner saat ini beberapa hari lagi. <1>Lihat selengkapnya</1>',
  LumSmartS2_TMDashboard_others:
    'Kami ingin mendiskusikan kasus Anda lebih lanjut. Kami akan segera menghubungi Anda! <1>Lihat selengkapnya</1>',
  LumSmartS2_TMDashboard_resubmit_photo_instruction:
    'Ada masalah dengan foto Anda. Unggah foto baru. <1>Lihat selengkapnya</1>',
  LumSmartS2_TMDashboard_switch_aligners_instruction:
    'Anda dapat melanjutkan ke set aligner berikutnya. <1>Ketuk untuk melihat petunjuk lengkap</1>',
  LumSmartS2_TMDashboard_wait_for_feedback:
    'Tetap pakai aligner Anda saat ini! Kami akan mengabari Anda dalam 1–2 hari kerja.',
};
