import { getAlignerDetails } from '@/core/records/alignerDetails';

import type { StoreAction } from '../actions';
import * as Types from '../ActionTypes';
import { alignerAcquisitionReducer } from './alignerAcquisition';
import type { AlignerAcquisitionState } from './alignerAcquisition';

const after = (...actions: StoreAction[]) =>
  actions.reduce<AlignerAcquisitionState>(
    alignerAcquisitionReducer,
    alignerAcquisitionReducer(undefined, { type: 'start' }),
  );
const fetched = (data: unknown): StoreAction => ({
  type: Types.LEADS_FETCH_SUCCESS,
  res: { data },
});
const retaken = (imageType: 'front_view' | 'side_view'): StoreAction => ({
  type: Types.LEADS_IMAGE_RETAKE_SUCCESS,
  imageType,
  url: `https://photos/${imageType}`,
  imageKey: imageType,
});

describe('a lead as the app shows it', () => {
  test.each([
    [{}, { bracesConcern: [], teethType: [], countryCode: 'sg', customerServiceName: undefined }],
    [{ invisible_braces_concern: 'Price,Pain' }, { bracesConcern: ['Price', 'Pain'] }],
    [
      { invisible_braces_concern: '', describe_your_teeth: '' },
      { bracesConcern: [''], teethType: [''] },
    ],
    [{ opportunity: { opp_photo_rejection_reason: '' } }, { photoRejectionReason: [] }],
    [
      { opportunity: { opp_photo_rejection_reason: 'a; b;' } },
      { photoRejectionReason: ['a', ' b', ''] },
    ],
    [{ opportunity: { lumcal_appt_date: '   ' } }, { csAppointmentDate: null }],
    [{ opportunity: { lumcal_appt_date: ' 2024-03-05 ' } }, { csAppointmentDate: ' 2024-03-05 ' }],
    [{ opportunity: { appointment: { appt_date: undefined } } }, { appointmentDate: null }],
    [{ opportunity: { appointment: { appt_date: 'soon' } } }, { appointmentDate: null }],
    [{ opportunity: { appointment: { reschedule_appt_slots: [] } } }, { isRescheduled: true }],
  ])('%j', (lead, details) => {
    expect(getAlignerDetails(lead)).toMatchObject(details);
  });

  test('an appointment has a date and time, a rejected photo its mark', () => {
    const { appointmentDate, images } = getAlignerDetails({
      upper_view: 'https://photos/upper',
      picture_upload_3: 'upper-key',
      opportunity: { photo3_rejected: true, appointment: { appt_date: '2024-03-05T06:07:09Z' } },
    });
    expect(appointmentDate?.toISOString()).toBe('2024-03-05T06:07:09.000Z');
    expect(Object.keys(images)).toEqual(['front_view', 'lower_view', 'upper_view', 'side_view']);
    expect(images.upper_view).toEqual({
      id: 3,
      pose: 'upper_view',
      src: 'https://photos/upper',
      imageView: 'Top View',
      imageKey: 'upper-key',
      rejected: true,
    });
    expect(images.side_view).toMatchObject({ src: '', rejected: false });
  });
});

test('a fetched lead is merged in depth, and leaves what is not of the lead', () => {
  const consent = (consent_form_data: object) => fetched({ opportunity: { consent_form_data } });
  const state = after(
    retaken('front_view'),
    { type: Types.CS_OWNER_FETCH_SUCCESS, res: { designee: { username: 'kim' } } },
    { type: Types.OBT_SOURCE_UPDATE, data: { leadSource: 'a', opportunitySource: 'b' } },
    { type: Types.LEADS_FETCH_INIT },
    consent({ patient: { name: 'Mei', date: '2024-03-05' }, parent: { name: 'Lin' } }),
    consent({ patient: { name: 'Mei Tan' } }),
  );
  expect(state).toMatchObject({
    isLoading: false,
    csOwnerName: 'kim',
    leadSource: 'a',
    opportunitySource: 'b',
    pendingOBTImages: { front_view: { key: 'front_view' } },
    consentFormData: { patient: { name: 'Mei Tan', date: '2024-03-05' }, parent: { name: 'Lin' } },
  });
});

test('a failed request drops the lead, but not the photos that wait to be submitted', () => {
  const state = after(fetched({ name: 'Mei' }), retaken('front_view'), retaken('side_view'), {
    type: Types.RESCHEDULE_APPOINTMENT_FAIL,
  });
  expect(state.name).toBe('');
  expect(state.pendingOBTImages).toEqual({
    front_view: { url: 'https://photos/front_view', key: 'front_view' },
    side_view: { url: 'https://photos/side_view', key: 'side_view' },
  });
});

test('a photo of the assessment is laid over the one of its pose', () => {
  const image = { side_view: { src: 'file:///side.jpg', imageKey: 'side' } };
  const action = {
    type: Types.SAVE_OBT_USER_PHOTOS,
    payload: { imageType: 'side_view', image },
  } as const;
  const { images } = after(action);
  expect(images.side_view).toMatchObject({ id: 4, pose: 'side_view', src: 'file:///side.jpg' });
  expect(images.front_view.src).toBe('');
  expect(after(action, { type: Types.CLEAR_OBT_PHOTOS }).images.side_view.src).toBe('');
});
