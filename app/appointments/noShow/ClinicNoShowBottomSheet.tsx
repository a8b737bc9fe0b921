/*
 * Shows a bottom sheet that asks for the reason of a missed visit, either as chips to choose from
 * or as a free text field. The chosen reason, the text and the running request all live with the
 * caller and come in as props; presses go back out through its handlers. What the sheet adds
 * itself is the analytics events and the blocking of controls during a request. Submit and skip
 * each call the caller's handler first and log afterwards.
 */
import { use } from 'react';
import {
  ActivityIndicator,
  Keyboard,
  ScrollView,
  Text,
  TouchableOpacity,
  View,
} from 'react-native';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { ActionButton } from '@/components/buttons/ActionButton';
import { CustomBottomSheet } from '@/components/dialogs/CustomBottomSheet';
import { sheetFrame } from '@/components/dialogs/Sheet';
import { SheetHandle } from '@/components/dialogs/SheetHandle';
import { typography } from '@/components/text/typography';
import { look } from '@/components/layout/visitLook';
import { logEvent } from '@/core/analytics/analytics';
import { Colors } from '@/core/constants/Colors';
import { appointmentTypes } from '@/core/constants/kinds';
import dayjs from '@/localization/dayjs';
import { translations } from '@/localization/translations';
import { ScaledSheet } from '@/platform/screen/scaledSizes';
import { TextInput } from '@/platform/input/TextInput';

import type { NoShowReason } from '../appointmentConstants';

type Props = {
  isVisible: boolean;
  heading: string;
  title: string;
  description: string;
  customTextStyle?: StyleProp<TextStyle>;
  /** True: the reasons to choose from. False: a field for another one. */
  showReasons: boolean;
  reasons: readonly NoShowReason[];
  /**
   * The key of a reason, not its shown text. It is compared with the keys in `reasons` to mark a
   * chip, and "Others" is recognised by it in any casing.
   */
  selectedReason: string;
  setSelectedReason: (key: string) => void;
  inputPlaceholder: string;
  otherReason: string;
  /**
   * Used just while `showReasons` is false. The field shows `otherReason`, so the caller has to
   * store the new text and pass it back.
   */
  setOtherReason?: (text: string) => void;
  buttonLabel: string;
  /**
   * Blocks Submit alone; the chips and Skip go by `loadingAction`.
   */
  disabled?: boolean;
  handleSubmit: () => void;
  skipLabel: string;
  /**
   * Serves the skip link, the swipe and a press on the handle.
   */
  handleSkip: () => void;
  /** Whose request is running. */
  loadingAction?: 'submit' | 'skip' | null;
  /**
   * Passed on unchanged, also while a request runs, unlike the swipe and the handle.
   */
  handleBackdropPress?: () => void;
  /** A swipe skips; null takes it and the handle away. */
  swipeDirection?: 'down' | null;
  /** The height, while the reasons show. */
  bottomSheetStyle?: StyleProp<ViewStyle>;
  /** When the visit was, and its type code: both for the analytics. */
  date?: string;
  type?: string;
};

const LONGEST_REASON = 255;

