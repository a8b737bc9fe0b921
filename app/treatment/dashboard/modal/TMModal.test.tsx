import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { logEvent } from '@/core/analytics/analytics';
import { IntercomService } from '@/core/chat/IntercomService';
import { navigateTo } from '@/core/navigation/navigationService';
import type { Treatment } from '@/core/records/Treatment';
import * as CoreApi from '@/core/requests/CoreApi';
import { Storage } from '@/core/storage/Storage';
import { GET_TREATMENT_SUCCESS, GET_USER_DETAILS_SUCCESS } from '@/core/store/ActionTypes';
import { store } from '@/core/store/store';
import { skipClinicReview } from '@/core/treatment/clinicReviewRequests';
import type { PopUpType } from '@/core/treatment/offers';
import { review } from '@/core/treatment/rules/treatmentFixtures';
import dayjs from '@/localization/dayjs';

import { TMModal } from './TMModal';

jest.mock('@/core/logging/developerConsole');
jest.mock('@/core/analytics/analytics');
jest.mock('@/core/navigation/navigationService');
jest.mock('@/core/chat/IntercomService');
jest.mock('@/core/treatment/clinicReviewRequests');
jest.useFakeTimers({ now: new Date(2024, 2, 5, 10) });

const inDays = (days: number) => dayjs().add(days, 'day').toISOString();

/** All that the pop-up sets off, in its order. */
let done: string[] = [];
const noted =
  (name: string) =>
  (...values: unknown[]) =>
    void done.push([name, ...values.map((value) => JSON.stringify(value))].join(' '));

beforeEach(() => {
  done = [];
  jest.mocked(logEvent).mockImplementation((id) => noted(id)());
  jest.mocked(navigateTo).mockImplementation((name) => noted(`open ${name}`)());
  jest.mocked(IntercomService.displayMessenger).mockImplementation(noted('chat'));
  jest.mocked(skipClinicReview).mockImplementation(async () => noted('skip')());
  jest.spyOn(CoreApi, 'getMyTreatment').mockResolvedValue({});
  jest.spyOn(Storage, '_retrieveDataItem').mockResolvedValue(null);
  jest.spyOn(Storage, '_storeDataItem').mockImplementation(async (key, value) => {
    noted(key)(value);
    return true;
  });
});

type Setting = { treatment?: Treatment; countryId?: string; progressType?: 'success' | 'danger' };

const show = (modalType: PopUpType, { treatment, countryId, progressType }: Setting = {}) => {
  const user = { email: 'wira+teeth@example.com', crmCode: 'A&1', countryId };
  act(() => void store.dispatch({ type: GET_USER_DETAILS_SUCCESS, res: { data: user } }));
  act(() => void store.dispatch({ type: GET_TREATMENT_SUCCESS, res: { id: 'one', ...treatment } }));
  render(
    <Provider store={store}>
      <TMModal
        isModalVisible
        modalType={modalType}
        progressType={progressType}
        setModalVisible={noted('visible')}
        followAnswer={(steps) => steps()}
        openSheet={noted('sheet')}
        setIsPhotoResubmission={noted('resubmission')}
        setShouldShowSurvey={noted('survey')}
        takePhotosForLumsmartSwitch={noted('photos')}
        handleRemindMeLaterForPhotoUpload={noted('remind me later')}
        callGetTreatments={noted('reload')}
      />
    </Provider>,
  );
};

const press = (name: string) =>
  act(async () => fireEvent.press(screen.getByRole(/button/, { name })));

const withoutChat = { countryId: 'ID' };
const lateBefore = (status: string, start_date: string): Setting => ({
  progressType: 'danger',
  treatment: {
    aligner_in_effect: 7,
    clubbed_set_aligner_count: 8,
    off_boarding_info: { status },
    upcoming_treatment: { treatment_status: 'PENDING', start_date },
  },
});

test.each<[Setting, boolean]>([
  [{ progressType: 'success' }, false],
  [{ progressType: 'danger' }, true],
  [lateBefore('CONTINUED_AS_REFINEMENT_AOC', inDays(0)), false],
  [lateBefore('CONTINUED_AS_REFINEMENT_AOC', inDays(-1)), true],
  [lateBefore('REFINEMENT_AOC_REQUIRED', inDays(0)), true],
])('with %j, somebody can have switched already: %s', (setting, isOffered) => {
  show('time-for-aligner-switch', setting);
  expect(screen.queryByText('I’ve already switched') !== null).toBe(isOffered);
});

test.each<PopUpType>([
  'upload-picture-success-message',
  'lumsmart-photo-upload-success',
  'refinement-additional-oc-initiated-reminder',
  'start-lumstage',
])('%s speaks of the chat only to those who have one', (type) => {
  show(type);
  expect(screen.queryAllByText(/chat/i)).not.toEqual([]);
  show(type, withoutChat);
  expect(screen.queryAllByText(/chat/i)).toEqual([]);
});

