import type { appointments as base } from '../en/appointments';

export const appointments: typeof base = {
  ZUZ2_SelectReschedule_all_day: '終日',
  ZUZ_AddTimePopUp_im_available_from: '来院できる時間',
  ZUZ_AddTimePopUp_min_2_hour:
    '予約をスムーズに調整できるよう、各日時は2時間以上の幅でお選びください。',
  ZUZ_AddTimePopUp_select_min_2_hrs: '2時間以上で選択',
  ZUZ_AddTimePopUp_title: '時間を追加',
  ZUZ_AddTimePopUp_unavailable_clinic_hrs: 'クリニックの診療時間外です',
  ZUZ_AppointmentBookingConfirmSlots_description:
    '以下の希望日時を受け付けました。現在、クリニックの空き状況を確認しています。今しばらくお待ちください。',
  ZUZ_AppointmentBookingConfirmSlots_title: 'まもなくご連絡します！',
  ZUZ_EditRescheduleToast_success: '希望日時を変更しました',
  ZUZ_EditTimePopUp_slot: '日時',
  ZUZ_EditTimePopUp_title: '時間を変更',
  ZUZ_InviteReschedule_description:
    'お会いできず残念でした。ご都合のよい日時を改めてお選びください。クリニックの予約をお取りします。',
  ZUZ_NoShowSelectReason_clinic_location: 'クリニックの場所',
  ZUZ_NoShowSelectReason_considering_metal_braces: 'ワイヤー矯正を検討中',
  ZUZ_NoShowSelectReason_considering_other_aligner_brand: '他社のマウスピース矯正を検討中',
  ZUZ_NoShowSelectReason_consultation_fees_too_high: 'カウンセリング料が高い',
  ZUZ_NoShowSelectReason_delaying_treatment: '治療を延期したい',
  ZUZ_NoShowSelectReason_description:
    'ご予約の日にお会いできませんでした。次回お越しいただきやすくするため、理由をお聞かせください。',
  ZUZ_NoShowSelectReason_feedback: '来院できなかった理由は何ですか？',
  ZUZ_NoShowSelectReason_hi_customer: '{0}さん、こんにちは！',
  ZUZ_NoShowSelectReason_not_interested_in_recommended_prior_treatment:
    '事前にすすめられた治療を受けたくない',
  ZUZ_NoShowSelectReason_others: 'その他',
  ZUZ_NoShowSelectReason_personal_reasons: '個人的な理由',
  ZUZ_NoShowSelectReason_skip: 'スキップ',
  ZUZ_NoShowSelectReason_tell_us_more: '詳しくお聞かせください',
  ZUZ_RescheduleConfirmSlots_description:
    'この日時でよろしいですか？「戻る」を押すと、希望日時を6つまで変更・追加できます。',
  ZUZ_RescheduleConfirmSlots_title: '希望日時の確認',
  ZUZ_RescheduleHoldingScreen_description:
    'ご希望の日時とクリニックの空き状況を照らし合わせています。予約が確定しましたら、すぐにお知らせします。',
  ZUZ_RescheduleHoldingScreen_title: '希望日時を受け付けました！',
  ZUZ_SelectRescheduleToast_success: '希望日時を追加しました',
  ZUZ_SelectReschedule_all_day: '終日',
  ZUZ_SelectReschedule_description:
    '希望日時を6つまでお選びください。クリニックの空き状況を確認し、予約を確定します。所要時間は30〜60分です。',
  ZUZ_SelectReschedule_my_preferred_slots: '希望日時',
  ZUZ_SelectReschedule_title: '希望日時を選択',
  ZUZ_ShowUpOrNoShow_did_you_show_up_question: 'ご予約の日に来院されましたか？',
  ZUZ_ShowUpOrNoShow_i_could_not_make_it: '行けませんでした',
  ZUZ_ShowUpOrNoShow_i_showed_up: '来院しました',
  ZUZ_ShowUpOrNoShow_we_would_love_your_feedback: 'ご感想をお聞かせください！',
  ZUZ_TP_RejectPrompt_cancel: 'キャンセル',
  ZUZ_Wow_LumCal_BookClinicAppointmentMyself: '自分でクリニックを予約する',
  ZUZ_Wow_LumCal_Button: '希望日時を見る',
  ZUZ_Wow_LumCal_ThankYouCSNameDate:
    '希望日時とお電話のご依頼を受け付けました。{1} {2}にDorvikの担当{0}よりお電話し、クリニックのご予約の確定をお手伝いします。',
  ZUZ_Wow_LumCal_ThankYouCSNameDateWithoutSlots:
    'お電話のご依頼を受け付けました。{1} {2}にDorvikの担当{0}よりお電話し、クリニックのご予約をお手伝いします。',
  ZUZ_book_my_appointment_now: '今すぐ予約する',
  ZUZ_contact_us_content:
    '初回の来院を予約して、3Dスキャンとレントゲン撮影を受けましょう。その結果をもとに、歯科医が一人ひとりに合った治療計画を立てます。',
  ZUZ_contact_us_subtitle: 'Dorvikマウスピース矯正での治療に適しています。',
  ZUZ_contact_us_title: 'うれしいお知らせです！',
  ZUZ_need_any_help: 'お困りですか？<1>お問い合わせ</1>',
  APP_Clinic_CSAT_ThankYou: 'これから歯科医がスキャンを確認し、14営業日以内にご連絡します。',
  Appointment_Booking_we_have_received: '予約のご希望を受け付けました',
  Appointment_Booking_we_will_mark_appointment:
    'ご希望の日時と担当医の予定が合いましたら、「予約済み」と表示されます。',
  Appointment_Booking_you_have_selected:
    '希望日時が3つ選択されています。「確定」を押すと送信されます。日付や時間を変更するには「戻る」を押してください。',
  Appointment_CSATSubmitted_thank_you: 'ありがとうございます！',
  Appointment_CSATSubmitted_thanks_for_sharing: '{0}さん、ご回答ありがとうございます！',
  Appointment_CSATSubmitted_your_feedback:
    'いただいたご意見は、よりよいサポートに役立てます。おかげさまで、私たちもますます笑顔になれました。',
  Appointment_CheckIn_i_could_not_make_it: '行けませんでした',
  Appointment_CheckIn_i_couldnt_make_it: '行けませんでした',
  Appointment_CheckIn_i_showed_up: '来院しました',
  Appointment_CheckIn_rate_your_experiance: '来院の評価をお願いします',
  Appointment_CheckIn_we_understand:
    'ご都合が変わることもありますよね。理由をお聞かせいただければ、ご都合に合う日時を一緒にお探しします。',
  Appointment_Details_content_end_review:
    '歯科医が治療の最終結果を一緒に確認し、新しい歯並びを保つ方法をご説明します。',
  Appointment_Details_content_extraction:
    '歯が動くスペースを作るため、歯科医が歯を1本抜きます。痛みを抑えるため、先に麻酔をします。',
  Appointment_Details_content_fitting:
    '歯科医が最初のアライナーを装着し、必要に応じて歯に小さなアタッチメントを付けます。アライナーの着け方とお手入れ方法もご説明します。',
  Appointment_Details_content_ipr:
    '歯が正しい位置へ動くスペースを作るため、歯科医が歯と歯の間のエナメル質をごく薄くやさしく磨きます。',
  Appointment_Details_content_mid_review:
    '歯科医が歯の動きを診て、治療が計画どおりに進んでいるかを確認します。',
  Appointment_Details_content_recheck:
    '歯科医が歯とアライナーをもう一度診て、きちんとフィットしているかを確認します。',
  Appointment_Details_content_rescan:
    '次のアライナーがぴったり合うように、歯科医が歯の3Dスキャンを撮り直します。',
  Appointment_Details_content_scan: '歯の精密な3D画像を撮影し、正確な治療計画に役立てます',
  Appointment_Details_heres_what_to_expect: '当日の内容をご案内します。',
  Appointment_Details_title_end_review: '治療終了時の確認',
  Appointment_Details_title_extraction: '抜歯',
  Appointment_Details_title_fitting: 'アライナーの装着',
  Appointment_Details_title_mid_review: '治療途中の確認',
  Appointment_Details_title_recheck: '再チェック',
  Appointment_Details_title_rescan: '再スキャン',
  Appointment_Details_title_scan: '3Dスキャン',
  Appointment_NoShow_i_forgot: '忘れていた',
  Appointment_NoShow_i_was_busy: '忙しかった',
  Appointment_NoShow_not_feeling_well: '体調がすぐれなかった',
  Appointment_NoShow_others: 'その他',
  Appointment_NoShow_personal_reasons: '個人的な理由',
  Appointment_NoShow_tell_us_more: '詳しくお聞かせください',
  Appointments_AddTimePopUp_add_new_time: '時間を追加',
  Appointments_AddTimePopUp_im_available_from: '来院できる時間',
  Appointments_AddTimePopUp_min_2_hour:
    'クリニックの空き状況を確認できるよう、2時間の幅でお選びください。',
  Appointments_all_set: '次回のご予約の準備が整いました！',
  Appointments_appointment_confirmed: '予約が確定しました',
  Appointments_book_appointment: '今すぐ予約する',
  Appointments_booked: '予約済み',
  Appointments_booking_slot_selection:
    '30〜60分の予約をすぐにお取りできるよう、希望日時を3つお知らせください。',
  Appointments_cancelled: 'キャンセル済み',
  Appointments_cant_make_it: '都合がつかない',
  Appointments_confirm_appointment: '予約を確定してください',
  Appointments_delete_toast: '希望日時を削除しました',
  Appointments_doctors_availability: '担当医の診療可能な日時：',
  Appointments_fitting_how_was_your_visit: '来院はいかがでしたか？',
  Appointments_got_aligners: 'アライナーがお手元にあれば、治療を始められます。',
  Appointments_manage: 'すべての予約をここでまとめて確認・管理できます。',
  Appointments_no_appointments: '現在、予約はありません',
  Appointments_one_step_closer:
    '新しい笑顔にまた一歩近づきました。アライナーの装着には行けましたか？',
  Appointments_please_arrive: 'スムーズに始められるよう、15〜20分前にお越しください！',
  Appointments_start_treatment: '治療を始める',
  Appointments_started_treatment: 'おめでとうございます！治療が始まりました。',
  Appointments_to_be_scheduled: '日程未定',
  Appointments_type_extraction: '抜歯',
  Appointments_type_recheck: '再チェック',
  Appointments_type_rescan: '再スキャン',
  Appointments_type_scan: 'スキャン',
  Appointments_upcoming: '今後の予約',
  Appointments_view: '予約を見る',
  Appointments_view_appointment: '予約を見る',
  Appointments_view_slots: '送信した希望日時を見る',
  Appointments_your_appointment_booked_for: '次の日時で予約が取れました：',
};
