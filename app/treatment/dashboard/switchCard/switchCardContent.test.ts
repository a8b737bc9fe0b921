import { translations } from '@/localization/translations';

import { switchCardContent } from './switchCardContent';
import type { SwitchCardFacts } from './switchCardContent';

const reviewed = (last_instruction: string) => ({
  photo_upload_specifications: [{ last_instruction }],
});
const lateInStream2 = { theme: 'danger', isLumSmartStream2: true } as const;

const toSwitch = 'Swipe to switch!';
const toPhoto = 'Swipe to take a photo';

test.each<[SwitchCardFacts, look: string, heading: string, label: string]>([
  [{ theme: 'success' }, 'default', 'Time to switch!', toSwitch],
  [{ swiped: true }, 'default', 'Time to switch!', 'Switched'],
  [{ theme: 'warning' }, 'warning', 'Photo upload', toPhoto],
  [{ theme: 'warning', isLumSmartStream1: true }, 'warning', 'Upload Photo', toPhoto],
  [{ theme: 'warning', swiped: true }, 'warning', 'Photo upload', 'Get ready to smile!'],
  [{ theme: 'danger', isLumSmartStream1: true }, 'danger', 'Switch overdue!', toSwitch],
  [lateInStream2, 'danger', 'Photo overdue!', toPhoto],
  [
    { ...lateInStream2, treatment: reviewed('CONTINUE_IN_CURRENT_ALIGNER') },
    'danger',
    'Photo overdue!',
    toPhoto,
  ],
  [
    { ...lateInStream2, treatment: reviewed('MOVE_TO_NEXT_ALIGNER') },
    'danger',
    'Switch overdue!',
    toSwitch,
  ],
  [
    {
      ...lateInStream2,
      treatment: { off_boarding_info: { status: 'CONTINUED_AS_REFINEMENT_AOC' } },
    },
    'danger',
    'Switch overdue!',
    toSwitch,
  ],
  [{ theme: 'lumstage' }, 'lumstage', 'LumStages', 'Swipe to start LumStages'],
  [{ theme: 'refinements', swiped: true }, 'refinements', 'Refinements', 'Let’s go'],
])('%j looks %s and says "%s"', (facts, ...expected) => {
  const { look, heading, label } = switchCardContent(facts);
  expect([look, translations[heading], translations[label]]).toEqual(expected);
});
