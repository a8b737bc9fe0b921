/*
 * Lays out a page of fixed information on retainers: cards on why to wear them, a tip, cards on
 * wear and care, and a list of questions. The texts stand in the constants as pairs of translation
 * keys and become words during rendering, either in `Cards` or in the mapping for
 * `RetainerFaqList`. The page takes no props and keeps no state; which answers are open is known
 * to the list alone.
 */
import { Image, Text, View } from 'react-native';

import { BulbIconNew } from '@/components/icons/BulbIconNew';
import { Page } from '@/components/layout/Page';
import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import { global_images } from '@/core/constants/global_images';
import { translations } from '@/localization/translations';
import type { TextKey } from '@/localization/translations';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

import { RetainerFaqList } from './RetainerFaqList';

/**
 * Holds keys and not words, so the translations are looked up at each render and not when the
 * module loads. The keys must be spelled just as in the translations, odd spellings included.
 */
type Passages = readonly (readonly [heading: TextKey, text: TextKey])[];

/**
 * Cards appear in this order. The heading also serves as the React key of its card, so it may
 * stand only once in a list.
 */
const WHY_WEAR: Passages = [
  [
    'retainer_journey_reduces_teeth_movement',
    'retainer_journey_reatiners_keep_your_teeth_straight',
  ],
  ['retainer_journey_keeps_teeth_in_place', 'retainer_journey_helps_stabilise'],
  ['retainer_journey_designed_to_stabilise', 'retainer_journey_help_you_adapt'],
];

const WEAR_AND_CARE: Passages = [
  ['retainer_journey_when_can_you_start', 'retainer_journey_your_treating_denstist'],
  ['retainer_journey_how_do_you_wear', 'retainer_journey_gently_push_the_retainer'],
  ['retainer_journey_how_long_should_you_wear', 'retainer_journey_retainers_need_to_be_worn'],
];

/**
 * Here a pair is a question and its answer. The list tells questions apart by their translated
 * text, so two entries with the same wording would open and close together.
 */
const QUESTIONS: Passages = [
  ['retainer_journey_what_is_retainer', 'retainer_journey_retainer_info'],
  ['retainer_journey_how_may_types', 'retainer_journey_retainer_types'],
  ['retainer_journey_why_is_it_important', 'retainer_journey_after_your_invisible_braces'],
  ['retainer_journey_is_it_common', 'retainer_journey_a_slight_relapse'],
  ['retainer_journey_when_i_purchase', 'retainer_journey_once_you_purchase'],
];

/**
 * `title` arrives translated, whereas `cards` brings keys that are looked up here.
 */
const Cards = ({ title, cards }: { title: string; cards: Passages }) => (
  <View style={styles.cards}>
    <Text accessibilityRole="header" style={typography.section}>
      {title}
    </Text>
    {cards.map(([heading, text]) => (
      <View key={heading} style={styles.card}>
        <Text style={typography.strong}>{translations[heading]}</Text>
        <Text style={typography.note}>{translations[text]}</Text>
      </View>
    ))}
  </View>
);

/**
 * In the first panel the picture has to come before `Cards`: it is positioned absolutely, and
 * later siblings are drawn over it. In the second it takes up its own space above the cards.
 */
export const AboutRetainers = () => (
  <Page title={translations.retainer_journey_about_retainers}>
    <View style={styles.column}>
      <Text style={[typography.note, styles.subtitle]}>
        {translations.retainer_journey_heres_what_you_need_to_know}
      </Text>
      <View style={styles.panel}>
        <Image
          aria-hidden
          source={global_images.why_wear_retainer_bg_image}
          style={styles.ground}
        />
        <Cards title={translations.retainer_journey_why_wear_retainers} cards={WHY_WEAR} />
      </View>
      <View style={styles.insight}>
        <BulbIconNew width={32} height={32} />
        <Text style={[typography.smallStrong, styles.insightText]}>
          {translations.retainer_journey_replace_reatiners_every_six}
        </Text>
      </View>
      <View style={styles.panel}>
        <Image aria-hidden source={global_images.retainer_wear_and_tear} style={styles.picture} />
        <Cards title={translations.retainer_journey_retainer_wear_and_care} cards={WEAR_AND_CARE} />
      </View>
      <View style={styles.questions}>
        <RetainerFaqList
          faqs={QUESTIONS.map(([question, answer]) => ({
            question: translations[question],
            answer: translations[answer],
          }))}
        />
      </View>
    </View>
  </Page>
);

/**
 * `overflow` on the panel cuts the pictures to its rounded corners. `ground` fills whatever height
 * the cards give the panel, while `picture` has a height of its own.
 */
const styles = ScaledSheet.create({
  column: { gap: 24, paddingHorizontal: 20 },
  subtitle: { marginTop: -8 },
  panel: { overflow: 'hidden', borderRadius: 12, backgroundColor: Colors.PATTENS_BLUE_2 },
  ground: { position: 'absolute', width: '100%', height: '100%' },
  picture: { width: '100%', height: '284@ms' },
  cards: { gap: 12, padding: 16 },
  card: { gap: 4, padding: 16, borderRadius: 12, backgroundColor: Colors.WHITE },
  insight: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 16,
    borderRadius: 12,
    backgroundColor: Colors.FLORAL_WHITE,
  },
  insightText: { flex: 1 },
  questions: { paddingHorizontal: 16, borderRadius: 12, backgroundColor: Colors.WHITE_SMOKE },
});
