import { use } from 'react';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { ActionButton } from '@/components/buttons/ActionButton';
import { CustomBottomSheet } from '@/components/dialogs/CustomBottomSheet';
import { sheetFrame } from '@/components/dialogs/Sheet';
import { SheetHandle } from '@/components/dialogs/SheetHandle';
import { SheetHeader } from '@/components/dialogs/SheetHeader';
import { outOfReach } from '@/components/layout/outOfReach';
import { typography } from '@/components/text/typography';
import { IntercomService } from '@/core/chat/IntercomService';
import { useAppSelector } from '@/core/store/hooks';
import { TM_BOTTOM_SHEET_TYPES } from '@/core/treatment/dashboardConstants';
import type { TMBottomSheetType } from '@/core/treatment/dashboardConstants';
import { translations } from '@/localization/translations';

import { DurationPicker } from './DurationPicker';
import type { Duration } from './DurationPicker';
import { FlossTest, ReviewOutcome, SwitchNotDue } from './Notes';
import { sheetLook } from './sheetLook';

const { DatePickerBottomSheet, Timer, Instructions, LumsmartReviewInstrcution } =
  TM_BOTTOM_SHEET_TYPES;

export type TMBottomSheetProps = {
  /** Without a kind the sheet says that the next switch is not due yet. */
  bottomSheetType?: TMBottomSheetType | '';
  isSheetVisible?: boolean;
  isLoading?: boolean;
  daysWore?: number;
  totalDaysToWear?: number;
  isChatRemoved?: boolean;
  isLumSmartStream2?: boolean;
  timeDuration: Duration;
  setTimeDuration: (duration: Duration) => void;
  handleDatePickerSave: () => void;
  handleRemindMeSaveClick: () => void;
  /** Gives the picker for the day of the switch. */
  handleSwitchedDatePicker: () => ReactNode;
  showBottomSheet: (isVisible: boolean) => void;
  onBottomSheetHide?: () => void;
};

/** The dashboard's one sheet. It decides nothing: saving and switching are the dashboard's. */
export const TMBottomSheet = ({
  bottomSheetType = '',
  isSheetVisible = false,
  isLoading = false,
  daysWore = 0,
  totalDaysToWear = 0,
  isChatRemoved = false,
  isLumSmartStream2 = false,
  timeDuration,
  setTimeDuration,
  handleDatePickerSave,
  handleRemindMeSaveClick,
  handleSwitchedDatePicker,
  showBottomSheet,
  onBottomSheetHide,
}: TMBottomSheetProps) => {
  const submission = useAppSelector(({ auth }) => auth.treatment?.photo_upload_specifications?.[0]);
  const bottomInset = use(SafeAreaInsetsContext)?.bottom ?? 0;

  const close = () => showBottomSheet(false);
  const onPressChatWithUs = () => {
    close();
    IntercomService.displayMessenger();
  };

  const hasWheels = bottomSheetType === DatePickerBottomSheet || bottomSheetType === Timer;
  const content = () => {
    switch (bottomSheetType) {
      case DatePickerBottomSheet: {
        const isOnlySaved = isLumSmartStream2 && !submission?.last_submission_status;
        return (
          <>
            <Text accessibilityRole="header" style={[sheetLook.title, typography.centred]}>
              {translations.When_switch_aligner}
            </Text>
            {handleSwitchedDatePicker()}
            <ActionButton
              text={isOnlySaved ? translations.save_changes : translations.switch_now}
              onPress={() => handleDatePickerSave()}
            />
          </>
        );
      }
      case Timer:
        return (
          <>
            <SheetHeader
              title={translations.remind_me_in}
              onSave={() => handleRemindMeSaveClick()}
            />
            <DurationPicker duration={timeDuration} setDuration={setTimeDuration} />
          </>
        );
      case Instructions:
        return <FlossTest onChat={isChatRemoved ? undefined : onPressChatWithUs} />;
      case LumsmartReviewInstrcution:
        return <ReviewOutcome submission={submission} onClose={close} />;
      default:
        return <SwitchNotDue days={Math.abs(totalDaysToWear - daysWore)} />;
    }
  };

  return (
    <CustomBottomSheet
      isVisible={isSheetVisible}
      swipeDirection={null}
      handleBackdropPress={close}
      onModalHide={onBottomSheetHide}
      extendForTabBar={hasWheels}
      customStyle={styles.panel}
    >
      {/* It keeps its height: else the second of two quick taps would meet the backdrop, and close it. */}
      <View {...outOfReach(isLoading)} style={[styles.sheet, isLoading && styles.hidden]}>
        <SheetHandle onPress={close} />
        <ScrollView
          bounces={false}
          contentContainerStyle={[styles.content, { paddingBottom: 24 + bottomInset }]}
        >
          {content()}
        </ScrollView>
      </View>
      {isLoading && (
        <View style={styles.loading}>
          <Text role="status" style={sheetLook.text}>
            {translations.loading}
          </Text>
        </View>
      )}
    </CustomBottomSheet>
  );
};

const styles = StyleSheet.create({
  panel: { ...sheetFrame, maxHeight: '90%' },
  content: { gap: 24, paddingHorizontal: 20 },
  sheet: { flexShrink: 1 },
  hidden: { opacity: 0, pointerEvents: 'none' },
  loading: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
