import { fireEvent, render, screen } from '@testing-library/react-native';

import { IntercomService } from '@/core/chat/IntercomService';
import { navigateTo } from '@/core/navigation/navigationService';
import type { Treatment } from '@/core/records/Treatment';
import type { StatusName } from '@/core/treatment/rules/statusNames';

import { ClearJourneyStatus } from './ClearJourneyStatus';

jest.mock('@/core/navigation/navigationService');

const show = (statusName: StatusName, upcoming_treatment: Treatment = {}, isChatRemoved = false) =>
  render(
    <ClearJourneyStatus
      statusName={statusName}
      treatment={{ upcoming_treatment }}
      isChatRemoved={isChatRemoved}
    />,
  );

const ordered = { aligner_ordered_date: '2024-05-01' };
const estimate = { from: '2024-06-01', to: '2024-06-08' };

test.each<[StatusName, Treatment, unknown[]]>([
  ['clinic_review_resume_photo_upload', {}, ['DentistReview']],
  ['refinement_refinement_initiated', {}, ['StatusScreen', { type: 'REFINEMENTS_NEEDED' }]],
  [
    'multiple_aftersales_aligners_ordered',
    ordered,
    [
      'StatusScreen',
      {
        type: 'MULTIPLE_AFTERSALES_ALIGNERS_ORDERED',
        isEstimationAvailable: false,
        deliveryDate: '2024-05-01',
      },
    ],
  ],
  [
    'refinement_and_adoc_aligner_ordered',
    { ...ordered, estimated_delivery_date: estimate },
    [
      'StatusScreen',
      {
        type: 'REFINEMENT_AND_ADDITIONAL_OC_BEING_MADE',
        isEstimationAvailable: true,
        deliveryDate: estimate,
      },
    ],
  ],
  [
    'refinement_refinement_waiting_tpv_approval',
    { treatment_plan: { treatment_plan: 'plan.mp4' }, cc_reviewed_case_limitation: 'Crowding' },
    [
      'TMRefinementPlan',
      {
        treatmentPlan: { treatment_plan: 'plan.mp4', cc_reviewed_case_limitation: 'Crowding' },
      },
    ],
  ],
])('%s leads on', (statusName, upcoming, destination) => {
  show(statusName, upcoming);
  fireEvent.press(screen.getByRole('button'));
  expect(navigateTo).toHaveBeenLastCalledWith(...destination);
});

test('the chat is offered only to those who have it', () => {
  const chat = jest.spyOn(IntercomService, 'displayMessenger').mockImplementation();
  show('refinement_additional_oc_initiated', {}, true);
  fireEvent.press(screen.getByText(/more lumstage aligners for you\.$/));
  expect(chat).not.toHaveBeenCalled();

  show('refinement_additional_oc_initiated');
  fireEvent.press(screen.getByText('start chat to know more!'));
  expect(chat).toHaveBeenCalledTimes(1);
});

test.each(['refinement_refinement_pending', 'multiple_aftersales_pending'] as const)(
  '%s has no row',
  (statusName) => expect(show(statusName).toJSON()).toBeNull(),
);
