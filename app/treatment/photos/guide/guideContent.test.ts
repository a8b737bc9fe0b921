import { translations } from '@/localization/translations';

import { guideCaseOf, instructionsOf } from './guideContent';

test.each([
  [true, 'previousAligner', /previous/, 'Switch back to your new aligner set'],
  [true, 'currentAligner', /current/, 'Switch to your next aligner set'],
  [false, 'previousAligner', /current/, 'Wait for the green light'],
])(
  'in stream 1: %s, for the %s, the guide says which set to wear and what follows',
  (isStream1, aligner, set, last) => {
    const titles = instructionsOf(guideCaseOf(isStream1, aligner)).map(
      ({ title }) => translations[title],
    );
    expect(titles[0]).toMatch(set);
    expect(titles[3]).toBe(last);
  },
);
