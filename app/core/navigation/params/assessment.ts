import type { Pose } from '@/core/records/Lead';

export type AssessmentRoutes = {
  OBTStartAssessment: undefined;
  /** `obtId` names one attempt in the analytics; a resumed one has none. */
  OBTAssessment: { obtId?: string; stage?: 1 | 2 } | undefined;
  OBTAssessmentComplete: { isSuccess?: boolean } | undefined;
  OBTCamera:
    { obtId?: string; retakeReason?: 'rejected'; photosRequired?: readonly Pose[] } | undefined;
  OBTLoading: undefined;
  ConsentForm: { mode?: 'view'; isEditable?: boolean } | undefined;
  SmileProfile: { status?: 'photo updated' } | undefined;
};
