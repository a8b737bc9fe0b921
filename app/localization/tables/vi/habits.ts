import type { habits as base } from '../en/habits';

export const habits: typeof base = {
  add_more_habits:
    'Chạm vào đây để thêm thói quen. Bạn có thể theo dõi tối đa 4 thói quen cùng lúc.',
  build_habit_today: 'Đến lúc rèn thói quen hôm nay!',
  check_in: 'Chạm vào đây mỗi ngày để điểm danh thói quen.',
  choose_when_to_be_reminded: 'Chọn thời điểm nhắc',
  choose_your_habit: 'Chọn thói quen',
  click_on_habit: 'Chạm vào một thói quen để xem tiến độ.',
  completed: 'HOÀN THÀNH',
  completed_habit: 'Thói quen đã hoàn thành',
  current_habits: 'Thói quen hiện tại',
  custom_habit_description_placeholder: 'Mô tả thói quen của bạn',
  for_more_info: 'Thông tin thêm',
  get_started: 'Bắt đầu',
  habit_hacking: 'Rèn thói quen',
  habit_tracking_begins_tomorrow: 'Theo dõi thói quen bắt đầu từ ngày mai',
  hacking_answer_1:
    'Sáng nào tối nào bạn cũng đánh răng mà chẳng cần nghĩ ngợi. Rèn thói quen là gắn một thói quen mới với việc đánh răng để nó cũng bền vững như vậy.',
  hacking_answer_21:
    'Cách này gọi là xếp chồng thói quen: bạn gắn một thói quen mới với một thói quen sẵn có.',
  hacking_answer_22: 'Cách thực hiện:',
  hacking_answer_23: '1) Chọn một thói quen bạn muốn rèn',
  hacking_answer_24: '2) Nghĩ về thói quen đó khi đánh răng',
  hacking_answer_25: '3) Duy trì trong 21 ngày',
  hacking_answer_26: 'Sau đó, thói quen này sẽ trở thành một phần trong ngày của bạn.',
  hacking_answer_3:
    'Hãy chọn thói quen đầu tiên và giờ đánh răng của bạn. Chúng tôi sẽ nhắc bạn hai lần mỗi ngày và theo dõi tiến độ.',
  hacking_question_1: 'Rèn thói quen là gì?',
  hacking_question_2: 'Cách này hoạt động thế nào?',
  hacking_question_3: 'Bắt đầu như thế nào?',
  how_it_work: 'Cách hoạt động',
  inactive_habit_label: 'Đã {0} ngày bạn chưa điểm danh',
  maximum_active_habit_count_reached:
    'Hãy hoàn thành các thói quen hiện tại trước nhé, 5 thói quen cùng lúc thì hơi nhiều',
  my_habits: 'Thói quen của tôi',
  once_you_have_reached:
    'Và thế là xong! Khi bạn duy trì một thói quen 21 ngày liên tiếp, thói quen đó sẽ chuyển sang “hoàn thành”',
  ready_to_start: 'Sẵn sàng bắt đầu?',
  set_alarm: 'Đặt báo thức',
  set_am_alarm: 'Đặt báo thức sáng',
  set_pm_alarm: 'Đặt báo thức tối',
  show_more_gratitude: 'Biết ơn nhiều hơn',
  start: 'Bắt đầu',
  start_now: 'Bắt đầu ngay',
  tell_us_evening: 'Buổi tối bạn đánh răng lúc mấy giờ?',
  tell_us_morning: 'Buổi sáng bạn đánh răng lúc mấy giờ?',
  track_your_progress: 'Theo dõi điểm danh mỗi ngày để đạt 21 ngày',
  update_progress: 'Cập nhật tiến độ',
  you_have_checked_in: 'Hôm nay bạn đã điểm danh!',
};
