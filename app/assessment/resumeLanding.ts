import { inTab } from '@/core/navigation/landings';
import type { Landing } from '@/core/navigation/routes';

import { dropOffValues } from './camera/cameraTables';

const cameraStages: readonly unknown[] = ['Photo Upload 1', ...dropOffValues];

/** The step at which an attempt stopped, with the earlier ones below it to go back to. */
export const resumeLanding = (dropOff: unknown): Landing => {
  const intro = inTab('NewHome', { name: 'NewHome' }, { name: 'OBTStartAssessment' });
  const questions: Landing = [...intro, { name: 'OBTAssessment', params: { stage: 2 } }];
  if (dropOff === 'Zazir questions page') return questions;
  return cameraStages.includes(dropOff) ? [...questions, { name: 'OBTCamera' }] : intro;
};
