import { SAVE_TREATMENT } from '@/core/store/ActionTypes';
import { store } from '@/core/store/store';
import { currentTreatment, loadTreatment, noTreatment } from '@/core/treatment/keeper';
import { treatmentImageUpload } from '@/core/treatment/treatmentImageUpload';
import { readBytes } from '@/platform/files/files';
import { showSystemAlert } from '@/platform/modals/systemAlert';

import { dateOnly } from '../../../backend/clock';
import { appWithBackend, personNamed } from '../../../backend/testApp';
import { sceneNames, setScene, streamNames } from '../../../backend/treatmentScenes';
import { currentCourse } from '../../../backend/treatments';
import { requestSwitch } from './requestSwitch';

jest.mock('@/core/logging/developerConsole');
jest.mock('@/platform/modals/systemAlert', () => ({ showSystemAlert: jest.fn() }));
jest.mock('@/platform/files/files', () => ({ readBytes: jest.fn() }));

appWithBackend('wira');
beforeAll(() => jest.mocked(readBytes).mockResolvedValue(new Uint8Array([0xff, 0xd8, 0xff, 1])));

const wira = () => personNamed('wira');
const treatment = () => currentCourse(wira()).treatment;

const ways = {
  /** By the card, its pop-ups and the photo journal. */
  now: {},
  /** "I've already switched". */
  get dated() {
    return { switch_date: dateOnly(0) };
  },
  firstLumstage: { isFirstLumstage: true },
};
type Way = keyof typeof ways;

/** Of what the screen knows, only which aligner it means can count: the rest may be days old. */
const tryTo = async (way: Way) => {
  const { id, aligner_in_effect } = treatment();
  const { was } = await requestSwitch({ ...ways[way], treatment: { id, aligner_in_effect } });
  const hasMoved = treatment().aligner_in_effect !== aligner_in_effect;
  expect([way, was]).toEqual([way, hasMoved ? 'made' : 'refused']);
  expect(showSystemAlert).toHaveBeenCalledTimes(hasMoved ? 0 : 1);
  jest.mocked(showSystemAlert).mockClear();
  return hasMoved;
};

const waysOpenIn = async (scene: string, stream?: string) => {
  const open: Way[] = [];
  for (const way of ['now', 'dated', 'firstLumstage'] as const) {
    setScene(wira(), scene, stream);
    if (await tryTo(way)) open.push(way);
  }
  return open.join(', ');
};

/** Where the next aligner may be put in before any LumSmart photo was sent; nowhere else. */
const open: Record<string, [plain: string, stream1: string, stream2: string]> = {
  'switch due': ['now, dated', '', 'dated'],
  'switch overdue': ['now, dated', '', 'dated'],
  'switch to the last aligner due': ['now, dated', '', 'dated'],
  'LumStages to start': ['firstLumstage', 'firstLumstage', 'firstLumstage'],
  'LumStage switch allowed': ['now, dated', 'now, dated', 'dated'],
  'additional aligners arrived': ['now, dated', 'now, dated', 'now, dated'],
};

test.each(sceneNames)(
  'with "%s" only the switches that its card offers are made',
  async (scene) => {
    const found = [];
    for (const stream of streamNames) found.push(await waysOpenIn(scene, stream));
    expect(found).toEqual(open[scene] ?? ['', '', '']);
  },
);

const sendPhotos = () =>
  treatmentImageUpload(
    { img_src: 'SWITCH', skip: false, labels: ['FRONT', 'LEFT', 'RIGHT'] },
    { 'front.jpeg': 'file:///a', 'left.jpeg': 'file:///b', 'right.jpeg': 'file:///c' },
    treatment().id,
  );

test.each([
  ['LumSmart 1', null, true],
  ['LumSmart 2', null, false],
  ['LumSmart 2', 'CONTINUE_IN_CURRENT_ALIGNER', false],
  ['LumSmart 2', 'MOVE_TO_NEXT_ALIGNER', true],
])('in %s, with photos and the verdict %s, a switch is made: %s', async (...given) => {
  const [stream, last_instruction, isMade] = given;
  setScene(wira(), 'switch due', stream);
  await sendPhotos();
  if (last_instruction)
    Object.assign(treatment().photo_upload_specifications[0] ?? {}, {
      last_submission_status: 'COMPLETED',
      last_instruction,
    });
  expect(await tryTo('now')).toBe(isMade);
});

test('of two that are asked for at once, one is made, and the other has nothing left to do', async () => {
  setScene(wira(), 'switch overdue');
  const { id, aligner_in_effect } = treatment();
  const wanted = { treatment: { id, aligner_in_effect }, switch_date: dateOnly(-3) };
  const outcomes = await Promise.all([requestSwitch(wanted), requestSwitch(wanted)]);
  expect(outcomes.map(({ was }) => was)).toEqual(['made', 'made before']);
  expect(treatment().aligner_in_effect).toBe(6);
});

test('a server that still tells of the aligner before does not have the patient switch again', async () => {
  setScene(wira(), 'switch due');
  const before = (await loadTreatment()) ?? noTreatment;
  const reload = async () => {
    store.dispatch({ type: SAVE_TREATMENT, payload: before });
    return before;
  };
  expect(await requestSwitch({ treatment: before, reload })).toMatchObject({ was: 'made' });
  expect(before.aligner_in_effect).not.toBe(treatment().aligner_in_effect);
  expect(currentTreatment().aligner_in_effect).toBe(treatment().aligner_in_effect);
});
