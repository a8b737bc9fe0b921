/*
 * Tells of one stage still to come in a sheet at the foot of the screen, with text and an optional
 * list looked up by the stage's key. The caller keeps the state: dismissing the sheet and pressing
 * the button both call the same setter with false, and the sheet goes once the caller passes that
 * back.
 */
import { use } from 'react';
import { ScrollView, StyleSheet, Text } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { ActionButton } from '@/components/buttons/ActionButton';
import { Sheet } from '@/components/dialogs/Sheet';
import { typography } from '@/components/text/typography';
import { translations } from '@/localization/translations';

import { FutureStageDescriptions } from './FutureStageDescriptions';
import { TextList } from './TextList';

type Props = {
  title: string;
  futureStage: string;
  isSheetVisible: boolean;
  setIsSheetVisible: (isVisible: boolean) => void;
};

/** A look ahead at a stage. One without a description shows nothing. */
export const FutureEventBottomSheet = ({
  title,
  futureStage,
  isSheetVisible,
  setIsSheetVisible,
}: Props) => {
  // Reading the context itself gives 0 where no provider is mounted, while useSafeAreaInsets would
  // throw there. The inset is added to the padding of 20, so one of 34 gives 54.
  const bottom = use(SafeAreaInsetsContext)?.bottom ?? 0;
  const told = FutureStageDescriptions[futureStage];
  const close = () => setIsSheetVisible(false);
  if (!told) return null;
  return (
    <Sheet
      isBare
      isVisible={isSheetVisible}
      onClose={close}
      customStyle={{ paddingHorizontal: 20, paddingBottom: 20 + bottom }}
    >
      <ScrollView bounces={false} contentContainerStyle={styles.content}>
        <Text role="heading" style={typography.heading}>
          {title}
        </Text>
        <Text style={typography.note}>{translations[told.description]}</Text>
        {told.list && (
          <TextList items={told.list.map((key) => translations[key])} listType={told.listType} />
        )}
      </ScrollView>
      <ActionButton text={translations.ok} onPress={close} />
    </Sheet>
  );
};

const styles = StyleSheet.create({
  content: { gap: 12, paddingBottom: 24 },
});
