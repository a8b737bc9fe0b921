import type { stagesBeforeTreatment as base } from '../en/stagesBeforeTreatment';

const whatHappens = 'Apa yang terjadi';
const whatsNext = 'Apa selanjutnya?';

export const stagesBeforeTreatment: typeof base = {
  ZUZ_your_progress_title: 'Progres Anda',
  ZUZ_progress_details_browse: 'Sambil menunggu, <1>lihat produk perawatan mulut</1> di toko kami.',
  ZUZ_smile_assessment: 'Penilaian senyum',
  ZUZ_progress_details_stage1_info:
    'Foto yang jelas dan terang membantu kami menjawab lebih cepat.',
  ZUZ_progress_details_stage1_title1: whatHappens,
  ZUZ_progress_details_stage1_desc1:
    'Tim kami memeriksa jawaban dan foto Anda untuk melihat apakah aligner cocok bagi Anda.',
  ZUZ_progress_details_stage1_title2: whatsNext,
  ZUZ_progress_details_stage1_desc2: 'Jika cocok, Anda memilih waktu kunjungan ke klinik mitra.',
  ZUZ_dental_consultation_at_clinic: 'Konsultasi di klinik',
  ZUZ_progress_details_stage2_info: 'Harap datang 10 menit lebih awal.',
  ZUZ_progress_details_stage2_title1: whatHappens,
  ZUZ_progress_details_stage2_desc1:
    'Dokter gigi memeriksa gigi Anda serta melakukan pemindaian 3D dan rontgen.',
  ZUZ_progress_details_stage2_title2: whatsNext,
  ZUZ_progress_details_stage2_desc2: 'Kami memakai hasilnya untuk menyusun rencana perawatan Anda.',
  ZUZ_treatment_plan_preparation: 'Penyusunan rencana perawatan',
  ZUZ_progress_details_stage3_title1: whatHappens,
  ZUZ_progress_details_stage3_desc1: 'Kami merencanakan pergerakan gigi Anda untuk setiap aligner.',
  ZUZ_progress_details_stage3_title2: whatsNext,
  ZUZ_progress_details_stage3_desc2: 'Dokter kami memeriksa rencana ini sebelum Anda melihatnya.',
  ZUZ_doctors_reviews: 'Tinjauan dokter',
  ZUZ_progress_details_stage4_title1: whatHappens,
  ZUZ_progress_details_stage4_desc1: 'Dokter kami memastikan rencana ini aman dan tepat bagi Anda.',
  ZUZ_progress_details_stage4_title2: whatsNext,
  ZUZ_progress_details_stage4_desc2: 'Kami mengirimkan rencana beserta simulasi senyum baru Anda.',
  ZUZ_your_treatment_plan_approval: 'Persetujuan rencana perawatan',
  ZUZ_progress_details_stage5_info: 'Tanyakan apa saja sebelum Anda memutuskan.',
  ZUZ_progress_details_stage5_title1: whatHappens,
  ZUZ_progress_details_stage5_desc1: 'Anda menonton simulasi dan membaca ringkasan rencana Anda.',
  ZUZ_progress_details_stage5_title2: whatsNext,
  ZUZ_progress_details_stage5_desc2: 'Setelah menyetujuinya, Anda dapat membayar perawatan.',
  ZUZ_payment: 'Pembayaran',
  ZUZ_progress_details_stage6_info: 'Aligner dipesan segera setelah pembayaran kami terima.',
  ZUZ_progress_details_stage6_title1: whatHappens,
  ZUZ_progress_details_stage6_desc1: 'Anda memilih cara membayar perawatan.',
  ZUZ_progress_details_stage6_title2: whatsNext,
  ZUZ_progress_details_stage6_desc2: 'Kami mulai membuat aligner Anda.',
  ZUZ_production_of_aligners: 'Produksi aligner',
  ZUZ_progress_details_stage7_info: 'Biasanya perlu beberapa minggu.',
  ZUZ_progress_details_stage7_title1: whatHappens,
  ZUZ_progress_details_stage7_desc1: 'Setiap aligner dibuat sesuai dengan gigi Anda.',
  ZUZ_progress_details_stage7_title2: whatsNext,
  ZUZ_progress_details_stage7_desc2:
    'Kami akan mengabari saat aligner siap, lalu perawatan dapat dimulai.',
};
