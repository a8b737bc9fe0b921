import type { components as base } from '../en/components';

export const components: typeof base = {
  Phone: 'Telepon',
  ReferralCampaign_limited: 'Terbatas',
  absolutely: 'Sangat mungkin',
  accept_proceed: 'Setuju & lanjutkan',
  all_done: 'Selesai!',
  allergic_reaction: 'Reaksi alergi',
  allergic_reaction_content:
    'Pada kasus yang jarang, Anda mungkin alergi terhadap bahan aligner. Jika muncul bengkak, ruam, atau gatal, hentikan pemakaian aligner dan segera hubungi dokter gigi Anda.',
  alternatives_benefits_risks_inconveniences:
    '{0}{1}Alternatif – Manfaat, Risiko & Ketidaknyamanan',
  alternatives_benefits_risks_inconveniences_info:
    'Ada cara lain untuk merapikan gigi, seperti behel logam atau keramik. Cara tersebut mungkin lebih sesuai untuk kasus yang rumit, tetapi lebih terlihat, tidak dapat dilepas saat makan dan menyikat gigi, serta mungkin memerlukan lebih banyak kunjungan ke klinik. Anda juga dapat memilih untuk tidak menjalani perawatan; dalam hal ini gigi Anda mungkin tetap seperti sekarang atau terus bergeser seiring waktu.',
  and: 'dan',
  benefits_of_procedure: '{0}{1}Manfaat Tindakan',
  benefits_of_procedure_info:
    'Gigi yang rapi lebih mudah dibersihkan, sehingga membantu mencegah gigi berlubang dan penyakit gusi. Perawatan juga dapat memperbaiki gigitan, senyum, dan rasa percaya diri Anda.',
  bite: 'Gigitan',
  bite_content:
    'Gigitan Anda mungkin berubah selama perawatan dan terasa berbeda untuk sementara. Pada beberapa kasus, gigitan mungkin perlu disesuaikan lagi setelah perawatan.',
  bonded_retainers: 'Retainer cekat',
  bonded_retainers_content:
    'Jika ada retainer cekat di belakang gigi Anda, dokter gigi harus melepasnya sebelum perawatan. Pelepasan ini mungkin dikenai biaya terpisah.',
  by_accepting: 'Dengan melanjutkan, Anda menyetujui',
  click_to_change: 'Ketuk untuk mengubah',
  comfortable: 'Nyaman',
  comfortable_content:
    'Aligner yang halus, dipotong mengikuti garis gusi, tanpa kawat atau braket logam.',
  date_part_day: 'Tanggal',
  date_part_month: 'Bulan',
  date_part_year: 'Tahun',
  disclaimer_content:
    'Informasi dalam aplikasi ini hanya bersifat umum dan bukan nasihat medis. Bicarakan dengan dokter gigi jika Anda punya pertanyaan tentang kesehatan gigi atau perawatan Anda.',
  dorvik_product_description: '{0}{1}Deskripsi Produk Dorvik',
  dorvik_product_description_info:
    'Behel Transparan Dorvik adalah serangkaian aligner bening yang dapat dilepas dan dibuat khusus untuk Anda. Setiap set menggerakkan gigi Anda sedikit lebih dekat ke posisi yang direncanakan.',
  effective: 'Efektif',
  effective_content: 'Perawatan memberikan hasil yang optimal dan presisi dalam waktu singkat.',
  explanation: 'Penjelasan',
  fairly_priced: 'Harga wajar',
  fairly_priced_content: 'Hingga 70% lebih murah daripada sistem aligner gigi pesaing.',
  giving_you_a_better:
    'Kami berkomitmen memberi Anda pengalaman yang lebih baik sekaligus menjaga keamanan data pribadi Anda.',
  in_order_to_optimise:
    'Untuk mengoptimalkan pengalaman Anda, kami dapat membagikan informasi ini kepada mitra tepercaya yang membantu menjalankan layanan kami. Anda dapat mencabut persetujuan kapan saja dengan menghubungi kami.',
  incomplete_treatment: 'Perawatan tidak selesai',
  incomplete_treatment_content:
    'Jika Anda tidak merespons tim layanan pelanggan kami atau dokter gigi Anda selama tiga bulan, perawatan Anda dianggap berakhir dan aligner berikutnya tidak akan diberikan.',
  jaw_pain: 'Nyeri rahang',
  jaw_pain_content:
    'Anda mungkin merasakan nyeri pada rahang, sakit kepala, atau gangguan pada telinga.',
  likely: 'Mungkin',
  not_at_all: 'Sama sekali tidak',
  ok_got_it: 'OK, mengerti!',
  other_risks: 'Risiko lain',
  other_risks_content:
    'Aligner dapat aus, retak, atau hilang, dan bagian yang sangat kecil dapat tertelan secara tidak sengaja. Beberapa gigi mungkin tidak bergerak sesuai rencana, sehingga perawatan lanjutan mungkin diperlukan.',
  our_dorvik_invisible_braces: 'Behel Transparan Dorvik kami:',
  outline_of_procedure: '{0}{1}Gambaran Tindakan',
  outline_of_procedure_info:
    'Dokter gigi memeriksa gigi Anda serta melakukan rontgen dan pemindaian 3D atau pencetakan gigi. Dari hasil tersebut, dokter gigi kami menyusun rencana perawatan Anda, dan aligner dibuat setelah Anda menyetujuinya. Setiap set dipakai minimal 22 jam sehari, selama sekitar 7 sampai 10 hari, sebelum Anda ganti ke set berikutnya.',
  past_conditions: 'Kondisi terdahulu',
  past_conditions_content:
    'Cedera, tindakan gigi, atau kondisi medis sebelumnya dapat memengaruhi gigi dan perawatan Anda. Beri tahu dokter gigi tentang riwayat gigi dan kesehatan Anda, serta obat apa pun yang Anda konsumsi.',
  patient_transfer: 'Pemindahan pasien',
  patient_transfer_content:
    'Jika Anda pindah atau ingin berganti dokter gigi, beri tahu kami sedini mungkin. Kami akan membantu Anda pindah ke klinik mitra lain jika tersedia. Biaya tambahan mungkin berlaku.',
  patients_informed_consent: '{0}{1}Persetujuan Pasien atas \nPerawatan Ortodonti Dorvik',
  patients_informed_consent_info:
    'Informasi ini membantu Anda mengambil keputusan tentang perawatan dengan pemahaman yang cukup. Bacalah dengan saksama, dan tanyakan kepada dokter gigi tentang hal yang belum jelas sebelum Anda memberikan persetujuan.',
  periodontal_or_gum_disease_cavities: 'Penyakit gusi dan gigi berlubang',
  periodontal_or_gum_disease_cavities_content:
    'Penyakit gusi, gigi berlubang, atau noda permanen dapat terjadi jika Anda tidak menyikat gigi dan menggunakan benang gigi dengan baik, atau jika Anda mengonsumsi makanan atau minuman manis saat memakai aligner.',
  refinement_content:
    'Beberapa gigi mungkin tidak bergerak persis sesuai rencana. Anda mungkin memerlukan refinement, yaitu rangkaian aligner tambahan, untuk mencapai hasil yang direncanakan.',
  refresh: 'Muat ulang',
  removable: 'Bisa dilepas',
  removable_content: 'Lepas aligner saat makan, minum, menyikat gigi, dan menggunakan benang gigi.',
  resorption_shortening_of_the_roots: 'Resorpsi (pemendekan akar gigi)',
  resorption_shortening_of_the_roots_content:
    'Akar beberapa gigi dapat memendek selama perawatan. Hal ini jarang berpengaruh, tetapi pada kasus yang parah dapat membuat gigi kurang stabil seiring waktu.',
  risks_inconveniences_of_procedure: '{0}{1}Risiko & Ketidaknyamanan Tindakan',
  risks_inconveniences_of_procedure_info:
    'Seperti perawatan gigi lainnya, aligner memiliki beberapa risiko dan ketidaknyamanan. Sebagian besar ringan dan sementara. Bacalah dengan saksama, dan bicarakan dengan dokter gigi jika ada yang Anda khawatirkan.',
  survey_has_expired: 'Survei ini sudah berakhir',
  temporary_side_effects: 'Efek samping sementara',
  temporary_side_effects_content:
    'Cara bicara Anda mungkin sedikit berubah selama beberapa hari, dan air liur mungkin lebih banyak atau mulut terasa kering. Gigi juga dapat terasa ngilu atau sedikit goyang selagi bergerak.',
  terms_conditions_big: 'Syarat & Ketentuan',
  thank_you_for_taking_survey:
    'Terima kasih telah mengisi survei. Masukan Anda membantu kami melayani Anda dengan lebih baik.',
  uncomfortable_feeling_in_your_mouth: 'Rasa tidak nyaman di mulut',
  uncomfortable_feeling_in_your_mouth_content:
    'Gigi, gusi, pipi, dan bibir Anda dapat terasa sakit saat memulai perawatan, dan setiap kali ganti ke set baru.',
  video_full_screen: 'Layar penuh',
  video_leave_full_screen: 'Keluar dari layar penuh',
  video_position: 'Posisi dalam video',
  what_are_they_reviewing: 'Apa yang ditinjau?',
  what_are_they_reviewing_answer:
    'Dokter gigi kami melihat posisi gigi, gigitan, dan gusi Anda untuk mengetahui apakah aligner transparan dapat memberi Anda senyum yang diinginkan.',
  why_is_reviewing_needed: 'Mengapa perlu ditinjau?',
  why_is_reviewing_needed_answer:
    'Setiap senyum itu berbeda. Peninjauan oleh dokter gigi memastikan aligner adalah pilihan yang aman dan efektif untuk Anda sebelum memulai.',
  with_your_consent:
    'Dengan persetujuan Anda, kami mengumpulkan data pribadi, seperti nama dan kontak Anda, serta data tentang perangkat dan cara Anda menggunakan aplikasi.',
};
