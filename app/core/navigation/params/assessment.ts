export type AssessmentRoutes = {
  OBTStartAssessment: undefined;
  OBTAssessment: { obtId?: string } | undefined;
  OBTAssessmentComplete: undefined;
  OBTCamera: undefined;
  OBTLoading: undefined;
  ConsentForm: undefined;
  SmileProfile: undefined;
};
