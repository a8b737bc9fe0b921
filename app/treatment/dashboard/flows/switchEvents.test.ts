import { logEvent } from '@/core/analytics/analytics';
import { stream2, treatmentWith } from '@/core/treatment/rules/treatmentFixtures';
import dayjs from '@/localization/dayjs';

import { logLumSmartSwitchDay } from './switchEvents';

jest.mock('@/core/analytics/analytics');

test('the day of a switch is told as the patient has it, also in the morning', () => {
  const morning = dayjs('2024-03-04T23:30:00Z').utcOffset(8 * 60);
  logLumSmartSwitchDay(treatmentWith(stream2()), morning);
  expect(logEvent).toHaveBeenCalledWith(
    'lumSmart_s2_aligner_switched_offline_done',
    expect.objectContaining({ date_selected: 'Tue Mar 05 2024 07:30:00 GMT+0800' }),
  );
});