const uploaded = 'last_aligner_photo_upload_success';

test.each<[PopUpType, button: string, Setting, string[]]>([
  ['upload-picture-success-message', 'Continue', {}, [`${uploaded} true`]],
  [
    'take-picture-for-clinic-review',
    'Take a picture now',
    {},
    ['clinic_review_picture_upload_popup true', 'open DentistReview'],
  ],
  [
    'take-picture-for-clinic-review',
    'Remind me later',
    {},
    ['clinic_review_picture_upload_popup true', 'skip', 'reload {"isUnnoticed":true}'],
  ],
  [
    'lumstage-review',
    'Remind me later',
    {},
    ['lumstage_review_popup true', 'sheet "timer"', 'skip', 'reload {"isUnnoticed":true}'],
  ],
  ['clinic-review-initial-reminder', 'Got it!', {}, ['clinic_review_initial_reminder true']],
  [
    'start-lumstage',
    'No - chat with us',
    {},
    ['start_lumstage_popup true', 'chat_with_cc_clicked', 'chat'],
  ],
  ['start-lumstage', 'Close', withoutChat, ['start_lumstage_popup true', 'chat_with_cc_clicked']],
  ['upload-picture-lumsmart-stream2', 'Take photo now', {}, ['photos']],
  ['upload-picture-lumsmart-stream2', 'I’ve already switched', {}, ['sheet "datePicker"']],
  [
    'lumsmart-reupload-photos',
    'Reupload photo',
    {},
    ['resubmission true', 'lumSmart_s2_resubmit_photos_initiated', 'open LumSmartPhotoSummary'],
  ],
  [
    'retainers-last-aligner-popup',
    'Close',
    {},
    [
      'show_retainers_last_aligner_popup "seen"',
      `${uploaded} false`,
      'last_aligner_photo_upload_via_myprogress "via_myprogress_popup_shown"',
      'retainers_pop_up_closed',
    ],
  ],
])('%s: "%s" hides it, and then does its steps in order', async (type, button, setting, steps) => {
  show(type, setting);
  done = [];
  await press(button);
  expect(done).toEqual(['visible false', ...steps]);
});

test.each<[PopUpType, string[]]>([
  ['upload-picture-success-message', [`${uploaded} true`]],
  ['clinic-review-initial-reminder', ['clinic_review_initial_reminder true']],
  ['upload-picture-after-switch-aligner', ['remind me later']],
  ['time-for-aligner-switch', []],
  ['take-picture-for-clinic-review', []],
])(
  'Back hides %s: news counts as read, a photo can wait, and a question stays unanswered',
  (type, steps) => {
    show(type);
    fireEvent(screen.getByRole('header'), 'requestClose');
    expect(done).toEqual(['visible false', ...steps]);
  },
);

test.each<[PopUpType, string[]]>([
  ['time-for-aligner-switch', ['visible false']],
  ['take-picture-for-clinic-review', []],
])('a tap beside %s: %j', (type, steps) => {
  show(type);
  fireEvent.press(screen.getByTestId('modal-backdrop'));
  expect(done).toEqual(steps);
});

test('a skipped review hands on the treatment that came with the reply', async () => {
  jest.mocked(skipClinicReview).mockResolvedValue({ data: { id: 'two' } });
  show('take-picture-for-clinic-review');
  await press('Remind me later');
  expect(done.at(-1)).toBe('reload {"updatedTreatment":{"id":"two"}}');
});

test.each([
  [review('REVIEW_SUBMITTED'), {}, /^reload/],
  [review('POST_SET_REVIEW_PENDING', true), {}, /^reload/],
  [review('POST_SET_REVIEW_PENDING'), undefined, /^clinic_review_picture_upload_popup/],
])(
  'a review whose photos the clinic has, or may have, is not skipped: %j, %j, then %s',
  async (treatment, answer, last) => {
    jest.mocked(CoreApi.getMyTreatment).mockResolvedValue(answer);
    show('take-picture-for-clinic-review', { treatment });
    await press('Remind me later');
    expect(done.at(-1)).toMatch(last);
    expect(done).not.toContain('skip');
  },
);

test('the offer of retainers opens their page, which learns who is asking', async () => {
  show('retainers-photo-upload-for-review');
  await press('Learn more');
  expect(done).toEqual([
    'retainers_pop_up_viewed',
    'visible false',
    'hide_retainers_photo_upload_for_review true',
    'retainers_pop_up_cta_clicked',
    'survey false',
  ]);
  expect(store.getState().auth.blog_webview).toMatchObject({
    visible: true,
    toWebsite: 'retainer',
    url: expect.stringMatching(
      /&utm_campaign=Submit5Photos&myemail=wira%2Bteeth%40example.com&a_id=A%261$/,
    ),
  });
});
