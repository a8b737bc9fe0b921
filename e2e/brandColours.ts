import { Colors } from '../app/core/constants/Colors';

/** The brand's texts in these colours are paler than WCAG asks. */
const texts = [
  Colors.LIGHT_BLUE, // the chosen tab, an unread row, an alert's button
  Colors.DEEP_SKY_BLUE, // the titles of the staff's pages
  Colors.DODGER_BLUE_2, // the switch card, when it is due
  Colors.MOON_YELLOW, // and when it is late
  Colors.TEALISH, // a completed visit
  Colors.NOBEL, // a read row, an idle tab, an order's status
  Colors.GREY, // a drop-down with nothing chosen
  Colors.GRAY_58, // the hint before a first visit: its title
  Colors.SUNGLOW, // and its content
  Colors.FESTERING_BROWN, // the ratings 7 and 8
  Colors.ORANGE_LIGHT, // a referral milestone that is reached
  Colors.PERSIAN_RED, // a neglected habit
  Colors.SOLITUDE, // the faded card in the habits' guide
  // Colours that are drawn half transparent, as they come out.
  '#808080', // the assessment's sub-question
  '#86869a', // its error page
  '#c6c7ca', // a referral milestone that is not begun
  '#d7d8dc',
  '#e4e5e9',
];

/** Its buttons and chosen chips are white on these. */
const grounds = [Colors.LIGHT_BLUE, Colors.DEEP_SKY_BLUE];

const isAmong = (colours: string[], colour: string) =>
  colours.some((each) => each.toLowerCase() === colour);

/** The switch card once it is overdue. */
const isOverdueSwitch = (text: string, ground: string) =>
  isAmong([Colors.ALIZARIN], text) && isAmong([Colors.CAROUSAL_PINK], ground);

export const isBrandColouring = (text: string, ground: string) =>
  isAmong(texts, text) ||
  isOverdueSwitch(text, ground) ||
  (text === '#ffffff' && isAmong(grounds, ground));
