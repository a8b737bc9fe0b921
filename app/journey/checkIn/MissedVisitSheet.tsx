import { useState } from 'react';

import type { NoShowReason } from '@/appointments/appointmentConstants';
import { ClinicNoShowBottomSheet } from '@/appointments/noShow/ClinicNoShowBottomSheet';
import { updateClinicVisit } from '@/core/requests/leadRequests';
import { useSend } from '@/core/requests/useSend';
import { formatString, translations } from '@/localization/translations';

import { withOpportunity } from '../router/withOpportunity';

const OTHERS = 'Others';

/** The keys are what the CRM takes. */
export const ZUZ_NO_SHOW_REASONS: readonly NoShowReason[] = [
  { key: 'Personal reasons', value: 'ZUZ_NoShowSelectReason_personal_reasons' },
  { key: 'Clinic location', value: 'ZUZ_NoShowSelectReason_clinic_location' },
  { key: 'Consultation fees too high', value: 'ZUZ_NoShowSelectReason_consultation_fees_too_high' },
  { key: 'Delaying treatment', value: 'ZUZ_NoShowSelectReason_delaying_treatment' },
  {
    key: 'Not interested in recommended prior treatment',
    value: 'ZUZ_NoShowSelectReason_not_interested_in_recommended_prior_treatment',
  },
  { key: 'Considering metal braces', value: 'ZUZ_NoShowSelectReason_considering_metal_braces' },
  {
    key: 'Considering other aligner brand',
    value: 'ZUZ_NoShowSelectReason_considering_other_aligner_brand',
  },
  { key: OTHERS, value: 'ZUZ_NoShowSelectReason_others' },
];

type Props = { isVisible: boolean; onClose: () => void; firstName?: string; date?: string };

/** Reports the first visit as missed. What was entered stays for another try. */
export const MissedVisitSheet = ({ isVisible, onClose, firstName, date }: Props) => {
  const [selectedReason, setSelectedReason] = useState('');
  const [otherReason, setOtherReason] = useState('');
  const [showReasons, setShowReasons] = useState(true);
  const { send, sendingName } = useSend<'submit' | 'skip'>();

  const report = (name: 'submit' | 'skip') => {
    // The sheet can still be pressed while it slides away.
    if (!isVisible) return;
    const reasons = name === 'submit' && {
      appt_no_show_reason: selectedReason,
      appt_no_show_other_reasons: otherReason,
    };
    void send(
      (onFoundMade) =>
        withOpportunity((id) =>
          updateClinicVisit(id, { action: 'APPOINTMENT_NO_SHOW', ...reasons }, onFoundMade),
        ),
      { name, onSuccess: onClose, onFailure: onClose },
    );
  };

  const handleFeedbackSubmit = () =>
    selectedReason === OTHERS && !otherReason ? setShowReasons(false) : report('submit');

  return (
    <ClinicNoShowBottomSheet
      {...{ isVisible, selectedReason, setSelectedReason, otherReason, setOtherReason, date }}
      type="ZUZ"
      heading={translations.ZUZ_NoShowSelectReason_feedback}
      title={formatString(translations.ZUZ_NoShowSelectReason_hi_customer, firstName)}
      description={translations.ZUZ_NoShowSelectReason_description}
      showReasons={showReasons}
      reasons={ZUZ_NO_SHOW_REASONS}
      inputPlaceholder={translations.ZUZ_NoShowSelectReason_tell_us_more}
      buttonLabel={translations.submit}
      disabled={showReasons ? !selectedReason : !otherReason}
      handleSubmit={handleFeedbackSubmit}
      skipLabel={translations.ZUZ_NoShowSelectReason_skip}
      handleSkip={() => report('skip')}
      loadingAction={sendingName}
      // Both buttons wait for the server, which may never answer.
      handleBackdropPress={sendingName && onClose}
      swipeDirection={null}
    />
  );
};
