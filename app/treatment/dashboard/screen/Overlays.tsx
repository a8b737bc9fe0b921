import { Survey } from '@/components/survey/Survey';
import { DateWheelPicker } from '@/components/wheels/DateWheelPicker';
import { useAppSelector } from '@/core/store/hooks';
import { streamsOf } from '@/core/treatment/rules/aligners';

import { TMModal } from '../modal/TMModal';
import { POP_UPS } from '../offers/front';
import { isSurveyType } from '../offers/surveyChoice';
import { TMBottomSheet } from '../sheets/TMBottomSheet';
import type { Dashboard } from '../useDashboard';

/** The sheet, the pop-up and the survey. `front` says which of them shows, and waits until it is gone. */
export const Overlays = ({ dashboard }: { dashboard: Dashboard }) => {
  const { navigation, route, state, front, photos, switching, reminders, referral } = dashboard;
  const { bottomSheetType, modalType, surveyDetails } = front.state;
  const user = useAppSelector(({ auth }) => auth.user);

  const closeSurvey = () => {
    front.close('survey');
    if (isSurveyType(route.params?.notificationType))
      navigation.setParams({ notificationType: undefined, notificationSurveyId: undefined });
  };

  return (
    <>
      <TMBottomSheet
        bottomSheetType={bottomSheetType}
        isSheetVisible={front.isOpen('sheet')}
        showBottomSheet={() => front.close('sheet')}
        onBottomSheetHide={() => {
          switching.setSwiped(false);
          switching.forgetPickedDay();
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
        isModalVisible={front.isOpen(...POP_UPS)}
        setModalVisible={() => front.close(...POP_UPS)}
        onModalHide={() => switching.setSwiped(false)}
        followAnswer={front.followAnswer}
        progressType={state.progressType}
        totalDaysToWear={state.totalDaysToWear}
        openSheet={(sheet) => {
          reminders.setIsPhotoReminder(false);
          front.openSheet(sheet);
        }}
        setIsPhotoResubmission={reminders.setIsPhotoResubmission}
        setShouldShowSurvey={() => front.dispatch({ type: 'ask', for: { survey: undefined } })}
        callGetTreatments={state.callGetTreatments}
        takePhotoForSwitchAligner={photos.takePhotoForSwitchAligner}
        switchAlignerAndTakePhoto={switching.switchAlignerAndTakePhoto}
        takePhotosForLumsmartSwitch={switching.takePhotosForLumsmartSwitch}
        handleRemindMeLaterForPhotoUpload={reminders.handleRemindMeLaterForPhotoUpload}
      />
      <Survey
        user={user}
        surveyDetails={surveyDetails}
        showSurvey={front.isOpen('survey')}
        setShowSurvey={closeSurvey}
        leadOn={(isPromoter) => {
          if (surveyDetails.type === 'NPS_SURVEY' && isPromoter && referral.isOffered)
            navigation.navigate('ReferAFriend');
        }}
      />
    </>
  );
};
