import type { Id } from '@/core/records/Id';
import type { TMBottomSheetType } from '@/core/treatment/dashboardConstants';
import { offers } from '@/core/treatment/offers';
import type { PopUpType } from '@/core/treatment/offers';

export type SurveyDetails = { id?: Id; type?: string };

type Waiting = {
  guide?: boolean;
  campaignGuide?: boolean;
  sheet?: TMBottomSheetType;
  /** The next step of something that the patient has begun. */
  popUp?: PopUpType;
  survey?: SurveyDetails;
};

/** An offer is a pop-up that nobody has asked for: the rules find it due. */
export type Surface = keyof Waiting | 'offer';

/** What is known of the dashboard at this moment. */
export type View = {
  /** The patient has it before her: not another screen, nor the camera. */
  isInView: boolean;
  /** The chat or a web page is open, or about to be. */
  isUnderPage: boolean;
  /** Nothing is loading, and nothing at all lies over it, nor slides out. */
  isFree: boolean;
  /** The offers, the most pressing first. Absent until they are known, and while a pressed button is at work. */
  due?: readonly PopUpType[];
  aligner: string;
};

/** What lies over the dashboard: one thing at a time, while the others wait for their turn. */
export type Stage = {
  view: View;
  showing?: Surface;
  waiting: Waiting;
  last?: Surface;
  /** Offers that were answered on this aligner. One that was put away by Back has left no other trace. */
  answered: readonly PopUpType[];
  // Each surface keeps what it last showed, so that it does not change while it leaves.
  modalType: PopUpType | '';
  bottomSheetType: TMBottomSheetType | '';
  surveyDetails: SurveyDetails;
};

export type StageEvent =
  | { type: 'ask'; for: Waiting }
  | { type: 'close'; surfaces: readonly Surface[] }
  | { type: 'see'; view: View };

export const emptyStage: Stage = {
  view: { isInView: false, isUnderPage: false, isFree: false, aligner: '' },
  waiting: {},
  answered: [],
  modalType: '',
  bottomSheetType: '',
  surveyDetails: {},
};

export const GUIDES = ['guide', 'campaignGuide'] as const satisfies readonly Surface[];
export const POP_UPS = ['popUp', 'offer'] as const satisfies readonly Surface[];

const isAmong = (surfaces: readonly Surface[], surface?: Surface) =>
  surface !== undefined && surfaces.includes(surface);

const dueOffer = ({ view, answered }: Stage) => view.due?.find((due) => !answered.includes(due));

const dropsSurvey = (type?: PopUpType) =>
  offers.some((offer) => offer.type === type && offer.dropsSurvey);

const nextSurface = (stage: Stage) => {
  const { view, waiting, last } = stage;
  const asked: Surface[] = [...GUIDES, 'sheet', 'popUp'];
  const told: Surface[] = isAmong(GUIDES, last) ? ['survey', 'offer'] : ['offer', 'survey'];
  return [...asked, ...(view.due ? told : [])].find((surface) =>
    surface === 'offer' ? dueOffer(stage) : waiting[surface],
  );
};

const bringOnNext = (stage: Stage): Stage => {
  const showing = stage.view.isFree && !stage.showing ? nextSurface(stage) : undefined;
  if (!showing) return stage;
  const { sheet, popUp, survey } = stage.waiting;
  return {
    ...stage,
    showing,
    waiting: { ...stage.waiting, [showing]: undefined },
    ...(showing === 'sheet' && { bottomSheetType: sheet }),
    ...(showing === 'popUp' && { modalType: popUp }),
    ...(showing === 'offer' && { modalType: dueOffer(stage) }),
    ...(showing === 'survey' && { surveyDetails: survey }),
  };
};

const freed = (stage: Stage): Stage => ({ ...stage, showing: undefined, last: stage.showing });

const ask = (stage: Stage, asked: Waiting): Stage => {
  const waiting = { ...stage.waiting, ...asked };
  if (stage.showing === 'survey' && asked.survey) waiting.survey = undefined;
  if (stage.showing === 'popUp' && asked.popUp === stage.modalType) waiting.popUp = undefined;
  if (stage.showing === 'sheet' && asked.sheet === stage.bottomSheetType) waiting.sheet = undefined;
  // What the patient has asked for goes before what the app has to say, which comes back later.
  if (asked.popUp || asked.sheet) {
    if (stage.showing === 'survey')
      return { ...freed(stage), waiting: { ...waiting, survey: stage.surveyDetails } };
    if (stage.showing === 'offer') return { ...freed(stage), waiting };
  }
  return { ...stage, waiting };
};

const close = (stage: Stage): Stage => {
  const { showing, modalType, answered } = stage;
  const isAnswer = showing === 'offer' && modalType !== '';
  return { ...freed(stage), answered: isAnswer ? [...answered, modalType] : answered };
};

const see = (stage: Stage, view: View): Stage => {
  const answered = view.aligner === stage.view.aligner ? stage.answered : [];
  const seen = { ...stage, view, answered };
  const waiting = dropsSurvey(dueOffer(seen))
    ? { ...stage.waiting, survey: undefined }
    : stage.waiting;
  // A survey that is still loading would open over the page.
  if (view.isUnderPage && stage.showing === 'survey')
    return { ...freed(seen), waiting: { ...waiting, survey: stage.surveyDetails } };
  const isLeft = !view.isInView && isAmong([...POP_UPS, 'survey'], stage.showing);
  // The rules find an offer again; the next step of what the patient has begun would be lost.
  if (isLeft && stage.showing === 'popUp' && stage.modalType)
    return { ...freed(seen), waiting: { ...waiting, popUp: waiting.popUp ?? stage.modalType } };
  return { ...(isLeft ? freed(seen) : seen), waiting };
};

const follow = (stage: Stage, event: StageEvent): Stage => {
  switch (event.type) {
    case 'ask':
      return ask(stage, event.for);
    case 'close':
      return isAmong(event.surfaces, stage.showing) ? close(stage) : stage;
    case 'see':
      return see(stage, event.view);
  }
};

/** Whatever happens, the next that waits comes on as soon as it may. */
export const stageReducer = (stage: Stage, event: StageEvent): Stage =>
  bringOnNext(follow(stage, event));
