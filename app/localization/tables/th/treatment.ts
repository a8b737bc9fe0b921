import type { treatment as base } from '../en/treatment';

export const treatment: typeof base = {
  Cant_wait_to_start_aftersales:
    'อยาก<1>เริ่มการรักษา</1>เต็มทีแล้วใช่ไหม ตอนนี้ใส่อะไลเนอร์ชุดสุดท้ายของคุณต่อไปก่อน!',
  Cant_wait_to_start_refinements:
    'อยาก<1>เริ่มการปรับแต่งเพิ่มเติม</1>เต็มทีแล้วใช่ไหม ตอนนี้ใส่อะไลเนอร์ชุดสุดท้ายของคุณต่อไปก่อน!',
  LumSmartS2_BookAppointmentInstruction_more_information:
    'ทีมดูแลลูกค้าของเราจะช่วยคุณจองนัดหมายทันตกรรม นี่คือข้อมูลเพิ่มเติมเกี่ยวกับความคืบหน้าของคุณ:',
  LumSmartS2_OthersInstruction:
    'มีบางเรื่องเกี่ยวกับการรักษาที่เราอยากพูดคุยกับคุณ เราจะติดต่อคุณภายใน 48 ชั่วโมง ระหว่างนี้ให้ใส่อะไลเนอร์ต่อไป',
  LumSmartS2_OthersInstruction_more_information:
    'มีบางเรื่องเกี่ยวกับการรักษาที่เราอยากพูดคุยกับคุณ เราจะติดต่อคุณภายใน 48 ชั่วโมง ระหว่างนี้ให้ใส่อะไลเนอร์ต่อไป นี่คือข้อมูลเพิ่มเติมเกี่ยวกับความคืบหน้าของคุณ:',
  LumSmartS2_SwitchAligners_follow_instructions: 'ทำตามคำแนะนำต่อไปนี้:',
  LumSmartS2_Switch_continue_to_next: 'เปลี่ยนเป็นอะไลเนอร์ชุดถัดไป',
  LumSmartS2_Switch_wear_current_aligners: 'ใส่อะไลเนอร์ชุดปัจจุบันต่อ[อีก {0} วัน]',
  LumSmartS2_Switch_wear_current_aligners_singular: 'ใส่อะไลเนอร์ชุดปัจจุบันต่ออีก {0} วัน',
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
  YourJourney_your_journey: 'เส้นทาง Zazir',
  add_image: 'เพิ่มรูปภาพ',
  aligners: 'อะไลเนอร์',
  as_we_review: 'ระหว่างที่เราตรวจดูรูปถ่ายของคุณ ให้ใส่อะไลเนอร์ LumStage ชุดสุดท้ายต่อไป',
  ask_about_next_aligner: 'โปรดสอบถามทีมดูแลลูกค้า',
  ask_about_next_aligner_description:
    'ชุดถัดไปควรเป็น {0} แต่ขณะนี้การรักษาของคุณอยู่ที่ {1} โปรดสอบถามทีมดูแลลูกค้าก่อนใส่อะไลเนอร์ชุดอื่น',
  before_switching_aligners: 'ก่อนเปลี่ยนอะไลเนอร์ ให้ทดสอบด้วยไหมขัดฟันและส่งรูปถ่ายของคุณ <1>อ่านเพิ่มเติม</1>',
  bite_down: 'กัดฟันกรามให้สบกันตามธรรมชาติแล้วยิ้ม',
  congrats_on_completion: 'ยินดีด้วยที่การรักษาเสร็จสิ้น! ดูสิว่ารอยยิ้มของคุณมาไกลแค่ไหน',
  dentist_review: 'การตรวจของทันตแพทย์',
  dont_reach_for_those_lumstage: 'อย่าเพิ่งหยิบอะไลเนอร์ LumStage มาใส่ เราขอดู<1>รอยยิ้มใหม่ของคุณ</1>ก่อน! ',
  face_forward: 'หันหน้าตรง',
  faq: 'คำถามที่พบบ่อย',
  from_previous_treatment: 'จากการรักษาครั้งก่อน',
  hours: 'ชั่วโมง',
  hours_cap: 'ชั่วโมง',
  keep_wearing_your_aligners_for_now:
    'ตอนนี้ใส่อะไลเนอร์ต่อไปก่อน! หากยังไม่ได้ทำ อย่าลืม<1>ทดสอบด้วยไหมขัดฟัน</1>',
  looks_like_your: 'ดูเหมือนว่าคุณยังส่งข้อมูลไม่ครบ <1>ทำต่อให้เสร็จตอนนี้</1>',
  my_progress_small: 'ความคืบหน้าของฉัน',
  no_photos_available: 'ไม่มีรูป',
  not_time_to_switch: 'ยังไม่ถึงเวลาเปลี่ยน',
  not_time_to_switch_description: 'โปรดใส่อะไลเนอร์ชุดปัจจุบันต่อไป ดูขั้นตอนถัดไปได้ที่แดชบอร์ด',
  photo: 'รูปถ่าย',
  photo_next: 'รูปถัดไป',
  photo_previous: 'รูปก่อนหน้า',
  please_remove_aligners: 'โปรดถอดอะไลเนอร์',
  questions: 'มีคำถามไหม',
  start_now_capital: 'เริ่มเลย',
  take_photo_now: 'ถ่ายรูปตอนนี้',
  take_photo_to_mark_start: 'ถ่ายรูปเก็บจุดเริ่มต้นของเส้นทางรอยยิ้มของคุณ',
  use_the_guide: 'ใช้กรอบช่วยจัดตำแหน่งฟัน',
  wanting_to_look_at_refinement_plan:
    'ดู<1>แผนการปรับแต่งเพิ่มเติมของคุณอีกครั้งที่นี่!</1> ตอนนี้ให้ใส่อะไลเนอร์ชุดสุดท้ายต่อไป',
  we_are_here_to_help: 'เราพร้อมช่วยเหลือ ติดต่อเราได้ทุกเมื่อ',
  we_have_latest_pictures: 'เริ่มการปรับแต่งเพิ่มเติมด้วยรูปล่าสุดหลังใส่อะไลเนอร์ชุดสุดท้าย หรือถ่ายรูปใหม่',
  we_will_design_produce: 'เรากำลังผลิตอะไลเนอร์ LumStage เพิ่มให้คุณ <1>เริ่มแชทเพื่อสอบถามเพิ่มเติมได้เลย!</1>',
  we_will_design_produce_no_chat: 'เรากำลังผลิตอะไลเนอร์ LumStage เพิ่มให้คุณ',
  wear_aligners: 'โปรดใส่อะไลเนอร์',
  your_aligners_are_being_made_for_now:
    '<1>เรากำลังผลิตอะไลเนอร์ของคุณ!</1> ตอนนี้ให้ใส่อะไลเนอร์ชุดสุดท้ายต่อไป',
  your_review_is_in_progress:
    'ระหว่างที่เราตรวจการรักษาของคุณ ให้ใส่อะไลเนอร์ชุดสุดท้ายต่อไป (ไม่ใช่อะไลเนอร์ LumStage!)',
};
