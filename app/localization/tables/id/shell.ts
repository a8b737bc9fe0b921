import type { shell as base } from '../en/shell';

export const shell: typeof base = {
  back_to_app: 'KEMBALI KE APLIKASI',
  care_team: 'Tim layanan pelanggan',
  chat_not_open: 'Chat belum tersedia untuk Anda',
  chat_not_open_content:
    'Chat terbuka setelah Anda masuk dan perawatan Anda memiliki tim layanan pelanggan.',
  could_not_connect: 'Tidak dapat terhubung ke internet. Periksa jaringan Anda.',
  intercom_chat_info_1:
    '{0} adalah petugas layanan pelanggan dan kontak utama Anda selama perawatan. Perlu diketahui, {0} tidak memberikan nasihat medis.',
  intercom_chat_info_2:
    'Dokter {0} dan dewan dokter Dorvik dapat membaca chat ini, agar Anda mendapat saran yang tepat. {1} akan membalas Anda secepat mungkin.',
  intercom_chat_info_3:
    'Dalam keadaan darurat medis, selalu hubungi Dokter {0} langsung di kliniknya, atau telepon nomor darurat setempat jika Anda memerlukan pertolongan medis segera.',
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
  onboarding_heading_1: 'Perjalanan senyum Anda, kini lebih mudah',
  onboarding_heading_2: 'Semua yang dibutuhkan senyum Anda',
  onboarding_heading_3: 'Cek apakah aligner cocok untuk Anda',
  onboarding_heading_4: 'Bacaan bagus untuk senyum indah',
  open_link: 'Buka Tautan',
  please_check_your_network: 'Periksa jaringan Anda.',
  redirect_blog: 'Mengarahkan Anda ke blog kami.',
  redirect_lumplus_3d_viewer: 'Mengarahkan Anda ke penampil 3D',
  redirect_privacy_policy: 'Mengarahkan Anda ke kebijakan privasi kami.',
  redirect_shop: 'Mengarahkan Anda ke toko online kami.',
  redirect_terms_conditions: 'Mengarahkan Anda ke syarat & ketentuan kami.',
  redirect_to_sky_trail: 'Mengarahkan Anda ke situs web Dorvik',
  redirect_website: 'Mengarahkan Anda ke situs pendaftaran kami',
  shop_button: 'Belanja',
  thanks_for_reaching_out: 'Terima kasih telah menghubungi kami!',
};
