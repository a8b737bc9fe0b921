import { canSubmit, consentBody, detailsOf } from './consentRules';
import type { SignerDetails } from './consentRules';

const nobody = detailsOf();
const nadia = { name: 'Nadia', number: 'T1', signature: 'data:image/png;base64,AAAA' };
const siti = { name: 'Siti', number: 'S2', signature: 'data:image/png;base64,BBBB' };
const earlier = 'https://storage.example.com/patient.png';

test.each<[string, SignerDetails, SignerDetails, string, boolean]>([
  ['an adult alone', nadia, nobody, '25-34', true],
  ['an adult whose guardian only gave a name', nadia, { ...nobody, name: 'Siti' }, '25-34', true],
  ['an adult whose guardian only signed', nadia, { ...siti, name: '' }, '25-34', false],
  ['a minor alone', nadia, nobody, 'Below 18', false],
  ['a minor with a guardian', nadia, siti, 'Below 18', true],
  ['a minor whose guardian has not signed', nadia, { ...siti, signature: '' }, 'Below 18', false],
  ['a name with "_"', { ...nadia, name: 'Na_dia' }, nobody, '25-34', false],
  ['a blank number', { ...nadia, number: ' ' }, nobody, '25-34', false],
  ['no signature', { ...nadia, signature: '' }, nobody, '25-34', false],
  ['the signature of an earlier form', { ...nadia, signature: earlier }, nobody, '25-34', false],
  ["the guardian's of an earlier form", nadia, { ...siti, signature: earlier }, '25-34', false],
])('whether the form can be submitted: %s', (_, patient, guardian, age, expected) => {
  expect(canSubmit({ patient, guardian }, true, age)).toBe(expected);
  expect(canSubmit({ patient, guardian }, false, age)).toBe(false);
});

test('each signer follows their picture, and a guardian who has not signed is left out', () => {
  const both = [
    ['country_code', 'SG'],
    ['image', { uri: nadia.signature, type: 'image/png', name: 'patientSignature.png' }],
    ['patient_name', 'Nadia'],
    ['patient_nric_no', 'T1'],
    ['image', { uri: siti.signature, type: 'image/png', name: 'parentSignature.png' }],
    ['parent_name', 'Siti'],
    ['parent_nric_no', 'S2'],
  ];
  expect(consentBody({ patient: nadia, guardian: siti }, 'SG')).toEqual(both);
  expect(consentBody({ patient: nadia, guardian: { ...siti, signature: '' } }, 'SG')).toEqual(
    both.slice(0, 4),
  );
});
