import type { dashboardAndReferral as base } from '../en/dashboardAndReferral';

export const dashboardAndReferral: typeof base = {
  As_of: 'Per tanggal',
  BLACK: 'Hitam',
  BLUE: 'Biru',
  Cant_wait_to_start_aftersales:
    'Tidak sabar untuk <1>memulai perawatan?</1> Terus pakai set aligner terakhir Anda, ya!',
  Cant_wait_to_start_refinements:
    'Tidak sabar untuk <1>memulai refinement?</1> Terus pakai set aligner terakhir Anda, ya!',
  Checkout_enter_your_address: 'Masukkan alamat Anda',
  Checkout_enter_your_area: 'Masukkan area Anda',
  Checkout_enter_your_country_region: 'Pilih negara/wilayah',
  Checkout_enter_your_postcode: 'Masukkan kode pos Anda',
  Checkout_enter_your_street_name_and_number: 'Nama jalan & nomor',
  Checkout_select_your_city: 'Pilih kota Anda',
  Checkout_select_your_district: 'Pilih distrik Anda',
  Checkout_select_your_ward: 'Pilih kelurahan Anda',
  Checkout_tw_cod_description:
    'Jika Anda memilih “bayar di tempat”, total pembayaran akan dibulatkan ke atas ke bilangan bulat terdekat. Misalnya, $54,50 menjadi $55,00.',
  Current_set: 'Set saat ini: {0} dari {1}',
  Dashboard_WeeklyCalendar_access_all:
    'Lihat semua hari saat Anda memakai aligner. Titik biru berarti target hari itu tercapai. Titik kuning menandai hari ganti aligner.',
  Dashboard_WeeklyCalendar_calendar: 'Kalender',
  Dashboard_WeeklyCalendar_click_here_to_view:
    'Ketuk di sini untuk melihat dan mengubah waktu pemakaian pada hari-hari sebelumnya.',
  Dashboard_WeeklyCalendar_day_small: 'hari',
  Dashboard_WeeklyCalendar_edit_your_wear_time: 'Ubah waktu pemakaian',
  Dashboard_WeeklyCalendar_history_of_weartime: 'Riwayat waktu pemakaian',
  Dashboard_WeeklyCalendar_hour: 'jam',
  Dashboard_WeeklyCalendar_navigate_through:
    'Telusuri hari-hari dalam minggu ini. Ketuk ikon kalender untuk melihat hari lainnya.',
  Dashboard_WeeklyCalendar_no_timer_activity:
    'Tidak ada aktivitas timer pada tanggal ini. Tambahkan waktu pemakaian.',
  Dashboard_WeeklyCalendar_no_timer_activity_and_edit:
    'Tidak ada aktivitas timer. Hubungi Dorvik jika Anda butuh bantuan.',
  Dashboard_WeeklyCalendar_wearing_your_aligners_for:
    '{0}, aligner wajib dipakai minimal 20–22 jam sehari agar gigi bergerak ke arah yang tepat. Terus semangat, kelak Anda akan berterima kasih pada diri sendiri!',
  Dashboard_WeeklyCalendar_weekly_view: 'Tampilan mingguan',
  Dashboard_WeeklyCalendar_your_average: 'Rata-rata waktu pemakaian Anda (7 hari terakhir)',
  Dashboard_WeeklyCalendar_your_summary: 'Ringkasan Anda',
  Dashboard_lets_go: 'Ayo mulai',
  Dashboard_refinements: 'Refinement',
  Dashboard_swipe_to_start_refinements: 'Geser untuk memulai refinement',
  Dashboard_swipe_to_start_lumstage: 'Geser untuk memulai LumStage',
  Dashboard_wear_your_refinement_aligners:
    'Pakai aligner refinement pertama Anda sekarang dan mulai catat waktu pemakaian.',
  Dashboard_wear_lumstage_aligner:
    'Pakai aligner LumStage 1 Anda sekarang dan mulai catat waktu pemakaian.',
  Dashboard_lumstages: 'LumStages',
  EditProfile_enter_your_first_name: 'Masukkan nama depan',
  EditProfile_enter_your_last_name: 'Masukkan nama belakang',
  EditProfile_invalid_country_code_try_again: 'Kode negara tidak valid. Coba lagi',
  EditProfile_invalid_first_name_try_again: 'Nama depan tidak valid. Coba lagi',
  EditProfile_invalid_last_name_try_again: 'Nama belakang tidak valid. Coba lagi',
  EditProfile_invalid_phone_number_try_again: 'Nomor telepon tidak valid. Coba lagi',
  GREEN: 'Hijau',
  HowRefferalWork_friend_uses_your_link:
    'Teman Anda memakai tautan Anda untuk menyelesaikan penilaian senyum.',
  HowRefferalWork_receive_reward:
    'Dapatkan {0} setelah teman Anda menghadiri janji temu dan membayar aligner transparan Dorvik melalui tautan Anda.',
  HowRefferalWork_share_your_link: 'Bagikan tautan referral unik Anda.',
  HowRefferalWork_title: 'Cara kerja referral',
  HowRefferalWork_unlock_reward: 'Dapatkan hadiah Anda dalam 3 langkah mudah:',
  OBTRejected_offer:
    'Jaga senyum Anda tetap sehat dan cerah. Gunakan kode SMILE20 untuk diskon 20%.',
  OBT_Camera_bottom_view_instruction:
    'Tundukkan dagu sedikit. Buka mulut lebar-lebar dan jauhkan bibir agar seluruh deretan gigi bawah terlihat.',
  OBT_Camera_flip: 'Balik',
  OBT_Camera_front_view_instruction: 'Gigit dengan gigi belakang secara alami, lalu tersenyum.',
  OBT_Camera_guideline: 'Posisikan senyum Anda di dalam garis panduan',
  OBT_Camera_photo_count: 'Foto {0} dari 4.',
  OBT_Camera_side_view_instruction: 'Palingkan kepala ke samping dan gigit dengan gigi belakang.',
  OBT_Camera_top_view_instruction:
    'Angkat dagu sedikit. Buka mulut lebar-lebar dan jauhkan bibir agar seluruh deretan gigi atas terlihat.',
  OBT_Camera_upload: 'Unggah',
  OBT_disclaimer_content:
    'Perangkat lunak ini tidak ditujukan untuk keperluan medis. Segala informasi kesehatan di dalamnya hanya bersifat umum dan bukan nasihat medis. Konsultasikan setiap kondisi medis dengan dokter.',
  OBT_user_edit_profile_description:
    'Data ini berasal dari akun Dorvik Anda. Perubahan di sini juga akan memperbarui akun Anda.',
  OBT_user_edit_profile_header: 'Ubah informasi akun?',
  OBT_user_logout: 'Bukan Anda? <1>Gunakan akun lain</1>',
  OBT_user_logout_popup_description:
    'Untuk menggunakan akun lain pada penilaian ini, keluar dulu dari akun Anda.',
  OBT_user_logout_popup_header: 'Anda masuk sebagai {0}',
  PINK: 'Merah muda',
  Phone: 'Telepon',
  Profile_DeleteAccount_by_clicking_this:
    'Saya memahami bahwa penghapusan akun bersifat permanen dan tidak dapat dibatalkan.',
  Profile_DeleteAccount_delete_account: 'Hapus akun',
  Profile_DeleteAccount_delete_my_account: 'Hapus akun saya',
  Profile_DeleteAccount_keep_my_account: 'Pertahankan akun saya',
  Profile_DeleteAccount_modal_message:
    'Kami akan meninjau permintaan Anda dan mengirim email setelah selesai diproses.',
  Profile_DeleteAccount_modal_title: 'Permintaan Anda sudah kami terima',
  Profile_DeleteAccount_some_information_retained: 'Sebagian informasi mungkin tetap disimpan',
  Profile_DeleteAccount_some_information_retained_point_1:
    'Rekam medis dan catatan perawatan yang wajib kami simpan menurut hukum',
  Profile_DeleteAccount_some_information_retained_point_2:
    'Catatan pesanan dan pembayaran yang kami perlukan untuk pembukuan dan garansi',
  Profile_DeleteAccount_why_request_rejected: 'Mengapa permintaan Anda bisa ditolak',
  Profile_DeleteAccount_why_request_rejected_point_1: 'Perawatan Anda masih berlangsung',
  Profile_DeleteAccount_why_request_rejected_point_2:
    'Ada pesanan atau pembayaran Anda yang belum selesai',
  Profile_DeleteAccount_you_missing_out: 'Yang akan Anda lewatkan',
  Profile_DeleteAccount_you_missing_out_point_1:
    'Memantau perawatan, waktu pemakaian, dan foto perkembangan Anda',
  Profile_DeleteAccount_you_missing_out_point_2: 'Chat dengan tim layanan pelanggan kami',
  Profile_DeleteAccount_you_missing_out_point_3: 'Hadiah referral dan penawaran khusus anggota',
  Profile_DeleteAccount_you_missing_out_point_4: 'Riwayat pesanan dan garansi perangkat Anda',
  Referafriend_Congratulations: 'Selamat!',
  Referafriend_No_activity: 'Tidak ada referral yang {0}',
  Referafriend_activities: 'Aktivitas referral',
  Referafriend_addressDetails_personal_information: 'Informasi Pribadi',
  Referafriend_addressDetails_placeholder_1: 'Nama Lengkap (mis. Budi Santoso)',
  Referafriend_addressDetails_placeholder_2: 'Nomor Telepon (mis. 081234567890)',
  Referafriend_addressDetails_placeholder_3: 'Nama Bank (mis. ABC)',
  Referafriend_addressDetails_placeholder_4: 'Nama Pemilik Rekening (mis. Budi Santoso)',
  Referafriend_addressDetails_placeholder_5: 'Nomor Rekening Bank \n(mis. 5XX-2XXXXX-0XX)',
  Referafriend_addressDetails_placeholder_6:
    'Alamat Pengiriman \n(mis. Jl. Melati No. 10, Jakarta)',
  Referafriend_addressDetails_placeholder_7: 'Kode Pos Pengiriman (mis. 12190)',
  Referafriend_addressDetails_placeholder_8: 'Kode Bank (mis. 011)',
  Referafriend_addressDetails_please_share:
    'Isi data berikut agar kami dapat mentransfer hadiah uang tunai kepada Anda.',
  Referafriend_copied: 'Tersalin!',
  Referafriend_copy: 'Salin',
  Referafriend_earn: 'Dapatkan {0}',
  Referafriend_email_subject: 'Undangan cashback Dorvik GRATIS untuk Anda! 💰🎁',
  Referafriend_endless_rewards:
    'Hadiahnya tak ada habisnya! Terus ajak teman untuk mendapat lebih banyak.',
  Referafriend_every_dorvik_app_user_eligible:
    'Setiap pengguna aplikasi Dorvik berhak mengikuti program referral kami',
  Referafriend_how_do_i_earn: 'Bagaimana cara mendapatkan uang tunai[ {0}]?',
  Referafriend_how_do_i_redeem: 'Bagaimana cara menukarkan hadiah saya?',
  Referafriend_how_referal_works: 'Cara kerja referral',
  Referafriend_how_to_redeem: 'Cara menukarkan hadiah saya',
  Referafriend_invite_a_friend: 'Ajak teman.',
  Referafriend_need_help: 'Butuh bantuan?',
  Referafriend_new: 'Baru',
  Referafriend_no_referral: 'Saat ini Anda belum dapat mengikuti program referral, karena:',
  Referafriend_no_referral_activity: 'Anda belum memiliki aktivitas referral',
  Referafriend_not_eligible: 'Anda belum memenuhi syarat, atau',
  Referafriend_not_in_your_country: 'Program referral tidak tersedia di negara Anda',
  Referafriend_once_verified_transfer_cash:
    'Setelah diverifikasi, hadiah uang tunai akan kami transfer ke rekening bank Anda.',
  Referafriend_reach_out_to_us_once_friend:
    'Hubungi kami setelah teman Anda membayar Behel Transparan Dorvik.',
  Referafriend_read_the_terms: 'Baca syarat dan ketentuan program referral kami <1>di sini</1>',
  Referafriend_receive_cash:
    'Terima uang tunai[ {0}] setelah teman Anda membayar Behel Transparan Dorvik.',
  Referafriend_receive_cash_for_successful:
    'Terima uang tunai {0} untuk setiap referral yang berhasil. Teman Anda juga mendapat potongan {1} untuk perawatan Behel Transparan Dorvik!',
  Referafriend_received_your_details: 'Data Anda sudah kami terima!',
  Referafriend_redeem: 'Tukarkan',
  Referafriend_refer_a_friend_heading: 'Ajak teman, dapatkan uang tunai {0}!',
  Referafriend_reward_completed_status_description:
    'Hore! Hadiah uang tunai Anda telah masuk ke rekening.',
  Referafriend_reward_pending_status_description:
    'Data bank Anda sudah kami terima. Mohon tunggu sebentar, hadiah uang tunai Anda segera tiba!',
  Referafriend_reward_status:
    'Informasi yang Anda kirim sudah kami terima. Kami akan mengabari Anda di sini setelah hadiah mulai diproses!',
  Referafriend_reward_status_last_updated: 'Terakhir diperbarui: {0}',
  Referafriend_score_cash:
    'Raih uang tunai[ {0}] untuk setiap referral yang berhasil mulai 1 Oktober 2024',
  Referafriend_send: 'Kirim',
  Referafriend_share: 'Bagikan tautan',
  Referafriend_share_copy_link: 'Salin tautan',
  Referafriend_share_email: 'Email',
  Referafriend_share_facebook: 'Facebook',
  Referafriend_share_line: 'LINE',
  Referafriend_share_messenger: 'Messenger',
  Referafriend_share_more: 'Lainnya',
  Referafriend_share_on_social: 'Bagikan di media sosial',
  Referafriend_share_sms: 'SMS',
  Referafriend_share_telegram: 'Telegram',
  Referafriend_share_title: 'Bagikan kepada orang-orang tersayang!',
  Referafriend_share_twitter: 'Twitter',
  Referafriend_share_whatsapp: 'WhatsApp',
  Referafriend_share_your_unique_code:
    'Bagikan tautan unik Anda dan dapatkan {0} untuk setiap pengguna Behel Transparan Dorvik yang Anda ajak.',
  Referafriend_start_earning: 'Mulai dapatkan hadiah',
  Referafriend_successful: 'Berhasil',
  Referafriend_tap_to_redeem: 'Ketuk tombol “Tukarkan” untuk mengisi data pribadi Anda',
  Referafriend_track_your_referrals: 'Pantau referral Anda',
  Referafriend_unlock_your_referral: 'Dapatkan hadiah referral Anda dalam 3 langkah mudah:',
  Referafriend_useful_information: 'Informasi penting',
  Referafriend_you_have_earned: 'Hadiah ini sudah menjadi hak Anda, tanpa syarat tambahan!',
  Referafriend_your_earnings: 'Penghasilan Anda',
  Referafriend_your_friend_must_complete:
    '<1>Syarat Referral & Perubahan Paket:</1> Referral hanya dihitung jika teman Anda adalah pelanggan baru yang menyelesaikan cek senyum online gratis melalui tautan Anda sebelum janji temu pertamanya dengan dokter gigi.',
  Referafriend_your_friend_must_use:
    'Teman Anda harus menggunakan tautan unik Anda, agar Anda berdua mendapatkan hadiah.',
  ReferralCampaign_booster_price_1: 'Perjalanan kapal pesiar untuk dua orang',
  ReferralCampaign_booster_price_2: 'Menginap dua malam di hotel untuk dua orang',
  ReferralCampaign_booster_price_3: 'Tablet baru',
  ReferralCampaign_booster_price_extended_till: 'Diperpanjang hingga {0}!',
  ReferralCampaign_booster_price_heading: 'Hadiah tambahan',
  ReferralCampaign_booster_price_or: 'ATAU',
  ReferralCampaign_booster_price_subheading:
    'Puncaki papan peringkat pertama dan pilih hadiah Anda:',
  ReferralCampaign_button: 'Lihat hadiah yang pasti didapat!',
  ReferralCampaign_campaign_rules: 'Aturan Program',
  ReferralCampaign_campaign_rules_heading: 'Aturan program',
  ReferralCampaign_contest_card: 'Rebut hadiah {0}!',
  ReferralCampaign_description:
    'Pasti dapat hadiah DorvikBright™[, plus kesempatan memenangkan bonus {0}]! 🎉',
  ReferralCampaign_ended: 'SELESAI',
  ReferralCampaign_ends: 'BERAKHIR',
  ReferralCampaign_ends_capital: 'Berakhir',
  ReferralCampaign_guide_content_1:
    'Papan peringkat pertama ditutup. Ajak teman Anda membuat janji konsultasi.',
  ReferralCampaign_guide_content_2:
    'Papan peringkat akhir ditutup. Teman yang sudah membayar aligner akan dihitung.',
  ReferralCampaign_guide_heading: 'Ajak teman dan menangkan hadiahnya!',
  ReferralCampaign_heading: 'Ajak teman, raih puncak peringkat!',
  ReferralCampaign_hide_full_list: 'Sembunyikan',
  ReferralCampaign_leaderboard_consultations: 'Konsultasi',
  ReferralCampaign_leaderboard_empty_text:
    'Masih kosong karena program baru dimulai 🙇 Kembali lagi nanti untuk melihat posisi Anda!',
  ReferralCampaign_leaderboard_rankings: 'Peringkat',
  ReferralCampaign_leaderboard_title: 'Peringkat Anda: {0}',
  ReferralCampaign_limited: 'Terbatas',
  ReferralCampaign_paid_for_aligners: 'Sudah membayar aligner',
  ReferralCampaign_phase_1_description: 'Sudah membuat janji konsultasi.',
  ReferralCampaign_phase_1_ended_description: 'Lanjut ke tahap 2 untuk menuntaskan lomba!',
  ReferralCampaign_phase_1_title: 'Teman Dorvik',
  ReferralCampaign_phase_2_title: 'Sahabat Dorvik',
  ReferralCampaign_phase_ends: 'Tahap {0} telah berakhir!',
  ReferralCampaign_phase_number: 'TAHAP {0}',
  ReferralCampaign_rule1: 'Semua pasien Dorvik[ per {0} pukul 00.00 (SGT)] otomatis terdaftar.',
  ReferralCampaign_rule2:
    'Teman Anda harus membuat janji konsultasi[ antara {0} pukul 00.00 dan {1} pukul 23.59 (SGT)].',
  ReferralCampaign_rule3:
    '[Papan peringkat kedua ditutup pada {0} pukul 23.59 (SGT). ]Pemenang akan diumumkan[ pada {1}].',
  ReferralCampaign_rules_ans1:
    'Semua pasien Dorvik[ per {0}] otomatis ikut serta. Cukup perbarui aplikasi ke versi terbaru untuk melihat posisi Anda.',
  ReferralCampaign_rules_ans2:
    'Bagikan tautan referral unik Anda. Teman dihitung untuk hadiah akhir setelah membuat janji konsultasi melalui tautan Anda dan membayar aligner.',
  ReferralCampaign_rules_ans3:
    '[Papan peringkat ditutup pada {0}. ][Hadiah untuk 3 teratas:\nJuara 1: Uang tunai {1}][\nJuara 2: Uang tunai {2}][\nJuara 3: Uang tunai {3}]',
  ReferralCampaign_rules_heading: 'Aturan main',
  ReferralCampaign_rules_qstn1: '1. Cara ikut serta',
  ReferralCampaign_rules_qstn2: '2. Cara bermain',
  ReferralCampaign_rules_qstn3: '3. Raih kesempatan menang besar',
  ReferralCampaign_rules_sub1:
    'Hanya 3 pemenang teratas yang akan diberi tahu tentang hasilnya beserta cara penukaran hadiah.',
  ReferralCampaign_rules_sub2:
    'Setiap pengguna hanya dapat memenangkan maksimal 1 dari hadiah di atas pada akhir program.',
  ReferralCampaign_rules_sub3: 'Program ini tunduk pada aturan ini serta Syarat dan Ketentuan.',
  ReferralCampaign_rules_sub4:
    'Jika beberapa pemenang berada di peringkat yang sama, hadiah peringkat tersebut dibagi rata di antara mereka.',
  ReferralCampaign_see_full_list: 'Lihat daftar lengkap',
  ReferralCampaign_started: 'DIMULAI',
  ReferralCampaign_starts: 'MULAI',
  ReferralCampaign_terms_1:
    'Program ini terbuka bagi semua pasien Dorvik dengan akun aplikasi Dorvik yang aktif.',
  ReferralCampaign_terms_2:
    'Hanya teman yang membuat janji konsultasi[ paling lambat {0}] dan membayar aligner[ paling lambat {1}] yang dihitung untuk papan peringkat akhir.',
  ReferralCampaign_terms_3:
    'Teman harus menggunakan tautan referral unik Anda. Referral dengan cara lain tidak akan dihitung.',
  ReferralCampaign_terms_4:
    'Anda tidak dapat mengajak diri sendiri atau siapa pun yang sudah menjadi pelanggan Dorvik.',
  ReferralCampaign_terms_5:
    'Jika teman membatalkan perawatan atau menerima pengembalian dana, referral tersebut tidak lagi dihitung.',
  ReferralCampaign_terms_6:
    'Hadiah uang tunai dibayarkan ke rekening bank atas nama pemenang sendiri.',
  ReferralCampaign_terms_7: 'Hadiah tidak dapat dipindahtangankan atau ditukar dengan produk lain.',
  ReferralCampaign_terms_8:
    'Dorvik dapat mendiskualifikasi siapa pun yang menyalahgunakan program atau melanggar aturannya.',
  ReferralCampaign_terms_9:
    'Dorvik dapat mengubah ketentuan ini atau mengakhiri program kapan saja. Keputusan Dorvik atas semua hal terkait program bersifat final.',
  ReferralCampaign_terms_and_conditions: 'Syarat dan ketentuan',
  ReferralCampaign_time_duration_days: '{0} hari lagi',
  ReferralCampaign_time_duration_hours: '{0} jam lagi',
  ReferralCampaign_time_duration_months: '{0} bulan lagi',
  ReferralCampaign_time_duration_months_and_half: '{0},5 bulan lagi',
  ReferralCampaign_time_duration_weeks: '{0} minggu lagi',
  ReferralCampaign_try_luck: 'Coba peruntungan saya!',
};
