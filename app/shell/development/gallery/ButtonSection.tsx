import { useState } from 'react';

import { ActionButton } from '@/components/buttons/ActionButton';
import { CustomButton } from '@/components/buttons/CustomButton';
import { ForwardIcon } from '@/components/icons/ForwardIcon';
import { GiftIcon } from '@/components/icons/GiftIcon';
import { Colors } from '@/core/constants/Colors';
import { translations } from '@/localization/translations';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

import { Note, Sample, Section } from './Section';

const Thumb = () => <ForwardIcon width={22} color={Colors.LIGHT_BLUE} />;

const rail = {
  buttonType: 'swipe',
  image: Thumb,
  buttonSize: { height: 50 },
  railBackgroundColor: Colors.LIGHT_BLUE,
  railBorderColor: Colors.LIGHT_BLUE,
  railFillBackgroundColor: Colors.GREEN,
  railFillBorderColor: Colors.GREEN,
  thumbIconBackgroundColor: Colors.WHITE,
  thumbIconBorderColor: Colors.WHITE,
  disabledRailBackgroundColor: Colors.GRAY_92,
  disabledThumbIconBackgroundColor: Colors.WHITE,
  disabledThumbIconBorderColor: Colors.WHITE,
} as const;

export const ButtonSection = () => {
  const [result, setResult] = useState('');
  const [swipes, setSwipes] = useState(0);
  const press = () => setResult('Pressed');

  return (
    <Section title="Buttons">
      <Sample label="What to do next">
        <ActionButton text={translations.next} onPress={press} />
        <ActionButton text={translations.next} onPress={press} disabled />
        <ActionButton text={translations.next} onPress={press} isLoading />
      </Sample>
      <Sample label="Others">
        <ActionButton kind="outlined" text={translations.submit} onPress={press} />
        <ActionButton kind="outlined" text={translations.submit} onPress={press} isLoading />
        <ActionButton kind="plain" text={translations.cancel} onPress={press} />
      </Sample>
      <Sample label="Gradient">
        <CustomButton
          buttonType="gradient"
          text={translations.add_to_cart}
          handleButtonClick={press}
          svgIcon={<GiftIcon width={22} color={Colors.WHITE} />}
          containerStyle={styles.low}
        />
        <CustomButton buttonType="gradient" text="" isLoading containerStyle={styles.low} />
      </Sample>
      <Sample label="Swipe to confirm">
        <CustomButton
          {...rail}
          text={translations.swipe_to_check_in}
          containerStyle={styles.auto}
          handleButtonClick={() => {
            setSwipes((count) => count + 1);
            setResult('Confirmed');
          }}
          handleSwipeFail={() => setResult('Let go too early')}
          shouldResetAfterSuccess
        />
        <CustomButton
          {...rail}
          text="Stays at its end"
          containerStyle={styles.auto}
          handleButtonClick={() => setSwipes((count) => count + 1)}
        />
        <CustomButton
          {...rail}
          isLoading
          text="Sending"
          containerStyle={styles.auto}
          handleButtonClick={() => setSwipes((count) => count + 1)}
        />
        <CustomButton
          {...rail}
          disabled
          text={translations.swipe_to_check_in}
          titleStyles={styles.disabledTitle}
          containerStyle={styles.auto}
          handleButtonClick={() => setSwipes((count) => count + 1)}
        />
        <Note>{`Confirmed ${swipes} times. ${result}`}</Note>
      </Sample>
    </Section>
  );
};

const styles = ScaledSheet.create({
  low: { flexGrow: 0, flexBasis: 'auto', minHeight: '48@ms' },
  auto: { flexGrow: 0, flexBasis: 'auto' },
  disabledTitle: { color: Colors.GRAY_40 },
});
