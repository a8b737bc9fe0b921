import { StyleSheet, Text, View } from 'react-native';

import { LabeledInput } from '@/components/fields/LabeledInput';
import { typography } from '@/components/text/typography';
import { slashDateFormat } from '@/core/constants/dateFormats';
import { formatDate } from '@/localization/dates';
import { translations } from '@/localization/translations';

import { hasNameAndNumber, mustSignAgain } from './consentRules';
import type { SignerDetails, Signers } from './consentRules';
import { Signature } from './SignatureCanvas';

export const patientInputs = [
  { id: 1, label: 'name_of_patient', type: 'name' },
  { id: 2, label: 'unique_id_number', type: 'number' },
  { id: 3, label: 'date', type: 'date' },
] as const;

export const guardianInputs = [
  { id: 1, label: 'name_and_signature_of_guardian', type: 'name' },
  { id: 2, label: 'unique_id_number', type: 'number' },
  { id: 3, label: 'date', type: 'date' },
] as const;

const inputsOf = { patient: patientInputs, guardian: guardianInputs };

type Props = {
  signer: keyof Signers;
  details: SignerDetails;
  onChange: (changes: Partial<SignerDetails>) => void;
};

export const SignerFields = ({ signer, details, onChange }: Props) => (
  <View style={styles.fields}>
    <View>
      <Signature
        dataURL={details.signature}
        inputBy={signer}
        onChangeValue={(_field, signature) => onChange({ signature })}
      />
      {mustSignAgain(details) && (
        <Text style={typography.caption}>{translations.consent_form_sign_again}</Text>
      )}
      {signer === 'guardian' && details.signature !== '' && !hasNameAndNumber(details) && (
        <Text style={typography.caption}>{translations.consent_form_guardian_details_needed}</Text>
      )}
    </View>
    {inputsOf[signer].map(({ id, label, type }) => (
      <LabeledInput
        key={id}
        label={translations[label]}
        placeholder={translations[`${label}_placeholder`]}
        value={type === 'date' ? formatDate(new Date(), slashDateFormat) : details[type]}
        isEditable={type !== 'date'}
        autoCapitalize={type === 'name' ? 'words' : 'characters'}
        onChangeValue={(_type, text) => onChange({ [type]: text })}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({ fields: { gap: 16 } });
