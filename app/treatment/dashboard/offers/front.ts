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
export type Front = {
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

export type FrontEvent =
  | { type: 'ask'; for: Waiting }
  | { type: 'close'; surfaces: readonly Surface[] }
  | { type: 'see'; view: View };

export const emptyFront: Front = {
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

const dueOffer = ({ view, answered }: Front) => view.due?.find((due) => !answered.includes(due));

const dropsSurvey = (type?: PopUpType) =>
  offers.some((offer) => offer.type === type && offer.dropsSurvey);

const nextSurface = (front: Front) => {
  const { view, waiting, last } = front;
  const asked: Surface[] = [...GUIDES, 'sheet', 'popUp'];
  const told: Surface[] = isAmong(GUIDES, last) ? ['survey', 'offer'] : ['offer', 'survey'];
  return [...asked, ...(view.due ? told : [])].find((surface) =>
    surface === 'offer' ? dueOffer(front) : waiting[surface],
  );
};

const bringOnNext = (front: Front): Front => {
  const showing = front.view.isFree && !front.showing ? nextSurface(front) : undefined;
  if (!showing) return front;
  const { sheet, popUp, survey } = front.waiting;
  return {
    ...front,
    showing,
    waiting: { ...front.waiting, [showing]: undefined },
    ...(showing === 'sheet' && { bottomSheetType: sheet }),
    ...(showing === 'popUp' && { modalType: popUp }),
    ...(showing === 'offer' && { modalType: dueOffer(front) }),
    ...(showing === 'survey' && { surveyDetails: survey }),
  };
};

const freed = (front: Front): Front => ({ ...front, showing: undefined, last: front.showing });

const ask = (front: Front, asked: Waiting): Front => {
  const waiting = { ...front.waiting, ...asked };
  if (front.showing === 'survey' && asked.survey) waiting.survey = undefined;
  if (front.showing === 'popUp' && asked.popUp === front.modalType) waiting.popUp = undefined;
  if (front.showing === 'sheet' && asked.sheet === front.bottomSheetType) waiting.sheet = undefined;
  // What the patient has asked for goes before what the app has to say, which comes back later.
  if (asked.popUp || asked.sheet) {
    if (front.showing === 'survey')
      return { ...freed(front), waiting: { ...waiting, survey: front.surveyDetails } };
    if (front.showing === 'offer') return { ...freed(front), waiting };
  }
  return { ...front, waiting };
};

const close = (front: Front): Front => {
  const { showing, modalType, answered } = front;
  const isAnswer = showing === 'offer' && modalType !== '';
  return { ...freed(front), answered: isAnswer ? [...answered, modalType] : answered };
};

const see = (front: Front, view: View): Front => {
  const isSameAligner = view.aligner === front.view.aligner;
  const answered = isSameAligner ? front.answered : [];
  const seen = { ...front, view, answered };
  const waiting = dropsSurvey(dueOffer(seen))
    ? { ...front.waiting, survey: undefined }
    : front.waiting;
  // The sheet asks when she put in the next aligner: left open, it would date the one after that.
  const asksForDay = front.showing === 'sheet' && front.bottomSheetType === 'datePicker';
  if (asksForDay && !isSameAligner) return { ...freed(seen), waiting };
  // A survey that is still loading would open over the page.
  if (view.isUnderPage && front.showing === 'survey')
    return { ...freed(seen), waiting: { ...waiting, survey: front.surveyDetails } };
  const isLeft = !view.isInView && isAmong([...POP_UPS, 'survey'], front.showing);
  // The rules find an offer again; the next step of what the patient has begun would be lost.
  if (isLeft && front.showing === 'popUp' && front.modalType)
    return { ...freed(seen), waiting: { ...waiting, popUp: waiting.popUp ?? front.modalType } };
  return { ...(isLeft ? freed(seen) : seen), waiting };
};

const follow = (front: Front, event: FrontEvent): Front => {
  switch (event.type) {
    case 'ask':
      return ask(front, event.for);
    case 'close':
      return isAmong(event.surfaces, front.showing) ? close(front) : front;
    case 'see':
      return see(front, event.view);
  }
};

/** Whatever happens, the next that waits comes on as soon as it may. */
export const frontReducer = (front: Front, event: FrontEvent): Front =>
  bringOnNext(follow(front, event));
