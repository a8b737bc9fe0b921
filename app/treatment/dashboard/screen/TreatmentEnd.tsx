import { ActionButton } from '@/components/buttons/ActionButton';
import { logEvent } from '@/core/analytics/analytics';
import { events } from '@/core/analytics/events';
import { translations } from '@/localization/translations';

import type { Dashboard } from '../useDashboard';
import { handleOnPressProgress } from './Links';
import { ButtonSkeleton, WrapUp } from './WrapUp';

/** The dashboard's main section once the last aligner has been worn and approved. */
export const TreatmentEnd = ({ dashboard }: { dashboard: Dashboard }) => {
  const { isLoading } = dashboard.state;

  const goToCamera = () => {
    logEvent(events.treatment_completed_clicked.id);
    dashboard.navigation.navigate('TMCapturePhoto', {
      subHeading: translations.show_time_snap_a_pic,
      comingFrom: 'WrapUp',
      imageCaption: translations.from_previous_treatment,
    });
  };
  const button = (text: string, onPress: () => void) =>
    isLoading ? <ButtonSkeleton /> : <ActionButton kind="outlined" text={text} onPress={onPress} />;

  return (
    <>
      <WrapUp isLoading={isLoading} goToCamera={goToCamera} />
      {button(translations.my_progress_small, () => handleOnPressProgress(dashboard))}
      {button(translations.YourJourney_your_journey, dashboard.handleOnPressYourJourney)}
    </>
  );
};
