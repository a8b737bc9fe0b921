import type { Treatment } from '@/core/records/Treatment';

import { handleNavigationBasedOnTreatmentStatus } from './statusNavigation';

const estimate = { from: '2025-04-01', to: '2025-04-08' };
const ordered = { aligner_ordered_date: '2025-03-01' };

// prettier-ignore
test.each<[Treatment, unknown[][]]>([
  [{ treatment_status: 'INITIATED', ...ordered }, [['StatusScreen', { type: 'INITIATED', isEstimationAvailable: false, deliveryDate: '2025-03-01' }]]],
  [{ treatment_status: 'ALIGNERS_ORDERED', ...ordered, estimated_delivery_date: estimate }, [['StatusScreen', { type: 'ALIGNERS_ORDERED', isEstimationAvailable: true, deliveryDate: estimate }]]],
  [{ treatment_status: 'PENDING' }, [['StatusScreen', { type: 'TREATMENT_ONBOARDING' }]]],
  [{ treatment_status: 'INPROGRESS' }, []],
  [{ treatment_status: 'COMPLETED' }, [['TMMyProgress', { notificationType: null }]]],
  [{ treatment_status: 'COMPLETED', is_app_off_boarding_pending: true }, []],
  [{ treatment_status: 'COMPLETED', upcoming_treatment: {} }, []],
])('where the dashboard leads with %j', (treatment, moves) => {
  const navigate = jest.fn();
  handleNavigationBasedOnTreatmentStatus(treatment, { navigate, goBack: jest.fn() });
  expect(navigate.mock.calls).toEqual(moves);
});
