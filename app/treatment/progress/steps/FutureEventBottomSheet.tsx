import { use } from 'react';
import { ScrollView, StyleSheet, Text } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { ActionButton } from '@/components/buttons/ActionButton';
import { CustomBottomSheet } from '@/components/dialogs/CustomBottomSheet';
import { SheetHandle } from '@/components/dialogs/SheetHandle';
import { findText, translations } from '@/localization/translations';

import { progressLook } from '../progressLook';
import { FutureStageDescriptions } from './FutureStageDescriptions';
import { TextList } from './TextList';

type Props = {
  stage: string;
  futureStage: string;
  isSheetVisible: boolean;
  setIsSheetVisible: (isVisible: boolean) => void;
};

/** A look ahead at a stage. One without a description shows nothing. */
export const FutureEventBottomSheet = ({
  stage,
  futureStage,
  isSheetVisible,
  setIsSheetVisible,
}: Props) => {
  const bottom = use(SafeAreaInsetsContext)?.bottom ?? 0;
  const told = FutureStageDescriptions[futureStage];
  const close = () => setIsSheetVisible(false);
  if (!told) return null;
  return (
    <CustomBottomSheet
      isVisible={isSheetVisible}
      handleBackdropPress={close}
      handleSwipeDown={close}
      customStyle={[styles.sheet, { paddingBottom: 20 + bottom }]}
    >
      <SheetHandle onPress={close} />
      <ScrollView bounces={false} contentContainerStyle={styles.content}>
        <Text role="heading" style={progressLook.heading}>
          {findText(stage)}
        </Text>
        <Text style={progressLook.text}>{translations[told.description]}</Text>
        {told.list && (
          <TextList items={told.list.map((key) => translations[key])} listType={told.listType} />
        )}
      </ScrollView>
      <ActionButton text={translations.ok} onPress={close} />
    </CustomBottomSheet>
  );
};

const styles = StyleSheet.create({
  sheet: {
    height: 'auto',
    alignItems: 'stretch',
    paddingHorizontal: 20,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
  },
  content: { gap: 12, paddingBottom: 24 },
});
