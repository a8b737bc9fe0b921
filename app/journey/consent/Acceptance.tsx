import { useState } from 'react';
import { Text } from 'react-native';

import { ActionButton } from '@/components/buttons/ActionButton';
import { AcknowledgementText } from '@/components/fields/AcknowledgementText';
import { LoadFailure } from '@/components/loading/LoadFailure';
import { typography } from '@/components/text/typography';
import { logEvent } from '@/core/analytics/analytics';
import { events } from '@/core/analytics/events';
import { global_images } from '@/core/constants/global_images';
import { showFailure } from '@/core/messages/showFailure';
import { fetchLeadDetails, submitConsentFormDetails } from '@/core/requests/leadRequests';
import { useLoad } from '@/core/requests/useLoad';
import { useSend } from '@/core/requests/useSend';
import { useAppSelector } from '@/core/store/hooks';
import { translations } from '@/localization/translations';

import { canSubmit, consentBody, detailsOf } from './consentRules';
import type { SignerDetails, Signers } from './consentRules';
import { SignerFields } from './SignerFields';

type Props = { isViewing: boolean; onSubmitted: () => void };

type Entered = Record<keyof Signers, Partial<SignerDetails>>;

/** The tick, the signers and the button. Signatures live here alone, and go when the form closes. */
export const Acceptance = ({ isViewing, onSubmitted }: Props) => {
  const { ageCategory, consentFormData, isLoading, oppCrmId } = useAppSelector(
    ({ alignerAcquisition }) => alignerAcquisition,
  );
  const countryId = useAppSelector(({ auth }) => auth.user.countryId ?? '');
  const { send, isSending } = useSend();
  const lead = useLoad(fetchLeadDetails, oppCrmId || isSending ? null : []);

  // A failed request empties the lead in the store; the form goes on showing what was submitted.
  const [submitted, setSubmitted] = useState(consentFormData);
  if (consentFormData && consentFormData !== submitted) setSubmitted(consentFormData);

  const [isTicked, setIsTicked] = useState(false);
  const [entered, setEntered] = useState<Entered>({ patient: {}, guardian: {} });
  const isChecked = isViewing || isTicked;
  const signers: Signers = {
    patient: { ...detailsOf(submitted?.patient), ...entered.patient },
    guardian: { ...detailsOf(submitted?.parent), ...entered.guardian },
  };

  const renderInputForm = (signer: keyof Signers) => (
    <SignerFields
      signer={signer}
      details={signers[signer]}
      onChange={(changes) =>
        setEntered((current) => ({ ...current, [signer]: { ...current[signer], ...changes } }))
      }
    />
  );

  const submit = () =>
    send(
      () => {
        logEvent(events.consent_form_submitted.id);
        return submitConsentFormDetails(consentBody(signers, countryId), oppCrmId);
      },
      // An error record has brought up its own alert.
      { leadOn: onSubmitted, onFailure: (error) => error ?? showFailure() },
    );

  const isBusy = isLoading || isSending || lead.status === 'loading';
  return (
    <>
      <AcknowledgementText
        isChecked={isChecked}
        toggleChecked={() => setIsTicked(!isTicked)}
        disabled={isViewing}
        checkIcon={global_images.check_mark}
        text={translations.by_clicking_here_i_acknowledge}
      />
      {renderInputForm('patient')}
      <Text style={typography.small}>{translations.under_18_year_old_patient_clause}</Text>
      {renderInputForm('guardian')}
      {oppCrmId || isBusy ? (
        <ActionButton
          text={translations.submit}
          onPress={submit}
          disabled={isBusy || !canSubmit(signers, isChecked, ageCategory)}
          isLoading={isBusy}
        />
      ) : (
        <LoadFailure message={translations.something_went_wrong} onTryAgain={lead.reload} />
      )}
    </>
  );
};
