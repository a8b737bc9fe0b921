import type { AssessmentRoutes } from '@/core/navigation/params/assessment';
import type { ScreenTable } from '@/core/navigation/ScreenProps';

import { lazyScreen } from '../lazyScreen';
import { withNumberingPlans } from '../withNumberingPlans';

export const assessmentScreens: ScreenTable<AssessmentRoutes> = {
  OBTStartAssessment: lazyScreen(() => import('@/assessment/StartAssessment'), 'StartAssessment'),
  OBTAssessment: lazyScreen(() => withNumberingPlans(import('@/assessment/form/OBTAssessment')), 'OBTAssessment'),
  OBTAssessmentComplete: lazyScreen(() => import('@/assessment/AssessmentComplete'), 'AssessmentComplete'),
  OBTCamera: lazyScreen(() => import('@/assessment/camera/OBTCamera'), 'OBTCamera'),
  OBTLoading: lazyScreen(() => import('@/assessment/Loading'), 'Loading'),
  ConsentForm: lazyScreen(() => import('@/journey/consent/ConsentForm'), 'ConsentForm'),
  SmileProfile: lazyScreen(() => import('@/journey/smileProfile/SmileProfile'), 'SmileProfile'),
};
