import type { AssessmentRoutes } from '@/core/navigation/params/assessment';

import { toCome, walk } from '../walk';

export const assessment = walk<AssessmentRoutes>({
  OBTStartAssessment: toCome,
  OBTAssessment: toCome,
  OBTAssessmentComplete: toCome,
  OBTCamera: toCome,
  OBTLoading: toCome,
  ConsentForm: toCome,
  SmileProfile: toCome,
});
