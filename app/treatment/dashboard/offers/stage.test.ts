import { emptyStage, stageReducer } from './stage';
import type { Stage, StageEvent } from './stage';

type Asked = Extract<StageEvent, { type: 'ask' }>['for'];

const survey = { id: 1, type: 'NPS_SURVEY' };
const offer = 'start-lumstage';
const popUp = 'time-for-aligner-switch';
const sheet = 'timer';

const run = (stage: Stage, ...events: StageEvent[]) => events.reduce(stageReducer, stage);
const ask = (stage: Stage, asked: Asked) =>
  run(stage, { type: 'ask', for: asked }, { type: 'next' });

/** The patient closes whatever shows, until nothing does. */
const orderFrom = (stage: Stage): string[] => {
  if (!stage.showing) return [];
  const surfaces = [stage.showing];
  const after = run(
    stage,
    { type: 'close', surfaces },
    { type: 'gone', surfaces },
    { type: 'next' },
  );
  return [stage.showing, ...orderFrom(after)];
};

// prettier-ignore
test.each<[name: string, asks: Asked[], order: string[]]>([
  ['a first visit', [{ offer, survey, campaignGuide: true, guide: true }], ['guide', 'campaignGuide', 'survey', 'offer']],
  ['a later visit', [{ survey, offer }], ['offer', 'survey']],
  ['a notification during the guide', [{ guide: true }, { survey }, { popUp }], ['guide', 'popUp', 'survey']],
  ['an offer while the sheet is open', [{ sheet }, { survey }, { offer }], ['sheet', 'offer', 'survey']],
  ['a pop-up that hands over to a sheet', [{ popUp }, { survey }, { sheet }], ['popUp', 'sheet', 'survey']],
  ['an offer during the photo prompt', [{ popUp }, { offer }], ['popUp', 'offer']],
  ['an offer during the survey', [{ survey }, { offer }], ['survey', 'offer']],
  ['a survey that a flow interrupts', [{ survey }, { popUp }], ['popUp', 'survey']],
  ['a survey asked for twice', [{ survey }, { survey }], ['survey']],
  ['an offer that is no longer due', [{ sheet }, { offer }, { offer: undefined }], ['sheet']],
  ['an offer of retainers', [{ guide: true, survey }, { offer: 'retainers-last-aligner-popup' }], ['guide', 'offer']],
])('%s', (_name, asks, order) => {
  expect(orderFrom(asks.reduce(ask, emptyStage))).toEqual(order);
});

test('nothing comes on while a sheet is still sliding out, and the sheet keeps its content', () => {
  const leaving = run(ask(emptyStage, { sheet }), { type: 'close', surfaces: ['sheet'] });
  expect(ask(leaving, { popUp, sheet: 'datePicker' })).toMatchObject({
    showing: 'sheet',
    bottomSheetType: sheet,
  });
});

test('an answered offer comes again only with the next aligner; one that was left does at once', () => {
  const offered = ask(emptyStage, { offer });
  expect(ask(run(offered, { type: 'leave' }), { offer }).showing).toBe('offer');

  const surfaces = ['offer'] as const;
  const answered = run(offered, { type: 'close', surfaces }, { type: 'gone', surfaces });
  expect(ask(answered, { offer }).showing).toBeUndefined();
  expect(ask(run(answered, { type: 'newAligner' }), { offer }).showing).toBe('offer');
});
