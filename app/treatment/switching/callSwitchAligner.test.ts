import { logEvent } from '@/core/analytics/analytics';
import { events } from '@/core/analytics/events';
import type { Treatment } from '@/core/records/Treatment';
import { getMyTreatment } from '@/core/requests/CoreApi';
import { askFailedAgain } from '@/core/requests/failedLoads';
import { Storage } from '@/core/storage/Storage';
import { SAVE_TREATMENT } from '@/core/store/ActionTypes';
import { store } from '@/core/store/store';
import {
  last,
  lumstagesReleased,
  march,
  review,
  stream1,
  treatmentWith,
  verdict,
} from '@/core/treatment/rules/treatmentFixtures';
import { fetchPhotoUploadDetails, switchAligner } from '@/core/treatment/treatmentRequests';
import { showSystemAlert } from '@/platform/modals/systemAlert';

import { callSwitchAligner } from './callSwitchAligner';

jest.mock('@/core/logging/developerConsole');
jest.mock('@/core/analytics/analytics');
jest.mock('@/core/notifications/NotificationFacade');
jest.mock('@/core/requests/CoreApi');
jest.mock('@/core/treatment/treatmentRequests');
jest.mock('@/platform/modals/systemAlert', () => ({ showSystemAlert: jest.fn() }));
jest.useFakeTimers({ now: march(15).toDate() });

const RETAINERS = 'show_retainers_last_aligner_popup';

beforeEach(async () => {
  jest.runOnlyPendingTimers();
  jest.mocked(showSystemAlert).mockClear();
  await Storage._clearDataItem(RETAINERS);
  await Storage.clearOpenChange('', 'switch');
});

const shownToast = () => {
  const { visible = false, content } = store.getState().utility.customToast ?? {};
  return visible && content;
};

const lastButOne = { aligner_in_effect: 19 };
const allowed = verdict('MOVE_TO_NEXT_ALIGNER');

test.each<[name: string, parts: Treatment[], toast: string | false, retainers: string | null]>([
  ['a plain switch onto the last aligner', [lastButOne], false, null],
  ['one in stream 1', [lastButOne, stream1], false, 'to_show'],
  ['one in stream 2', [lastButOne, allowed], 'Hurray! You are on set 20/20', 'to_show'],
  ['an earlier one in stream 2', [allowed], 'Hurray! You are on set 9/20', null],
  [
    'the switch into the LumStages',
    [last, lumstagesReleased, review('LUMSTAGE_REQUIRED')],
    'Hurray! You are on lumstage 1',
    null,
  ],
])('after %s, also where the reload after it fails', async (_name, parts, toast, retainers) => {
  const treatment = treatmentWith(...parts);
  const data = { ...treatment, aligner_in_effect: (treatment.aligner_in_effect ?? 0) + 1 };
  jest.mocked(switchAligner).mockResolvedValue({ data });
  jest.mocked(fetchPhotoUploadDetails).mockResolvedValue(3);

  const reload = jest.fn().mockResolvedValueOnce(treatment);
  expect(
    await callSwitchAligner({
      treatment,
      overdueDays: 0,
      isFirstLumstage: parts.includes(last),
      isInFront: () => true,
      reload,
    }),
  ).toMatchObject({ was: 'made' });

  expect(shownToast()).toBe(toast);
  expect(await Storage._retrieveDataItem(RETAINERS)).toBe(retainers);
});

const ninth = treatmentWith({ aligner_in_effect: 9 });
const switchWith = (
  reply: Awaited<ReturnType<typeof switchAligner>>,
  reloaded: Treatment | undefined,
  isInFront = true,
) => {
  jest.mocked(switchAligner).mockResolvedValue(reply);
  jest.mocked(getMyTreatment).mockResolvedValue(reloaded ?? { error: true });
  const treatment = treatmentWith();
  const reload = jest.fn().mockResolvedValue(reloaded).mockResolvedValueOnce(treatment);
  return callSwitchAligner({ treatment, overdueDays: 0, isInFront: () => isInFront, reload });
};

test.each([
  ['a refusal of the second, where the browser has sent it twice', 400, ninth, true],
  ['a time-out of a switch that was made', 408, ninth, true],
  ['too many requests, and the switch was made', 429, ninth, true],
  ['too many requests, and none was made', 429, treatmentWith(), false],
  ['a lost answer to a switch that was made', undefined, ninth, true],
])('%s', async (_, statusCode, reloaded, isMade) => {
  const { was } = await switchWith({ error: true, statusCode }, reloaded);
  expect(was).toBe(isMade ? 'made' : 'left open');
  expect(showSystemAlert).toHaveBeenCalledTimes(isMade ? 0 : 1);
});

test('a switch of an earlier day is counted in whole days since', async () => {
  const treatment = treatmentWith({ next_aligner_date: march(10).toISOString() });
  jest.mocked(switchAligner).mockResolvedValue({ data: ninth });
  const reload = jest.fn().mockResolvedValue(treatment);
  const switch_date = '2025-03-12';
  await callSwitchAligner({
    treatment,
    switch_date,
    overdueDays: 0,
    isInFront: () => true,
    reload,
  });
  await jest.advanceTimersByTimeAsync(0);
  expect(logEvent).toHaveBeenCalledWith(
    events.aligner_switched_offline_done.id,
    expect.objectContaining({ date_selected: switch_date, offline_update_delay: 3 }),
  );
});

test('a switch that was accepted without a word counts; whoever has stepped back hears of it', async () => {
  expect(await switchWith({}, undefined, false)).toMatchObject({ was: 'made' });
  expect(shownToast()).toBe('Hurray! You are on set 9/20');
});

test('where neither the answer nor the treatment came, she is told once it is known', async () => {
  expect(await switchWith({ error: true }, undefined)).toEqual({ was: 'left open' });
  expect(showSystemAlert).toHaveBeenCalledTimes(1);
  await jest.advanceTimersByTimeAsync(0);
  expect(shownToast()).toBe(false);
  jest.mocked(getMyTreatment).mockResolvedValue(ninth);
  store.dispatch({ type: SAVE_TREATMENT, payload: ninth });
  askFailedAgain();
  await jest.advanceTimersByTimeAsync(0);
  expect(shownToast()).toBe('Hurray! You are on set 9/20');
});
