import type { journeyAndPhotoReview as base } from '../en/journeyAndPhotoReview';

export const journeyAndPhotoReview: typeof base = {
  Refinement: 'การปรับแต่งเพิ่มเติม',
  SearchBar_type_to_search: 'พิมพ์เพื่อค้นหา',
  TMA_AddTimePopUp_doc_unavailable: 'คุณหมอไม่ว่าง',
  TMA_AddTimePopUp_overlap_time_slot: 'ช่วงเวลาซ้อนทับกัน',
  TMA_AddTimePopUp_past_slot: 'ช่วงเวลาไม่ถูกต้อง',
  View_History: 'ดูประวัติ',
  WHITE: 'ขาว',
  When_switch_aligner: 'คุณเปลี่ยนชุดอะไลเนอร์เมื่อไร',
  YourJourney_your_journey: 'เส้นทาง Zazir',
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
  Yourjourney_futuredesc_5: 'เมื่อคุณอนุมัติแผนการปรับแต่งเพิ่มเติมแล้ว เราจะผลิตอะไลเนอร์ชุดใหม่และจัดส่งให้คุณ',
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
    'เราจะจัดส่งอะไลเนอร์สำหรับการปรับแต่งเพิ่มเติมให้คุณทันทีที่พร้อม',
  Yourjourney_review_outcome: 'ผลการตรวจ',
  Yourjourney_reviewoutcome_after_10_days: 'หลังจาก {0} วัน ให้ส่งรูปความคืบหน้าเพื่อรับการตรวจ',
  Yourjourney_reviewoutcome_chat_with_us: 'แชทกับเราได้เลย เรายินดีช่วยเหลือ!',
  Yourjourney_reviewoutcome_continue_to_lumstage_1: 'ใส่อะไลเนอร์ LumStage 1 ต่อ',
  Yourjourney_reviewoutcome_get_rescans: 'ไปที่คลินิกเพื่อสแกน 3 มิติใหม่',
  Yourjourney_reviewoutcome_please_continue_with_refinement:
    'มาทำให้รอยยิ้มของคุณสมบูรณ์แบบด้วยการปรับแต่งเพิ่มเติมกัน',
  Yourjourney_reviewoutcome_please_continue_with_lumstages: 'โปรดใส่ LumStages ของคุณต่อไป',
  Yourjourney_reviewoutcome_questions: 'มีคำถามไหม',
  Yourjourney_reviewoutcome_retainers_are_recommended:
    'เราแนะนำให้ใส่รีเทนเนอร์ เพื่อรักษารอยยิ้มใหม่ของคุณให้คงอยู่',
  Yourjourney_reviewoutcome_review_outcome_desc_1:
    'คุณหมอตรวจดูรูปถ่ายของคุณแล้ว และแนะนำให้ปรับแต่งเพิ่มเติมเพื่อให้รอยยิ้มสมบูรณ์แบบ เราจะติดต่อคุณเพื่อแจ้งขั้นตอนต่อไป',
  Yourjourney_reviewoutcome_review_outcome_desc_1_aftersales:
    'คุณหมอตรวจดูรูปถ่ายของคุณแล้ว และแนะนำให้รับการรักษาเพิ่มเติมเพื่อรอยยิ้มของคุณ เราจะติดต่อคุณเพื่อแจ้งขั้นตอนต่อไป',
  Yourjourney_reviewoutcome_review_outcome_desc_2:
    'ระหว่างนี้ โปรด<1>ใส่อะไลเนอร์ชุดสุดท้ายของคุณต่อไป</1> มีคำถามไหม แชทกับเราได้เลย!',
  Yourjourney_reviewoutcome_view_the_outcome: 'ดูผลการตรวจของคุณหมอ',
  Yourjourney_reviewoutcome_we_will_be_in_touch: 'เราจะติดต่อคุณเพื่อช่วยเหลือในทุกขั้นตอน',
  Yourjourney_reviewoutcome_we_will_get_refinement_aligners_soon:
    'เราจะส่งอะไลเนอร์สำหรับการปรับแต่งเพิ่มเติมให้คุณเร็วๆ นี้',
  Yourjourney_reviewoutcome_well_done: 'เยี่ยมมาก! การรักษาของคุณเสร็จสิ้นแล้ว',
  Yourjourney_reviewoutcome_you_are_suitable_for_refinement: 'คุณเหมาะกับการปรับแต่งเพิ่มเติม',
  Yourjourney_reviewoutcome_you_are_suitable_for_treatment: 'คุณเหมาะกับการรักษาเพิ่มเติม',
  Yourjourney_reviewoutcome_you_may_finish: 'คุณอาจจบการรักษา หรือใส่อะไลเนอร์ LumStage เพิ่มเติมต่อไป',
  Yourjourney_reviewoutcome_your_doctor_has_reviewed:
    'คุณหมอตรวจดูรูปถ่ายของคุณแล้วและพอใจกับผลลัพธ์ ขอให้มีความสุขกับรอยยิ้มใหม่!',
  Yourjourney_reviewoutcome_your_doctor_has_reviewed_refinement:
    'คุณหมอตรวจดูรูปถ่ายของคุณแล้ว อะไลเนอร์อีกไม่กี่ชุดจะช่วยให้ฟันของคุณเข้าสู่ตำแหน่งที่ดีที่สุด',
  Yourjourney_reviewoutcome_your_doctor_has_reviewed_lumstages:
    'คุณหมอตรวจดูรูปถ่ายของคุณแล้ว อะไลเนอร์ LumStage จะช่วยให้ฟันกระชับเข้าสู่ตำแหน่งสุดท้าย',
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
  LumCal_OpenLumCal: 'เปิดหน้านี้ใน “LumCal” หรือไม่',
  LumCal_ThankYouCSNameDate:
    'เราได้รับคำขอพูดคุยกับเจ้าหน้าที่ของ Dorvik แล้ว คุณ {0} เจ้าหน้าที่ของเราจะโทรหาคุณในวันที่ {1} เวลา {2} และช่วยจองนัดหมายที่คลินิกให้คุณ',
  LumCal_ThankYouHeader: 'ขอบคุณ!',
  LumSmartS1_AlreadySwitchedInstruction_before_you_say_cheese: 'ก่อนยิ้มให้กล้อง',
  LumSmartS1_AlreadySwitchedInstruction_how_to_take:
    'เปลี่ยนชุดไปแล้วใช่ไหม ไม่ต้องกังวล นี่คือวิธีถ่ายรูปความคืบหน้าของคุณ:',
  LumSmartS1_AlreadySwitchedInstruction_instruction1: 'ใส่อะไลเนอร์ชุด<1>ก่อนหน้า</1>',
  LumSmartS1_AlreadySwitchedInstruction_instruction1_underlined: 'ใส่<1>อะไลเนอร์ชุดก่อนหน้า</1>',
  LumSmartS1_AlreadySwitchedInstruction_instruction4: 'เปลี่ยนกลับไปใส่อะไลเนอร์ชุดใหม่',
  LumSmartS1_AlreadySwitchedInstruction_previous_aligner: 'รูปถ่ายควรแสดงฟันของคุณขณะใส่ชุดที่เพิ่งใส่เสร็จ',
  LumSmartS1_AlreadySwitchedInstruction_previous_aligner_description:
    'ถอดอะไลเนอร์ชุดใหม่ออก แล้วใส่ชุดที่เพิ่งใส่เสร็จ เพื่อให้ทันตแพทย์ของเราเห็นว่าฟันของคุณเคลื่อนตามแผนดีแค่ไหน',
  LumSmartS1_AlreadySwitchedInstruction_switch_back: 'ใส่อะไลเนอร์ชุดใหม่อีกครั้งหลังถ่ายรูป',
  LumSmartS1_AlreadySwitchedInstruction_switch_back_description:
    'เมื่อส่งรูปถ่ายแล้ว ให้ใส่อะไลเนอร์ชุดใหม่อีกครั้ง และรักษาต่อไปตามปกติ',
  LumSmartS1_Instruction_switch_aligners: 'ใส่อะไลเนอร์ชุดใหม่หลังถ่ายรูป',
  LumSmartS1_Instruction_switch_aligners_description:
    'เมื่อส่งรูปถ่ายแล้ว ให้เปลี่ยนเป็นอะไลเนอร์ชุดถัดไป หากทันตแพทย์ของเราพบสิ่งใด เราจะติดต่อคุณ',
  LumSmartS2_BookAppointmentInstruction_more_information:
    'ทีมดูแลลูกค้าของเราจะช่วยคุณจองนัดหมายทันตกรรม นี่คือข้อมูลเพิ่มเติมเกี่ยวกับความคืบหน้าของคุณ:',
  LumSmartS2_Camera_instruction: 'ใส่ที่ถ่างปาก และอย่ากัดฟัน',
  LumSmartS2_Guide_keep_your_current_aligners_on:
    'ใส่อะไลเนอร์ชุดปัจจุบันต่อไป! เราจะแจ้งผลให้ทราบภายใน 1–2 วันทำการ',
  LumSmartS2_Guide_our_dentists_will_review:
    'เมื่อคุณส่งรูปถ่ายแล้ว ทันตแพทย์ของเราจะตรวจดู และคุณจะเห็นที่นี่เมื่อถึงเวลาเปลี่ยนชุด',
  LumSmartS2_Guide_reminder_of_expert_review: 'แจ้งเตือนการตรวจโดยผู้เชี่ยวชาญ',
  LumSmartS2_Guide_this_will_turn_red: 'ตรงนี้จะเป็นสีแดงเมื่อเลยกำหนดส่งรูปถ่าย',
  LumSmartS2_Guide_this_will_turn_yellow: 'ตรงนี้จะเป็นสีเหลืองเมื่อถึงเวลาอัปโหลดรูปความคืบหน้า',
  LumSmartS2_Guide_we_will_alert_after_progress_reviewed:
    'เราจะแจ้งให้คุณเปลี่ยนอะไลเนอร์หลังตรวจความคืบหน้าของคุณแล้ว',
  LumSmartS2_Instruction_before_you_say_cheese: 'ก่อนยิ้มให้กล้อง',
  LumSmartS2_Instruction_how_to_take: 'วิธีถ่ายรูปความคืบหน้าของคุณ:',
  LumSmartS2_Onboarding_3angles: 'ด้านหน้า ด้านซ้าย และด้านขวา',
  LumSmartS2_Onboarding_3angles_description:
    'ถ่ายรูปจากด้านหน้า ด้านซ้าย และด้านขวา ด้านละ 1 รูป กรอบบนหน้าจอจะช่วยให้คุณจัดตำแหน่งรอยยิ้ม',
  LumSmartS2_Onboarding_3angles_why:
    'รูปจาก 3 มุมช่วยให้ทันตแพทย์ของเราเห็นการเคลื่อนของฟันทุกซี่ ไม่ใช่เฉพาะฟันหน้า',
  LumSmartS2_Onboarding_dont_switch: 'อย่าเพิ่งเปลี่ยนเป็นชุดถัดไป',
  LumSmartS2_Onboarding_dont_switch_description:
    'อย่าเพิ่งเปลี่ยนเป็นอะไลเนอร์ชุดถัดไป ใส่อะไลเนอร์ชุดปัจจุบันไว้ขณะถ่ายรูป',
  LumSmartS2_Onboarding_dont_switch_why:
    'ทันตแพทย์ของเราจะดูว่าอะไลเนอร์ชุดปัจจุบันแนบกับฟันแค่ไหน เพื่อดูว่าฟันของคุณพร้อมไปต่อหรือยัง',
  LumSmartS2_Onboarding_expert_dentists: 'ทันตแพทย์ผู้เชี่ยวชาญคอยดูแลรอยยิ้มของคุณ',
  LumSmartS2_Onboarding_follow_guide:
    'ส่งรูปถ่ายทุกครั้งก่อนเปลี่ยนชุด แล้วทันตแพทย์ของเราจะตรวจความคืบหน้าให้ ทำตามคำแนะนำนี้เพื่อให้ได้รูปที่ถูกต้อง:',
  LumSmartS2_Onboarding_for_this_first_photo: 'สำหรับรูปแรกนี้ ให้กัดฟันกรามให้สบกันตามธรรมชาติแล้วยิ้ม',
  LumSmartS2_Onboarding_have_your_aligners: 'อะไลเนอร์ของคุณพร้อมหรือยัง',
  LumSmartS2_Onboarding_instruction1: 'ใส่อะไลเนอร์ชุด<1>ปัจจุบัน</1>ไว้',
  LumSmartS2_Onboarding_instruction2: 'ใส่ที่ถ่างปาก',
  LumSmartS2_Onboarding_instruction3: 'ถ่ายรูปจาก 3 มุม',
  LumSmartS2_Onboarding_instruction4: 'รอไฟเขียวจากเรา',
  LumSmartS2_Onboarding_retractors_allow_us_to_get_better_view:
    'ที่ถ่างปากช่วยกันริมฝีปากออกจากฟัน เพื่อให้ทันตแพทย์ของเราเห็นฟันได้ชัดขึ้น',
  LumSmartS2_Onboarding_show_video: 'ดูวิธีใส่ในวิดีโอ',
  LumSmartS2_Onboarding_show_video_description: 'ใส่ที่ถ่างปากที่มุมปากทั้งสองข้าง แล้วปล่อยริมฝีปากตามสบาย',
  LumSmartS2_Onboarding_try_camera: 'ลองใช้กล้อง',
  LumSmartS2_Onboarding_wait_for_green_light: 'เราจะแจ้งเมื่อถึงเวลาเปลี่ยน',
  LumSmartS2_Onboarding_wait_for_green_light_description:
    'ใส่อะไลเนอร์ชุดปัจจุบันต่อไปจนกว่าทันตแพทย์จะตรวจดูรูปถ่ายของคุณ เราจะแจ้งผลให้ทราบภายใน 1–2 วันทำการ',
  LumSmartS2_Onboarding_wait_for_green_light_why:
    'การเปลี่ยนชุดเร็วเกินไปอาจทำให้อะไลเนอร์ชุดถัดไปไม่พอดี รออีกนิดช่วยให้การรักษาเป็นไปตามแผน',
  LumSmartS2_Onboarding_why: 'ทำไม',
  LumSmartS2_OthersInstruction_more_information:
    'มีบางเรื่องเกี่ยวกับการรักษาที่เราอยากพูดคุยกับคุณ เราจะติดต่อคุณภายใน 48 ชั่วโมง ระหว่างนี้ให้ใส่อะไลเนอร์ต่อไป นี่คือข้อมูลเพิ่มเติมเกี่ยวกับความคืบหน้าของคุณ:',
  LumSmartS2_PhotoOverdue_photo_overdue: 'เลยกำหนดส่งรูปแล้ว!',
  LumSmartS2_PhotoUploaded_dont_switch:
    'อย่าเพิ่งเปลี่ยนอะไลเนอร์ เราจะติดต่อกลับภายใน 1-2 วันทำการเพื่ออนุมัติการเปลี่ยนชุดใหม่ ใส่อะไลเนอร์ชุดปัจจุบันต่อไปก่อนนะ!',
  LumSmartS2_PreviousPhotoSummary_could_not_assess:
    'เราไม่สามารถประเมินได้อย่างแม่นยำ เนื่องจากรูปถ่ายก่อนหน้านี้ของคุณมีปัญหาดังนี้:',
  LumSmartS2_PreviousPhotoSummary_dental_experts: 'ผู้เชี่ยวชาญด้านทันตกรรมของเราต้องการรูปถ่ายใหม่จากคุณ',
  LumSmartS2_PreviousPhotoSummary_look_forward: 'เรารอดูรูปถ่ายใหม่ของคุณอยู่!',
  LumSmartS2_ResubmitPhotosPopUp_issues_with_photos:
    'รูปถ่ายของคุณมีปัญหา (เช่น เบลอเกินไป ไม่ได้ใส่ที่ถ่างปาก หรือมุมไม่ถูกต้อง) โปรดถ่ายและอัปโหลดใหม่เพื่อให้เราประเมินได้อย่างแม่นยำ',
  LumSmartS2_ResubmitPhotosPopUp_please_reupload_photos: 'โปรดอัปโหลดรูปอีกครั้ง',
  LumSmartS2_ResubmitPhotosPopUp_reupload_photo: 'อัปโหลดรูปอีกครั้ง',
  LumSmartS2_SwitchAligners_follow_instructions: 'ทำตามคำแนะนำต่อไปนี้:',
  LumSmartS2_Switch_continue_to_next: 'เปลี่ยนเป็นอะไลเนอร์ชุดถัดไป',
  LumSmartS2_Switch_wear_current_aligners: 'ใส่อะไลเนอร์ชุดปัจจุบันต่ออีก {0} วัน',
  LumSmartS2_TMDashboard_book_appointment: 'ทีมดูแลลูกค้าของเราจะช่วยคุณจองนัดหมายทันตกรรม',
  LumSmartS2_TMDashboard_current_aligners_instruction:
    'คุณต้องใส่อะไลเนอร์ชุดปัจจุบันต่ออีกสองสามวัน <1>ดูเพิ่มเติม</1>',
  LumSmartS2_TMDashboard_others:
    'เราอยากพูดคุยเรื่องการรักษาของคุณเพิ่มเติม และจะติดต่อคุณเร็วๆ นี้! <1>ดูเพิ่มเติม</1>',
  LumSmartS2_TMDashboard_resubmit_photo_instruction:
    'รูปถ่ายของคุณมีปัญหา โปรดอัปโหลดรูปใหม่ <1>ดูเพิ่มเติม</1>',
  LumSmartS2_TMDashboard_switch_aligners_instruction:
    'คุณเปลี่ยนเป็นอะไลเนอร์ชุดถัดไปได้แล้ว <1>แตะเพื่อดูคำแนะนำโดยละเอียด</1>',
  LumSmartS2_TMDashboard_wait_for_feedback:
    'ใส่อะไลเนอร์ชุดปัจจุบันต่อไป! เราจะแจ้งผลให้ทราบภายใน 1–2 วันทำการ',
};
