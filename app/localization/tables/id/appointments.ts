import type { appointments as base } from '../en/appointments';

export const appointments: typeof base = {
  ZUZ2_SelectReschedule_all_day: 'Seharian',
  ZUZ_AddTimePopUp_im_available_from: 'Saya bisa',
  ZUZ_AddTimePopUp_min_2_hour:
    'Pilih rentang waktu minimal 2 jam untuk setiap slot agar proses pemesanan lebih lancar.',
  ZUZ_AddTimePopUp_select_min_2_hrs: 'Pilih minimal 2 jam',
  ZUZ_AddTimePopUp_title: 'Tambah waktu',
  ZUZ_AddTimePopUp_unavailable_clinic_hrs: 'Di luar jam buka klinik',
  ZUZ_AppointmentBookingConfirmSlots_description:
    'Anda telah mengajukan slot waktu berikut. Kami sedang mencocokkannya dengan jadwal klinik. Terima kasih atas kesabaran Anda.',
  ZUZ_AppointmentBookingConfirmSlots_title: 'Kami segera mengabari Anda!',
  ZUZ_EditRescheduleToast_success: 'Slot waktu berhasil diubah',
  ZUZ_EditTimePopUp_slot: 'Slot',
  ZUZ_EditTimePopUp_title: 'Ubah waktu',
  ZUZ_InviteReschedule_description:
    'Sayang sekali kita belum sempat bertemu. Pilih waktu baru yang cocok untuk Anda, dan kami akan menyiapkan tempat di klinik.',
  ZUZ_NoShowSelectReason_clinic_location: 'Lokasi klinik',
  ZUZ_NoShowSelectReason_considering_metal_braces: 'Mempertimbangkan behel logam',
  ZUZ_NoShowSelectReason_considering_other_aligner_brand: 'Mempertimbangkan merek aligner lain',
  ZUZ_NoShowSelectReason_consultation_fees_too_high: 'Biaya konsultasi terlalu mahal',
  ZUZ_NoShowSelectReason_delaying_treatment: 'Menunda perawatan',
  ZUZ_NoShowSelectReason_description:
    'Anda tidak hadir di janji temu. Ceritakan alasannya, agar kunjungan Anda berikutnya lebih mudah.',
  ZUZ_NoShowSelectReason_feedback: 'Apa yang membuat Anda tidak bisa datang?',
  ZUZ_NoShowSelectReason_hi_customer: 'Hai {0}!',
  ZUZ_NoShowSelectReason_not_interested_in_recommended_prior_treatment:
    'Tidak berminat pada perawatan awal yang disarankan',
  ZUZ_NoShowSelectReason_others: 'Lainnya',
  ZUZ_NoShowSelectReason_personal_reasons: 'Alasan pribadi',
  ZUZ_NoShowSelectReason_skip: 'Lewati',
  ZUZ_NoShowSelectReason_tell_us_more: 'Ceritakan lebih lanjut',
  ZUZ_RescheduleConfirmSlots_description:
    'Apakah sudah sesuai? Tekan tombol kembali untuk mengubah atau menambah hingga 6 slot waktu pilihan.',
  ZUZ_RescheduleConfirmSlots_title: 'Konfirmasi slot Anda',
  ZUZ_RescheduleHoldingScreen_description:
    'Kami sedang mencocokkan slot pilihan Anda dengan jadwal klinik. Kami akan mengabari Anda begitu janji temu dikonfirmasi.',
  ZUZ_RescheduleHoldingScreen_title: 'Slot pilihan Anda sudah kami terima!',
  ZUZ_SelectRescheduleToast_success: 'Slot waktu berhasil ditambahkan',
  ZUZ_SelectReschedule_all_day: 'Seharian',
  ZUZ_SelectReschedule_description:
    'Ajukan hingga 6 slot waktu pilihan. Kami akan mencocokkannya dengan jadwal klinik untuk mengonfirmasi janji temu Anda. Kunjungan berlangsung 30–60 menit.',
  ZUZ_SelectReschedule_my_preferred_slots: 'Slot pilihan saya',
  ZUZ_SelectReschedule_title: 'Pilih slot waktu',
  ZUZ_ShowUpOrNoShow_did_you_show_up_question: 'Apakah Anda hadir di janji temu?',
  ZUZ_ShowUpOrNoShow_i_could_not_make_it: 'Saya tidak bisa hadir',
  ZUZ_ShowUpOrNoShow_i_showed_up: 'Saya hadir',
  ZUZ_ShowUpOrNoShow_we_would_love_your_feedback: 'Kami ingin mendengar pendapat Anda!',
  ZUZ_TP_RejectPrompt_cancel: 'Batal',
  ZUZ_Wow_LumCal_BookClinicAppointmentMyself: 'Buat sendiri janji temu klinik',
  ZUZ_Wow_LumCal_Button: 'Lihat slot pilihan saya',
  ZUZ_Wow_LumCal_ThankYouCSNameDate:
    'Slot waktu pilihan dan permintaan telepon Anda sudah kami terima. Petugas Dorvik kami, {0}, akan menelepon Anda pada {1} pukul {2} untuk membantu mengonfirmasi janji temu di klinik.',
  ZUZ_Wow_LumCal_ThankYouCSNameDateWithoutSlots:
    'Permintaan telepon Anda sudah kami terima. Petugas Dorvik kami, {0}, akan menelepon Anda pada {1} pukul {2} untuk membantu membuat janji temu di klinik.',
  ZUZ_book_my_appointment_now: 'Buat janji temu sekarang',
  ZUZ_contact_us_content:
    'Buat janji kunjungan pertama Anda ke klinik untuk pemindaian 3D dan rontgen. Setelah itu, dokter gigi akan merencanakan senyum yang tepat untuk Anda.',
  ZUZ_contact_us_subtitle: 'Anda cocok menggunakan Behel Transparan Dorvik.',
  ZUZ_contact_us_title: 'Kabar baik!',
  ZUZ_need_any_help: 'Butuh bantuan? <1>Hubungi kami</1>',
  APP_Clinic_CSAT_ThankYou:
    'Sekarang dokter gigi kami akan meninjau hasil pemindaian Anda, dan kami akan mengabari Anda dalam 14 hari kerja.',
  Appointment_Booking_we_have_received: 'Pilihan waktu janji temu Anda sudah kami terima',
  Appointment_Booking_we_will_mark_appointment:
    'Janji temu Anda akan kami tandai “Terjadwal” setelah slot pilihan Anda cocok dengan jadwal dokter.',
  Appointment_Booking_you_have_selected:
    'Anda telah memilih 3 slot waktu. Tekan konfirmasi untuk mengirimkannya. Tekan tombol kembali untuk mengubah tanggal atau jam.',
  Appointment_CSATSubmitted_thank_you: 'Terima kasih!',
  Appointment_CSATSubmitted_thanks_for_sharing: 'Terima kasih sudah berbagi, {0}!',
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
    'Dokter gigi akan memasang aligner pertama Anda, menempelkan attachment kecil pada gigi bila diperlukan, serta menunjukkan cara memakai dan merawat aligner.',
  Appointment_Details_content_ipr:
    'Dokter gigi akan mengikis tipis lapisan email di antara beberapa gigi dengan lembut, agar ada ruang bagi gigi untuk bergerak ke posisinya.',
  Appointment_Details_content_mid_review:
    'Dokter gigi akan memeriksa pergerakan gigi Anda dan memastikan perawatan berjalan sesuai rencana.',
  Appointment_Details_content_recheck:
    'Dokter gigi akan memeriksa kembali gigi dan aligner Anda, untuk memastikan semuanya pas sebagaimana mestinya.',
  Appointment_Details_content_rescan:
    'Dokter gigi akan memindai ulang gigi Anda secara 3D, agar aligner Anda berikutnya benar-benar pas.',
  Appointment_Details_content_scan:
    'Merekam gambar 3D gigi Anda secara detail untuk rencana senyum yang presisi',
  Appointment_Details_heres_what_to_expect: 'Inilah yang akan Anda jalani saat janji temu.',
  Appointment_Details_title_end_review: 'Peninjauan akhir perawatan',
  Appointment_Details_title_extraction: 'Pencabutan gigi',
  Appointment_Details_title_fitting: 'Pemasangan aligner',
  Appointment_Details_title_mid_review: 'Peninjauan tengah perawatan',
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
  Appointments_manage: 'Lihat dan kelola semua janji temu Anda di satu tempat.',
  Appointments_no_appointments: 'Saat ini belum ada janji temu',
  Appointments_one_step_closer:
    'Anda selangkah lebih dekat ke senyum baru. Apakah Anda hadir saat pemasangan aligner?',
  Appointments_please_arrive:
    'Datanglah 15–20 menit lebih awal agar perjalanan senyum Anda bisa segera dimulai!',
  Appointments_start_treatment: 'Mulai perawatan saya',
  Appointments_started_treatment: 'Selamat! Anda telah memulai perawatan.',
  Appointments_to_be_scheduled: 'Belum dijadwalkan',
  Appointments_type_extraction: 'Pencabutan',
  Appointments_type_recheck: 'Periksa ulang',
  Appointments_type_rescan: 'Pindai ulang',
  Appointments_type_scan: 'Pemindaian',
  Appointments_upcoming: 'Janji temu mendatang',
  Appointments_view: 'Lihat janji temu',
  Appointments_view_appointment: 'Lihat janji temu',
  Appointments_view_slots: 'Lihat slot yang diajukan',
  Appointments_your_appointment_booked_for: 'Janji temu Anda telah dijadwalkan pada:',
};
