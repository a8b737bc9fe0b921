import type { retainers as base } from '../en/retainers';

export const retainers: typeof base = {
  are_you_sure: 'Apakah Anda yakin?',
  are_you_sure_content: 'Dengan akun Dorvik, pengalaman Anda di aplikasi akan lebih lengkap.',
  breath_shield: 'Breath Shield',
  create_account: 'Buat akun',
  dorvik_invisible_braces: 'Behel Transparan Dorvik',
  dorvik_products_bought_question: 'Di mana Anda pernah membeli produk Dorvik?',
  dorvik_products_tried_question: 'Produk Dorvik apa yang pernah Anda coba?',
  floss: 'Benang gigi',
  from: 'Mulai dari',
  get_started_small: 'Mulai',
  lazada: 'Lazada',
  not_applicable: 'Tidak berlaku',
  onboarding_notification:
    'Izinkan notifikasi agar Anda lebih dulu tahu produk baru, serta menerima pengingat kebiasaan sehat, penawaran khusus aplikasi, dan kabar pesanan Anda.',
  onboarding_terms_conditions:
    'Izinkan Dorvik menggunakan aktivitas online Anda dan membagikannya kepada mitra kami, agar Anda lebih cepat menemukan produk dan melihat penawaran yang sesuai untuk Anda.',
  or_continue_as_guest: 'atau lanjutkan sebagai <1>Tamu</1>',
  price_from: 'Mulai dari {0}',
  refill_purchase_activate_your_warranty: 'Aktifkan garansi Anda',
  refill_purchase_activate_your_warranty_content:
    'Daftarkan perangkat di aplikasi dalam 30 hari setelah pembelian untuk memulai garansi.',
  refill_purchase_book_appointments_track_aligner_montior:
    'Buat janji temu, catat waktu pemakaian, dan pantau perkembangan perawatan Anda.',
  refill_purchase_browse_our_full_products: 'Jelajahi semua produk kami dan nikmati diskon khusus.',
  refill_purchase_see_your_smile_transform: 'Lihat perubahan senyum Anda',
  refill_purchase_shop_oral_products: 'Belanja produk perawatan mulut',
  retainer_journey_a_slight_relapse:
    'Ya, sedikit pergeseran umum terjadi, karena gigi secara alami cenderung bergeser seiring waktu. Memakai retainer sesuai petunjuk akan meminimalkannya.',
  retainer_journey_about_retainers: 'Semua tentang retainer',
  retainer_journey_after_your_invisible_braces:
    'Setelah perawatan behel transparan, tulang dan gusi di sekitar gigi perlu waktu untuk stabil. Retainer menahan gigi pada posisinya, agar senyum Anda tetap seperti yang Anda sukai.',
  retainer_journey_designed_to_stabilise: 'Dirancang untuk menstabilkan gigitan Anda',
  retainer_journey_dorvikFresh: 'DorvikFresh™',
  retainer_journey_dorvik_retainers: 'Retainer Dorvik',
  retainer_journey_find_out_more: 'Selengkapnya',
  retainer_journey_find_out_more_about_retainers: 'Cari tahu lebih lanjut tentang retainer di sini',
  retainer_journey_follow_us: 'Ikuti kami di media sosial',
  retainer_journey_gently_push_the_retainer:
    'Tekan retainer ke gigi secara perlahan dengan ujung jari sampai terpasang rapat. Jangan menggigitnya agar masuk, karena dapat merusaknya.',
  retainer_journey_get_an_update: 'Dapatkan kabar \ndari kami!',
  retainer_journey_get_your_retainers: 'Dapatkan retainer Dorvik Anda!',
  retainer_journey_help_you_adapt: 'Retainer membantu Anda beradaptasi dengan gigitan baru.',
  retainer_journey_helps_stabilise:
    'Memakainya membantu menstabilkan gigi selagi gusi dan tulang menyesuaikan diri.',
  retainer_journey_heres_what_you_need_to_know:
    'Inilah yang perlu Anda ketahui agar senyum indah Anda tahan lama.',
  retainer_journey_heres_your_grin_routine: 'Halo, ini rutinitas senyum \nbaru Anda: DorvikFresh™',
  retainer_journey_how_do_you_wear: 'Bagaimana cara memakai retainer?',
  retainer_journey_how_long_should_you_wear: 'Berapa lama retainer harus dipakai?',
  retainer_journey_how_may_types: 'Ada berapa jenis retainer?',
  retainer_journey_is_it_common: 'Apakah wajar jika gigi bergeser setelah perawatan?',
  retainer_journey_keep_your_smile_forever:
    'Jaga senyum Anda selamanya setelah perawatan behel transparan selesai',
  retainer_journey_keeps_teeth_in_place: 'Menjaga gigi tetap pada posisinya',
  retainer_journey_once_you_purchase:
    'Setelah Anda membeli retainer, kami akan membuatnya pas dengan gigi Anda dan mengabari Anda begitu siap. Sampai saat itu, terus pakai set aligner terakhir Anda.',
  retainer_journey_order_retainers: 'Pesan retainer',
  retainer_journey_purchased_on: 'Dibeli pada',
  retainer_journey_reatiners_keep_your_teeth_straight:
    'Retainer menjaga gigi Anda tetap rapi setelah perawatan.',
  retainer_journey_reduces_teeth_movement: 'Mengurangi pergerakan gigi',
  retainer_journey_replace_reatiners_every_six:
    'Ganti retainer setiap enam bulan agar senyum Anda tetap rapi! ',
  retainer_journey_retainer_info:
    'Retainer adalah alat yang dibuat khusus sesuai gigi Anda dan menjaganya di posisi baru setelah perawatan.',
  retainer_journey_retainer_types:
    'Ada dua jenis. Retainer lepasan berwarna bening dan dapat dilepas saat makan dan dibersihkan. Retainer cekat adalah kawat tipis yang dipasang dokter gigi di belakang gigi Anda.',
  retainer_journey_retainer_wear_and_care: 'Pemakaian dan perawatan retainer',
  retainer_journey_retainers_need_to_be_worn:
    'Retainer perlu dipakai 22 jam sehari pada bulan-bulan pertama, dan setiap malam setelahnya. Dokter gigi akan memberi tahu apa yang terbaik untuk Anda.',
  retainer_journey_wanted_more_information: 'Ingin informasi lebih lanjut?',
  retainer_journey_what_is_retainer: 'Apa itu retainer?',
  retainer_journey_what_you_need_to_know: 'Yang perlu Anda ketahui',
  retainer_journey_when_can_you_start: 'Kapan Anda bisa mulai memakai retainer?',
  retainer_journey_when_i_purchase: 'Apa yang terjadi setelah saya membeli retainer?',
  retainer_journey_when_you_can_start: 'Kapan Anda bisa mulai \nmemakai retainer? ',
  retainer_journey_why_is_it_important: 'Mengapa penting memakai retainer?',
  retainer_journey_why_wear_retainers: 'Mengapa memakai retainer ',
  retainer_journey_your_treating_denstist:
    'Dokter gigi yang merawat Anda akan memberi tahu kapan perawatan selesai dan Anda bisa mulai memakai retainer.',
  rp_onboarding_video_button_label: 'Ayo mulai!',
  rp_onboarding_video_description:
    'Akun Anda adalah tiket ke penawaran khusus yang sayang untuk dilewatkan.',
  rp_onboarding_video_title: 'Daftar untuk layanan VIP.',
  shopee: 'Shopee',
  smile_goal_1: 'Saya ingin gigi lebih rapi / memperbaiki gigitan.',
  smile_goal_2: 'Saya ingin kebersihan mulut yang lebih baik.',
  smile_goal_3: 'Saya ingin memutihkan gigi.',
  smile_goal_4: 'Lainnya.',
  smile_goals_info: 'Ini membantu kami menyesuaikan pengalaman Anda di aplikasi Dorvik.',
  smile_goals_question: 'Apa impian Anda untuk senyum Anda?',
  toothbrushes: 'Sikat gigi',
  toothpastes: 'Pasta gigi',
};
