import type { ConsentSigner } from '@/core/records/Lead';
import type { FormField } from '@/core/requests/createForm';
import { isValidName } from '@/core/validation/names';

export type SignerDetails = { name: string; number: string; signature: string };
export type Signers = { patient: SignerDetails; guardian: SignerDetails };

export const detailsOf = (submitted?: ConsentSigner | null): SignerDetails => ({
  name: submitted?.name ?? '',
  number: submitted?.nric_number ?? '',
  signature: submitted?.signature_url ?? '',
});

/** The signature of a form that was sent before is only an address: it is shown, and never sent again. */
export const mustSignAgain = ({ signature }: SignerDetails) =>
  signature !== '' && !signature.startsWith('data:');

export const hasNameAndNumber = ({ name, number }: SignerDetails) =>
  isValidName(name) && number.trim() !== '';

export const isValid = (signer: SignerDetails) =>
  hasNameAndNumber(signer) && signer.signature !== '' && !mustSignAgain(signer);

/** An adult needs no guardian, but one who signs gives their name and number too. */
export const canSubmit = (
  { patient, guardian }: Signers,
  isChecked: boolean,
  ageCategory: string,
) => {
  const needsGuardian = ageCategory === 'Below 18' || guardian.signature !== '';
  return isChecked && isValid(patient) && (!needsGuardian || isValid(guardian));
};

const appendDetails = (role: 'patient' | 'parent', signer: SignerDetails): FormField[] => [
  ['image', { uri: signer.signature, type: 'image/png', name: `${role}Signature.png` }],
  [`${role}_name`, signer.name],
  [`${role}_nric_no`, signer.number],
];

export const consentBody = ({ patient, guardian }: Signers, countryId: string): FormField[] => [
  ['country_code', countryId],
  ...appendDetails('patient', patient),
  ...(guardian.signature ? appendDetails('parent', guardian) : []),
];
