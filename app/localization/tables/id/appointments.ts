import type { appointments as base } from '../en/appointments';

export const appointments: typeof base = {
  APP_Clinic_CSAT_ThankYou:
    'Sekarang dokter gigi kami akan meninjau hasil pemindaian Anda, dan kami akan mengabari Anda dalam 14 hari kerja.',
  Appointment_Booking_we_have_received: 'Pilihan waktu janji temu Anda sudah kami terima',
  Appointment_Booking_we_will_mark_appointment:
    'Janji temu Anda akan kami tandai “Terjadwal” setelah slot pilihan Anda cocok dengan jadwal dokter.',
  Appointment_Booking_you_have_selected:
    'Anda telah memilih 3 slot waktu. Tekan konfirmasi untuk mengirimkannya. Tekan tombol kembali untuk mengubah tanggal atau jam.',
  Appointment_CSATSubmitted_thank_you: 'Terima kasih!',
  Appointment_CSATSubmitted_thanks_for_sharing: 'Terima kasih sudah berbagi[, {0}]!',
  Appointment_CSATSubmitted_your_feedback:
    'Masukan Anda membantu kami melayani Anda dengan lebih baik. Terima kasih, Anda membuat kami makin Zazir!',
  Appointment_CheckIn_i_could_not_make_it: 'Saya tidak bisa hadir',
  Appointment_CheckIn_i_couldnt_make_it: 'Saya tidak bisa hadir',
  Appointment_CheckIn_i_showed_up: 'Saya hadir',
  Appointment_CheckIn_rate_your_experiance: 'Nilai pengalaman Anda',
  Appointment_CheckIn_we_understand:
    'Kami mengerti, terkadang ada halangan. Ceritakan apa yang terjadi, agar kami bisa membantu mencarikan waktu yang lebih cocok.',
  Appointment_Details_content_end_review:
    'Dokter gigi akan memeriksa hasil akhir bersama Anda dan menjelaskan cara menjaga senyum baru Anda.',
  Appointment_Details_content_extraction:
    'Dokter gigi akan mencabut satu gigi agar ada ruang bagi gigi lain untuk bergerak. Area tersebut dibius terlebih dahulu supaya Anda tetap nyaman.',
  Appointment_Details_content_fitting:
    'Dokter gigi akan memasang aligner baru Anda, menempelkan attachment kecil pada gigi bila diperlukan, serta menunjukkan cara memakai dan merawat aligner.',
  Appointment_Details_content_ipr:
    'Dokter gigi akan mengikis tipis lapisan enamel di antara beberapa gigi dengan lembut, agar ada ruang bagi gigi untuk bergerak ke posisinya.',
  Appointment_Details_content_mid_review:
    'Dokter gigi akan memeriksa pergerakan gigi Anda dan memastikan perawatan berjalan sesuai rencana.',
  Appointment_Details_content_recheck:
    'Dokter gigi akan memeriksa kembali gigi dan aligner Anda, untuk memastikan semuanya pas sebagaimana mestinya.',
  Appointment_Details_content_rescan:
    'Dokter gigi akan memindai ulang gigi Anda secara 3D, agar aligner Anda berikutnya benar-benar pas.',
  Appointment_Details_content_scan:
    'Merekam gambar 3D gigi Anda secara detail untuk rencana senyum yang presisi',
  Appointment_Details_heres_what_to_expect: 'Inilah yang akan Anda jalani saat janji temu.',
  Appointment_Details_title_end_review: 'Kontrol akhir perawatan',
  Appointment_Details_title_extraction: 'Pencabutan gigi',
  Appointment_Details_title_fitting: 'Pemasangan aligner',
  Appointment_Details_title_mid_review: 'Kontrol tengah perawatan',
  Appointment_Details_title_recheck: 'Periksa ulang',
  Appointment_Details_title_rescan: 'Pindai ulang',
  Appointment_Details_title_scan: 'Pemindaian 3D',
  Appointment_NoShow_i_forgot: 'Saya lupa',
  Appointment_NoShow_i_was_busy: 'Saya sibuk',
  Appointment_NoShow_not_feeling_well: 'Sedang kurang sehat',
  Appointment_NoShow_others: 'Lainnya',
  Appointment_NoShow_personal_reasons: 'Alasan pribadi',
  Appointment_NoShow_tell_us_more: 'Ceritakan lebih lanjut',
  Appointments_AddTimePopUp_add_new_time: 'Tambah waktu baru',
  Appointments_AddTimePopUp_im_available_from: 'Tersedia mulai',
  Appointments_AddTimePopUp_min_2_hour:
    'Pilih blok waktu 2 jam agar kami dapat mengecek jadwal klinik kami.',
  Appointments_all_set: 'Semua siap untuk janji temu Anda berikutnya!',
  Appointments_appointment_confirmed: 'Janji temu dikonfirmasi',
  Appointments_book_appointment: 'Buat janji temu sekarang',
  Appointments_booked: 'Terjadwal',
  Appointments_booking_slot_selection:
    'Berikan 3 slot pilihan agar kami bisa segera menjadwalkan janji temu Anda selama 30–60 menit.',
  Appointments_cancelled: 'Dibatalkan',
  Appointments_cant_make_it: 'Tidak bisa hadir?',
  Appointments_confirm_appointment: 'Konfirmasi janji temu Anda',
  Appointments_delete_toast: 'Slot waktu berhasil dihapus',
  Appointments_doctors_availability: 'Jadwal dokter:',
  Appointments_fitting_how_was_your_visit: 'Bagaimana kunjungan Anda?',
  Appointments_got_aligners: 'Jika aligner sudah ada di tangan Anda, Anda siap memulai perawatan.',
  Appointments_no_appointments: 'Saat ini belum ada janji temu',
  Appointments_one_step_closer:
    'Anda selangkah lebih dekat ke senyum baru. Apakah Anda hadir saat pemasangan aligner?',
  Appointments_please_arrive:
    'Datanglah 15–20 menit lebih awal agar perjalanan senyum Anda bisa segera dimulai!',
  Appointments_start_treatment: 'Mulai perawatan saya',
  Appointments_to_be_scheduled: 'Belum dijadwalkan',
  Appointments_type_extraction: 'Pencabutan',
  Appointments_type_recheck: 'Periksa ulang',
  Appointments_type_rescan: 'Pindai ulang',
  Appointments_type_scan: 'Pemindaian',
  Appointments_view_appointment: 'Lihat janji temu',
  Appointments_view_slots: 'Lihat slot yang diajukan',
  Appointments_your_appointment_booked_for: 'Janji temu Anda telah dijadwalkan pada:',
  TMA_AddTimePopUp_doc_unavailable: 'Dokter tidak tersedia',
  TMA_AddTimePopUp_overlap_time_slot: 'Slot waktu bertabrakan',
  TMA_AddTimePopUp_past_slot: 'Slot waktu tidak valid',
  ZUZ_AddTimePopUp_im_available_from: 'Saya bisa',
  ZUZ_AddTimePopUp_min_2_hour:
    'Pilih rentang waktu minimal 2 jam untuk setiap slot agar proses pemesanan lebih lancar.',
  ZUZ_AddTimePopUp_select_min_2_hrs: 'Pilih minimal 2 jam',
  ZUZ_AddTimePopUp_title: 'Tambah waktu',
  ZUZ_AddTimePopUp_unavailable_clinic_hrs: 'Di luar jam buka klinik',
  ZUZ_EditRescheduleToast_success: 'Slot waktu berhasil diubah',
  ZUZ_EditTimePopUp_slot: 'Slot',
  ZUZ_EditTimePopUp_title: 'Ubah waktu',
  ZUZ_SelectRescheduleToast_success: 'Slot waktu berhasil ditambahkan',
  ZUZ_SelectReschedule_all_day: 'Seharian',
  ZUZ_SelectReschedule_description:
    'Ajukan hingga 6 slot waktu pilihan. Kami akan mencocokkannya dengan jadwal klinik untuk mengonfirmasi janji temu Anda. Kunjungan berlangsung 30–60 menit.',
  ZUZ_SelectReschedule_my_preferred_slots: 'Slot pilihan saya',
  ZUZ_SelectReschedule_title: 'Pilih slot waktu',
  add_to_your_calendar: 'Tambahkan ke \n<1>Kalender Anda</1>',
  appointment: 'Janji temu',
  appointment_details_content_2:
    'Dengan begitu, Anda punya waktu untuk mendaftar dan bersantai sejenak sebelum bertemu dokter gigi.',
  appointment_details_content_3:
    'Klinik kami membersihkan dan mendisinfeksi setiap ruangan dan alat di antara kunjungan. Beri tahu klinik sebelumnya jika Anda kurang sehat.',
  appointment_details_content_4:
    'Sampaikan kepada resepsionis bahwa Anda punya janji temu Dorvik, dan tunjukkan janji temu Anda di aplikasi ini.',
  appointment_details_title_2: 'Datang 10–15 menit lebih awal',
  appointment_details_title_3: 'Keselamatan Anda yang utama',
  appointment_details_title_4: 'Menuju resepsionis',
  appointment_details_title_ipr_1: 'Reduksi Interproksimal (IPR)',
  appointment_type: 'JENIS JANJI TEMU',
  doctor_in_charge: 'DOKTER PENANGGUNG JAWAB',
  dorvik_dental_appointment: 'Janji Temu Dokter Gigi Dorvik',
  end_review_appointment: 'Kontrol akhir perawatan',
  fitting_appointment: 'Pemasangan',
  get_started_to_view:
    'Mulai sekarang untuk melihat semua janji temu yang diperlukan dalam perjalanan Dorvik Anda',
  glad_that_fitting: 'Seberapa puas Anda dengan tim layanan pelanggan kami?',
  here_are_preferred_slots: 'Berikut slot waktu janji temu pilihan Anda.',
  how_have_journey: 'Bagaimana perjalanan Anda bersama Dorvik sejauh ini?',
  need_to_change_dental_appointment: 'Perlu mengubah janji temu dokter gigi?',
  no_show: 'Tidak hadir',
  pending_confirmation: 'Menunggu konfirmasi',
  preferred_slot: 'Slot pilihan',
  review_appointment: 'Kontrol',
  suggested_date: 'Tanggal yang disarankan: {0}',
  tell_us_more_exclamation: 'Ceritakan lebih lanjut!',
  time_to_time: 'hingga',
  upcoming: 'Mendatang',
  we_will_mark_appointment:
    'Janji temu Anda akan kami tandai “Terjadwal” setelah klinik mengonfirmasi salah satu slot Anda.',
  will_get_back: 'Kami akan mengabari Anda dalam 2–3 hari',
  your_expereince: 'pengalaman Anda',
};
