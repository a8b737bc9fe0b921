/** Steps of the first-run guides. Screens also form a name as "GUIDE_" and the step's number. */
export const GUIDE_STEPS = {
  GUIDE_1: 'GUIDE_1',
  GUIDE_2: 'GUIDE_2',
  GUIDE_3: 'GUIDE_3',
  GUIDE_4: 'GUIDE_4',
  GUIDE_5: 'GUIDE_5',
  GUIDE_6: 'GUIDE_6',
  /** No step is showing. */
  EMPTY: 'EMPTY',
} as const;

export type GuideStep = keyof typeof GUIDE_STEPS;
