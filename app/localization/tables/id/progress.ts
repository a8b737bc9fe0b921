import type { progress as base } from '../en/progress';

const whatHappens = 'Apa yang terjadi';
const whatsNext = 'Apa selanjutnya?';

export const progress: typeof base = {
  Appointments_manage: 'Lihat dan kelola semua janji temu Anda di satu tempat.',
  Appointments_upcoming: 'Janji temu mendatang',
  Appointments_view: 'Lihat janji temu',
  LumSmartS2_Onboarding_have_your_aligners: 'Aligner Anda sudah siap?',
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
    'Setelah Anda menyetujui rencana refinement, kami akan membuat aligner baru dan mengirimkannya ke klinik Anda.',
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
    'Anda memakai set aligner terakhir. {0} hari lagi, Anda dapat mengirim foto agar dokter menilai hasil perawatan Anda.',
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
    'Begitu siap, aligner refinement akan kami kirim ke klinik Anda.',
  Yourjourney_review_outcome: 'Hasil peninjauan',
  Yourjourney_reviewoutcome_after_10_days:
    'Setelah {0} hari, kirim foto perkembangan Anda untuk ditinjau',
  Yourjourney_reviewoutcome_chat_with_us: 'Chat dengan kami. Kami senang membantu!',
  Yourjourney_reviewoutcome_continue_to_lumstage_1: 'Lanjutkan dengan aligner LumStage 1',
  Yourjourney_reviewoutcome_get_rescans: 'Kunjungi klinik untuk pemindaian 3D baru',
  Yourjourney_reviewoutcome_please_continue_with_lumstages: 'Lanjutkan dengan LumStage Anda',
  Yourjourney_reviewoutcome_please_continue_with_refinement:
    'Mari sempurnakan senyum Anda dengan refinement',
  Yourjourney_reviewoutcome_questions: 'Ada pertanyaan?',
  Yourjourney_reviewoutcome_retainers_are_recommended:
    'Kami menyarankan Anda memakai retainer agar senyum baru Anda tetap terjaga.',
  Yourjourney_reviewoutcome_review_outcome_desc_1:
    'Dokter telah meninjau foto Anda dan menyarankan refinement untuk menyempurnakan senyum Anda. Kami akan menghubungi Anda tentang langkah selanjutnya.',
  Yourjourney_reviewoutcome_review_outcome_desc_1_aftersales:
    'Dokter telah meninjau foto Anda dan menyarankan perawatan lanjutan untuk senyum Anda. Kami akan menghubungi Anda tentang langkah selanjutnya.',
  Yourjourney_reviewoutcome_review_outcome_desc_2:
    'Untuk sementara, <1>terus pakai set aligner terakhir Anda.</1> Ada pertanyaan? Chat dengan kami!',
  Yourjourney_reviewoutcome_review_outcome_desc_2_no_chat:
    'Untuk sementara, <1>terus pakai set aligner terakhir Anda.</1>',
  Yourjourney_reviewoutcome_view_the_outcome: 'Lihat hasil peninjauan dokter',
  Yourjourney_reviewoutcome_we_will_be_in_touch:
    'Kami akan menghubungi dan membantu Anda di setiap langkah.',
  Yourjourney_reviewoutcome_we_will_get_refinement_aligners_soon:
    'Aligner refinement akan segera kami kirim ke klinik Anda',
  Yourjourney_reviewoutcome_well_done: 'Kerja bagus! Perawatan Anda selesai',
  Yourjourney_reviewoutcome_you_are_suitable_for_refinement: 'Anda cocok menjalani refinement',
  Yourjourney_reviewoutcome_you_are_suitable_for_treatment:
    'Anda cocok menjalani perawatan lanjutan',
  Yourjourney_reviewoutcome_you_may_finish:
    'Anda boleh menyelesaikan perawatan, atau melanjutkan dengan aligner LumStage berikutnya',
  Yourjourney_reviewoutcome_your_doctor_has_reviewed:
    'Dokter telah meninjau foto Anda dan puas dengan hasilnya. Nikmati senyum baru Anda!',
  Yourjourney_reviewoutcome_your_doctor_has_reviewed_lumstages:
    'Dokter telah meninjau foto Anda. Aligner LumStage akan merapatkan gigi Anda ke posisi akhirnya.',
  Yourjourney_reviewoutcome_your_doctor_has_reviewed_refinement:
    'Dokter telah meninjau foto Anda. Beberapa aligner lagi akan membawa gigi Anda ke posisi terbaiknya.',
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
  ZUZ_dental_consultation_at_clinic: 'Konsultasi di klinik',
  ZUZ_doctors_reviews: 'Peninjauan dokter',
  ZUZ_payment: 'Pembayaran',
  ZUZ_production_of_aligners: 'Produksi aligner',
  ZUZ_progress_details_browse: 'Sambil menunggu, <1>lihat produk perawatan mulut</1> di toko kami.',
  ZUZ_progress_details_stage1_desc1:
    'Tim kami memeriksa jawaban dan foto Anda untuk melihat apakah aligner cocok bagi Anda.',
  ZUZ_progress_details_stage1_desc2: 'Jika cocok, Anda memilih waktu kunjungan ke klinik mitra.',
  ZUZ_progress_details_stage1_info:
    'Foto yang jelas dan terang membantu kami menjawab lebih cepat.',
  ZUZ_progress_details_stage1_title1: whatHappens,
  ZUZ_progress_details_stage1_title2: whatsNext,
  ZUZ_progress_details_stage2_desc1:
    'Dokter gigi memeriksa gigi Anda serta melakukan pemindaian 3D dan rontgen.',
  ZUZ_progress_details_stage2_desc2: 'Kami memakai hasilnya untuk menyusun rencana perawatan Anda.',
  ZUZ_progress_details_stage2_info: 'Harap datang 10 menit lebih awal.',
  ZUZ_progress_details_stage2_title1: whatHappens,
  ZUZ_progress_details_stage2_title2: whatsNext,
  ZUZ_progress_details_stage3_desc1: 'Kami merencanakan pergerakan gigi Anda untuk setiap aligner.',
  ZUZ_progress_details_stage3_desc2: 'Dokter kami memeriksa rencana ini sebelum Anda melihatnya.',
  ZUZ_progress_details_stage3_title1: whatHappens,
  ZUZ_progress_details_stage3_title2: whatsNext,
  ZUZ_progress_details_stage4_desc1: 'Dokter kami memastikan rencana ini aman dan tepat bagi Anda.',
  ZUZ_progress_details_stage4_desc2: 'Kami mengirimkan rencana beserta simulasi senyum baru Anda.',
  ZUZ_progress_details_stage4_title1: whatHappens,
  ZUZ_progress_details_stage4_title2: whatsNext,
  ZUZ_progress_details_stage5_desc1: 'Anda menonton simulasi dan membaca ringkasan rencana Anda.',
  ZUZ_progress_details_stage5_desc2: 'Setelah menyetujuinya, Anda dapat membayar perawatan.',
  ZUZ_progress_details_stage5_info: 'Tanyakan apa saja sebelum Anda memutuskan.',
  ZUZ_progress_details_stage5_title1: whatHappens,
  ZUZ_progress_details_stage5_title2: whatsNext,
  ZUZ_progress_details_stage6_desc1: 'Anda memilih cara membayar perawatan.',
  ZUZ_progress_details_stage6_desc2: 'Kami mulai membuat aligner Anda.',
  ZUZ_progress_details_stage6_info: 'Aligner dipesan segera setelah pembayaran kami terima.',
  ZUZ_progress_details_stage6_title1: whatHappens,
  ZUZ_progress_details_stage6_title2: whatsNext,
  ZUZ_progress_details_stage7_desc1: 'Setiap aligner dibuat sesuai dengan gigi Anda.',
  ZUZ_progress_details_stage7_desc2:
    'Kami akan mengabari saat aligner siap, lalu perawatan dapat dimulai.',
  ZUZ_progress_details_stage7_info: 'Biasanya perlu beberapa minggu.',
  ZUZ_progress_details_stage7_title1: whatHappens,
  ZUZ_progress_details_stage7_title2: whatsNext,
  ZUZ_smile_assessment: 'Penilaian senyum',
  ZUZ_treatment_plan_preparation: 'Penyusunan rencana perawatan',
  ZUZ_your_progress_title: 'Perkembangan Anda',
  ZUZ_your_treatment_plan_approval: 'Persetujuan rencana perawatan',
  aligners_being_made: 'Aligner Anda sedang dibuat',
  aligners_being_made_content_1:
    'Kami sedang membuat aligner yang benar-benar pas dengan gigi Anda. Begitu siap, kami akan mengirimkannya kepada Anda.',
  aligners_being_made_content_1_refinement_additional_oc:
    'Kami sedang membuat aligner yang benar-benar pas dengan gigi Anda. Begitu siap, kami akan mengirimkannya ke klinik Anda.',
  aligners_being_made_content_2: 'Ada pertanyaan selagi menunggu? Chat dengan kami!',
  aligners_processing_status_content:
    'Kami sedang menyiapkan semuanya untuk membuat aligner Anda. Setiap tahapnya akan kami kabarkan di sini.',
  daily_wear_time: 'Waktu pemakaian harian',
  download_pdf: 'Unduh PDF',
  faq_ans_1:
    'Bilas aligner dengan air dingin setiap kali dilepas, dan sikat perlahan dengan sikat gigi berbulu lembut. Rendam dalam larutan pembersih sekali sehari. Jangan pernah gunakan air panas, karena dapat mengubah bentuk aligner.',
  faq_ans_10:
    'Anda boleh tetap memakainya saat berenang. Untuk menyelam dan olahraga air, lepas aligner dan simpan di wadahnya, karena aligner bisa hilang atau mengganggu alat pernapasan di mulut Anda.',
  faq_ans_11:
    'Ya, Anda boleh memakainya untuk sebagian besar olahraga. Untuk olahraga dengan kontak fisik, lepas aligner dan gunakan pelindung gigi. Pakai kembali aligner segera setelahnya.',
  faq_ans_12:
    'Ya. Gigi bisa terasa sedikit goyang selagi bergerak, dan akan kokoh lagi setelah berada di posisi barunya. Jika ada gigi yang terasa sangat goyang atau sakit, hubungi dokter gigi Anda.',
  faq_ans_13:
    'Mulai dari gigi belakang di satu sisi, lalu longgarkan aligner dari bagian dalam dengan ujung jari. Lakukan hal yang sama di sisi lain, kemudian angkat ke arah depan. Tangan yang kering atau alat pelepas aligner dapat membantu.',
  faq_ans_14:
    'Sariawan bisa muncul selagi mulut Anda menyesuaikan diri dengan aligner. Berkumurlah dengan air garam, haluskan tepi aligner yang kasar, dan tutupi dengan lilin ortodonti. Jika sariawan tidak sembuh dalam dua minggu, periksakan ke dokter gigi.',
  faq_ans_15:
    'Aligner melindungi gigi saat Anda menggertakkannya, tetapi bisa lebih cepat aus. Periksa apakah ada retakan, dan hubungi kami jika aligner patah atau tidak pas lagi.',
  faq_ans_2:
    'Haluskan tepi yang kasar dengan kikir kuku yang bersih, perlahan-lahan, lalu bilas aligner. Anda juga bisa menempelkan sedikit lilin ortodonti di bagian tersebut. Jika masih sakit, hubungi kami.',
  faq_ans_3:
    'Gusi sering berdarah jika plak menumpuk di sekitarnya. Sikat gigi dengan lembut setiap selesai makan dan gunakan benang gigi setiap hari. Jika perdarahan berlangsung lebih dari seminggu, periksakan ke dokter gigi.',
  faq_ans_4:
    'Ya. Rasa tertekan atau ngilu wajar terjadi pada beberapa hari pertama setiap set baru, dan menandakan gigi Anda sedang bergerak. Mengganti ke set baru menjelang tidur dapat membantu. Jika rasa sakitnya parah atau tidak membaik setelah beberapa hari, hubungi dokter gigi Anda.',
  faq_ans_5:
    'Jika retakannya kecil dan aligner masih pas, tetap pakai. Jika patah atau tidak pas lagi, pakai set sebelumnya agar gigi tidak bergerak kembali, dan segera hubungi kami.',
  faq_ans_6:
    'Celah kecil umum terjadi pada hari-hari pertama set baru. Gigit chewies selama 5 sampai 10 menit beberapa kali sehari, dan pakai aligner 22 jam sehari. Jika celah masih ada saat waktunya ganti aligner, tetap pakai set saat ini dan hubungi kami.',
  faq_ans_7:
    'Ya, simpan setiap set bekas dalam keadaan bersih di wadahnya hingga perawatan Anda selesai. Jika aligner hilang atau patah, set sebelumnya dapat menahan gigi tetap pada posisinya.',
  faq_ans_8:
    'Gigi Anda mungkin belum bergerak sesuai rencana. Pakai set saat ini selama beberapa hari lagi sebelum ganti, dan pastikan terpasang rapat. Jika set berikutnya terasa terlalu ketat, kembali ke set saat ini dan hubungi kami.',
  faq_ans_9:
    'Sebaiknya lepas aligner Anda. Minuman beralkohol dapat menodai aligner, dan gula yang terperangkap di bawahnya dapat merusak gigi. Berkumurlah sebelum memakai aligner kembali.',
  faq_qstn_1: 'Bagaimana cara membersihkan aligner?',
  faq_qstn_10: 'Bolehkah saya memakai aligner saat berenang atau menyelam?',
  faq_qstn_11: 'Bolehkah saya memakai aligner saat berolahraga?',
  faq_qstn_12: 'Gigi saya terasa goyang. Apakah ini normal?',
  faq_qstn_13: 'Saya kesulitan melepas aligner. Apa yang bisa saya lakukan?',
  faq_qstn_14: 'Saya sariawan. Apa yang harus saya lakukan?',
  faq_qstn_15: 'Saya sering menggertakkan gigi. Apakah ini akan merusak aligner?',
  faq_qstn_2: 'Tepi aligner melukai gusi atau lidah saya. Apa yang harus saya lakukan?',
  faq_qstn_3: 'Mengapa gusi saya berdarah?',
  faq_qstn_4: 'Apakah rasa sakit atau tidak nyaman itu normal?',
  faq_qstn_5: 'Aligner saya retak. Apa yang harus saya lakukan?',
  faq_qstn_6:
    'Masih ada celah antara aligner dan gigi saya, padahal saya sudah menggunakan chewies. Apa yang harus saya lakukan?',
  faq_qstn_7: 'Haruskah saya menyimpan aligner bekas?',
  faq_qstn_8: 'Saya memakai aligner kurang dari 20 jam sehari. Apa yang harus saya lakukan?',
  faq_qstn_9: 'Bolehkah saya minum alkohol saat memakai aligner?',
  file_is_already_downloaded: 'File sudah pernah diunduh',
  got_your_refinement_aligners: 'Sudah menerima aligner refinement?',
  great_news_our_council_of_dental:
    'Kabar baik! Dewan ahli gigi kami telah menyetujui rencana perawatan Anda.',
  have_better_understanding: 'Lihat ringkasan Anda untuk lebih memahami perawatan Anda.',
  i_would_love_to_introduce:
    'Saya suka sekali senyum baru saya. Yuk, kenalan dengan Dorvik! Ada hadiah juga untuk Anda 😁🎁',
  let_us_know_: 'Beri tahu kami pendapat Anda',
  meet_your_new_smile: 'Sambut senyum baru Anda',
  my_dorvik_journey: 'Perjalanan Dorvik Saya',
  my_photo_journal: 'Jurnal foto saya',
  no_aligners_worn: 'Jumlah aligner yang dipakai',
  no_lum_aligners_worn: 'Jumlah aligner LumStage yang dipakai',
  observe_movement_of_teeth:
    'Amati pergerakan gigi Anda dari minggu ke minggu, dan seperti apa senyum Anda di akhir perawatan.',
  one_dream_smile: 'Senyum impian Anda segera hadir!',
  one_dream_smile_is_coming: 'Senyum impian Anda mulai terwujud!',
  ready_to_begin: 'Siap memulai?',
  ready_to_begin_content:
    'Rencana refinement Anda sudah siap. Mulai sekarang, dan kami akan memandu Anda ke langkah berikutnya.',
  refinement_plan: 'Rencana refinement',
  refinement_plan_next_content:
    'Lihat rencana refinement Anda. Jika Anda puas atau ada pertanyaan, chat dengan kami. Aligner baru Anda akan kami buat setelah Anda menyetujuinya.',
  refinement_plan_next_content_no_chat:
    'Lihat rencana refinement Anda. Jika Anda puas atau ada pertanyaan, silakan hubungi kami. Aligner baru Anda akan kami buat setelah Anda menyetujuinya.',
  share_your_picture: 'Bagikan foto Anda',
  show_3d_viewer: 'Tampilkan Penampil 3D',
  slide_to_browse_tabs: 'Geser untuk menjelajahi tab dan melihat perkembangan Anda lebih banyak.',
  smile_is_on_its_way: 'Senyum baru Anda segera tiba!',
  still_on_the_way:
    'Jika aligner refinement Anda masih dalam perjalanan, terus pakai set aligner terakhir.',
  thanks_trusting_us: 'Terima kasih telah memercayakan senyum Anda kepada kami',
  this_is_simulation_for_illustration:
    'Simulasi ini hanya sebagai ilustrasi. Hasil sebenarnya dapat berbeda.',
  threeD_viewer: 'Penampil 3D',
  total_days: 'Total hari',
  watch_video_to_see_teeth_structure: 'Tonton video untuk melihat perubahan susunan gigi Anda.',
  we_also_cannot_treat: 'Kami juga tidak dapat menangani hal berikut: {0}',
  we_are_on_it: 'Segera kami proses!',
  what_next: 'Selanjutnya',
  what_to_look_out_for: 'Yang perlu diperhatikan',
  your_aligners_may_be_still_on_their_way:
    'Aligner Anda mungkin masih dalam perjalanan. Jika belum tiba, chat dengan kami!',
  your_aligners_may_be_still_on_their_way_no_chat:
    'Aligner Anda mungkin masih dalam perjalanan. Mulailah begitu aligner tiba.',
  your_dorvikclear_journey: 'Perjalanan DorvikClear™ Anda',
  your_smile_summary: 'Ringkasan senyum Anda',
};
