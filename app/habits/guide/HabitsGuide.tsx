import { useEffect, useState } from 'react';
import type { RefObject } from 'react';
import { ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import type { ViewInstance } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { CloseIcon } from '@/components/icons/CloseIcon';
import { Colors } from '@/core/constants/Colors';
import type { GuideStep } from '@/core/navigation/guideSteps';
import { Storage } from '@/core/storage/Storage';
import { translations } from '@/localization/translations';
import { Modal } from '@/platform/modals/Modal';
import { COLUMN_WIDTH } from '@/platform/screen/scaledSizes';
import { usePlace } from '@/platform/screen/usePlace';

import { habitStyles } from '../habitStyles';
import { RowButton } from '../RowButton';
import { Step1, Step2, Step3, Step4, Step5 } from './GuideSteps';

type Props = {
  guideHandler: (isShown: boolean) => void;
  setCurrentGuide: (step: GuideStep) => void;
  /** What the dashboard draws in the place of its add button, at the step that explains it. */
  addButtonPlace: RefObject<ViewInstance | null>;
};

const steps = ['GUIDE_1', 'GUIDE_2', 'GUIDE_3', 'GUIDE_4', 'GUIDE_5'] as const;
const CLOSE_ROW = 60;

export const HabitsGuide = ({ guideHandler, setCurrentGuide, addButtonPlace }: Props) => {
  const insets = useSafeAreaInsets();
  const { place, layerRef } = usePlace(addButtonPlace);
  const [index, setIndex] = useState(0);
  const step = steps[index] ?? steps[0];
  useEffect(() => setCurrentGuide(step), [setCurrentGuide, step]);

  const skipHandler = async () => {
    await Storage._storeDataItem('habit_dashboard_guided', true);
    guideHandler(false);
  };
  const goBack = () => setIndex(Math.max(0, index - 1));
  const goOn = () => (index < steps.length - 1 ? setIndex(index + 1) : void skipHandler());

  const content = {
    GUIDE_1: <Step1 />,
    GUIDE_2: <Step2 />,
    GUIDE_3: <Step3 />,
    GUIDE_4: place && <Step4 top={place.top - insets.top - CLOSE_ROW} />,
    GUIDE_5: <Step5 />,
  }[step];

  return (
    <Modal label={translations.how_it_work} onRequestClose={goBack}>
      <View ref={layerRef} collapsable={false} style={styles.layer}>
        <ScrollView
          style={styles.veil}
          contentContainerStyle={[
            styles.column,
            { paddingTop: insets.top, paddingBottom: insets.bottom + 24 },
          ]}
        >
          <View style={styles.closeRow}>
            <TouchableOpacity
              accessibilityRole="button"
              accessibilityLabel={translations.close}
              onPress={skipHandler}
              style={habitStyles.touchArea}
            >
              <CloseIcon />
            </TouchableOpacity>
          </View>
          {content}
          <View style={styles.buttons}>
            {index > 0 && <RowButton text={translations.back} onPress={goBack} />}
            <RowButton isBlue text={translations.next} onPress={goOn} />
          </View>
        </ScrollView>
      </View>
    </Modal>
  );
};

const styles = StyleSheet.create({
  layer: { flex: 1 },
  veil: { flex: 1, backgroundColor: Colors.MIDNIGHT_EXPRESS },
  column: {
    flexGrow: 1,
    width: '100%',
    maxWidth: COLUMN_WIDTH,
    alignSelf: 'center',
    paddingHorizontal: 20,
  },
  closeRow: { height: CLOSE_ROW, alignItems: 'flex-end', justifyContent: 'flex-end' },
  buttons: { flexDirection: 'row', gap: 12, marginTop: 24 },
});
