import { fireEvent, render, screen } from '@testing-library/react-native';

import { CheckInCard } from './CheckInCard';

const show = (consentFormData?: { patient: { name: string } }) => {
  const onButtonClick = jest.fn();
  render(
    <CheckInCard
      appointmentDate={new Date(2025, 2, 3, 14, 5)}
      clinicName="Smile Studio"
      clinicAddress="290 Orchard Road"
      didCheckIn
      isConsentFormRequired
      missedToCheckIn={false}
      disabled={false}
      handleCheckIn={jest.fn()}
      {...{ consentFormData, onButtonClick }}
    />,
  );
  return onButtonClick;
};

test('where a consent form is needed, the button opens it to be filled in', () => {
  const onButtonClick = show();
  for (const text of ['02:05 PM', '03 Mar, Mon', 'Checked in']) screen.getByText(text);
  expect(screen.queryByText(/\.pdf|Orchard/)).toBeNull();
  fireEvent.press(screen.getByRole('button', { name: 'View consent form' }));
  expect(onButtonClick.mock.calls).toEqual([[]]);
});

test('a form that was sent is there to be viewed', () => {
  const onButtonClick = show({ patient: { name: 'Nadia Ong' } });
  fireEvent.press(screen.getByText('nadia ong_consent form.pdf'));
  expect(onButtonClick.mock.calls).toEqual([['view']]);
});
