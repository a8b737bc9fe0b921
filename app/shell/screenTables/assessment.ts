import type { AssessmentRoutes } from '@/core/navigation/params/assessment';
import type { ScreenTable } from '@/core/navigation/ScreenProps';

import { lazyScreen } from '../lazyScreen';
import { ScreenToCome } from '../ScreenToCome';
import { withNumberingPlans } from '../withNumberingPlans';

export const assessmentScreens: ScreenTable<AssessmentRoutes> = {
  OBTStartAssessment: lazyScreen(() => import('@/assessment/StartAssessment'), 'StartAssessment'),
  OBTAssessment: lazyScreen(() => withNumberingPlans(import('@/assessment/form/OBTAssessment')), 'OBTAssessment'),
  OBTAssessmentComplete: lazyScreen(() => import('@/assessment/AssessmentComplete'), 'AssessmentComplete'),
  OBTCamera: lazyScreen(() => import('@/assessment/camera/OBTCamera'), 'OBTCamera'),
  OBTLoading: lazyScreen(() => import('@/assessment/Loading'), 'Loading'),
  ConsentForm: ScreenToCome,
  SmileProfile: ScreenToCome,
};
