import { useState } from 'react';

import { sameId } from '@/core/records/Id';
import type { Attendance } from '@/core/requests/appointmentRequests';
import { useAppSelector } from '@/core/store/hooks';
import { formatString, translations } from '@/localization/translations';

import { CONFIRMED_APPT, NO_SHOW_REASONS } from '../appointmentConstants';
import { ClinicNoShowBottomSheet } from '../noShow/ClinicNoShowBottomSheet';
import type { NoShowData } from './cardPresses';

type Props = {
  /** Each opening brings a new one. */
  visit: NoShowData;
  isVisible: boolean;
  setVisible: (isVisible: boolean) => void;
  onAnswer: (fields: Attendance, onFailure: () => void) => void;
};

const unanswered = { reason: '', text: '', showReasons: true, hasFailed: false };

/** Asks why a visit was missed. An answer that could not be saved comes back as it was given. */
export const NoShowQuestion = ({ visit, isVisible, setVisible, onAnswer }: Props) => {
  const user = useAppSelector(({ auth }) => auth.user);
  // By an answer that seemed to have failed, or by the clinic, which may also have moved the visit.
  const isSettled = useAppSelector(({ auth }) =>
    auth.appointments.some(
      ({ appointment_id: id, appointment_status: status, actual_appointment_date: date }) =>
        sameId(id, visit.appointmentId) &&
        (!CONFIRMED_APPT.includes(status) || date !== visit.actualDate),
    ),
  );
  const [answer, setAnswer] = useState({ visit, ...unanswered });
  if (answer.visit !== visit) setAnswer({ visit, ...unanswered });
  const { reason, text, showReasons, hasFailed } = answer;
  const change = (changes: Partial<typeof unanswered>) =>
    setAnswer((given) => ({ ...given, ...changes }));

  const reopen = () => {
    change({ hasFailed: true });
    setVisible(true);
  };

  const callSubmitFeedback = () => {
    // The sheet can still be pressed while it slides away.
    if (!isVisible) return;
    setVisible(false);
    onAnswer(
      {
        appointment_status: 'NO_SHOW',
        ...(reason && { decline_type: reason }),
        ...(reason && text && { decline_reason: text }),
      },
      reopen,
    );
  };

  const submit = () =>
    reason === 'OTHERS' && !text ? change({ showReasons: false }) : callSubmitFeedback();

  const name = [user.appFirstName || user.firstName, user.appLastName || user.lastName];
  return (
    <ClinicNoShowBottomSheet
      isVisible={isVisible && !isSettled}
      heading={translations.survey}
      title={formatString(translations.hi_name, name.filter(Boolean).join(' '))}
      description={translations.Appointment_CheckIn_we_understand}
      reasons={NO_SHOW_REASONS}
      selectedReason={reason}
      setSelectedReason={(key) => change({ reason: key })}
      showReasons={showReasons}
      inputPlaceholder={translations.Appointment_NoShow_tell_us_more}
      otherReason={text}
      setOtherReason={(typed) => change({ text: typed })}
      buttonLabel={translations.submit}
      disabled={showReasons ? !reason : !text}
      handleSubmit={submit}
      skipLabel={translations.skip_capital}
      handleSkip={callSubmitFeedback}
      // Both buttons need the server; without it there has to be another way out.
      handleBackdropPress={hasFailed ? () => setVisible(false) : undefined}
      swipeDirection={null}
      bottomSheetStyle={{ height: 'auto' }}
      date={visit.actualDate ?? ''}
    />
  );
};
