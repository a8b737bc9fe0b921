import { use, useState } from 'react';
import { Text, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { ActionButton } from '@/components/buttons/ActionButton';
import { Sheet } from '@/components/dialogs/Sheet';
import { RadioButton } from '@/components/fields/RadioButton';
import { typography } from '@/components/text/typography';
import { translations } from '@/localization/translations';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

import { ReviewRating } from '../components/ReviewRating';

type ChoiceProps = {
  /** Reviews by their number of stars. */
  ratingCount: Readonly<Record<string, number>>;
  /** The filter in force; 0 for none. */
  selectedRating: number;
  handleConfirmButtonClick: (rating: number) => void;
  handleResetButtonClick: () => void;
};

/** Drawn anew at each opening, so that a choice which was not confirmed is forgotten. */
const RatingChoice = ({
  ratingCount,
  selectedRating,
  handleConfirmButtonClick,
  handleResetButtonClick,
}: ChoiceProps) => {
  const [choice, setChoice] = useState(selectedRating);
  const reset = () => {
    setChoice(0);
    handleResetButtonClick();
  };
  return (
    <View style={styles.content}>
      <Text role="heading" style={typography.section}>
        {translations.app_reviews_ratings}
      </Text>
      <View role="radiogroup" aria-label={translations.app_reviews_ratings} style={styles.options}>
        {[5, 4, 3, 2, 1].map((stars) => {
          const count = ratingCount[stars] ?? 0;
          return (
            <RadioButton
              key={stars}
              isSelected={stars === choice}
              isButtonDisabled={count === 0}
              handleOnPress={() => setChoice(stars)}
              containerStyle={[styles.option, count === 0 && styles.none]}
            >
              <ReviewRating rating={stars} size={13} />
              <Text style={typography.small}>({count})</Text>
            </RadioButton>
          );
        })}
      </View>
      <View style={styles.buttons}>
        <ActionButton
          kind="outlined"
          text={translations.app_reviews_reset}
          onPress={reset}
          style={styles.button}
        />
        <ActionButton
          text={translations.confirm}
          onPress={() => handleConfirmButtonClick(choice)}
          style={styles.button}
        />
      </View>
    </View>
  );
};

type Props = ChoiceProps & { isVisible: boolean; toggleFilter: () => void };

export const ReviewFilter = ({ isVisible, toggleFilter, ...choice }: Props) => {
  const paddingBottom = use(SafeAreaInsetsContext)?.bottom;
  return (
    <Sheet isBare isVisible={isVisible} onClose={toggleFilter} customStyle={{ paddingBottom }}>
      <RatingChoice {...choice} />
    </Sheet>
  );
};

const styles = ScaledSheet.create({
  content: { gap: 12, paddingHorizontal: 20, paddingBottom: 20 },
  options: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between' },
  option: { width: '49%', gap: 6 },
  none: { opacity: 0.5 },
  buttons: { flexDirection: 'row', justifyContent: 'space-between', marginTop: 8 },
  button: { width: '48%' },
});
