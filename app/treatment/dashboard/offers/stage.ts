import type { Id } from '@/core/records/Id';
import { TM_MODAL_TYPES } from '@/core/treatment/dashboardConstants';
import type { TMBottomSheetType, TMModalType } from '@/core/treatment/dashboardConstants';

export type SurveyDetails = { id?: Id; type?: string };

type Waiting = {
  guide?: boolean;
  campaignGuide?: boolean;
  sheet?: TMBottomSheetType;
  /** The next step of something that the patient has begun. */
  popUp?: TMModalType;
  /** A pop-up that the rules find due. */
  offer?: TMModalType;
  survey?: SurveyDetails;
};

export type Surface = keyof Waiting;

/** What lies over the dashboard: one thing at a time, while the others wait. */
export type Stage = {
  showing?: Surface;
  /** It has been closed, but is still sliding out. */
  isLeaving: boolean;
  waiting: Waiting;
  last?: Surface;
  /** Offers that were answered; their buttons store that too, but only a moment later. */
  answered: readonly TMModalType[];
  // Each surface keeps what it last showed, so that it does not change while it leaves.
  modalType: TMModalType | '';
  bottomSheetType: TMBottomSheetType | '';
  surveyDetails: SurveyDetails;
};

export type StageEvent =
  | { type: 'ask'; for: Waiting }
  /** The first that waits comes on, if the stage is free. */
  | { type: 'next' }
  | { type: 'close'; surfaces: readonly Surface[] }
  | { type: 'gone'; surfaces: readonly Surface[] }
  /** The patient has gone to another screen, or to the camera. */
  | { type: 'leave' }
  | { type: 'newAligner' };

export const emptyStage: Stage = {
  isLeaving: false,
  waiting: {},
  answered: [],
  modalType: '',
  bottomSheetType: '',
  surveyDetails: {},
};

export const GUIDES: readonly Surface[] = ['guide', 'campaignGuide'];
export const POP_UPS: readonly Surface[] = ['popUp', 'offer'];

/** They lead to the retainers' page, and a survey right after it would be too much. */
const dropsSurvey: readonly (TMModalType | undefined)[] = [
  TM_MODAL_TYPES.RetainersLastAlignerPopup,
  TM_MODAL_TYPES.RetainerPhotoUploadForReview,
];

const isAmong = (surfaces: readonly Surface[], surface?: Surface) =>
  surface !== undefined && surfaces.includes(surface);

export const nextSurface = ({ showing, waiting, last }: Stage) => {
  const rest: Surface[] = isAmong(GUIDES, last) ? ['survey', 'offer'] : ['offer', 'survey'];
  const order: Surface[] = [...GUIDES, 'sheet', 'popUp', ...rest];
  return showing ? undefined : order.find((surface) => waiting[surface]);
};

const freed = (stage: Stage): Stage => ({
  ...stage,
  showing: undefined,
  isLeaving: false,
  last: stage.showing,
});

const ask = (stage: Stage, asked: Waiting): Stage => {
  const waiting = { ...stage.waiting, ...asked };
  const { offer } = waiting;
  const isOffered = stage.showing === 'offer' && offer === stage.modalType;
  if (offer && (isOffered || stage.answered.includes(offer))) waiting.offer = undefined;
  if (dropsSurvey.includes(waiting.offer)) waiting.survey = undefined;

  const isOpen = !stage.isLeaving;
  if (isOpen && stage.showing === 'survey' && asked.survey) waiting.survey = undefined;
  // What the patient has asked for goes before what the app has to say, which comes back later.
  // That is not waited for: a survey that is still loading has no sheet to tell when it is gone.
  if (isOpen && (asked.popUp || asked.sheet)) {
    if (stage.showing === 'survey')
      return { ...freed(stage), waiting: { ...waiting, survey: stage.surveyDetails } };
    if (stage.showing === 'offer') return { ...freed(stage), waiting };
  }
  return { ...stage, waiting };
};

const bringOn = (stage: Stage): Stage => {
  const showing = nextSurface(stage);
  if (!showing) return stage;
  const { sheet, popUp, offer, survey } = stage.waiting;
  return {
    ...stage,
    showing,
    waiting: { ...stage.waiting, [showing]: undefined },
    ...(showing === 'sheet' && { bottomSheetType: sheet }),
    ...(showing === 'popUp' && { modalType: popUp }),
    ...(showing === 'offer' && { modalType: offer }),
    ...(showing === 'survey' && { surveyDetails: survey }),
  };
};

const close = (stage: Stage): Stage => {
  if (isAmong(GUIDES, stage.showing)) return freed(stage);
  const { showing, modalType, answered } = stage;
  const isAnswer = showing === 'offer' && modalType !== '';
  return { ...stage, isLeaving: true, answered: isAnswer ? [...answered, modalType] : answered };
};

export const stageReducer = (stage: Stage, event: StageEvent): Stage => {
  switch (event.type) {
    case 'ask':
      return ask(stage, event.for);
    case 'next':
      return bringOn(stage);
    case 'close':
      return isAmong(event.surfaces, stage.showing) && !stage.isLeaving ? close(stage) : stage;
    case 'gone':
      return isAmong(event.surfaces, stage.showing) && stage.isLeaving ? freed(stage) : stage;
    case 'leave': {
      const closes = stage.isLeaving || isAmong([...POP_UPS, 'survey'], stage.showing);
      return closes ? freed(stage) : stage;
    }
    case 'newAligner':
      return { ...stage, answered: [] };
  }
};
