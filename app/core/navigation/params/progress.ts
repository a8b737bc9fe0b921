import type { STATUS_SCREEN_TYPES } from '@/core/constants/kinds';
import type { Treatment } from '@/core/records/Treatment';
import type { AwaitedStatus } from '@/core/treatment/stage';

import type { FromNotification } from './dashboard';

type ByStage<Value> = Readonly<Record<string, Value | undefined>>;

/** What the page about a treatment says while there is no dashboard for it. */
export type TreatmentPageName =
  | AwaitedStatus
  | keyof typeof STATUS_SCREEN_TYPES
  | 'TREATMENT_ONBOARDING'
  | 'REFINEMENT_TREATMENT_ONBOARDING'
  | 'REFINEMENTS_NEEDED'
  | 'MULTIPLE_AFTERSALES_INITIATED';

export type ProgressRoutes = {
  TMMyProgress:
    | (FromNotification & {
        /** The photo journal opens at this aligner's photo. */
        alignerNumber?: number;
        comingFrom?: 'TMHome';
        /** Handed back to the dashboard. */
        refreshHome?: boolean;
      })
    | undefined;
  ProgressDetails: {
    stage: string;
    /** As its card has it; else the stage's own text. */
    stageName?: string;
    /** Which of the stage's pages, where it has several: "Yourjourney_review_outcome_3". */
    progressStage?: string;
    customText?: ByStage<string | number>;
    isPastStage?: boolean;
    currentStage?: string;
  };
  YourJourney: {
    context: 'TMAfterSales' | 'TMRefinement' | 'ZUZ';
    /** Counted from 1 through the cards as they are drawn, those of past refinements included. */
    currentStep: number;
    /** The variant of a stage's page. */
    currentStepType?: ByStage<number>;
    /** Before the treatment: the names of the texts under the stages, in their order. */
    progressInfo?: readonly string[];
    pastRefinements?: number;
    /** What fills "{0}" in the texts of a stage's page. */
    customText?: ByStage<string | number>;
    /** 1 or 2: how the photo submission and the outcome are described while still to come. */
    futureStageType?: number;
  };
  PDFViewer: { source: { uri: string; cache?: boolean } };
  StatusScreen: {
    type: TreatmentPageName;
    isEstimationAvailable?: boolean;
    deliveryDate?: Treatment['estimated_delivery_date' | 'aligner_ordered_date'];
    /** From these the way back leads home: what lies behind is over, or would lead here again. */
    comingFrom?: 'NewHome' | 'Referral' | 'FittingAppointment' | 'TMAppointments';
  };
};
