import type { AssessmentRoutes } from '@/core/navigation/params/assessment';
import type { ScreenTable } from '@/core/navigation/ScreenProps';

import { ScreenToCome } from '../ScreenToCome';

export const assessmentScreens: ScreenTable<AssessmentRoutes> = {
  OBTStartAssessment: ScreenToCome,
  OBTAssessment: ScreenToCome,
  OBTAssessmentComplete: ScreenToCome,
  OBTCamera: ScreenToCome,
  OBTLoading: ScreenToCome,
  ConsentForm: ScreenToCome,
  SmileProfile: ScreenToCome,
};
