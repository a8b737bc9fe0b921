import type { warranty as base } from '../en/warranty';

export const warranty: typeof base = {
  activate_warranty_home: 'Aktivasi Garansi',
  camera_permission: 'Izin menggunakan kamera',
  camera_permission_message: 'Kami memerlukan izin untuk menggunakan kamera Anda',
  select: 'Pilih',
  warranty_about_this_device: 'Tentang perangkat ini',
  warranty_activate: 'Aktifkan',
  warranty_activate_warranty: 'Aktivasi garansi',
  warranty_activate_warranty_description:
    'Periksa status garansi perangkat Dorvik Anda dengan memasukkan nomor seri. <1>Garansi hanya dapat diaktifkan dalam 30 hari setelah tanggal pembelian.</1>',
  warranty_activation_shall_be_accepted:
    'Aktivasi garansi hanya diterima <1>dalam 30 hari sejak tanggal pembelian asli</1>. Masa garansi satu tahun Anda dimulai pada <1>tanggal Aktivasi Garansi</1>.',
  warranty_back_to_home: 'Kembali ke Beranda',
  warranty_back_to_my_warranty: 'Kembali ke Garansi Saya',
  warranty_by_continuing_you_agree_with_our_policies:
    'Dengan melanjutkan, Anda menyetujui \n<1>Syarat & Ketentuan</1> dan <2>Kebijakan Privasi</2> kami',
  warranty_claim_not_confirmed:
    'Kami belum menerima jawaban, dan klaim Anda mungkin sudah sampai. Silakan periksa email konfirmasi dari kami dalam beberapa menit, dan kirim ulang klaim hanya jika email itu tidak ada.',
  warranty_date_of_activation: 'Tanggal aktivasi',
  warranty_day_31st_to_one_end: 'Hari ke-31 hingga akhir Masa Garansi Satu Tahun',
  warranty_day_31st_to_one_end_policy_description:
    'Garansi mencakup kerusakan komponen elektromekanis yang terjadi dalam pemakaian normal dan nonkomersial. Kami akan mengganti perangkat Anda tanpa biaya.\n Komponen habis pakai, seperti kepala sikat, serta kerusakan akibat kecelakaan atau kesalahan pemakaian tidak ditanggung. Garansi tidak berlaku lagi jika perangkat diubah atau diperbaiki tanpa izin kami.\n Garansi hanya berlaku di negara tempat Anda membeli perangkat.',
  warranty_device_detail: 'Detail perangkat',
  warranty_device_details: 'Detail perangkat',
  warranty_device_not_loaded:
    'Garansi Anda sudah aktif, tetapi perangkat Anda tidak dapat dimuat. Anda tidak perlu memasukkan nomor seri lagi.',
  warranty_dorvik_vidiv_go_toothbrush: 'Sikat Gigi ZuredaVuvad™ Go',
  warranty_dorvik_vidiv_pro_toothbrush: 'Sikat Gigi ZuredaVuvad™ Pro',
  warranty_dorvik_waterflosser_pro: 'Dorvik Waterflosser Pro',
  warranty_duration_year: '{0} tahun',
  warranty_eligible_coverage: 'Cakupan garansi',
  warranty_email_us: 'Kirim email ke kami',
  warranty_email_us_description:
    'Sebutkan nama Anda, perangkat dan warnanya, serta alasan klaim Anda. Lampirkan bukti pembelian dan foto atau video masalahnya.',
  warranty_email_us_warranty: 'Kirim klaim garansi lewat email',
  warranty_enter_serial_number: 'Masukkan nomor seri',
  warranty_first_30_days: 'Masa Jaminan Uang Kembali 30 hari pertama',
  warranty_first_30_days_policy_description:
    'Jika Anda tidak puas dengan perangkat Anda, Anda dapat meminta pengembalian dana atau penukaran selama masa ini.',
  warranty_for_the_following_dorvik_devices: 'Untuk perangkat Dorvik berikut:',
  warranty_get_help: 'Dapatkan Bantuan',
  warranty_get_help_note:
    'Perhatian: garansi Anda harus diaktifkan dalam 30 hari setelah pembelian. Klaim yang tidak memenuhi syarat ini akan ditolak.',
  warranty_get_in_touch_with_us: 'Hubungi kami. Kami akan membalas sesegera mungkin.',
  warranty_how_to_claim_your_warranty: 'Cara mengajukan klaim garansi',
  warranty_how_to_find_a_serial_number: 'Cara menemukan nomor seri',
  warranty_how_to_find_a_serial_number_description_1:
    'Nomor seri ada pada kartu garansi di dalam kotak perangkat Anda.',
  warranty_how_to_find_a_serial_number_description_2:
    'Nomor seri ada pada kartu garansi di dalam kotak perangkat Anda.',
  warranty_how_to_reset_toothbrush: 'Cara mengatur ulang sikat gigi:',
  warranty_i_misplaced_my_warranty_card: 'Kartu garansi saya hilang',
  warranty_invalid_email_try_again: 'Email tidak valid. Coba lagi',
  warranty_invalid_full_name_try_again: 'Nama lengkap tidak valid. Coba lagi',
  warranty_invalid_serial_number: 'Nomor seri tidak valid',
  warranty_invalid_serial_number_try_again: 'Nomor seri tidak valid. Coba lagi',
  warranty_misplaced_warranty_card: 'Kartu garansi hilang',
  warranty_my_devices: 'Perangkat saya',
  warranty_okay: 'Oke',
  warranty_order_id: 'ID Pesanan',
  warranty_order_id_optional: 'ID Pesanan (opsional)',
  warranty_personal_information: 'Informasi pribadi',
  warranty_photo_library: 'Galeri foto',
  warranty_policy: 'Kebijakan garansi',
  warranty_problems_submit_warranty: 'Ada masalah? Ajukan klaim garansi',
  warranty_purchase_from: 'Dibeli di',
  warranty_purchased_from: 'Dibeli di',
  warranty_receive_replacement: 'Terima produk pengganti',
  warranty_receive_replacement_description: 'Kami akan mengirimkan produk pengganti ke rumah Anda.',
  warranty_required_upload_proof_of_purchase: 'Unggah bukti pembelian Anda',
  warranty_scan_qr_code: 'Pindai kode QR perangkat Dorvik Anda',
  warranty_select_device: 'Pilih perangkat',
  warranty_select_device_color: 'Pilih warna perangkat',
  warranty_serial_number_small: 'Nomor seri',
  warranty_show_similar_products: 'Belanja produk serupa',
  warranty_sign_in_or_create: 'Masuk / Buat akun',
  warranty_sign_in_to_activate_warranty: 'Masuk / Buat akun \nuntuk mengaktifkan garansi',
  warranty_sign_in_to_activate_warranty_description:
    'Masuk atau buat akun untuk mengaktifkan garansi, memantau statusnya, dan menikmati keuntungan anggota.',
  warranty_still_having_trouble: 'Masih bermasalah?',
  warranty_submit_screen_description_invalid_serial_no:
    'Terima kasih telah memberi tahu kami, dan maaf atas nomor seri yang tidak valid. Kami akan segera menghubungi Anda. Email konfirmasi akan dikirim ke <1>{0}</1>',
  warranty_submit_screen_description_misplaced_card:
    'Terima kasih telah memberi tahu kami. Kami turut menyesal kartu garansi Anda hilang. Kami akan segera menghubungi Anda. Email konfirmasi akan dikirim ke <1>{0}</1>',
  warranty_success_popup_description:
    'Garansi perangkat akan berakhir pada <1>{0}</1>.\nPeriksa kotak masuk Anda untuk email konfirmasi.',
  warranty_successfully_submitted: 'Berhasil dikirim!',
  warranty_take_a_photo: 'Ambil foto',
  warranty_troubleshooting: 'Pemecahan masalah',
  warranty_troubleshooting_step_one: '1. Letakkan sikat gigi pada pengisi dayanya.',
  warranty_troubleshooting_step_three: '3. Nyalakan kembali sikat gigi Anda.',
  warranty_troubleshooting_step_two:
    '2. Tekan dan tahan tombol plus selama 5 detik, hingga 3 lampu indikator berkedip dan sikat gigi mati.',
  warranty_upload_file: 'Unggah file',
  warranty_upload_proof_of_purchase: 'Unggah bukti pembelian',
  warranty_wait_for_claim: 'Tunggu persetujuan klaim',
  warranty_wait_for_claim_description:
    'Setelah klaim disetujui, kami akan mengirim petunjuk selanjutnya lewat email dan mengonfirmasi alamat Anda.',
  warranty_warranty_activated: 'Garansi aktif',
  warranty_warranty_activated_check_your_email:
    'Garansi sudah aktif! Periksa kotak masuk Anda untuk email konfirmasi.',
  warranty_warranty_expiration: 'Masa berlaku garansi',
  warranty_warranty_expired: 'Garansi berakhir',
  warranty_warranty_till: 'Garansi hingga {0}',
  warranty_what_can_i_claim: 'Apa yang bisa diklaim',
  warranty_where_did_you_buy_it_from: 'Di mana Anda membelinya?',
  warranty_where_did_you_purchase: 'Di mana Anda membelinya?',
  warranty_you_can_activate_the_warranty:
    'Anda dapat mengaktifkan garansi perangkat Dorvik lainnya di sini.',
  warranty_you_can_claim_after_signing_in:
    'Anda dapat mengajukan klaim garansi setelah masuk ke akun Anda.',
};
