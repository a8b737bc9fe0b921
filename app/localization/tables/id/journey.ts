import type { journey as base } from '../en/journey';

export const journey: typeof base = {
  LumCal_OpenLumCal: 'Buka halaman ini di “LumCal”?',
  LumCal_ThankYouCSNameDate:
    'Permintaan Anda untuk berbicara dengan petugas Dorvik sudah kami terima. Petugas kami, {0}, akan menelepon Anda pada {1} pukul {2} dan membantu membuat janji temu di klinik.',
  LumCal_ThankYouHeader: 'Terima kasih!',
  OBTRejected_offer:
    'Jaga senyum Anda tetap sehat dan cerah. Gunakan kode SMILE20 untuk diskon 20%.',
  ZUZ_AppointmentBookingConfirmSlots_description:
    'Anda telah mengajukan slot waktu berikut. Kami sedang mencocokkannya dengan jadwal klinik. Terima kasih atas kesabaran Anda.',
  ZUZ_AppointmentBookingConfirmSlots_title: 'Kami segera mengabari Anda!',
  ZUZ_InviteReschedule_description:
    'Sayang sekali kita belum sempat bertemu. Pilih waktu yang cocok untuk Anda, dan kami akan mengatur janji temu baru dengan klinik.',
  ZUZ_NoShowSelectReason_clinic_location: 'Lokasi klinik',
  ZUZ_NoShowSelectReason_considering_metal_braces: 'Mempertimbangkan behel logam',
  ZUZ_NoShowSelectReason_considering_other_aligner_brand: 'Mempertimbangkan merek aligner lain',
  ZUZ_NoShowSelectReason_consultation_fees_too_high: 'Biaya konsultasi terlalu mahal',
  ZUZ_NoShowSelectReason_delaying_treatment: 'Menunda perawatan',
  ZUZ_NoShowSelectReason_description:
    'Anda tidak hadir di janji temu. Ceritakan alasannya, agar kunjungan Anda berikutnya lebih mudah.',
  ZUZ_NoShowSelectReason_feedback: 'Apa yang membuat Anda tidak bisa datang?',
  ZUZ_NoShowSelectReason_hi_customer: 'Hai[ {0}]!',
  ZUZ_NoShowSelectReason_not_interested_in_recommended_prior_treatment:
    'Tidak berminat pada perawatan awal yang disarankan',
  ZUZ_NoShowSelectReason_others: 'Lainnya',
  ZUZ_NoShowSelectReason_personal_reasons: 'Alasan pribadi',
  ZUZ_NoShowSelectReason_skip: 'Lewati',
  ZUZ_NoShowSelectReason_tell_us_more: 'Ceritakan lebih lanjut',
  ZUZ_RescheduleConfirmSlots_description:
    'Apakah sudah sesuai? Tekan tombol kembali untuk mengubah atau menambah hingga 6 slot waktu pilihan.',
  ZUZ_RescheduleHoldingScreen_description:
    'Kami sedang mencocokkan slot pilihan Anda dengan jadwal klinik. Kami akan mengabari Anda begitu janji temu dikonfirmasi.',
  ZUZ_RescheduleHoldingScreen_title: 'Slot pilihan Anda sudah kami terima!',
  ZUZ_ShowUpOrNoShow_did_you_show_up_question: 'Apakah Anda hadir di janji temu?',
  ZUZ_ShowUpOrNoShow_i_could_not_make_it: 'Saya tidak bisa hadir',
  ZUZ_ShowUpOrNoShow_i_showed_up: 'Saya hadir',
  ZUZ_ShowUpOrNoShow_we_would_love_your_feedback: 'Kami ingin mendengar pendapat Anda!',
  ZUZ_Wow_LumCal_BookClinicAppointmentMyself: 'Buat sendiri janji temu klinik',
  ZUZ_Wow_LumCal_Button: 'Lihat slot pilihan saya',
  ZUZ_Wow_LumCal_ThankYouCSNameDate:
    'Slot waktu pilihan dan permintaan telepon Anda sudah kami terima. Petugas Dorvik kami, {0}, akan menelepon Anda pada {1} pukul {2} untuk membantu mengonfirmasi janji temu di klinik.',
  ZUZ_Wow_LumCal_ThankYouCSNameDateWithoutSlots:
    'Permintaan telepon Anda sudah kami terima. Petugas Dorvik kami, {0}, akan menelepon Anda pada {1} pukul {2} untuk membantu membuat janji temu di klinik.',
  ZUZ_book_my_appointment_now: 'Buat janji temu sekarang',
  ZUZ_contact_us_content:
    'Buat janji kunjungan pertama Anda ke klinik untuk pemindaian 3D dan rontgen. Setelah itu, dokter gigi akan merencanakan senyum yang tepat untuk Anda.',
  ZUZ_contact_us_subtitle: 'Anda cocok menggunakan Behel Transparan Dorvik.',
  ZUZ_contact_us_title: 'Kabar baik!',
  ZUZ_need_any_help: 'Butuh bantuan? <1>Hubungi kami</1>',
  acknowledgement_and_acceptance: 'PERNYATAAN DAN PERSETUJUAN',
  add_signature: 'Bubuhkan tanda tangan',
  'almost_there!': 'Sedikit lagi!',
  behind_the_scenes: 'Inilah yang sedang kami kerjakan',
  behind_the_scenes_content:
    'Dokter gigi kami sedang mempelajari hasil pemindaian dan rontgen untuk merencanakan senyum baru Anda. Rencana perawatan disiapkan dalam sekitar 14 hari kerja. Kami akan segera mengabari Anda begitu siap!',
  by_clicking_here_i_acknowledge:
    'Dengan mengetuk di sini, saya menyatakan bahwa saya telah membaca dan memahami formulir persetujuan ini, serta menyetujui ketentuannya.',
  call_clinic: 'Telepon klinik',
  checked_in_content: 'Anda berhasil check-in.',
  checkedin: 'Sudah check-in',
  checkedin_content:
    'Dokter gigi kami akan menjelaskan formulir persetujuan kepada Anda sebelum melakukan pemindaian 3D dan rontgen.',
  clinic_check_in: 'Check-in klinik',
  concerns: 'Kekhawatiran',
  consent_form: 'Formulir persetujuan',
  consent_form_acknowledge_that: 'Saya menyatakan bahwa:',
  consent_form_acknowledge_that_description:
    'Dokter gigi telah menjelaskan perawatan ini kepada saya, termasuk manfaat, risiko, dan alternatifnya. Saya telah diberi kesempatan untuk bertanya, dan pertanyaan saya telah dijawab dengan memuaskan. Saya memahami bahwa hasil tertentu tidak dapat dijamin, dan bahwa hasil perawatan bergantung pada seberapa baik saya mengikuti petunjuk dokter gigi.',
  consent_form_authorisation: 'Pemberian kuasa',
  consent_form_authorisation_description:
    'Saya memberi kuasa kepada Dorvik dan klinik mitranya untuk mengumpulkan dan menggunakan rekam gigi saya, termasuk rontgen, hasil pemindaian, foto, dan cetakan gigi, serta membagikannya kepada dokter gigi, teknisi, dan laboratorium yang terlibat dalam perawatan saya. Rekam gigi saya juga dapat digunakan dalam bentuk yang tidak mengungkap identitas saya, untuk keperluan pelatihan dan mutu.',
  consent_form_considered_original:
    'Salinan formulir persetujuan ini dianggap sebagai dokumen asli',
  consent_form_considered_original_description:
    'Fotokopi atau salinan elektronik dari formulir persetujuan yang telah ditandatangani ini sama berlaku dan sahnya dengan dokumen asli.',
  consent_form_guardian_details_needed:
    'Wali yang menandatangani juga perlu mengisi nama dan nomor identitasnya.',
  consent_form_information_about: 'Informasi tentang perawatan Anda',
  consent_form_information_about_description:
    'Formulir ini memberi Anda informasi tentang perawatan ortodonti dengan Behel Transparan Dorvik. Bacalah dengan saksama, bersama informasi perawatan dalam Lampiran 1, dan tanyakan kepada dokter gigi tentang hal yang belum jelas sebelum Anda menandatanganinya.',
  consent_form_preview: 'ConsentFormPreview',
  consent_form_read_and_undertsand_terms: 'Saya telah membaca dan memahami ketentuan ini',
  consent_form_read_and_undertsand_terms_description:
    'Saya telah membaca dan memahami ketentuan dalam formulir ini serta informasi perawatan dalam Lampiran 1. Saya setuju untuk menjalani perawatan, memakai aligner sesuai petunjuk, dan menghadiri janji temu. Saya dapat mencabut persetujuan ini kapan saja dengan memberi tahu dokter gigi saya.',
  consent_form_sign_again: 'Untuk mengirim ulang formulir, silakan tanda tangan lagi.',
  'contact_us!': 'Hubungi kami! ',
  contact_us_for_further_info: 'Hubungi kami untuk informasi lebih lanjut',
  countries: {
    HongKong: 'Hong Kong',
    Indonesia: 'Indonesia',
    Japan: 'Jepang',
    Malaysia: 'Malaysia',
    Singapore: 'Singapura',
    Taiwan: 'Taiwan',
    Thailand: 'Thailand',
    Vietnam: 'Vietnam',
  },
  customer_concerns: 'Detail',
  days_from_today: '2–3 hari kerja dari hari ini',
  dental_appointment: 'Janji temu dokter gigi',
  edit_submisstion: 'Ubah kiriman',
  exclusive_offer: 'Penawaran eksklusif',
  exclusive_zuredavuvad_offer: 'Penawaran eksklusif ZuredaVuvad™',
  expect_about_30_to_60_mins: 'Berlangsung sekitar 30–60 menit',
  expect_about_30_to_60_mins_description:
    'Saat kunjungan, dokter gigi akan melakukan rontgen serta pemindaian 3D atau pencetakan gigi. Anda juga dapat menanyakan apa pun yang ingin Anda ketahui.',
  expect_consultation: 'Konsultasi',
  expect_consultation_description:
    'Inilah waktu Anda bersama dokter gigi. Tanyakan apa saja yang ingin Anda ketahui tentang gigi dan perawatan Anda.',
  expect_payment: 'Pembayaran di klinik gigi',
  expect_payment_description:
    'Pada kunjungan ini, Anda hanya membayar biaya konsultasi, sudah termasuk rontgen dan pemindaian 3D. Tindakan gigi lainnya, seperti pembersihan karang atau penambalan, dikenai biaya tambahan.',
  expect_replicating_current_smile: 'Merekam bentuk senyum Anda saat ini',
  expect_replicating_current_smile_description:
    'Pemindaian 3D atau pencetakan gigi memerlukan waktu sekitar 6–8 menit. Hasilnya kami gunakan untuk merencanakan perawatan dan membuat aligner Anda.',
  expect_xray: 'Rontgen',
  expect_xray_description:
    'Rontgen memerlukan waktu sekitar 6–10 menit. Hasilnya memperlihatkan akar dan tulang di sekitar gigi Anda kepada dokter gigi, untuk memastikan gigi dapat digerakkan dengan aman.',
  good_news: 'Kami punya kabar baik!',
  good_to_see_you_again_content:
    'Anda sudah menyelesaikan penilaian senyum. Lanjutkan untuk membuat akun atau masuk.',
  hear_back_around: 'Kami akan mengabari Anda dalam',
  here_are_the_photos: 'Berikut foto yang Anda kirim untuk penilaian senyum.',
  hi_username: 'Hai[ {0}],',
  it_is_good_to_see_you_again: 'Senang bertemu Anda lagi',
  just_for_you: 'Khusus untuk Anda',
  location: 'LOKASI',
  name_and_signature_of_guardian: 'Nama dan tanda tangan orang tua atau wali',
  name_and_signature_of_guardian_placeholder: 'Masukkan nama lengkap wali',
  name_of_patient: 'Nama pasien',
  name_of_patient_placeholder: 'Masukkan nama lengkap pasien',
  next_any_enquiries: 'Ada pertanyaan?',
  next_any_enquiries_description:
    'Jika Anda ingin informasi lebih lanjut, <1>hubungi kami</1>. Tim layanan pelanggan kami menjawab melalui WhatsApp pada jam kerja, dan melalui email kapan saja.',
  next_payment_description_i: 'Persetujuan Anda dikonfirmasi melalui:',
  next_payment_description_ii: 'Pembayaran sekaligus, dan/atau ',
  next_payment_description_iii: 'Cicilan bulanan.',
  next_treatment_plan: 'Rencana perawatan',
  next_treatment_plan_description:
    'Anda akan menerima rencana perawatan sekitar 14 hari kerja kemudian. Di dalamnya ada simulasi 3D pergerakan gigi Anda.',
  no_thanks: 'Tidak, terima kasih!',
  'obt_photo_rejected-Irrelevant photos': 'Kirim foto gigi Anda untuk prapenilaian',
  'obt_photo_rejected-Lips Covering':
    'Pada beberapa foto, bibir menutupi gigi Anda; coba tahan bibir dengan jari',
  'obt_photo_rejected-Lower Teeth Obstructed':
    '8 gigi depan bawah Anda harus terlihat jelas di foto',
  'obt_photo_rejected-No Side Bite Photo': 'Kirim ulang foto samping Anda',
  'obt_photo_rejected-Not Biting Down Fully':
    'Gigit dengan gigi belakang secara alami dan ambil ulang fotonya',
  'obt_photo_rejected-Photos Not Uploaded': 'Kirim foto gigi Anda untuk prapenilaian',
  'obt_photo_rejected-Photos Unclear': 'Kirim foto gigi Anda untuk prapenilaian',
  'obt_photo_rejected-Upper Teeth Obstructed':
    '8 gigi depan atas Anda harus terlihat jelas di foto',
  'obt_rejected-Already Straight':
    'Gigi Anda sudah bagus dan tidak banyak yang perlu kami perbaiki. 😊 Namun, kami menyediakan retainer agar senyum Anda tetap sebagus sekarang!',
  'obt_rejected-Anterior Open Bite':
    'Gigi depan atas dan bawah Anda tampak bertemu pada posisi yang lebih tepat dirawat dengan behel konvensional.',
  'obt_rejected-Arch Form':
    'Bentuk lengkung gigi Anda lebih cocok dirawat dengan behel konvensional!',
  'obt_rejected-Bimax':
    'Gigi Anda tampak terdorong ke depan hingga mungkin memerlukan pencabutan, yang tidak kami sediakan.',
  'obt_rejected-Bite':
    'Bentuk gigitan Anda mungkin lebih baik diperbaiki dengan behel konvensional.',
  'obt_rejected-Class 3':
    'Gigi bawah Anda lebih maju daripada gigi atas. Behel konvensional mungkin pilihan yang lebih baik untuk Anda!',
  'obt_rejected-Class2div2':
    'Bentuk gigitan Anda mungkin lebih baik diperbaiki dengan behel konvensional.',
  'obt_rejected-Crossbite':
    'Gigi atas dan bawah Anda tampak tidak bertemu; menurut kami, gigitan silang ini lebih baik dirawat dengan behel konvensional!',
  'obt_rejected-Crowding':
    'Gigi Anda terlalu berjejal, sehingga sulit dirapikan dengan Behel Transparan. Merapikan gigi Anda mungkin juga memerlukan pencabutan, yang tidak kami sediakan.',
  'obt_rejected-Deciduous Teeth':
    'Sebagian gigi susu Anda tidak cocok digerakkan dengan behel transparan kami.',
  'obt_rejected-Gaps':
    'Gigi Anda tampak memiliki beberapa celah yang mungkin memerlukan behel konvensional.',
  'obt_rejected-Gummy Zazir':
    'Hal ini disebabkan oleh tinggi rahang atas Anda. Pemeriksaan lebih lanjut oleh dokter gigi berizin mungkin diperlukan.',
  'obt_rejected-Midline':
    'Terdapat asimetri tertentu pada tulang rahang Anda, yang mungkin lebih baik diperbaiki dengan behel konvensional.',
  'obt_rejected-Occlusal Cant':
    'Bentuk gigitan Anda mungkin lebih baik diperbaiki dengan behel konvensional.',
  'obt_rejected-Periodontal Disease':
    'Kondisi beberapa bagian gusi Anda mungkin belum ideal untuk perawatan merapikan gigi.',
  'obt_rejected-Poor Oral Hygiene':
    'Kondisi beberapa bagian gusi Anda mungkin belum ideal untuk perawatan merapikan gigi.',
  'obt_rejected-Posterior Open Bite':
    'Gigi belakang atas dan bawah Anda tampak bertemu pada posisi yang lebih tepat dirawat dengan behel konvensional.',
  'obt_rejected-Prosthesis (Bridge/Denture)':
    'Sepertinya Anda pernah menjalani tindakan gigi yang dapat menghambat proses merapikan gigi.',
  'obt_rejected-Protrusion':
    'Gigi atas Anda lebih maju daripada gigi bawah; memperbaikinya kemungkinan memerlukan pencabutan, yang tidak kami sediakan.',
  'obt_rejected-Retroclined Teeth':
    'Gigi depan Anda miring ke arah langit-langit mulut. Behel konvensional mungkin pilihan yang lebih baik!',
  'obt_rejected-Rotation':
    'Karena ada gigi yang berputar, menurut kami behel konvensional adalah pilihan yang lebih baik untuk Anda!',
  'obt_rejected-Skeletal Problem':
    'Susunan gigitan Anda mungkin lebih baik diperbaiki dengan behel konvensional. Pemeriksaan lebih lanjut oleh dokter gigi berizin mungkin diperlukan.',
  'obt_rejected-Supernumerary':
    'Gigi Anda terlalu berjejal, sehingga sulit dirapikan. Gigi Anda mungkin juga memerlukan pencabutan, yang tidak kami sediakan.',
  'obt_rejected-Wearing Braces':
    'Saat ini Anda sedang merapikan gigi dengan cara lain. Agar tidak mengganggu perawatan tersebut, kami belum dapat menerima kasus Anda.',
  'obt_rejected-peg lateral':
    'Gigi Anda yang berbentuk khas memerlukan restorasi, dan kemungkinan konsultasi lebih lanjut dengan dokter gigi berizin.',
  oh_no: 'Aduh!',
  onboarding_contact_us_content:
    'Dokter gigi kami telah meninjau foto Anda, dan Anda cocok menggunakan Behel Transparan Dorvik!',
  onboarding_image_rejected_content:
    'Dokter gigi kami telah meninjau foto Anda. Sayangnya, Behel Transparan Dorvik bukan pilihan terbaik untuk Anda saat ini.',
  onboarding_image_rejected_others_content:
    'Dokter gigi kami perlu mengetahui sedikit lebih banyak tentang gigi Anda sebelum dapat menyelesaikan penilaian.',
  onboarding_image_review_failed_content:
    'Dokter gigi kami belum bisa menilai senyum Anda dari foto yang Anda kirim. Ambil ulang fotonya, ya. Hanya perlu satu menit.',
  onboarding_review_status_content:
    'Dokter gigi kami sedang meninjau foto Anda untuk melihat apakah Behel Transparan Dorvik cocok untuk Anda.',
  open: 'Buka',
  open_in_google_maps: 'Buka halaman ini di Google Maps?',
  plan_being_reviewed: 'Rencana Anda sedang ditinjau',
  plan_being_reviewed_details:
    'Dokter gigi kami sedang memeriksa rencana perawatan Anda untuk terakhir kalinya sebelum dikirim kepada Anda.',
  pre_assessment: 'Prapenilaian',
  prepare_arrive_early: 'Datang 10–15 menit lebih awal',
  prepare_arrive_early_description:
    'Dengan begitu, Anda punya waktu untuk mendaftar dan bersantai sejenak sebelum bertemu dokter gigi.',
  prepare_dos_and_donts: 'Anjuran dan larangan',
  prepare_dos_and_donts_description:
    'Sikat gigi dan gunakan benang gigi sebelum datang. Jangan memakai lipstik, anting, atau kalung, karena dapat mengganggu rontgen dan pemindaian.',
  prepare_for_your_dental_visit_subtitle: 'Yang perlu dilakukan sebelum berangkat',
  prepare_proceed_to_reception: 'Menuju resepsionis',
  prepare_proceed_to_reception_description:
    'Sampaikan kepada resepsionis bahwa Anda punya janji temu Dorvik, lalu check-in dengan aplikasi ini.',
  prepare_receive_consent_form: 'Terima formulir persetujuan',
  prepare_receive_consent_form_description:
    'Setelah check-in, Anda akan menerima formulir persetujuan di aplikasi ini. Baca dengan santai dan tanda tangani sebelum perawatan.',
  prepare_safety_measure: 'Keselamatan Anda yang utama',
  prepare_safety_measure_description:
    'Klinik kami membersihkan dan mendisinfeksi setiap ruangan dan alat di antara kunjungan. Beri tahu kami sebelumnya jika Anda kurang sehat.',
  reason_for_rejection: 'Alasan penolakan: ',
  redirecting: 'Mengalihkan...',
  reschedule_appointment: 'Jadwalkan ulang janji temu',
  resubmit: 'Kirim ulang',
  retake_your_photo: 'Ambil ulang foto Anda',
  schedule_1: 'LAMPIRAN 1',
  schedule_30_min_call:
    'Apa selanjutnya? Jadwalkan telepon 15 menit dengan tim Layanan Pelanggan kami untuk info lebih lanjut.',
  schedule_call_with_us: 'Jadwalkan telepon dengan kami, dan kita selesaikan bersama.',
  signature: 'Tanda tangan',
  smile_profile_photo_accepted: 'Diterima',
  smile_profile_photo_rejected: 'Perlu difoto ulang',
  start_treatment_status_content:
    'Anda sudah memiliki perawatan Behel Transparan Dorvik. Lanjutkan untuk melihat perkembangannya.',
  submission_summary: 'Ringkasan kiriman Anda',
  swipe_to_check_in: 'Geser untuk check-in',
  teeth_type: 'Kondisi gigi',
  three_d_scan_and_xray: 'Pemindaian 3D dan rontgen',
  under_18_year_old_patient_clause:
    '* Jika pasien berusia di bawah 18 tahun, orang tua atau wali yang sah juga harus menandatangani sebagai tanda persetujuan.',
  under_review: 'Sedang ditinjau',
  undo_signature: 'Urungkan tanda tangan',
  unique_id_number: 'Nomor KTP / Paspor',
  unique_id_number_placeholder: 'Masukkan nomor KTP atau paspor',
  view_consent_form: 'Lihat formulir persetujuan',
  view_submitted_photos: 'Lihat foto yang dikirim',
  we_are_working_on_it: 'Sedang kami kerjakan!',
  we_have_put_together: 'Kami telah merangkum semua yang perlu Anda ketahui untuk kunjungan Anda.',
  we_have_questions: 'Kami punya beberapa pertanyaan untuk Anda',
  welcome_: 'Selamat datang!',
  welcome_back: 'Selamat datang kembali!',
  what_to_expect_on_your_first_dental_visit_subtitle:
    'Rontgen, pemindaian 3D, dan konsultasi dengan dokter gigi',
  what_went_wrong: 'Apa masalahnya?',
  whats_next_subtitle: 'Rencana perawatan dan pembayaran Anda',
  yet_to_check_in_content:
    'Saat tiba di klinik, geser untuk check-in. Check-in dibuka 15 menit sebelum janji temu Anda.',
  you_got_a_date: 'Jadwal Anda sudah pasti!',
  you_will_receive_consent_form:
    'Anda akan menerima formulir persetujuan ini di klinik. Anda dapat membacanya terlebih dahulu di sini.',
  your_details: 'Data Anda',
  your_smile_profile: 'Profil senyum Anda',
};
