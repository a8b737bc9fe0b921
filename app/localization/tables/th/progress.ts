import type { progress as base } from '../en/progress';

const whatHappens = 'ขั้นตอนนี้มีอะไรบ้าง';
const whatsNext = 'ขั้นตอนถัดไป';

export const progress: typeof base = {
  Appointments_manage: 'ดูและจัดการนัดหมายทั้งหมดของคุณได้ในที่เดียว',
  Appointments_upcoming: 'นัดหมายที่กำลังจะมาถึง',
  Appointments_view: 'ดูนัดหมายทั้งหมด',
  LumSmartS2_Onboarding_have_your_aligners: 'อะไลเนอร์ของคุณพร้อมหรือยัง',
  Yourjourney_FAQs: 'คำถามที่พบบ่อย',
  Yourjourney_doctors_review: 'การตรวจของคุณหมอ',
  Yourjourney_doctorsreview_further_refinement:
    'คุณต้องปรับแต่งเพิ่มเติมด้วยอะไลเนอร์ชุดใหม่ เพื่อให้รอยยิ้มสมบูรณ์แบบ',
  Yourjourney_doctorsreview_keep_wearing_your_current_set:
    'ใส่อะไลเนอร์ชุดปัจจุบันต่อไปจนกว่าการตรวจจะเสร็จสิ้น',
  Yourjourney_doctorsreview_the_doctor_is_reviewing:
    'คุณหมอกำลังตรวจผลการปรับแต่งเพิ่มเติมของคุณ เราจะแจ้งผลให้ทราบทันทีที่พร้อม',
  Yourjourney_doctorsreview_tighten_your_teeth:
    'คุณต้องใส่อะไลเนอร์ LumStage เพื่อให้ฟันกระชับเข้าสู่ตำแหน่งสุดท้าย',
  Yourjourney_doctorsreview_treatment_completed: 'การรักษาของคุณเสร็จสิ้นแล้ว',
  Yourjourney_doctorsreview_treatment_success: 'การรักษาของคุณสำเร็จแล้ว และพร้อมใส่รีเทนเนอร์',
  Yourjourney_doctorsreview_whats_next: 'ขั้นตอนต่อไปคืออะไร',
  Yourjourney_doctorsreview_your_dentist_reviews: 'ทันตแพทย์ตรวจดูรูปถ่ายของคุณและตัดสินใจเรื่องขั้นตอนต่อไป',
  Yourjourney_doctorsreview_your_dentists_review_refinement: 'ทันตแพทย์ตรวจผลการปรับแต่งเพิ่มเติมของคุณ',
  Yourjourney_doctorsreview_your_doctor_is_reviewing:
    'คุณหมอกำลังตรวจดูรูปถ่ายของคุณ เราจะแจ้งผลให้ทราบทันทีที่พร้อม',
  Yourjourney_doctorsreview_your_review_outcome: 'ผลการตรวจของคุณอาจเป็นอย่างใดอย่างหนึ่งต่อไปนี้:',
  Yourjourney_futuredesc_1: 'ใส่อะไลเนอร์วันละ 20-22 ชั่วโมง และเปลี่ยนเป็นชุดถัดไปเมื่อถึงเวลา',
  Yourjourney_futuredesc_2: 'เมื่อถึงอะไลเนอร์ชุดสุดท้าย เราจะเตือนให้คุณถ่ายรูปส่งให้คุณหมอตรวจ',
  Yourjourney_futuredesc_3: 'ส่งรูปถ่ายฟันของคุณ เพื่อให้คุณหมอประเมินผลการรักษา',
  Yourjourney_futuredesc_4: 'คุณหมอตรวจดูรูปถ่ายของคุณ และตัดสินใจเรื่องขั้นตอนต่อไปสำหรับรอยยิ้มของคุณ',
  Yourjourney_futuredesc_5: 'เมื่อคุณอนุมัติแผนการปรับแต่งเพิ่มเติมแล้ว เราจะผลิตอะไลเนอร์ชุดใหม่และส่งไปที่คลินิกของคุณ',
  Yourjourney_futuredesc_6:
    'เมื่อได้รับอะไลเนอร์สำหรับการปรับแต่งเพิ่มเติมแล้ว ให้เลือกวันเริ่มต้นและเริ่มใส่ชุดแรกได้เลย',
  Yourjourney_futuredesc_7: 'ส่งรูปถ่ายฟันของคุณ เพื่อให้คุณหมอประเมินผลการปรับแต่งเพิ่มเติม',
  Yourjourney_futuredesc_8: 'การรักษาของคุณเสร็จสิ้นแล้ว และพร้อมใส่รีเทนเนอร์',
  Yourjourney_in_treatment: 'อยู่ระหว่างการรักษา',
  Yourjourney_intreatment_any_questions: 'มีคำถามไหม',
  Yourjourney_intreatment_keep_your_aligners_clean: 'ดูแลอะไลเนอร์ให้สะอาด',
  Yourjourney_intreatment_read_our_FAQ: 'อ่านคำถามที่พบบ่อย หรือแชทกับเราได้ทุกเมื่อ',
  Yourjourney_intreatment_remember_to_use:
    'ถอดออกเฉพาะตอนกินอาหาร ดื่มเครื่องดื่ม และแปรงฟัน อย่าลืมกัดชิววี่เพื่อให้อะไลเนอร์แนบสนิทกับฟัน',
  Yourjourney_intreatment_use_your_aligner:
    'ใช้ผลิตภัณฑ์ทำความสะอาดอะไลเนอร์ทุกวัน และล้างอะไลเนอร์ด้วยน้ำอุณหภูมิปกติทุกครั้งที่ถอด',
  Yourjourney_intreatment_wear_your_aligners: 'ใส่อะไลเนอร์วันละ 20-22 ชั่วโมง',
  Yourjourney_intreatment_what_to_do_during_refinement: 'สิ่งที่ต้องทำระหว่างการปรับแต่งเพิ่มเติม',
  Yourjourney_intreatment_what_to_do_during_treatment: 'สิ่งที่ต้องทำระหว่างการรักษา',
  Yourjourney_lastset_congratulations: 'ยินดีด้วย!',
  Yourjourney_lastset_front_view: 'ด้านหน้า',
  Yourjourney_lastset_left_profile: 'ด้านซ้าย',
  Yourjourney_lastset_lower_teeth: 'ฟันล่าง',
  Yourjourney_lastset_right_profile: 'ด้านขวา',
  Yourjourney_lastset_upper_teeth: 'ฟันบน',
  Yourjourney_lastset_what_to_do_when_reach_last_set: 'สิ่งที่ต้องทำเมื่อถึงชุดสุดท้าย',
  Yourjourney_lastset_what_to_submit: 'สิ่งที่คุณต้องส่ง',
  Yourjourney_lastset_you_are_on_final_set:
    'คุณใส่อะไลเนอร์ชุดสุดท้ายอยู่ อีก {0} วันคุณจะส่งรูปถ่ายให้คุณหมอประเมินผลการรักษาได้',
  Yourjourney_main_treatment: 'การรักษาหลัก',
  Yourjourney_main_treatment_you_completed_main_treatment: 'คุณเสร็จสิ้นการรักษาหลักด้วย DorvikClear™ แล้ว',
  Yourjourney_number_first: 'ครั้งที่ 1',
  Yourjourney_number_nth: 'ครั้งที่ {0}',
  Yourjourney_number_second: 'ครั้งที่ 2',
  Yourjourney_number_third: 'ครั้งที่ 3',
  Yourjourney_on_last_aligner_set: 'อะไลเนอร์ชุดสุดท้าย',
  Yourjourney_on_last_refinements_aligner_set: 'อะไลเนอร์ชุดสุดท้ายของการปรับแต่ง',
  Yourjourney_photo_submission: 'ส่งรูปถ่าย',
  Yourjourney_photosubmission_photos_uploaded: 'อัปโหลดรูปแล้ว',
  Yourjourney_photosubmission_remove_your_aligners: 'ถอดอะไลเนอร์ก่อนถ่ายรูป',
  Yourjourney_photosubmission_submit_the_following: 'ส่งรูปถ่าย 5 รูปต่อไปนี้:',
  Yourjourney_photosubmission_upload_photos_now: 'อัปโหลดรูปตอนนี้',
  Yourjourney_photosubmission_your_last_photo_submission: 'การส่งรูปถ่ายครั้งสุดท้ายของการรักษานี้',
  Yourjourney_photosubmission_your_last_photo_submission_refinement:
    'การส่งรูปถ่ายครั้งสุดท้ายของการปรับแต่งเพิ่มเติมนี้',
  Yourjourney_refinement: 'การปรับแต่งเพิ่มเติม {0}',
  Yourjourney_refinement_planning: 'วางแผนการปรับแต่งเพิ่มเติม {0}',
  Yourjourney_refinement_production: 'ผลิตอะไลเนอร์สำหรับการปรับแต่ง',
  Yourjourney_refinement_start: 'เริ่มการปรับแต่งเพิ่มเติม',
  Yourjourney_refinement_treatment_planning: 'วางแผนการปรับแต่งเพิ่มเติม',
  Yourjourney_refinementplanning_approve_plan: 'อนุมัติแผนของคุณ',
  Yourjourney_refinementplanning_expect_to_receive_treatment_plan:
    'คุณจะได้รับแผนการปรับแต่งเพิ่มเติมเร็วๆ นี้',
  Yourjourney_refinementplanning_receive_plan: 'รับแผนการปรับแต่งเพิ่มเติม',
  Yourjourney_refinementplanning_we_will_get_aligners_made:
    'เราจะผลิตอะไลเนอร์สำหรับการปรับแต่งเพิ่มเติมให้คุณ',
  Yourjourney_refinementplanning_you_will_receive_soon:
    'ทันตแพทย์ของเรากำลังวางแผนการปรับแต่งเพิ่มเติมให้คุณ คุณจะได้รับแผนการรักษาเร็วๆ นี้',
  Yourjourney_refinementplanning_your_treatment_plan: 'แผนการปรับแต่งเพิ่มเติมของคุณ',
  Yourjourney_refinementproduction_receive_aligners_soon:
    'คุณจะได้รับอะไลเนอร์สำหรับการปรับแต่งเพิ่มเติมเร็วๆ นี้',
  Yourjourney_refinementproduction_refinement_aligners_made:
    'เรากำลังผลิตอะไลเนอร์สำหรับการปรับแต่งเพิ่มเติมของคุณ',
  Yourjourney_refinementproduction_thanks_for_patience:
    'ขอบคุณที่รอ! ใส่อะไลเนอร์ชุดสุดท้ายต่อไป เพื่อให้ฟันอยู่ในตำแหน่งเดิม',
  Yourjourney_refinementproduction_we_will_ship_aligners:
    'เราจะส่งอะไลเนอร์สำหรับการปรับแต่งเพิ่มเติมไปที่คลินิกของคุณทันทีที่พร้อม',
  Yourjourney_review_outcome: 'ผลการตรวจ',
  Yourjourney_reviewoutcome_after_10_days: 'หลังจาก {0} วัน ให้ส่งรูปความคืบหน้าเพื่อรับการตรวจ',
  Yourjourney_reviewoutcome_chat_with_us: 'แชทกับเราได้เลย เรายินดีช่วยเหลือ!',
  Yourjourney_reviewoutcome_continue_to_lumstage_1: 'ใส่อะไลเนอร์ LumStage 1 ต่อ',
  Yourjourney_reviewoutcome_get_rescans: 'ไปที่คลินิกเพื่อสแกน 3 มิติใหม่',
  Yourjourney_reviewoutcome_please_continue_with_lumstages: 'โปรดใส่อะไลเนอร์ LumStage ของคุณต่อไป',
  Yourjourney_reviewoutcome_please_continue_with_refinement:
    'มาทำให้รอยยิ้มของคุณสมบูรณ์แบบด้วยการปรับแต่งเพิ่มเติมกัน',
  Yourjourney_reviewoutcome_questions: 'มีคำถามไหม',
  Yourjourney_reviewoutcome_retainers_are_recommended:
    'เราแนะนำให้ใส่รีเทนเนอร์ เพื่อรักษารอยยิ้มใหม่ของคุณให้คงอยู่',
  Yourjourney_reviewoutcome_review_outcome_desc_1:
    'คุณหมอตรวจดูรูปถ่ายของคุณแล้ว และแนะนำให้ปรับแต่งเพิ่มเติมเพื่อให้รอยยิ้มสมบูรณ์แบบ เราจะติดต่อคุณเพื่อแจ้งขั้นตอนต่อไป',
  Yourjourney_reviewoutcome_review_outcome_desc_1_aftersales:
    'คุณหมอตรวจดูรูปถ่ายของคุณแล้ว และแนะนำให้รับการรักษาเพิ่มเติมเพื่อรอยยิ้มของคุณ เราจะติดต่อคุณเพื่อแจ้งขั้นตอนต่อไป',
  Yourjourney_reviewoutcome_review_outcome_desc_2:
    'ระหว่างนี้ โปรด<1>ใส่อะไลเนอร์ชุดสุดท้ายของคุณต่อไป</1> มีคำถามไหม แชทกับเราได้เลย!',
  Yourjourney_reviewoutcome_review_outcome_desc_2_no_chat:
    'ระหว่างนี้ โปรด<1>ใส่อะไลเนอร์ชุดสุดท้ายของคุณต่อไป</1>',
  Yourjourney_reviewoutcome_view_the_outcome: 'ดูผลการตรวจของคุณหมอ',
  Yourjourney_reviewoutcome_we_will_be_in_touch: 'เราจะติดต่อคุณเพื่อช่วยเหลือในทุกขั้นตอน',
  Yourjourney_reviewoutcome_we_will_get_refinement_aligners_soon:
    'เราจะส่งอะไลเนอร์สำหรับการปรับแต่งเพิ่มเติมไปที่คลินิกของคุณเร็วๆ นี้',
  Yourjourney_reviewoutcome_well_done: 'เยี่ยมมาก! การรักษาของคุณเสร็จสิ้นแล้ว',
  Yourjourney_reviewoutcome_you_are_suitable_for_refinement: 'คุณเหมาะกับการปรับแต่งเพิ่มเติม',
  Yourjourney_reviewoutcome_you_are_suitable_for_treatment: 'คุณเหมาะกับการรักษาเพิ่มเติม',
  Yourjourney_reviewoutcome_you_may_finish: 'คุณอาจจบการรักษา หรือใส่อะไลเนอร์ LumStage เพิ่มเติมต่อไป',
  Yourjourney_reviewoutcome_your_doctor_has_reviewed:
    'คุณหมอตรวจดูรูปถ่ายของคุณแล้วและพอใจกับผลลัพธ์ ขอให้มีความสุขกับรอยยิ้มใหม่!',
  Yourjourney_reviewoutcome_your_doctor_has_reviewed_lumstages:
    'คุณหมอตรวจดูรูปถ่ายของคุณแล้ว อะไลเนอร์ LumStage จะช่วยให้ฟันกระชับเข้าสู่ตำแหน่งสุดท้าย',
  Yourjourney_reviewoutcome_your_doctor_has_reviewed_refinement:
    'คุณหมอตรวจดูรูปถ่ายของคุณแล้ว อะไลเนอร์อีกไม่กี่ชุดจะช่วยให้ฟันของคุณเข้าสู่ตำแหน่งที่ดีที่สุด',
  Yourjourney_reviewoutcome_your_refinement_aligners:
    'อะไลเนอร์สำหรับการปรับแต่งเพิ่มเติมจะผลิตจากผลสแกนใหม่ของคุณ',
  Yourjourney_smile_assessment: 'การประเมินรอยยิ้ม',
  Yourjourney_smileassessment_you_have_been_assessed: 'คุณผ่านการประเมินแล้ว และเหมาะกับการรักษานี้',
  Yourjourney_treatment_start: 'เริ่มการรักษา',
  Yourjourney_treatmentstart_avoid_heavy_pressure:
    'หลีกเลี่ยงแรงกด ความร้อน และน้ำร้อน เพราะอาจทำให้อะไลเนอร์เสียรูป',
  Yourjourney_treatmentstart_clean_them_regularly: 'ทำความสะอาดเป็นประจำ',
  Yourjourney_treatmentstart_grab_a_glass: 'เตรียมน้ำอุ่นอ่อนๆ 1 แก้ว แล้วใส่เม็ดทำความสะอาด',
  Yourjourney_treatmentstart_how_to_clean: 'วิธีทำความสะอาดอะไลเนอร์',
  Yourjourney_treatmentstart_how_to_take_care: 'วิธีดูแลอะไลเนอร์',
  Yourjourney_treatmentstart_keep_them_safely: 'เก็บไว้ในกล่องทุกครั้งที่ไม่ได้ใส่',
  Yourjourney_treatmentstart_soak_as_instructed: 'แช่อะไลเนอร์ตามคำแนะนำบนบรรจุภัณฑ์ แล้วล้างให้สะอาด',
  Yourjourney_treatmentstart_you_have_received_aligners: 'คุณได้รับอะไลเนอร์แล้ว',
  Yourjourney_you_have_completed_refinement_treatment:
    'คุณเสร็จสิ้นการปรับแต่งเพิ่มเติม{0} ด้วย DorvikClear™ แล้ว',
  ZUZ_dental_consultation_at_clinic: 'ปรึกษาที่คลินิก',
  ZUZ_doctors_reviews: 'การตรวจสอบโดยทันตแพทย์',
  ZUZ_payment: 'การชำระเงิน',
  ZUZ_production_of_aligners: 'การผลิตอะไลเนอร์',
  ZUZ_progress_details_browse: 'ระหว่างรอ <1>เลือกชมผลิตภัณฑ์ดูแลช่องปาก</1>ได้ที่ร้านค้า',
  ZUZ_progress_details_stage1_desc1: 'ทีมของเราจะดูคำตอบและรูปของคุณ เพื่อประเมินว่าอะไลเนอร์เหมาะกับคุณหรือไม่',
  ZUZ_progress_details_stage1_desc2: 'หากเหมาะสม คุณสามารถเลือกเวลาเข้าคลินิกพันธมิตรได้',
  ZUZ_progress_details_stage1_info: 'รูปที่คมชัดและมีแสงเพียงพอช่วยให้เราตอบได้เร็วขึ้น',
  ZUZ_progress_details_stage1_title1: whatHappens,
  ZUZ_progress_details_stage1_title2: whatsNext,
  ZUZ_progress_details_stage2_desc1: 'ทันตแพทย์จะตรวจฟัน สแกน 3 มิติ และเอกซเรย์',
  ZUZ_progress_details_stage2_desc2: 'เราจะใช้ผลตรวจเพื่อจัดทำแผนการรักษาของคุณ',
  ZUZ_progress_details_stage2_info: 'โปรดมาถึงก่อนเวลา 10 นาที',
  ZUZ_progress_details_stage2_title1: whatHappens,
  ZUZ_progress_details_stage2_title2: whatsNext,
  ZUZ_progress_details_stage3_desc1: 'เราวางแผนการเคลื่อนของฟันสำหรับอะไลเนอร์แต่ละชุด',
  ZUZ_progress_details_stage3_desc2: 'ทันตแพทย์จะตรวจสอบแผนก่อนส่งให้คุณ',
  ZUZ_progress_details_stage3_title1: whatHappens,
  ZUZ_progress_details_stage3_title2: whatsNext,
  ZUZ_progress_details_stage4_desc1: 'ทันตแพทย์จะยืนยันว่าแผนปลอดภัยและเหมาะกับคุณ',
  ZUZ_progress_details_stage4_desc2: 'เราจะส่งแผนพร้อมภาพจำลองรอยยิ้มใหม่ให้คุณ',
  ZUZ_progress_details_stage4_title1: whatHappens,
  ZUZ_progress_details_stage4_title2: whatsNext,
  ZUZ_progress_details_stage5_desc1: 'ชมภาพจำลองและอ่านสรุปแผนของคุณ',
  ZUZ_progress_details_stage5_desc2: 'เมื่ออนุมัติแล้ว คุณสามารถชำระค่ารักษาได้',
  ZUZ_progress_details_stage5_info: 'สอบถามเราได้ทุกเรื่องก่อนตัดสินใจ',
  ZUZ_progress_details_stage5_title1: whatHappens,
  ZUZ_progress_details_stage5_title2: whatsNext,
  ZUZ_progress_details_stage6_desc1: 'เลือกวิธีชำระค่ารักษา',
  ZUZ_progress_details_stage6_desc2: 'เราจะเริ่มผลิตอะไลเนอร์ของคุณ',
  ZUZ_progress_details_stage6_info: 'เราจะสั่งผลิตทันทีที่ได้รับการชำระเงิน',
  ZUZ_progress_details_stage6_title1: whatHappens,
  ZUZ_progress_details_stage6_title2: whatsNext,
  ZUZ_progress_details_stage7_desc1: 'อะไลเนอร์ทุกชุดผลิตให้พอดีกับฟันของคุณ',
  ZUZ_progress_details_stage7_desc2: 'เราจะแจ้งเมื่ออะไลเนอร์พร้อม แล้วคุณก็เริ่มการรักษาได้',
  ZUZ_progress_details_stage7_info: 'โดยปกติใช้เวลาไม่กี่สัปดาห์',
  ZUZ_progress_details_stage7_title1: whatHappens,
  ZUZ_progress_details_stage7_title2: whatsNext,
  ZUZ_smile_assessment: 'การประเมินรอยยิ้ม',
  ZUZ_treatment_plan_preparation: 'การจัดทำแผนการรักษา',
  ZUZ_your_progress_title: 'ความคืบหน้าของคุณ',
  ZUZ_your_treatment_plan_approval: 'การอนุมัติแผนการรักษา',
  aligners_being_made: 'เรากำลังผลิตอะไลเนอร์ของคุณ',
  aligners_being_made_content_1: 'เรากำลังผลิตอะไลเนอร์ให้พอดีกับฟันของคุณ และจะจัดส่งให้คุณทันทีที่พร้อม',
  aligners_being_made_content_1_refinement_additional_oc:
    'เรากำลังผลิตอะไลเนอร์ให้พอดีกับฟันของคุณ และจะส่งไปที่คลินิกของคุณทันทีที่พร้อม',
  aligners_being_made_content_2: 'มีคำถามระหว่างรอไหม แชทกับเราได้เลย!',
  aligners_processing_status_content:
    'เรากำลังเตรียมทุกอย่างเพื่อผลิตอะไลเนอร์ของคุณ และจะแจ้งความคืบหน้าที่นี่ในทุกขั้นตอน',
  daily_wear_time: 'เวลาสวมใส่ต่อวัน',
  download_pdf: 'ดาวน์โหลด PDF',
  faq_ans_1:
    'ล้างอะไลเนอร์ด้วยน้ำอุณหภูมิปกติทุกครั้งที่ถอดออก แล้วแปรงเบาๆ ด้วยแปรงสีฟันขนนุ่ม แช่ในน้ำยาทำความสะอาดวันละครั้ง ห้ามใช้น้ำร้อน เพราะอาจทำให้อะไลเนอร์เสียรูป',
  faq_ans_10:
    'คุณใส่ว่ายน้ำได้ แต่สำหรับการดำน้ำและกีฬาทางน้ำ ให้ถอดออกและเก็บไว้ในกล่อง เพราะอะไลเนอร์อาจหลุดหายหรือเกะกะเมื่อคาบเมาท์พีซ',
  faq_ans_11:
    'ได้ คุณใส่เล่นกีฬาส่วนใหญ่ได้ สำหรับกีฬาที่มีการปะทะ ให้ถอดออกและใส่ฟันยางแทน แล้วใส่อะไลเนอร์กลับทันทีหลังเล่นเสร็จ',
  faq_ans_12:
    'เป็นเรื่องปกติ ฟันอาจรู้สึกโยกเล็กน้อยขณะเคลื่อน และจะกลับมาแน่นเมื่อเข้าที่ใหม่แล้ว หากฟันซี่ใดโยกมากหรือเจ็บ ให้ติดต่อทันตแพทย์ของคุณ',
  faq_ans_13:
    'เริ่มจากฟันกรามข้างหนึ่ง ใช้ปลายนิ้วดันอะไลเนอร์ให้หลวมจากด้านใน ทำแบบเดียวกันอีกข้าง แล้วยกออกมาทางด้านหน้า มือที่แห้งหรืออุปกรณ์ช่วยถอดอะไลเนอร์จะช่วยให้ถอดง่ายขึ้น',
  faq_ans_14:
    'แผลในปากอาจเกิดขึ้นได้ระหว่างที่ปากปรับตัวกับอะไลเนอร์ ให้บ้วนปากด้วยน้ำเกลือ ลบขอบที่คมให้เรียบ แล้วปิดด้วยขี้ผึ้งจัดฟัน หากแผลไม่หายภายใน 2 สัปดาห์ ให้ไปพบทันตแพทย์',
  faq_ans_15:
    'อะไลเนอร์ช่วยปกป้องฟันเมื่อคุณนอนกัดฟัน แต่อาจสึกเร็วขึ้น ให้หมั่นตรวจดูรอยร้าว และติดต่อเราหากอะไลเนอร์แตกหรือใส่ไม่พอดีแล้ว',
  faq_ans_2:
    'ใช้ตะไบเล็บที่สะอาดค่อยๆ ลบขอบที่คมทีละน้อย แล้วล้างอะไลเนอร์ คุณยังแปะขี้ผึ้งจัดฟันตรงจุดนั้นได้ด้วย หากยังเจ็บอยู่ ให้ติดต่อเรา',
  faq_ans_3:
    'เหงือกมักมีเลือดออกเมื่อมีคราบจุลินทรีย์สะสมรอบๆ ให้แปรงฟันเบาๆ หลังอาหารทุกมื้อและใช้ไหมขัดฟันทุกวัน หากเลือดออกนานกว่า 1 สัปดาห์ ให้ไปพบทันตแพทย์',
  faq_ans_4:
    'เป็นเรื่องปกติ คุณอาจรู้สึกตึงหรือเจ็บเล็กน้อยในช่วงสองสามวันแรกของแต่ละชุด ซึ่งแสดงว่าฟันกำลังเคลื่อน การเปลี่ยนชุดใหม่ก่อนนอนช่วยได้ หากปวดมากหรือไม่ดีขึ้นหลังผ่านไปสองสามวัน ให้ติดต่อทันตแพทย์ของคุณ',
  faq_ans_5:
    'หากรอยร้าวเล็กและอะไลเนอร์ยังพอดี ให้ใส่ต่อไป หากแตกหรือใส่ไม่พอดีแล้ว ให้ใส่ชุดก่อนหน้าเพื่อไม่ให้ฟันเคลื่อนกลับ และติดต่อเราทันที',
  faq_ans_6:
    'ช่องว่างเล็กๆ พบได้บ่อยในช่วงวันแรกๆ ของชุดใหม่ ให้กัดชิววี่ครั้งละ 5 ถึง 10 นาที วันละสองสามครั้ง และใส่อะไลเนอร์วันละ 22 ชั่วโมง หากยังมีช่องว่างเมื่อถึงเวลาเปลี่ยน ให้ใส่ชุดปัจจุบันต่อไปและติดต่อเรา',
  faq_ans_7:
    'ควรเก็บไว้ ทำความสะอาดชุดที่ใช้แล้วทุกชุดและเก็บในกล่องจนกว่าการรักษาจะเสร็จสิ้น หากคุณทำอะไลเนอร์หายหรือแตก ชุดก่อนหน้าจะช่วยคงตำแหน่งฟันไว้ได้',
  faq_ans_8:
    'ฟันของคุณอาจยังไม่เคลื่อนตามแผน ให้ใส่ชุดปัจจุบันต่ออีกสองสามวันก่อนเปลี่ยน และตรวจดูว่าอะไลเนอร์แนบสนิทกับฟัน หากชุดถัดไปแน่นเกินไป ให้กลับไปใส่ชุดปัจจุบันและติดต่อเรา',
  faq_ans_9:
    'ควรถอดอะไลเนอร์ออกก่อนดื่ม เครื่องดื่มแอลกอฮอล์อาจทำให้อะไลเนอร์เป็นคราบ และน้ำตาลที่ค้างอยู่ข้างใต้อาจทำร้ายฟันของคุณ บ้วนปากก่อนใส่อะไลเนอร์กลับ',
  faq_qstn_1: 'ทำความสะอาดอะไลเนอร์อย่างไร',
  faq_qstn_10: 'ใส่อะไลเนอร์ว่ายน้ำหรือดำน้ำได้ไหม',
  faq_qstn_11: 'ใส่อะไลเนอร์เล่นกีฬาได้ไหม',
  faq_qstn_12: 'ฟันของฉันรู้สึกโยก ปกติไหม',
  faq_qstn_13: 'ฉันถอดอะไลเนอร์ออกยาก ทำอย่างไรได้บ้าง',
  faq_qstn_14: 'ฉันมีแผลในปาก ควรทำอย่างไร',
  faq_qstn_15: 'ฉันนอนกัดฟัน จะทำให้อะไลเนอร์เสียหายไหม',
  faq_qstn_2: 'ขอบอะไลเนอร์บาดเหงือกหรือลิ้น ควรทำอย่างไร',
  faq_qstn_3: 'ทำไมเหงือกของฉันมีเลือดออก',
  faq_qstn_4: 'รู้สึกเจ็บหรือไม่สบายปาก ปกติไหม',
  faq_qstn_5: 'อะไลเนอร์ของฉันร้าว ควรทำอย่างไร',
  faq_qstn_6: 'ยังมีช่องว่างระหว่างอะไลเนอร์กับฟันแม้จะใช้ชิววี่แล้ว ควรทำอย่างไร',
  faq_qstn_7: 'ควรเก็บอะไลเนอร์ที่ใช้แล้วไว้ไหม',
  faq_qstn_8: 'ฉันใส่อะไลเนอร์ไม่ถึงวันละ 20 ชั่วโมง ควรทำอย่างไร',
  faq_qstn_9: 'ดื่มแอลกอฮอล์ขณะใส่อะไลเนอร์ได้ไหม',
  file_is_already_downloaded: 'ไฟล์นี้ดาวน์โหลดไว้แล้ว',
  got_your_refinement_aligners: 'ได้รับอะไลเนอร์สำหรับการปรับแต่งเพิ่มเติมแล้วหรือยัง',
  great_news_our_council_of_dental: 'ข่าวดี! คณะผู้เชี่ยวชาญด้านทันตกรรมของเราอนุมัติแผนการรักษาของคุณแล้ว',
  have_better_understanding: 'ดูสรุปของคุณเพื่อเข้าใจการรักษาได้ดียิ่งขึ้น',
  i_would_love_to_introduce:
    'ฉันชอบรอยยิ้มใหม่ของตัวเองมาก เลยอยากแนะนำ Dorvik ให้คุณรู้จัก! คุณจะได้รับรางวัลด้วยนะ 😁🎁',
  let_us_know_: 'บอกเราว่าคุณคิดอย่างไร',
  meet_your_new_smile: 'พบกับรอยยิ้มใหม่ของคุณ',
  my_dorvik_journey: 'เส้นทาง Dorvik ของฉัน',
  my_photo_journal: 'บันทึกภาพของฉัน',
  no_aligners_worn: 'จำนวนอะไลเนอร์ที่ใส่แล้ว',
  no_lum_aligners_worn: 'จำนวนอะไลเนอร์ LumStage ที่ใส่แล้ว',
  observe_movement_of_teeth: 'ดูการเคลื่อนของฟันคุณในแต่ละสัปดาห์ และรอยยิ้มของคุณเมื่อสิ้นสุดการรักษา',
  one_dream_smile: 'รอยยิ้มในฝันกำลังจะมาถึงแล้ว!',
  one_dream_smile_is_coming: 'รอยยิ้มในฝันของคุณกำลังเป็นรูปเป็นร่าง!',
  ready_to_begin: 'พร้อมเริ่มหรือยัง',
  ready_to_begin_content: 'แผนการปรับแต่งเพิ่มเติมของคุณพร้อมแล้ว เริ่มได้เลย แล้วเราจะแนะนำขั้นตอนต่อไปให้คุณ',
  refinement_plan: 'แผนการปรับแต่งเพิ่มเติม',
  refinement_plan_next_content:
    'ดูแผนการปรับแต่งเพิ่มเติมของคุณ หากพอใจกับแผนหรือมีคำถาม แชทกับเราได้เลย เราจะผลิตอะไลเนอร์ชุดใหม่ให้เมื่อคุณอนุมัติ',
  refinement_plan_next_content_no_chat:
    'ดูแผนการปรับแต่งเพิ่มเติมของคุณ หากพอใจกับแผนหรือมีคำถาม โปรดติดต่อเรา เราจะผลิตอะไลเนอร์ชุดใหม่ให้เมื่อคุณอนุมัติ',
  share_your_picture: 'แชร์รูปของคุณ',
  show_3d_viewer: 'แสดงภาพ 3 มิติ',
  slide_to_browse_tabs: 'เลื่อนเพื่อดูแท็บต่างๆ และความคืบหน้าเพิ่มเติมของคุณ',
  smile_is_on_its_way: 'รอยยิ้มใหม่ของคุณกำลังมา!',
  still_on_the_way: 'หากอะไลเนอร์สำหรับการปรับแต่งเพิ่มเติมยังมาไม่ถึง ให้ใส่อะไลเนอร์ชุดสุดท้ายต่อไป',
  thanks_trusting_us: 'ขอบคุณที่ไว้วางใจให้เราดูแลรอยยิ้มของคุณ',
  this_is_simulation_for_illustration:
    'ภาพจำลองนี้มีไว้เพื่อประกอบความเข้าใจเท่านั้น ผลลัพธ์จริงของคุณอาจแตกต่างไป',
  threeD_viewer: 'ดูภาพ 3 มิติ',
  total_days: 'จำนวนวันทั้งหมด',
  watch_video_to_see_teeth_structure: 'ดูวิดีโอเพื่อดูว่าโครงสร้างฟันของคุณจะเปลี่ยนไปอย่างไร',
  we_also_cannot_treat: 'เราไม่สามารถรักษากรณีต่อไปนี้ได้เช่นกัน: {0}',
  we_are_on_it: 'เรากำลังจัดการให้!',
  what_next: 'ขั้นตอนต่อไป',
  what_to_look_out_for: 'สิ่งที่ควรสังเกต',
  your_aligners_may_be_still_on_their_way:
    'อะไลเนอร์ของคุณอาจยังอยู่ระหว่างจัดส่ง หากยังไม่ได้รับ แชทกับเราได้เลย!',
  your_aligners_may_be_still_on_their_way_no_chat: 'อะไลเนอร์ของคุณอาจยังอยู่ระหว่างจัดส่ง เริ่มได้ทันทีที่ได้รับ',
  your_dorvikclear_journey: 'เส้นทาง DorvikClear™ ของคุณ',
  your_smile_summary: 'สรุปรอยยิ้มของคุณ',
};
