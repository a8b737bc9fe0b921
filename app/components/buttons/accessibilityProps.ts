import { Platform } from 'react-native';
import type { AccessibilityRole } from 'react-native';

type ControlName = { label: string; role: AccessibilityRole; testID: string };

const named = (label: string, role: AccessibilityRole): ControlName => ({
  label,
  role,
  testID: label,
});

/** Fixed names by which UI automation finds these controls in every language. */
export const ACCESSIBILITY_PROPS = {
  add_to_cart_button: named('Add To Cart Button', 'button'),
  aligner_story_banner: named('Aligner Story Banner', 'imagebutton'),
  back_icon: named('Back Icon', 'imagebutton'),
  buy_now_button: named('Buy Now Button', 'button'),
  cart_icon: named('Cart Icon', 'imagebutton'),
  chat_icon: named('Chat Icon', 'imagebutton'),
  survey_icon: named('Survey Icon', 'imagebutton'),
  edit_past_wear_time: named('Edit Past Wear Time Icon', 'imagebutton'),
  product_color_picker: named('Product Color Picker {0}', 'button'),
  referral_gift_icon: named('Referral Gift Icon', 'imagebutton'),
  see_all: named('See all Link', 'link'),
  shop_product_image: named('Shop Product Image {0}', 'imagebutton'),
  three_dots_menu: named('Three Dots Menu Icon', 'imagebutton'),
  timer_widget_pause: named('Timer Widget Pause Icon', 'imagebutton'),
  timer_widget_play: named('Timer Widget Play Icon', 'imagebutton'),
  view_past_wear_time: named('View Past Wear Time Icon', 'imagebutton'),
  wear_time_minus_button: named('Wear Time Minus Button', 'imagebutton'),
  wear_time_pause_button: named('Wear Time Pause Button', 'imagebutton'),
  wear_time_play_button: named('Wear Time Play Button', 'imagebutton'),
  wear_time_plus_button: named('Wear Time Plus Button', 'imagebutton'),
} as const;

/** Browsers have no image button; without a role a control cannot be reached there. */
export const webRole = (role: AccessibilityRole): AccessibilityRole =>
  Platform.OS === 'web' && role === 'imagebutton' ? 'button' : role;

/** What a control of the table is given; `key` takes the place of "{0}" in its name. */
export const controlProps = (control: keyof typeof ACCESSIBILITY_PROPS, key = '') => {
  const { label, role } = ACCESSIBILITY_PROPS[control];
  const name = label.replace('{0}', () => key);
  return {
    accessible: true,
    accessibilityLabel: name,
    accessibilityRole: webRole(role),
    testID: name,
  };
};