/** Asks why a visit was missed. The answer, the step and the request are the caller's. */
export const ClinicNoShowBottomSheet = ({
  showReasons,
  selectedReason,
  otherReason,
  loadingAction = null,
  swipeDirection = 'down',
  bottomSheetStyle = styles.tall,
  date,
  type = '',
  ...props
}: Props) => {
  // The context is read directly, so without a provider above the inset is 0 instead of an error.
  // It competes with a minimum of 32: an inset of 34 gives 34, one of 0 gives 32.
  const bottomInset = use(SafeAreaInsetsContext)?.bottom ?? 0;
  // Leaving the prop out counts as idle, because its default turns undefined into null before this
  // comparison.
  const isBusy = loadingAction !== null;

  // The difference is now minus the visit, in hours with two decimals: 90 minutes after the visit
  // gives '1.50', and a time before it is negative. dayjs drops the started minute first. Without
  // a date the property is undefined.
  const logNoShowEvent = (event: Parameters<typeof logEvent>[0], own?: { reason: string }) =>
    logEvent(event, {
      booking_type: appointmentTypes[type],
      timediff_from_appt_date: date ? (dayjs().diff(date, 'minute') / 60).toFixed(2) : undefined,
      ...own,
    });

  // Choosing a chip submits nothing. Pressing the chosen chip again reports it again, as there is
  // no toggling off.
  const onChangeReason = (reason: string) => {
    props.setSelectedReason(reason);
    logNoShowEvent('no_show_reason_selected', { reason });
  };

  // Runs when the field loses focus, so a text is logged once per visit to the field and not per
  // keystroke.
  const onFinishInput = () =>
    logNoShowEvent('no_show_reason_others_filled', { reason: otherReason });

  const handleSubmitClick = () => {
    Keyboard.dismiss();
    props.handleSubmit();
    // "Others" without a text is not an answer yet. The caller still gets the press and can move
    // on to the text field, but no submission is logged.
    const onlyAsksForText = selectedReason.toUpperCase() === 'OTHERS' && !otherReason;
    if (!onlyAsksForText) logNoShowEvent('no_show_reason_submitted');
  };

  const handleSkipClick = () => {
    Keyboard.dismiss();
    props.handleSkip();
    logNoShowEvent('no_show_reason_skip_clicked');
  };

  // Swipe and handle go to the caller's handler directly, so the skip event stays tied to the skip
  // link. While a request runs they get no handler, which keeps a skip from starting beside it.
  const dismiss = isBusy ? undefined : props.handleSkip;
  // Taps on controls work while the keyboard is open because the scroll view lets its children
  // handle them. The custom height applies to the chips alone; the text field leaves the sheet at
  // its own height. During a submit the button shows as loading, during a skip it is disabled, and
  // the skip link swaps its text for a spinner.
  return (
    <CustomBottomSheet
      isVisible={props.isVisible}
      isStatusBarTranslucent
      swipeDirection={swipeDirection}
      handleSwipeDown={dismiss}
      handleBackdropPress={props.handleBackdropPress}
      customStyle={[styles.sheet, showReasons && bottomSheetStyle]}
    >
      {swipeDirection !== null && <SheetHandle onPress={dismiss} />}
      <ScrollView
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[styles.content, { paddingBottom: Math.max(32, bottomInset) }]}
      >
        <Text role="heading" style={[typography.section, typography.centred]}>
          {props.heading}
        </Text>
        <Text style={typography.strong}>{props.title}</Text>
        <Text style={[typography.small, props.customTextStyle]}>{props.description}</Text>
        {showReasons ? (
          <View role="radiogroup" aria-label={props.description} style={styles.chips}>
            {props.reasons.map(({ key, value }) => (
              <TouchableOpacity
                key={key}
                accessibilityRole="radio"
                aria-checked={key === selectedReason}
                disabled={isBusy}
                onPress={() => onChangeReason(key)}
                style={[look.touchable, styles.chip, key === selectedReason && styles.chosen]}
              >
                <Text style={[typography.small, styles.chipText]}>{translations[value]}</Text>
              </TouchableOpacity>
            ))}
          </View>
        ) : (
          <TextInput
            multiline
            autoCorrect={false}
            maxLength={LONGEST_REASON}
            aria-label={props.inputPlaceholder}
            placeholder={props.inputPlaceholder}
            placeholderTextColor={Colors.COMET}
            value={otherReason}
            onChangeText={props.setOtherReason}
            onBlur={onFinishInput}
            style={[look.card, typography.body, styles.field]}
          />
        )}
        <ActionButton
          text={props.buttonLabel}
          onPress={handleSubmitClick}
          disabled={props.disabled || loadingAction === 'skip'}
          isLoading={loadingAction === 'submit'}
        />
        <TouchableOpacity
          accessibilityRole="button"
          aria-label={props.skipLabel}
          disabled={isBusy}
          onPress={handleSkipClick}
          style={[look.touchable, styles.skip]}
        >
          {loadingAction === 'skip' ? (
            <ActivityIndicator aria-hidden color={Colors.LIGHT_BLUE} />
          ) : (
            <Text style={[typography.body, typography.underlined, isBusy && typography.quiet]}>
              {props.skipLabel}
            </Text>
          )}
        </TouchableOpacity>
      </ScrollView>
    </CustomBottomSheet>
  );
};

/**
 * The full height of `tall` is capped by its maximum, so the sheet takes 85% of its parent. A chip
 * has its border from the start, only transparent; choosing it changes the colour and not the
 * size, so the wrapped rows don't shift.
 */
const styles = ScaledSheet.create({
  sheet: { ...sheetFrame, borderTopLeftRadius: '30@ms', borderTopRightRadius: '30@ms' },
  tall: { height: '100%', maxHeight: '85%' },
  content: { gap: 12, paddingTop: 24, paddingHorizontal: 20 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, marginTop: 4, marginBottom: 12 },
  chip: {
    maxWidth: '100%',
    paddingVertical: 6,
    paddingHorizontal: 16,
    borderWidth: 1.5,
    borderColor: Colors.TRANSPARENT,
    borderRadius: 22,
    backgroundColor: Colors.ALICE_BLUE_2,
  },
  chosen: { borderColor: Colors.DAZZLED_BLUE },
  chipText: { color: Colors.DAZZLED_BLUE },
  field: { height: '128@ms', marginBottom: 12, paddingTop: '16@ms', textAlignVertical: 'top' },
  skip: { alignSelf: 'center', paddingHorizontal: 24 },
});
