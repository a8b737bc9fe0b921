import { Survey } from '@/components/survey/Survey';
import { DateWheelPicker } from '@/components/wheels/DateWheelPicker';
import { DISPLAY_ALERT } from '@/core/store/ActionTypes';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';

import { TMModal } from '../modal/TMModal';
import { POP_UPS } from '../offers/stage';
import { isSurveyType } from '../offers/surveyChoice';
import { streamsOf } from '@/core/treatment/rules/aligners';
import { TMBottomSheet } from '../sheets/TMBottomSheet';
import type { Dashboard } from '../useDashboard';

/** The sheet, the pop-up and the survey. The stage says which of them shows. */
export const Overlays = ({ dashboard }: { dashboard: Dashboard }) => {
  const { navigation, route, state, stage, photos, switching, reminders, referral } = dashboard;
  const { bottomSheetType, modalType, surveyDetails } = stage.state;
  const dispatch = useAppDispatch();
  const user = useAppSelector(({ auth }) => auth.user);

  const closeSurvey = () => {
    stage.close('survey');
    if (isSurveyType(route.params?.notificationType))
      navigation.setParams({ notificationType: undefined, notificationSurveyId: undefined });
  };

  return (
    <>
      <TMBottomSheet
        bottomSheetType={bottomSheetType}
        isSheetVisible={stage.isOpen('sheet')}
        showBottomSheet={() => stage.close('sheet')}
        onBottomSheetHide={() => {
          stage.gone('sheet');
          switching.setSwiped(false);
          switching.forgetPickedDay();
          reminders.setIsPhotoReminder(false);
        }}
        isLoading={state.isLoading}
        isChatRemoved={dashboard.isChatRemoved}
        isLumSmartStream2={streamsOf(state.treatment).isLumSmartStream2}
        daysWore={state.daysWore}
        totalDaysToWear={state.totalDaysToWear}
        timeDuration={reminders.timeDuration}
        setTimeDuration={reminders.setTimeDuration}
        handleRemindMeSaveClick={reminders.handleRemindMeSaveClick}
        handleSwitchedDatePicker={() => <DateWheelPicker {...switching.dayWheels} />}
        handleDatePickerSave={switching.handleDatePickerSave}
      />
      <TMModal
        modalType={modalType}
        isModalVisible={stage.isOpen(...POP_UPS)}
        setModalVisible={() => stage.close(...POP_UPS)}
        onModalHide={() => {
          stage.gone(...POP_UPS);
          switching.setSwiped(false);
        }}
        progressType={state.progressType}
        totalDaysToWear={state.totalDaysToWear}
        openSheet={stage.openSheet}
        setIsPhotoResubmission={reminders.setIsPhotoResubmission}
        setShouldShowSurvey={() => stage.dispatch({ type: 'ask', for: { survey: undefined } })}
        callGetTreatments={state.callGetTreatments}
        takePhotoForSwitchAligner={photos.takePhotoForSwitchAligner}
        switchAlignerAndTakePhoto={switching.switchAlignerAndTakePhoto}
        takePhotosForLumsmartSwitch={switching.takePhotosForLumsmartSwitch}
        handleRemindMeLaterForPhotoUpload={reminders.handleRemindMeLaterForPhotoUpload}
      />
      <Survey
        user={user}
        surveyDetails={surveyDetails}
        showSurvey={stage.isOpen('survey')}
        setShowSurvey={closeSurvey}
        displayAlert={(payload) => {
          // The survey has expired, and its sheet never opens.
          dispatch({ type: DISPLAY_ALERT, payload });
          closeSurvey();
          stage.gone('survey');
        }}
        onSurveyHide={() => stage.gone('survey')}
        leadOn={(isPromoter) => {
          if (surveyDetails.type === 'NPS_SURVEY' && isPromoter && referral.isOffered)
            navigation.navigate('ReferAFriend', { comingFrom: 'TMHome' });
        }}
      />
    </>
  );
};
