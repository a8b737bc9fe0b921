import type { wearTime as base } from '../en/wearTime';

export const wearTime: typeof base = {
  Dashboard_WeeklyCalendar_access_all:
    'Lihat semua hari saat Anda memakai aligner. Titik biru berarti target hari itu tercapai. Titik kuning menandai hari ganti aligner.',
  Dashboard_WeeklyCalendar_calendar: 'Kalender',
  Dashboard_WeeklyCalendar_day_small: 'hari',
  Dashboard_WeeklyCalendar_edit_your_wear_time: 'Ubah waktu pemakaian',
  Dashboard_WeeklyCalendar_hour: 'jam',
  Dashboard_WeeklyCalendar_navigate_through:
    'Telusuri hari-hari dalam minggu ini. Ketuk ikon kalender untuk melihat hari lainnya.',
  Dashboard_WeeklyCalendar_no_timer_activity:
    'Tidak ada aktivitas timer pada tanggal ini. Tambahkan waktu pemakaian.',
  Dashboard_WeeklyCalendar_no_timer_activity_and_edit:
    'Tidak ada aktivitas timer. Hubungi Dorvik jika Anda butuh bantuan.',
  Dashboard_WeeklyCalendar_wearing_your_aligners_for:
    '[{0}, ]aligner wajib dipakai minimal 20–22 jam sehari agar gigi bergerak ke arah yang tepat. Terus semangat, kelak Anda akan berterima kasih pada diri sendiri!',
  Dashboard_WeeklyCalendar_weekly_view: 'Tampilan mingguan',
  Dashboard_WeeklyCalendar_your_average: 'Rata-rata waktu pemakaian Anda (7 hari terakhir)',
  Dashboard_WeeklyCalendar_your_summary: 'Ringkasan Anda',
  aligner_sets: 'SET ALIGNER',
  days_worn: 'HARI DIPAKAI',
  lumstage: 'LUMSTAGE',
  minus_wear_time: 'Kurangi waktu pemakaian',
  set: 'Set',
  sets: 'set',
  switched: 'Sudah diganti',
  this_tracks_hours:
    'Ini mencatat berapa jam Anda telah memakai aligner hari ini dari 22 jam yang disarankan. Hitungannya mulai lagi dari nol setiap tengah malam (pukul 00.00).',
  view_your_wear_time_history: 'Lihat riwayat waktu pemakaian',
  wear_time: 'WAKTU PEMAKAIAN',
  yesterday: 'Kemarin, ',
  you_will_be_reminded: 'Anda akan diingatkan 1 jam lagi',
};
