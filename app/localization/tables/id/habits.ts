import type { habits as base } from '../en/habits';

export const habits: typeof base = {
  add_more_habits:
    'Ketuk di sini untuk menambah kebiasaan. Anda bisa memantau hingga 4 kebiasaan sekaligus.',
  build_habit_today: 'Saatnya membangun kebiasaan Anda hari ini!',
  check_in: 'Ketuk di sini setiap hari untuk mencatat kebiasaan Anda.',
  choose_when_to_be_reminded: 'Pilih waktu pengingat',
  choose_your_habit: 'Pilih kebiasaan Anda',
  click_on_habit: 'Ketuk sebuah kebiasaan untuk melihat perkembangan Anda.',
  completed: 'SELESAI',
  completed_habit: 'Kebiasaan yang selesai',
  current_habits: 'Kebiasaan saat ini',
  custom_habit_description_placeholder: 'Jelaskan kebiasaan Anda',
  for_more_info: 'Info selengkapnya',
  get_started: 'Mulai',
  habit_hacking: 'Trik kebiasaan',
  habit_tracking_begins_tomorrow: 'Pencatatan kebiasaan dimulai besok',
  hacking_answer_1:
    'Anda menyikat gigi setiap pagi dan malam tanpa perlu berpikir. Trik kebiasaan mengaitkan kebiasaan baru dengan kegiatan menyikat gigi, agar sama melekatnya.',
  hacking_answer_21:
    'Namanya habit stacking: Anda mengaitkan kebiasaan baru dengan kebiasaan yang sudah ada.',
  hacking_answer_22: 'Begini caranya:',
  hacking_answer_23: '1) Pilih kebiasaan yang ingin Anda bangun',
  hacking_answer_24: '2) Pikirkan kebiasaan itu selagi menyikat gigi',
  hacking_answer_25: '3) Lakukan terus selama 21 hari',
  hacking_answer_26: 'Setelah itu, kebiasaan ini akan terasa sebagai bagian dari hari Anda.',
  hacking_answer_3:
    'Pilih kebiasaan pertama Anda dan tentukan kapan Anda menyikat gigi. Kami akan mengingatkan Anda dua kali sehari dan mencatat perkembangan Anda.',
  hacking_question_1: 'Apa itu trik kebiasaan?',
  hacking_question_2: 'Bagaimana cara kerjanya?',
  hacking_question_3: 'Bagaimana cara memulainya?',
  how_it_work: 'Cara kerjanya',
  inactive_habit_label: 'Anda belum mencatat kebiasaan selama {0} hari',
  maximum_active_habit_count_reached:
    'Selesaikan dulu kebiasaan yang sedang berjalan, ya. 5 kebiasaan sekaligus agak terlalu banyak',
  my_habits: 'Kebiasaan saya',
  once_you_have_reached:
    'Dan berhasil! Setelah Anda mencapai 21 hari berturut-turut untuk sebuah kebiasaan, kebiasaan itu menjadi “selesai”',
  ready_to_start: 'Siap memulai?',
  set_alarm: 'Atur alarm',
  set_am_alarm: 'Atur alarm pagi',
  set_pm_alarm: 'Atur alarm malam',
  show_more_gratitude: 'Lebih bersyukur',
  start: 'Mulai',
  start_now: 'Mulai sekarang',
  tell_us_evening: 'Pukul berapa Anda menyikat gigi di malam hari?',
  tell_us_morning: 'Pukul berapa Anda menyikat gigi di pagi hari?',
  track_your_progress: 'Pantau check-in harian Anda hingga mencapai 21 hari',
  update_progress: 'Perbarui perkembangan',
  you_have_checked_in: 'Anda sudah check-in hari ini!',
};
