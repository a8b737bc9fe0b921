import type { TextKey } from '@/localization/translations';

/** A text whose explanation has the same name with "_content" behind it. */
type PointKey = {
  [Key in TextKey]: `${Key}_content` extends TextKey ? Key : never;
}[TextKey];

type Item = { type?: 'text' | 'list'; point?: TextKey; body: TextKey };

const points = (...keys: PointKey[]) =>
  keys.map((key): Item => ({ type: 'list', point: key, body: `${key}_content` }));

/** What patients ask while their case is reviewed. */
export const faqs = [
  { id: 1, question: 'what_are_they_reviewing', answer: 'what_are_they_reviewing_answer' },
  { id: 2, question: 'why_is_reviewing_needed', answer: 'why_is_reviewing_needed_answer' },
] as const satisfies { id: number; question: TextKey; answer: TextKey }[];

/** The background of the consent form. */
export const consentFormInfo: { id: number; question: TextKey; answer: Item[] }[] = [
  {
    id: 1,
    question: 'patients_informed_consent',
    answer: [{ body: 'patients_informed_consent_info' }],
  },
  {
    id: 2,
    question: 'dorvik_product_description',
    answer: [{ body: 'dorvik_product_description_info' }],
  },
  { id: 3, question: 'outline_of_procedure', answer: [{ body: 'outline_of_procedure_info' }] },
  {
    id: 4,
    question: 'benefits_of_procedure',
    answer: [
      { type: 'text', body: 'benefits_of_procedure_info' },
      { type: 'text', body: 'our_dorvik_invisible_braces' },
      ...points('effective', 'fairly_priced', 'transparent', 'comfortable', 'removable'),
    ],
  },
  {
    id: 5,
    question: 'risks_inconveniences_of_procedure',
    answer: [
      { body: 'risks_inconveniences_of_procedure_info' },
      ...points(
        'uncomfortable_feeling_in_your_mouth',
        'allergic_reaction',
        'temporary_side_effects',
        'periodontal_or_gum_disease_cavities',
        'bite',
        'resorption_shortening_of_the_roots',
        'past_conditions',
        'jaw_pain',
        'bonded_retainers',
        'interproximal_reduction',
        'outcome',
      ),
      { type: 'list', point: 'Refinement', body: 'refinement_content' },
      ...points('incomplete_treatment', 'retainers', 'other_risks'),
    ],
  },
  {
    id: 6,
    question: 'alternatives_benefits_risks_inconveniences',
    answer: [
      { type: 'text', body: 'alternatives_benefits_risks_inconveniences_info' },
      ...points('patient_transfer'),
    ],
  },
];
