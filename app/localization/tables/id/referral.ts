import type { referral as base } from '../en/referral';

export const referral: typeof base = {
  As_of: 'Per tanggal',
  HowRefferalWork_friend_uses_your_link:
    'Teman Anda memakai tautan Anda untuk menyelesaikan penilaian senyum.',
  HowRefferalWork_receive_reward:
    'Dapatkan {0} setelah teman Anda menghadiri janji temu dan membayar aligner transparan Dorvik melalui tautan Anda.',
  HowRefferalWork_share_your_link: 'Bagikan tautan referral unik Anda.',
  HowRefferalWork_title: 'Cara kerja referral',
  HowRefferalWork_unlock_reward: 'Dapatkan hadiah Anda dalam 3 langkah mudah:',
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
    '<1>Syarat Referral & Perubahan Paket:</1> Referral hanya dihitung jika teman Anda menyelesaikan cek senyum online gratis melalui tautan Anda sebelum janji temu pertamanya dengan dokter gigi.',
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
    'Bagikan tautan referral unik Anda. Teman yang memakainya dihitung untuk hadiah akhir setelah menghadiri konsultasi dan membayar aligner.',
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
    'Hanya teman yang menghadiri konsultasi[ paling lambat {0}] dan membayar aligner[ paling lambat {1}] yang dihitung untuk papan peringkat akhir.',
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
    'Dorvik dapat mengubah ketentuan ini atau mengakhiri program kapan saja. Keputusan Dorvik atas semua hal terkait program bersifat final. Apple dan Google bukan sponsor program ini dan tidak terlibat di dalamnya dengan cara apa pun.',
  ReferralCampaign_terms_and_conditions: 'Syarat dan ketentuan',
  ReferralCampaign_time_duration_days: '{0} hari lagi',
  ReferralCampaign_time_duration_hours: '{0} jam lagi',
  ReferralCampaign_time_duration_months: '{0} bulan lagi',
  ReferralCampaign_time_duration_months_and_half: '{0},5 bulan lagi',
  ReferralCampaign_time_duration_weeks: '{0} minggu lagi',
  ReferralCampaign_try_luck: 'Coba peruntungan saya!',
  learn_more: 'Selengkapnya',
  line: 'LINE',
  name: 'Nama',
  paid: 'Dibayar',
  referral_status_pending: 'Menunggu',
  referral_status_pending_small: 'menunggu',
  referral_status_successful: 'Berhasil',
  referral_status_successful_small: 'berhasil',
  referral_status_unsuccessful: 'Tidak berhasil',
  referral_status_unsuccessful_small: 'tidak berhasil',
  share_your_link: 'Bagikan tautan referral unik Anda',
  status1: 'Status',
  user_details_input_error: 'Isian tidak valid, coba lagi.',
  whatsapp: 'WhatsApp',
};
