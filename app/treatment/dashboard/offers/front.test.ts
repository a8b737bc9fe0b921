import { emptyFront, frontReducer } from './front';
import type { Front, FrontEvent, View } from './front';

type Asked = Extract<FrontEvent, { type: 'ask' }>['for'] & { offer?: NonNullable<View['due']>[0] };

const survey = { id: 1, type: 'NPS_SURVEY' };
const offer = 'start-lumstage';
const popUp = 'time-for-aligner-switch';
const sheet = 'timer';

const run = (front: Front, ...events: FrontEvent[]) => events.reduce(frontReducer, front);
const see = (view: Partial<View>): FrontEvent => ({
  type: 'see',
  view: { isInView: true, isUnderPage: false, isFree: true, due: [], aligner: '5', ...view },
});
const closeAll: FrontEvent = {
  type: 'close',
  surfaces: ['guide', 'campaignGuide', 'sheet', 'popUp', 'offer', 'survey'],
};

/** What was asked for at once, then what the rules add: it all shows in turn, as the patient closes it. */
const orderOf = (asks: Asked[]): string[] => {
  let front = emptyFront;
  const due = asks.flatMap((asked) => asked.offer ?? []);
  for (const { offer: _offer, ...asked } of asks) {
    front = run(front, { type: 'ask', for: asked }, see({ due }));
  }
  const order: string[] = [];
  while (front.showing) {
    order.push(front.showing);
    // It slides out first, and is not to change meanwhile.
    const leaving = run(front, see({ isFree: false, due }), closeAll);
    expect(leaving).toMatchObject({ showing: undefined, modalType: front.modalType });
    front = run(leaving, see({ due }));
  }
  return order;
};

// prettier-ignore
test.each<[name: string, asks: Asked[], order: string[]]>([
  ['a first visit', [{ offer, survey, campaignGuide: true, guide: true }], ['guide', 'campaignGuide', 'survey', 'offer']],
  ['a later visit', [{ survey, offer }], ['offer', 'survey']],
  ['a notification during the guide', [{ guide: true }, { survey }, { popUp }], ['guide', 'popUp', 'survey']],
  ['an offer while the sheet is open', [{ sheet }, { survey }, { offer }], ['sheet', 'offer', 'survey']],
  ['a pop-up that hands over to a sheet', [{ popUp }, { survey }, { sheet }], ['popUp', 'sheet', 'survey']],
  ['an offer during the photo prompt', [{ popUp }, { offer }], ['popUp', 'offer']],
  ['a survey that a flow interrupts', [{ survey }, { popUp }], ['popUp', 'survey']],
  ['an offer that a flow interrupts', [{ offer }, { popUp }], ['popUp', 'offer']],
  ['a survey asked for twice', [{ survey }, { survey }], ['survey']],
  ['a sheet asked for again after a failure', [{ sheet }, { sheet }], ['sheet']],
  ['a pop-up asked for twice', [{ popUp }, { popUp }], ['popUp']],
  ['an offer of retainers', [{ guide: true, survey }, { offer: 'retainers-last-aligner-popup' }], ['guide', 'offer']],
])('%s', (_name, asks, order) => {
  expect(orderOf(asks)).toEqual(order);
});

test('nothing comes over the chat, and only what was asked for while a pressed button is at work', () => {
  const asked: FrontEvent = { type: 'ask', for: { sheet, survey } };
  const inChat = run(emptyFront, see({ isFree: false, due: [offer] }), asked);
  expect(inChat.showing).toBeUndefined();

  const atWork = run(inChat, see({ due: undefined }));
  expect(atWork.showing).toBe('sheet');
  expect(run(atWork, closeAll).showing).toBeUndefined();
  expect(run(atWork, closeAll, see({ due: [offer] })).showing).toBe('offer');
});

test('a survey that is still loading does not open over the chat, and comes back after it', () => {
  const loading = run(emptyFront, see({}), { type: 'ask', for: { survey } });
  const inChat = run(loading, see({ isUnderPage: true, isFree: false }));
  expect([loading.showing, inChat.showing]).toEqual(['survey', undefined]);
  expect(run(inChat, see({}))).toMatchObject({ showing: 'survey', surveyDetails: survey });
});

test('the sheet that asks for the day of a switch goes with its aligner', () => {
  const asked = run(emptyFront, see({}), { type: 'ask', for: { sheet: 'datePicker' } });
  expect(run(asked, see({})).showing).toBe('sheet');
  expect(run(asked, see({ aligner: '6' })).showing).toBeUndefined();
});

test('the next step of what she has begun waits while she is elsewhere', () => {
  const asked = run(emptyFront, see({}), { type: 'ask', for: { popUp } });
  const left = run(asked, see({ isInView: false, isFree: false }));
  expect([asked.showing, left.showing]).toEqual(['popUp', undefined]);
  const back = run(left, see({}));
  expect(back).toMatchObject({ showing: 'popUp', modalType: popUp });
  expect(run(back, closeAll, see({})).showing).toBeUndefined();
});

test('an answered offer comes again only with the next aligner; one that was left does at once', () => {
  const due = [offer] as const;
  const offered = run(emptyFront, see({ due }));
  const left = run(offered, see({ isInView: false, isFree: false }));
  expect(left.showing).toBeUndefined();
  expect(run(left, see({ due })).showing).toBe('offer');

  const answered = run(offered, closeAll, see({ due }));
  expect(answered.showing).toBeUndefined();
  expect(run(answered, see({ due, aligner: '6' })).showing).toBe('offer');
});
