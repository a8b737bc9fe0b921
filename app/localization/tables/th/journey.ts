import type { journey as base } from '../en/journey';

export const journey: typeof base = {
  LumCal_OpenLumCal: 'เปิดหน้านี้ใน “LumCal” หรือไม่',
  LumCal_ThankYouCSNameDate:
    'เราได้รับคำขอพูดคุยกับเจ้าหน้าที่ของ Dorvik แล้ว คุณ {0} เจ้าหน้าที่ของเราจะโทรหาคุณในวันที่ {1} เวลา {2} และช่วยจองนัดหมายที่คลินิกให้คุณ',
  LumCal_ThankYouHeader: 'ขอบคุณ!',
  OBTRejected_offer: 'ดูแลรอยยิ้มของคุณให้สุขภาพดีและสดใส ใช้โค้ด SMILE20 รับส่วนลด 20%',
  ZUZ_AppointmentBookingConfirmSlots_description:
    'เราได้รับช่วงเวลาที่คุณต้องการตามด้านล่างแล้ว และกำลังตรวจสอบเวลาว่างของคลินิก ขอบคุณที่รอ',
  ZUZ_AppointmentBookingConfirmSlots_title: 'รอสักครู่ เรากำลังดูแลให้คุณ!',
  ZUZ_InviteReschedule_description:
    'เสียดายที่เราไม่ได้พบกัน เลือกเวลาที่คุณสะดวก แล้วเราจะประสานกับคลินิกเพื่อนัดหมายใหม่ให้คุณ',
  ZUZ_NoShowSelectReason_clinic_location: 'ที่ตั้งของคลินิก',
  ZUZ_NoShowSelectReason_considering_metal_braces: 'กำลังพิจารณาจัดฟันแบบโลหะ',
  ZUZ_NoShowSelectReason_considering_other_aligner_brand: 'กำลังพิจารณาอะไลเนอร์แบรนด์อื่น',
  ZUZ_NoShowSelectReason_consultation_fees_too_high: 'ค่าปรึกษาสูงเกินไป',
  ZUZ_NoShowSelectReason_delaying_treatment: 'ขอเลื่อนการรักษาออกไปก่อน',
  ZUZ_NoShowSelectReason_description:
    'เราไม่ได้พบคุณตามนัดหมาย บอกเหตุผลให้เราทราบ เพื่อให้การเข้าพบครั้งหน้าของคุณสะดวกขึ้น',
  ZUZ_NoShowSelectReason_feedback: 'อะไรทำให้คุณมาไม่ได้',
  ZUZ_NoShowSelectReason_hi_customer: 'สวัสดี[คุณ {0}]!',
  ZUZ_NoShowSelectReason_not_interested_in_recommended_prior_treatment:
    'ไม่สนใจการรักษาที่แนะนำให้ทำก่อนจัดฟัน',
  ZUZ_NoShowSelectReason_others: 'อื่นๆ',
  ZUZ_NoShowSelectReason_personal_reasons: 'เหตุผลส่วนตัว',
  ZUZ_NoShowSelectReason_skip: 'ข้าม',
  ZUZ_NoShowSelectReason_tell_us_more: 'บอกเราเพิ่มเติม',
  ZUZ_RescheduleConfirmSlots_description:
    'ช่วงเวลาเหล่านี้ถูกต้องไหม แตะปุ่มย้อนกลับเพื่อแก้ไขหรือเพิ่มช่วงเวลาที่ต้องการได้สูงสุด 6 ช่วง',
  ZUZ_RescheduleHoldingScreen_description:
    'เรากำลังตรวจสอบช่วงเวลาที่คุณต้องการกับเวลาว่างของคลินิก และจะแจ้งให้คุณทราบทันทีที่นัดหมายได้รับการยืนยัน',
  ZUZ_RescheduleHoldingScreen_title: 'เราได้รับช่วงเวลาที่คุณต้องการแล้ว!',
  ZUZ_ShowUpOrNoShow_did_you_show_up_question: 'คุณได้ไปตามนัดหมายหรือไม่',
  ZUZ_ShowUpOrNoShow_i_could_not_make_it: 'ฉันไม่ได้ไป',
  ZUZ_ShowUpOrNoShow_i_showed_up: 'ฉันไปตามนัด',
  ZUZ_ShowUpOrNoShow_we_would_love_your_feedback: 'เราอยากฟังความคิดเห็นของคุณ!',
  ZUZ_Wow_LumCal_BookClinicAppointmentMyself: 'จองนัดหมายคลินิกด้วยตัวเอง',
  ZUZ_Wow_LumCal_Button: 'ดูช่วงเวลาที่ฉันต้องการ',
  ZUZ_Wow_LumCal_ThankYouCSNameDate:
    'เราได้รับช่วงเวลานัดหมายที่คุณต้องการและคำขอให้โทรกลับแล้ว คุณ {0} เจ้าหน้าที่ของ Dorvik จะโทรหาคุณในวันที่ {1} เวลา {2} เพื่อช่วยยืนยันนัดหมายที่คลินิก',
  ZUZ_Wow_LumCal_ThankYouCSNameDateWithoutSlots:
    'เราได้รับคำขอให้โทรกลับแล้ว คุณ {0} เจ้าหน้าที่ของ Dorvik จะโทรหาคุณในวันที่ {1} เวลา {2} เพื่อช่วยจองนัดหมายที่คลินิก',
  ZUZ_book_my_appointment_now: 'จองนัดหมายตอนนี้',
  ZUZ_contact_us_content:
    'จองนัดหมายเข้าพบที่คลินิกครั้งแรกเพื่อสแกน 3 มิติและเอกซเรย์ จากนั้นทันตแพทย์จะวางแผนรอยยิ้มที่เหมาะกับคุณ',
  ZUZ_contact_us_subtitle: 'คุณเหมาะกับการจัดฟันใส Dorvik',
  ZUZ_contact_us_title: 'ข่าวดี!',
  ZUZ_need_any_help: 'มีอะไรให้ช่วยไหม <1>ติดต่อเรา</1>',
  acknowledgement_and_acceptance: 'การรับทราบและยอมรับ',
  add_signature: 'เพิ่มลายเซ็น',
  'almost_there!': 'ใกล้เสร็จแล้ว!',
  behind_the_scenes: 'เบื้องหลังที่เรากำลังทำเพื่อคุณ',
  behind_the_scenes_content:
    'ทันตแพทย์ของเรากำลังศึกษาผลสแกนและเอกซเรย์เพื่อวางแผนรอยยิ้มใหม่ของคุณ การจัดทำแผนการรักษาใช้เวลาประมาณ 14 วันทำการ เราจะแจ้งให้ทราบทันทีที่พร้อม!',
  by_clicking_here_i_acknowledge:
    'เมื่อแตะที่นี่ ข้าพเจ้ารับทราบว่าได้อ่านและเข้าใจแบบฟอร์มยินยอมนี้แล้ว และตกลงตามข้อกำหนดในแบบฟอร์ม',
  call_clinic: 'โทรหาคลินิก',
  checked_in_content: 'เช็คอินเรียบร้อยแล้ว',
  checkedin: 'เช็คอินแล้ว',
  checkedin_content: 'ทันตแพทย์ของเราจะอธิบายแบบฟอร์มยินยอมให้คุณฟัง ก่อนเริ่มสแกน 3 มิติและเอกซเรย์',
  clinic_check_in: 'เช็คอินที่คลินิก',
  concerns: 'ข้อกังวล',
  consent_form: 'แบบฟอร์มยินยอม',
  consent_form_acknowledge_that: 'ข้าพเจ้ารับทราบว่า:',
  consent_form_acknowledge_that_description:
    'ทันตแพทย์ได้อธิบายการรักษาให้ข้าพเจ้าทราบแล้ว รวมถึงประโยชน์ ความเสี่ยง และทางเลือกอื่น ข้าพเจ้าได้มีโอกาสซักถามและได้รับคำตอบจนเป็นที่พอใจ ข้าพเจ้าเข้าใจว่าไม่สามารถรับประกันผลลัพธ์อย่างใดอย่างหนึ่งได้ และผลลัพธ์ของข้าพเจ้าขึ้นอยู่กับการปฏิบัติตามคำแนะนำของทันตแพทย์',
  consent_form_authorisation: 'การให้อนุญาต',
  consent_form_authorisation_description:
    'ข้าพเจ้าอนุญาตให้ Dorvik และคลินิกพันธมิตรเก็บรวบรวมและใช้ประวัติทางทันตกรรมของข้าพเจ้า ซึ่งรวมถึงภาพเอกซเรย์ ผลสแกน รูปถ่าย และรอยพิมพ์ฟัน และเปิดเผยข้อมูลดังกล่าวแก่ทันตแพทย์ ช่างเทคนิค และห้องปฏิบัติการที่มีส่วนร่วมในการรักษาของข้าพเจ้า ประวัติของข้าพเจ้าอาจถูกนำไปใช้ในรูปแบบที่ไม่ระบุตัวตน เพื่อการฝึกอบรมและการควบคุมคุณภาพ',
  consent_form_considered_original: 'สำเนาของแบบฟอร์มยินยอมนี้ถือเป็นต้นฉบับ',
  consent_form_considered_original_description:
    'สำเนาถ่ายเอกสารหรือสำเนาอิเล็กทรอนิกส์ของแบบฟอร์มยินยอมที่ลงนามแล้วนี้ มีผลบังคับใช้เช่นเดียวกับต้นฉบับ',
  consent_form_guardian_details_needed: 'ผู้ปกครองที่ลงนามต้องกรอกชื่อและเลขประจำตัวด้วย',
  consent_form_information_about: 'ข้อมูลเกี่ยวกับการรักษาของคุณ',
  consent_form_information_about_description:
    'แบบฟอร์มนี้ให้ข้อมูลเกี่ยวกับการรักษาทางทันตกรรมจัดฟันด้วยผลิตภัณฑ์จัดฟันใส Dorvik โปรดอ่านอย่างละเอียดพร้อมกับข้อมูลการรักษาในเอกสารแนบ 1 และสอบถามทันตแพทย์เกี่ยวกับสิ่งที่ไม่ชัดเจนก่อนลงนาม',
  consent_form_preview: 'ConsentFormPreview',
  consent_form_read_and_undertsand_terms: 'ข้าพเจ้าได้อ่านและเข้าใจข้อกำหนดเหล่านี้แล้ว',
  consent_form_read_and_undertsand_terms_description:
    'ข้าพเจ้าได้อ่านและเข้าใจข้อกำหนดในแบบฟอร์มนี้และข้อมูลการรักษาในเอกสารแนบ 1 แล้ว ข้าพเจ้าตกลงเข้ารับการรักษา ใส่อะไลเนอร์ตามคำแนะนำ และไปตามนัดหมาย ข้าพเจ้าอาจถอนความยินยอมได้ทุกเมื่อโดยแจ้งทันตแพทย์',
  consent_form_sign_again: 'หากต้องการส่งแบบฟอร์มอีกครั้ง โปรดลงนามใหม่',
  'contact_us!': 'ติดต่อเรา! ',
  contact_us_for_further_info: 'ติดต่อเราเพื่อขอข้อมูลเพิ่มเติม',
  countries: {
    HongKong: 'ฮ่องกง',
    Indonesia: 'อินโดนีเซีย',
    Japan: 'ญี่ปุ่น',
    Malaysia: 'มาเลเซีย',
    Singapore: 'สิงคโปร์',
    Taiwan: 'ไต้หวัน',
    Thailand: 'ไทย',
    Vietnam: 'เวียดนาม',
  },
  customer_concerns: 'รายละเอียด',
  days_from_today: '2 – 3 วันทำการนับจากวันนี้',
  dental_appointment: 'นัดหมายทันตกรรม',
  edit_submisstion: 'แก้ไขข้อมูลที่ส่ง',
  exclusive_offer: 'ข้อเสนอพิเศษ',
  exclusive_zuredavuvad_offer: 'ข้อเสนอพิเศษ ZuredaVuvad™',
  expect_about_30_to_60_mins: 'ใช้เวลาประมาณ 30-60 นาที',
  expect_about_30_to_60_mins_description:
    'ในการเข้าพบ ทันตแพทย์จะเอกซเรย์และสแกนฟัน 3 มิติหรือพิมพ์ฟันให้คุณ และคุณถามทุกเรื่องที่สงสัยได้',
  expect_consultation: 'การปรึกษา',
  expect_consultation_description:
    'ช่วงเวลานี้เป็นของคุณกับทันตแพทย์ ถามได้ทุกเรื่องที่อยากรู้เกี่ยวกับฟันและการรักษาของคุณ',
  expect_payment: 'การชำระเงินที่คลินิกทันตกรรม',
  expect_payment_description:
    'ในการเข้าพบครั้งนี้ คุณชำระเฉพาะค่าปรึกษา ซึ่งรวมเอกซเรย์และสแกน 3 มิติแล้ว การรักษาอื่นๆ เช่น ขูดหินปูนหรืออุดฟัน มีค่าใช้จ่ายเพิ่มเติม',
  expect_replicating_current_smile: 'จำลองรอยยิ้มปัจจุบันของคุณ',
  expect_replicating_current_smile_description:
    'การสแกน 3 มิติหรือพิมพ์ฟันใช้เวลาประมาณ 6 – 8 นาที เราใช้ข้อมูลนี้วางแผนการรักษาและผลิตอะไลเนอร์ของคุณ',
  expect_xray: 'เอกซเรย์',
  expect_xray_description:
    'การเอกซเรย์ใช้เวลาประมาณ 6 – 10 นาที ภาพเอกซเรย์ช่วยให้ทันตแพทย์เห็นรากฟันและกระดูกรอบฟัน เพื่อให้แน่ใจว่าเคลื่อนฟันของคุณได้อย่างปลอดภัย',
  good_news: 'เรามีข่าวดี!',
  good_to_see_you_again_content: 'คุณทำการประเมินรอยยิ้มเสร็จแล้ว ดำเนินการต่อเพื่อสร้างบัญชีหรือเข้าสู่ระบบ',
  hear_back_around: 'เราจะติดต่อกลับภายในประมาณ',
  here_are_the_photos: 'รูปถ่ายที่คุณส่งสำหรับการประเมินรอยยิ้ม',
  hi_username: 'สวัสดี[คุณ {0}]',
  it_is_good_to_see_you_again: 'ดีใจที่ได้พบคุณอีกครั้ง',
  just_for_you: 'เพื่อคุณโดยเฉพาะ',
  location: 'สถานที่',
  name_and_signature_of_guardian: 'ชื่อและลายเซ็นของบิดามารดาหรือผู้ปกครอง',
  name_and_signature_of_guardian_placeholder: 'กรอกชื่อ-นามสกุลของผู้ปกครอง',
  name_of_patient: 'ชื่อผู้รับการรักษา',
  name_of_patient_placeholder: 'กรอกชื่อ-นามสกุลของผู้รับการรักษา',
  next_any_enquiries: 'มีข้อสงสัยไหม',
  next_any_enquiries_description:
    'หากต้องการข้อมูลเพิ่มเติม <1>ติดต่อเราได้เลย</1> ทีมบริการลูกค้าของเราตอบทาง WhatsApp ในเวลาทำการ และทางอีเมลได้ทุกเมื่อ',
  next_payment_description_i: 'การอนุมัติของคุณจะได้รับการยืนยันด้วย:',
  next_payment_description_ii: 'การชำระเต็มจำนวนครั้งเดียว และ/หรือ ',
  next_payment_description_iii: 'การผ่อนชำระรายเดือน',
  next_treatment_plan: 'แผนการรักษา',
  next_treatment_plan_description:
    'คุณจะได้รับแผนการรักษาหลังจากนั้นประมาณ 14 วันทำการ พร้อมภาพจำลอง 3 มิติที่แสดงการเคลื่อนของฟันคุณ',
  no_thanks: 'ไม่ ขอบคุณ!',
  'obt_photo_rejected-Irrelevant photos': 'โปรดส่งรูปถ่ายฟันของคุณสำหรับการประเมินเบื้องต้น',
  'obt_photo_rejected-Lips Covering': 'บางรูปมีริมฝีปากบังฟันอยู่ ลองใช้นิ้วช่วยเปิดริมฝีปากออก',
  'obt_photo_rejected-Lower Teeth Obstructed': 'ในรูปต้องเห็นฟันหน้าล่าง 8 ซี่อย่างชัดเจน',
  'obt_photo_rejected-No Side Bite Photo': 'โปรดส่งรูปด้านข้างอีกครั้ง',
  'obt_photo_rejected-Not Biting Down Fully': 'โปรดกัดฟันกรามให้สบกันตามธรรมชาติ แล้วถ่ายรูปอีกครั้ง',
  'obt_photo_rejected-Photos Not Uploaded': 'โปรดส่งรูปถ่ายฟันของคุณสำหรับการประเมินเบื้องต้น',
  'obt_photo_rejected-Photos Unclear': 'โปรดส่งรูปถ่ายฟันของคุณสำหรับการประเมินเบื้องต้น',
  'obt_photo_rejected-Upper Teeth Obstructed': 'ในรูปต้องเห็นฟันหน้าบน 8 ซี่อย่างชัดเจน',
  'obt_rejected-Already Straight':
    'ฟันของคุณสวยอยู่แล้ว แทบไม่มีอะไรให้เราปรับเพิ่ม 😊 แต่เรามีรีเทนเนอร์ที่ช่วยรักษารอยยิ้มสวยๆ ของคุณให้คงอยู่!',
  'obt_rejected-Anterior Open Bite':
    'ฟันหน้าบนและล่างของคุณดูเหมือนสบกันในลักษณะที่การจัดฟันแบบโลหะน่าจะเหมาะสมกว่า',
  'obt_rejected-Arch Form': 'รูปแนวโค้งของฟันคุณเหมาะกับการจัดฟันแบบโลหะมากกว่า!',
  'obt_rejected-Bimax': 'ฟันของคุณดูเหมือนยื่นออกมามากจนอาจต้องถอนฟัน ซึ่งเป็นบริการที่เราไม่มี',
  'obt_rejected-Bite': 'ลักษณะการสบฟันของคุณอาจแก้ไขได้ดีกว่าด้วยการจัดฟันแบบโลหะ',
  'obt_rejected-Class 3':
    'ฟันล่างของคุณยื่นออกมาข้างหน้ามากกว่าฟันบน การจัดฟันแบบโลหะอาจเป็นทางเลือกที่ดีกว่าสำหรับคุณ!',
  'obt_rejected-Class2div2': 'ลักษณะการสบฟันของคุณอาจแก้ไขได้ดีกว่าด้วยการจัดฟันแบบโลหะ',
  'obt_rejected-Crossbite':
    'ฟันบนและฟันล่างของคุณดูเหมือนไม่สบกัน เราคิดว่าการสบฟันไขว้แบบนี้รักษาได้ดีกว่าด้วยการจัดฟันแบบโลหะ!',
  'obt_rejected-Crowding':
    'ฟันของคุณซ้อนเกมาก ทำให้จัดเรียงด้วยการจัดฟันใสได้ยาก การจัดฟันให้ตรงอาจต้องถอนฟันด้วย ซึ่งเป็นบริการที่เราไม่มี',
  'obt_rejected-Deciduous Teeth': 'คุณยังมีฟันน้ำนมบางซี่ที่ไม่เหมาะจะเคลื่อนด้วยการจัดฟันใสของเรา',
  'obt_rejected-Gaps': 'ฟันของคุณดูเหมือนมีช่องว่างบางจุดที่อาจต้องแก้ไขด้วยการจัดฟันแบบโลหะ',
  'obt_rejected-Gummy Zazir':
    'สาเหตุมาจากความสูงของขากรรไกรบน อาจต้องรับการประเมินเพิ่มเติมจากทันตแพทย์ที่มีใบอนุญาต',
  'obt_rejected-Midline': 'กระดูกขากรรไกรของคุณมีบางส่วนที่ไม่สมมาตร ซึ่งอาจแก้ไขได้ดีกว่าด้วยการจัดฟันแบบโลหะ',
  'obt_rejected-Occlusal Cant': 'ลักษณะการสบฟันของคุณอาจแก้ไขได้ดีกว่าด้วยการจัดฟันแบบโลหะ',
  'obt_rejected-Periodontal Disease': 'เหงือกของคุณบางส่วนอาจยังไม่อยู่ในสภาพที่เหมาะกับการจัดฟัน',
  'obt_rejected-Poor Oral Hygiene': 'เหงือกของคุณบางส่วนอาจยังไม่อยู่ในสภาพที่เหมาะกับการจัดฟัน',
  'obt_rejected-Posterior Open Bite':
    'ฟันหลังบนและล่างของคุณดูเหมือนสบกันในลักษณะที่การจัดฟันแบบโลหะน่าจะเหมาะสมกว่า',
  'obt_rejected-Prosthesis (Bridge/Denture)':
    'ดูเหมือนว่าคุณเคยรักษาหรือบูรณะฟันมาก่อน ซึ่งอาจเป็นอุปสรรคต่อการจัดฟัน',
  'obt_rejected-Protrusion':
    'ฟันบนของคุณยื่นออกมาข้างหน้าฟันล่าง การแก้ไขฟันยื่นนี้อาจต้องถอนฟัน ซึ่งเป็นบริการที่เราไม่มี',
  'obt_rejected-Retroclined Teeth': 'ฟันหน้าของคุณเอียงเข้าหาเพดานปาก การจัดฟันแบบโลหะอาจเป็นทางเลือกที่ดีกว่า!',
  'obt_rejected-Rotation': 'เนื่องจากฟันของคุณมีการบิดหมุน เราคิดว่าการจัดฟันแบบโลหะเป็นทางเลือกที่ดีกว่าสำหรับคุณ!',
  'obt_rejected-Skeletal Problem':
    'แนวการสบฟันของคุณอาจแก้ไขได้ดีกว่าด้วยการจัดฟันแบบโลหะ อาจต้องรับการประเมินเพิ่มเติมจากทันตแพทย์ที่มีใบอนุญาต',
  'obt_rejected-Supernumerary':
    'ฟันของคุณซ้อนเกมาก ทำให้จัดเรียงได้ยาก และอาจต้องถอนฟันด้วย ซึ่งเป็นบริการที่เราไม่มี',
  'obt_rejected-Wearing Braces':
    'ขณะนี้คุณกำลังจัดฟันด้วยวิธีอื่นอยู่ เพื่อไม่ให้รบกวนการรักษาของคุณ เราจึงยังรับดูแลคุณไม่ได้',
  'obt_rejected-peg lateral': 'คุณมีฟันที่มีรูปร่างเฉพาะซึ่งต้องบูรณะฟัน และน่าจะต้องปรึกษาทันตแพทย์ที่มีใบอนุญาตเพิ่มเติม',
  oh_no: 'แย่จัง!',
  onboarding_contact_us_content: 'ทันตแพทย์ของเราตรวจดูรูปถ่ายของคุณแล้ว และคุณเหมาะกับการจัดฟันใส Dorvik!',
  onboarding_image_rejected_content:
    'ทันตแพทย์ของเราตรวจดูรูปถ่ายของคุณแล้ว น่าเสียดายที่การจัดฟันใส Dorvik ยังไม่ใช่ทางเลือกที่ดีที่สุดสำหรับคุณในขณะนี้',
  onboarding_image_rejected_others_content:
    'ทันตแพทย์ของเราต้องการข้อมูลเกี่ยวกับฟันของคุณเพิ่มอีกเล็กน้อยก่อนสรุปผลการประเมิน',
  onboarding_image_review_failed_content:
    'ทันตแพทย์ของเราประเมินรอยยิ้มจากรูปที่คุณส่งมาไม่ได้ โปรดถ่ายใหม่อีกครั้ง ใช้เวลาเพียง 1 นาที',
  onboarding_review_status_content:
    'ทันตแพทย์ของเรากำลังตรวจดูรูปถ่ายของคุณ เพื่อดูว่าการจัดฟันใส Dorvik เหมาะกับคุณหรือไม่',
  open: 'เปิด',
  open_in_google_maps: 'เปิดหน้านี้ใน Google Maps หรือไม่',
  plan_being_reviewed: 'กำลังตรวจสอบแผนการรักษาของคุณ',
  plan_being_reviewed_details: 'ทันตแพทย์ของเรากำลังตรวจสอบแผนการรักษาขั้นสุดท้ายก่อนส่งให้คุณ',
  pre_assessment: 'การประเมินเบื้องต้น',
  prepare_arrive_early: 'มาถึงก่อนเวลา 10 - 15 นาที',
  prepare_arrive_early_description: 'เพื่อให้คุณมีเวลาลงทะเบียนและพักให้สบายก่อนพบทันตแพทย์',
  prepare_dos_and_donts: 'สิ่งที่ควรทำและไม่ควรทำ',
  prepare_dos_and_donts_description:
    'ควรแปรงฟันและใช้ไหมขัดฟันก่อนมา ไม่ควรทาลิปสติกหรือใส่ต่างหูและสร้อยคอ เพราะจะรบกวนการเอกซเรย์และสแกน',
  prepare_for_your_dental_visit_subtitle: 'สิ่งที่ต้องทำก่อนไป',
  prepare_proceed_to_reception: 'ติดต่อแผนกต้อนรับ',
  prepare_proceed_to_reception_description: 'แจ้งแผนกต้อนรับว่าคุณมีนัดหมายกับ Dorvik แล้วเช็คอินด้วยแอปนี้',
  prepare_receive_consent_form: 'รับแบบฟอร์มยินยอม',
  prepare_receive_consent_form_description:
    'หลังเช็คอิน คุณจะได้รับแบบฟอร์มยินยอมในแอปนี้ ค่อยๆ อ่านและลงนามก่อนเริ่มการรักษา',
  prepare_safety_measure: 'ความปลอดภัยของคุณมาก่อน',
  prepare_safety_measure_description:
    'คลินิกของเราทำความสะอาดและฆ่าเชื้อทุกห้องและเครื่องมือทุกชิ้นก่อนผู้เข้าพบรายถัดไป หากคุณรู้สึกไม่สบาย โปรดแจ้งเราล่วงหน้า',
  reason_for_rejection: 'เหตุผลที่ไม่ผ่าน: ',
  redirecting: 'กำลังเปลี่ยนหน้า...',
  reschedule_appointment: 'เลื่อนนัดหมาย',
  resubmit: 'ส่งอีกครั้ง',
  retake_your_photo: 'ถ่ายรูปของคุณใหม่',
  schedule_1: 'เอกสารแนบ 1',
  schedule_30_min_call: 'ขั้นตอนต่อไปคืออะไร จองเวลาคุยโทรศัพท์ 15 นาทีกับทีมบริการลูกค้าของเราเพื่อรับข้อมูลเพิ่มเติม',
  schedule_call_with_us: 'นัดเวลาคุยโทรศัพท์กับเรา แล้วเราจะช่วยหาทางออกไปด้วยกัน',
  signature: 'ลายเซ็น',
  smile_profile_photo_accepted: 'ผ่านแล้ว',
  smile_profile_photo_rejected: 'ต้องถ่ายใหม่',
  start_treatment_status_content: 'คุณมีการรักษาจัดฟันใส Dorvik อยู่แล้ว ดำเนินการต่อเพื่อดูสถานะการรักษา',
  submission_summary: 'สรุปข้อมูลที่คุณส่ง',
  swipe_to_check_in: 'ปัดเพื่อเช็คอิน',
  teeth_type: 'ลักษณะฟัน',
  three_d_scan_and_xray: 'สแกน 3 มิติและเอกซเรย์',
  under_18_year_old_patient_clause:
    '* หากผู้รับการรักษาอายุต่ำกว่า 18 ปี บิดามารดาหรือผู้ปกครองตามกฎหมายต้องลงนามเพื่อแสดงความยินยอมด้วย',
  under_review: 'อยู่ระหว่างการตรวจ',
  undo_signature: 'ลบลายเซ็น',
  unique_id_number: 'เลขบัตรประชาชน / พาสปอร์ต',
  unique_id_number_placeholder: 'กรอกเลขบัตรประชาชนหรือพาสปอร์ต',
  view_consent_form: 'ดูแบบฟอร์มยินยอม',
  view_submitted_photos: 'ดูรูปที่ส่งแล้ว',
  we_are_working_on_it: 'เรากำลังดำเนินการ!',
  we_have_put_together: 'เรารวบรวมทุกสิ่งที่คุณต้องรู้สำหรับการเข้าพบไว้ให้แล้ว',
  we_have_questions: 'เรามีคำถามสั้นๆ สำหรับคุณ',
  welcome_: 'ยินดีต้อนรับ!',
  welcome_back: 'ยินดีต้อนรับกลับมา!',
  what_to_expect_on_your_first_dental_visit_subtitle: 'เอกซเรย์ สแกน 3 มิติ และเวลาคุยกับทันตแพทย์',
  what_went_wrong: 'เกิดอะไรขึ้น',
  whats_next_subtitle: 'แผนการรักษาและการชำระเงินของคุณ',
  yet_to_check_in_content: 'เมื่อมาถึงคลินิก ให้ปัดเพื่อเช็คอิน โดยเช็คอินได้ตั้งแต่ 15 นาทีก่อนเวลานัด',
  you_got_a_date: 'คุณมีนัดแล้ว!',
  you_will_receive_consent_form: 'คุณจะได้รับแบบฟอร์มยินยอมนี้ที่คลินิก และอ่านล่วงหน้าได้ที่นี่',
  your_details: 'ข้อมูลของคุณ',
  your_smile_profile: 'โปรไฟล์รอยยิ้มของคุณ',
};
