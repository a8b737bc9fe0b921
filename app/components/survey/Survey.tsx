import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent, useRef, useState } from 'react';
import { Platform } from 'react-native';
import type { ScrollViewInstance } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { logScreenViewedEvent } from '@/core/analytics/screenTracking';
import { useIsHeld } from '@/core/requests/useIsHeld';
import type { AlertContent } from '@/core/records/Overlays';
import { DISPLAY_ALERT } from '@/core/store/ActionTypes';
import { store } from '@/core/store/store';
import { translations } from '@/localization/translations';
import { bugReports } from '@/platform/outside/bugReports/bugReports';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

import { CustomBottomSheet } from '../dialogs/CustomBottomSheet';
import { sheetFrame } from '../dialogs/Sheet';
import { LoadFailure } from '../loading/LoadFailure';
import { SheetHandle } from '../dialogs/SheetHandle';
import { useAppWindow } from '../layout/useAppWindow';
import { AllDone } from './AllDone';
import { SurveyQuestions } from './SurveyQuestions';
import type { Saving } from './SurveyQuestions';
import { firstOpenQuestion, SURVEY_TYPE_NAMES } from './surveyRules';
import { useSurvey } from './useSurvey';
import type { SurveyId, SurveyUser } from './useSurvey';

export type SurveyProps = {
  surveyDetails?: { readonly id?: SurveyId; readonly type?: string };
  showSurvey?: boolean;
  setShowSurvey: (isShown: boolean) => void;
  /**
   * After the last answer: whether the rating was above 6 for "NPS_SURVEY", whether it was saved
   * for all others.
   */
  onSurveyComplete?: (isGood: boolean) => void;
  /** The same for what opens another page: only where the last answer was sent from. */
  leadOn?: (isGood: boolean) => void;
  /** Once after every close, when the sheet is gone. */
  onSurveyHide?: () => void;
  /** Null: the sheet goes only with the last answer. */
  swipeDirection?: 'down' | null;
  user?: SurveyUser;
  /** The app's alert, unless given. */
  displayAlert?: (alert: AlertContent) => void;
};

const dispatchAlert = (payload: AlertContent) => store.dispatch({ type: DISPLAY_ALERT, payload });

const nobody: SurveyUser = {};

/** Asks a survey's questions one by one. Each answer is saved at once, so it can be left half-way. */
export const Survey = ({
  surveyDetails,
  showSurvey = false,
  setShowSurvey,
  onSurveyComplete,
  leadOn,
  onSurveyHide,
  swipeDirection = 'down',
  user = nobody,
  displayAlert = dispatchAlert,
}: SurveyProps) => {
  const { id, type = '' } = surveyDetails ?? {};
  const { held, key, renew, tryAgain } = useSurvey(id, type, user);
  const insets = use(SafeAreaInsetsContext);
  const { height } = useAppWindow();
  const scroller = useRef<ScrollViewInstance>(null);
  const [scrollOffset, setScrollOffset] = useState(0);

  const isHeld = held.status === 'held';
  const isExpired = isHeld && held.survey.isExpired;
  const isOpen = showSurvey && held.status !== 'loading' && !isExpired;

  // What was shown stays until the sheet is gone; then it is loaded anew, with what was answered.
  const [wasOpen, setWasOpen] = useState(isOpen);
  const [isStale, setIsStale] = useState(false);
  if (isOpen !== wasOpen) {
    setWasOpen(isOpen);
    setIsStale(!isOpen);
    if (isOpen && isStale) renew();
  }

  const visit = useRef<{ since: Date; isFinished: boolean }>(undefined);
  const tellHidden = () => {
    if (!visit.current) return;
    visit.current = undefined;
    onSurveyHide?.();
  };
  useEffect(() => {
    if (isOpen) visit.current ??= { since: new Date(), isFinished: false };
  }, [isOpen]);
  // Some screens take the sheet away as soon as it closes.
  const leave = useEffectEvent(() => visit.current?.isFinished && tellHidden());
  useEffect(() => () => void leave(), []);

  const finish = () => {
    if (!visit.current || visit.current.isFinished) return;
    visit.current.isFinished = true;
    setShowSurvey(false);
    logScreenViewedEvent(visit.current.since, `${SURVEY_TYPE_NAMES[type] ?? type} Survey`);
  };
  // A survey that cannot be loaded or saved keeps nobody.
  const [saving, setSaving] = useState<Saving>('done');
  const isAwaited = useIsHeld(saving === 'running');
  const isStuck = held.status === 'failed' || (saving !== 'done' && !isAwaited);
  const close = swipeDirection || isStuck ? finish : undefined;

  // The sheet never opens, so nothing else would tell its owner that the survey is over.
  const tellExpired = useEffectEvent(() => {
    displayAlert({
      title: translations.survey_has_expired,
      primaryText: translations.ok,
      dismissOnPrimaryClick: true,
    });
    setShowSurvey(false);
  });
  useEffect(() => {
    if (showSurvey && isExpired) tellExpired();
  }, [isExpired, showSurvey]);

  const isEmpty = isHeld && !held.survey.isComplete && !firstOpenQuestion(held.survey);
  // No sheet has shown that could tell when it is gone.
  const finishEmpty = useEffectEvent(() => {
    finish();
    tellHidden();
  });
  useEffect(() => {
    if (isOpen && isEmpty) finishEmpty();
  }, [isEmpty, isOpen]);

  const navigation = use(NavigationContext);
  useEffect(() => {
    if (!isOpen || !isHeld) return;
    const report = () => bugReports.setScreen('Survey');
    if (navigation?.isFocused() ?? true) report();
    return navigation?.addListener('focus', report);
  }, [isHeld, isOpen, navigation]);

  const isDone = isHeld && held.survey.isComplete;
  const bottom = insets?.bottom ?? 0;
  // On iOS the sheet is as high as the window, so it ends below the screen's edge.
  const below = (insets?.top ?? 0) + 24;
  const size =
    Platform.OS === 'ios'
      ? { height: isDone ? height / 1.5 : height, bottom: -below, paddingBottom: below + bottom }
      : { paddingBottom: bottom };

  return (
    <CustomBottomSheet
      isVisible={isOpen && !isEmpty}
      swipeDirection={swipeDirection}
      handleSwipeDown={close}
      handleBackdropPress={close}
      onModalHide={() => {
        tellHidden();
        setScrollOffset(0);
        if (isStale) {
          setIsStale(false);
          renew();
        }
      }}
      isStatusBarTranslucent
      scrollViewRef={scroller}
      scrollOffset={scrollOffset}
      customStyle={[styles.sheet, size]}
    >
      <SheetHandle onPress={close} />
      {held.status === 'failed' && (
        <LoadFailure
          message={translations.something_went_wrong}
          onTryAgain={tryAgain}
          isTrying={held.isTrying}
          style={styles.failure}
        />
      )}
      {isHeld &&
        (isDone ? (
          <AllDone />
        ) : (
          <SurveyQuestions
            key={key}
            id={id ?? ''}
            type={type}
            survey={held.survey}
            isNewLook={held.isNewLook}
            scrollRef={scroller}
            onScrolled={setScrollOffset}
            onSaving={setSaving}
            onEnd={(isGood, isStillHere) => {
              onSurveyComplete?.(isGood);
              if (isStillHere) leadOn?.(isGood);
              finish();
            }}
          />
        ))}
    </CustomBottomSheet>
  );
};

const styles = ScaledSheet.create({
  sheet: { ...sheetFrame, maxHeight: '94%' },
  failure: { paddingVertical: '48@ms' },
});
