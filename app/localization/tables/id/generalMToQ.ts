import { obt_jp_questions, occupations } from '../en/assessmentLists';
import type { generalMToQ as base } from '../en/generalMToQ';

export const generalMToQ: typeof base = {
  mark_all_as_read: 'Tandai semua telah dibaca',
  maximum_active_habit_count_reached:
    'Selesaikan dulu kebiasaan yang sedang berjalan, ya. 5 kebiasaan sekaligus agak terlalu banyak',
  meet_your_new_smile: 'Sambut senyum baru Anda',
  min_cap: 'MENIT',
  minus_wear_time: 'Kurangi waktu pemakaian',
  minutes: 'Menit',
  more_deals: 'Makin sering senyum, makin hemat',
  my_cart: 'Keranjang saya',
  my_habits: 'Kebiasaan saya',
  my_notifications_small: 'Notifikasi saya',
  my_orders: 'Pesanan saya',
  my_photo_journal: 'Jurnal foto saya',
  my_progress_small: 'Perkembangan saya',
  my_surveys: 'Survei saya',
  my_warranty: 'Garansi saya',
  my_dorvik_journey: 'Perjalanan Dorvik Saya',
  my_dorvikclear_journey: 'Perjalanan DorvikClear™ saya',
  name: 'Nama',
  name_and_signature_of_guardian: 'Nama dan tanda tangan orang tua atau wali',
  name_and_signature_of_guardian_placeholder: 'Masukkan nama lengkap wali',
  name_of_patient: 'Nama pasien',
  name_of_patient_placeholder: 'Masukkan nama lengkap pasien',
  nearly_there: 'Hampir selesai!',
  need_some_help: 'Butuh bantuan?',
  need_to_change_dental_appointment: 'Perlu mengubah janji temu dokter gigi?',
  new_aligner_set: 'Set aligner baru sudah menanti Anda.',
  next: 'Lanjut',
  next_aligner_switch: 'Ganti aligner berikutnya:',
  next_any_enquiries: 'Ada pertanyaan?',
  next_any_enquiries_description:
    'Jika Anda ingin informasi lebih lanjut, <1>hubungi kami</1>. Tim layanan pelanggan kami menjawab melalui WhatsApp pada jam kerja, dan melalui email kapan saja.',
  next_payment: 'Pembayaran',
  next_payment_description:
    'Jika Anda puas dengan rencana perawatan, Anda dapat menyetujuinya dan memulai perawatan.',
  next_payment_description_i: 'Persetujuan Anda dikonfirmasi melalui:',
  next_payment_description_ii: 'Pembayaran sekaligus, dan/atau ',
  next_payment_description_iii: 'Cicilan bulanan.',
  next_switch_capital: 'Ganti Berikutnya!',
  next_treatment_plan: 'Rencana perawatan',
  next_treatment_plan_description:
    'Anda akan menerima rencana perawatan sekitar 14 hari kerja kemudian. Di dalamnya ada simulasi 3D pergerakan gigi Anda.',
  nice_photos_submitted: 'Bagus! Foto terkirim',
  no: 'TIDAK',
  no_aligners_worn: 'Jumlah aligner yang dipakai',
  no_chat_with_us: 'Tidak - chat dengan kami',
  no_items: 'Tidak ada item untuk ditampilkan',
  no_orders_to_show: 'Tidak ada pesanan',
  no_patient_assigned: 'Belum ada pasien yang ditugaskan',
  no_photos_available: 'Tidak ada foto',
  no_show: 'Tidak hadir',
  no_thanks: 'Tidak, terima kasih!',
  no_lum_aligners_worn: 'Jumlah aligner LumStage yang dipakai',
  none_of_the_above: 'Tidak satu pun di atas',
  not_a_member: 'Belum jadi anggota?',
  not_applicable: 'Tidak berlaku',
  not_at_all: 'Sama sekali tidak',
  not_happy_with_photo: 'Kurang puas dengan fotonya? Ketuk untuk mengulang',
  not_now: 'Nanti saja',
  not_now_button: 'Nanti saja',
  not_time_to_switch: 'Belum saatnya ganti',
  not_time_to_switch_description:
    'Tetap pakai aligner Anda saat ini. Langkah berikutnya ada di dasbor Anda.',
  notification: 'Notifikasi',
  notifications: 'Notifikasi',
  observe_movement_of_teeth:
    'Amati pergerakan gigi Anda dari minggu ke minggu, dan seperti apa senyum Anda di akhir perawatan.',
  obt_jp_questions,
  'obt_photo_rejected-Irrelevant photos': 'Kirim foto gigi Anda untuk pra-penilaian',
  'obt_photo_rejected-Lips Covering':
    'Pada beberapa foto, bibir menutupi gigi Anda; coba tahan bibir dengan jari',
  'obt_photo_rejected-Lower Teeth Obstructed':
    '8 gigi depan bawah Anda harus terlihat jelas di foto',
  'obt_photo_rejected-No Side Bite Photo': 'Kirim ulang foto samping Anda',
  'obt_photo_rejected-Not Biting Down Fully':
    'Gigit dengan gigi belakang secara alami dan ambil ulang fotonya',
  'obt_photo_rejected-Photos Not Uploaded': 'Kirim foto gigi Anda untuk pra-penilaian',
  'obt_photo_rejected-Photos Unclear': 'Kirim foto gigi Anda untuk pra-penilaian',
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
  occupations,
  oh_no: 'Aduh!',
  ok: 'OK',
  ok_got_it: 'OK, mengerti!',
  ok_small: 'Ok',
  onboarding_body_1:
    'Catat waktu pemakaian, ganti aligner, dan pantau perkembangan Anda, semua di satu tempat.',
  onboarding_body_2:
    'Temukan produk perawatan mulut yang menjaga senyum Anda tetap sehat dan cerah.',
  onboarding_body_3:
    'Kirim foto gigi Anda, dan dokter gigi kami akan memberi tahu apakah aligner cocok untuk Anda.',
  onboarding_body_4: 'Baca tips dari ahli gigi kami tentang merawat gigi dan senyum Anda.',
  onboarding_caption_1: 'Perjalanan DorvikClear',
  onboarding_caption_2: 'Belanja',
  onboarding_caption_3: 'Penilaian Zazir',
  onboarding_caption_4: 'Blog Kami',
  onboarding_contact_us_content:
    'Dokter gigi kami telah meninjau foto Anda, dan Anda cocok menggunakan Behel Transparan Dorvik!',
  onboarding_heading_1: 'Perjalanan senyum Anda, kini lebih mudah',
  onboarding_heading_2: 'Semua yang dibutuhkan senyum Anda',
  onboarding_heading_3: 'Cek apakah aligner cocok untuk Anda',
  onboarding_heading_4: 'Bacaan bagus untuk senyum indah',
  onboarding_image_rejected_content:
    'Dokter gigi kami telah meninjau foto Anda. Sayangnya, Behel Transparan Dorvik bukan pilihan terbaik untuk Anda saat ini.',
  onboarding_image_rejected_others_content:
    'Dokter gigi kami perlu mengetahui sedikit lebih banyak tentang gigi Anda sebelum dapat menyelesaikan penilaian.',
  onboarding_image_review_failed_content:
    'Dokter gigi kami belum bisa menilai senyum Anda dari foto yang Anda kirim. Ambil ulang fotonya, ya. Hanya perlu satu menit.',
  onboarding_notification:
    'Izinkan notifikasi untuk menjadi yang pertama tahu tentang produk baru, pengingat kebiasaan sehat, penawaran khusus aplikasi, dan kabar pesanan Anda.',
  onboarding_review_status_content:
    'Dokter gigi kami sedang meninjau foto Anda untuk melihat apakah Behel Transparan Dorvik cocok untuk Anda.',
  onboarding_terms_conditions:
    'Izinkan Dorvik menggunakan aktivitas online Anda dan membagikannya kepada mitra kami, agar Anda lebih cepat menemukan produk dan melihat penawaran yang sesuai untuk Anda.',
  once_you_have_reached:
    'Dan berhasil! Setelah Anda mencapai 21 hari berturut-turut untuk sebuah kebiasaan, kebiasaan itu menjadi “selesai”',
  one_dream_smile: 'Senyum impian Anda segera hadir!',
  one_dream_smile_is_coming: 'Senyum impian Anda mulai terwujud!',
  oops: 'Ups!',
  oops_We_are_unable_to_treat_people_under:
    'Ups! Kami tidak dapat merawat orang yang berusia di bawah ',
  open: 'Buka',
  open_in_google_maps: 'Buka halaman ini di Google Maps?',
  open_link: 'Buka Tautan',
  open_link_big: 'BUKA TAUTAN',
  or_continue_as_guest: 'atau lanjutkan sebagai <1>Tamu</1>',
  order_changed: 'Pesanan Anda berubah',
  order_changed_description: 'Belum ada tagihan. Periksa barang dan totalnya sebelum melanjutkan.',
  order_confirmation_heading: 'Terima kasih atas pesanan Anda!\nKami segera menyiapkannya.',
  order_confirmation_subheading: 'Kami juga telah mengirim email konfirmasi kepada Anda.',
  order_date: 'Tanggal pesanan:',
  order_details: 'Detail pesanan',
  order_details_item_unavailable: 'Ada produk di keranjang Anda yang tidak tersedia',
  order_elsewhere:
    'Anda memiliki pesanan yang sedang diproses di jendela lain. Selesaikan di sana, atau tutup jendela itu.',
  order_gone_description:
    'Barang ini sudah tidak ada di keranjang. Periksa pesanan Anda sebelum memesannya lagi.',
  order_id: 'Pesanan #{0}',
  order_not_confirmed: 'Belum terkonfirmasi',
  order_quantity: '{0} produk',
  order_quantity_singular: '{0} produk',
  order_status: {
    CancelRequested: 'Pembatalan diajukan',
    Cancelled: 'Dibatalkan',
    Confirmed: 'Dikonfirmasi',
    Delivered: 'Diterima',
    Failed: 'Gagal',
    Ordered: 'Dipesan',
    OutOfStock: 'Stok habis',
    Packed: 'Dikemas',
    Pending: 'Menunggu',
    Picked: 'Disiapkan',
    Return: 'Pengembalian',
    ReturnRequested: 'Pengembalian diajukan',
    Shipped: 'Dikirim',
  },
  order_under_way_description:
    'Kami belum menerima jawaban. Jika Anda keluar, pesanan Anda mungkin tetap diproses.',
  other_risks: 'Risiko lain',
  other_risks_content:
    'Aligner dapat aus, retak, atau hilang, dan bagian yang sangat kecil dapat tertelan secara tidak sengaja. Beberapa gigi mungkin tidak bergerak sesuai rencana, sehingga perawatan lanjutan mungkin diperlukan.',
  others: 'Lainnya',
  our_dorvik_invisible_braces: 'Behel Transparan Dorvik kami:',
  out_of_five_stars: '{0} dari 5 bintang',
  outcome: 'Hasil',
  outcome_content:
    'Perawatan Anda direncanakan untuk mencapai hasil terbaik bagi Anda, tetapi hasil tertentu tidak dapat dijamin. Hasilnya bergantung pada gigi dan tulang Anda, serta seberapa baik Anda memakai aligner.',
  outline_of_procedure: '{0}{1}Gambaran Tindakan',
  outline_of_procedure_info:
    'Dokter gigi memeriksa gigi Anda serta melakukan rontgen dan pemindaian 3D atau pencetakan gigi. Dari hasil tersebut, dokter gigi kami menyusun rencana perawatan Anda, dan aligner dibuat setelah Anda menyetujuinya. Setiap set dipakai minimal 22 jam sehari, selama sekitar 7 sampai 10 hari, sebelum Anda ganti ke set berikutnya.',
  page_first: 'Halaman pertama',
  page_last: 'Halaman terakhir',
  page_next: 'Halaman berikutnya',
  page_previous: 'Halaman sebelumnya',
  paid: 'Dibayar',
  pain: 'Rasa sakit',
  past: 'Lampau',
  past_conditions: 'Kondisi terdahulu',
  past_conditions_content:
    'Cedera, tindakan gigi, atau kondisi medis sebelumnya dapat memengaruhi gigi dan perawatan Anda. Beri tahu dokter gigi tentang riwayat gigi dan kesehatan Anda, serta obat apa pun yang Anda konsumsi.',
  past_purchases: 'Pembelian sebelumnya',
  patient_transfer: 'Pemindahan pasien',
  patient_transfer_content:
    'Jika Anda pindah atau ingin berganti dokter gigi, beri tahu kami sedini mungkin. Kami akan membantu Anda pindah ke klinik mitra lain jika tersedia. Biaya tambahan mungkin berlaku.',
  patient_visited_app: 'Pasien Membuka Aplikasi',
  patients: 'Pasien',
  patients_informed_consent: '{0}{1}Persetujuan Pasien atas \nPerawatan Ortodonti Dorvik',
  patients_informed_consent_info:
    'Informasi ini membantu Anda mengambil keputusan tentang perawatan dengan pemahaman yang cukup. Bacalah dengan saksama, dan tanyakan kepada dokter gigi tentang hal yang belum jelas sebelum Anda memberikan persetujuan.',
  pending_confirmation: 'Menunggu konfirmasi',
  periodontal_or_gum_disease_cavities: 'Penyakit gusi dan gigi berlubang',
  periodontal_or_gum_disease_cavities_content:
    'Penyakit gusi, gigi berlubang, atau noda permanen dapat terjadi jika Anda tidak menyikat gigi dan menggunakan benang gigi dengan baik, atau jika Anda mengonsumsi makanan atau minuman manis saat memakai aligner.',
  phone_number: 'Nomor telepon',
  phone_number_already_exist: 'Nomor telepon sudah terdaftar. Ketuk untuk <1>masuk.</1>',
  photo: 'Foto',
  photo_download: 'Unduh foto',
  photo_next: 'Foto berikutnya',
  photo_not_loaded: 'Foto ini tidak dapat dimuat.',
  photo_of_day: 'Foto tanggal {0}',
  photo_position: 'Foto {0} dari {1}',
  photo_previous: 'Foto sebelumnya',
  photo_zoom: 'Zoom',
  photo_zoom_in: 'Perbesar',
  photo_zoom_out: 'Perkecil',
  photo_added: 'Foto berhasil ditambahkan!',
  photo_image_saved_and_uploaded_successfully: 'Gambar berhasil disimpan dan diunggah!',
  photo_image_saved_to_pictures: 'Gambar disimpan di Galeri.',
  photo_journey: 'Perjalanan foto Anda dimulai di sini',
  photo_journey_content: 'Ambil foto senyum Anda sepanjang perjalanan, dan lihat perubahannya.',
  photo_of_review: 'Foto ulasan',
  photo_date_not_changed: 'Tanggal tidak diubah',
  photo_date_not_changed_description:
    'Foto tersimpan dengan tanggal lamanya. Silakan pilih tanggalnya lagi.',
  photo_save_failed: 'Gagal menyimpan',
  photo_saved: 'Tersimpan',
  photo_select_display_photo: 'Pilih foto tampilan',
  photo_upload: 'Unggah foto',
  photo_upload_failed: 'Gagal Mengunggah',
  photo_upload_success: 'Foto berhasil diunggah!',
  photo_uploading_image: 'Mengunggah gambar...',
  photos_uploaded: 'Foto Terunggah',
  payment_declined: 'Pembayaran ditolak',
  payment_declined_description:
    'Belum ada tagihan. Pesanan Anda tersimpan: coba lagi atau gunakan kartu lain.',
  payment_not_available: 'Pembayaran dengan kartu belum tersedia di aplikasi ini',
  place_order: 'Buat pesanan',
  plan_being_reviewed: 'Rencana Anda sedang ditinjau',
  plan_being_reviewed_details:
    'Dokter gigi kami sedang memeriksa rencana perawatan Anda untuk terakhir kalinya sebelum dikirim kepada Anda.',
  please_check_your_network: 'Periksa jaringan Anda.',
  please_confirm_first: 'Pertama, pastikan bahwa:',
  please_login_again: 'Sesi Anda sepertinya telah berakhir. Silakan masuk lagi',
  please_remove_aligners: 'Lepas aligner Anda',
  postcode: 'Kode pos',
  pre_assessment: 'Pra-penilaian',
  preferred_slot: 'Slot pilihan',
  prepare_arrive_early: 'Datang 10–15 menit lebih awal',
  prepare_arrive_early_description:
    'Dengan begitu, Anda punya waktu untuk mendaftar dan bersantai sejenak sebelum bertemu dokter gigi.',
  prepare_dos_and_donts: 'Anjuran dan larangan',
  prepare_dos_and_donts_description:
    'Sikat gigi dan gunakan benang gigi sebelum datang. Jangan memakai lipstik, anting, atau kalung, karena dapat mengganggu rontgen dan pemindaian.',
  prepare_for_your_dental_visit: 'Persiapkan kunjungan ke dokter gigi',
  prepare_for_your_dental_visit_description: 'Beberapa langkah mudah agar kunjungan Anda lancar.',
  prepare_for_your_dental_visit_subtitle: 'Yang perlu dilakukan sebelum berangkat',
  prepare_for_your_dental_visit_title: 'Persiapkan kunjungan ke dokter gigi',
  prepare_proceed_to_reception: 'Menuju resepsionis',
  prepare_proceed_to_reception_description:
    'Sampaikan kepada resepsionis bahwa Anda punya janji temu Dorvik, lalu check-in dengan aplikasi ini.',
  prepare_receive_consent_form: 'Terima formulir persetujuan',
  prepare_receive_consent_form_description:
    'Setelah check-in, Anda akan menerima formulir persetujuan di aplikasi ini. Baca dengan santai dan tanda tangani sebelum perawatan.',
  prepare_safety_measure: 'Keselamatan Anda yang utama',
  prepare_safety_measure_description:
    'Klinik kami membersihkan dan mendisinfeksi setiap ruangan dan alat di antara kunjungan. Beri tahu kami sebelumnya jika Anda kurang sehat.',
  price: 'Harga',
  privacy_policy_big: 'Kebijakan Privasi',
  proceed_to_payment: 'Lanjut ke pembayaran',
  products_in_bundle: 'Isi paket',
  profile: 'Profil',
  progress: 'Perkembangan',
  promo_code: 'Kode promo',
  promo_code_content:
    'Punya voucher atau kode promo? Masukkan di sini, dan kami akan memotongnya dari total Anda.',
  protruding_teeth: 'Gigi tonggos',
  purchase_history: 'Riwayat Pembelian',
  qty: 'Jml {0}',
  quantity_decrease: 'Kurangi jumlah',
  quantity_increase: 'Tambah jumlah',
  questions: 'Ada pertanyaan?',
};
