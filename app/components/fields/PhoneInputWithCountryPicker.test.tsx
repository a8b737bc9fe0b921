import { fireEvent, render, screen } from '@testing-library/react-native';
import { useDeferredValue, useState } from 'react';

import { loadNumberingPlans } from '@/core/validation/phoneNumber';

import { PhoneInputWithCountryPicker } from './PhoneInputWithCountryPicker';

// Otherwise the test would wait for its first compilation.
beforeAll(() => import('./countryPicker/CountryPicker'));

test('a country is searched and chosen, and gives its code and calling codes', async () => {
  const onSelect = jest.fn();
  render(<PhoneInputWithCountryPicker countryCode="TH" phoneCode="+66" onSelect={onSelect} />);
  fireEvent.press(screen.getByRole('button', { name: 'Country TH +66' }));
  fireEvent.changeText(await screen.findByPlaceholderText('Search'), 'singapore');
  fireEvent.press(screen.getByRole('radio', { name: 'Singapore +65' }));
  expect(onSelect).toHaveBeenCalledWith({ cca2: 'SG', callingCode: ['65'] });
  expect(screen.queryByPlaceholderText('Search')).toBeNull();
});

const Form = (first: { countryCode: string; phoneCode: string; mobileNumber?: string }) => {
  const [phone, setPhone] = useState(first);
  // A modal draws one drawing late.
  const drawn = useDeferredValue(phone);
  return (
    <PhoneInputWithCountryPicker
      {...drawn}
      onSelect={({ cca2, callingCode }) =>
        setPhone({ ...phone, countryCode: cca2, phoneCode: `+${callingCode[0]}` })
      }
      onChangeMobile={(mobileNumber) => setPhone({ ...phone, mobileNumber })}
    />
  );
};

const choose = async (country: string, code: string) => {
  fireEvent.press(screen.getByRole('button', { name: /^Country/ }));
  fireEvent.changeText(await screen.findByPlaceholderText('Search'), country);
  fireEvent.press(screen.getByRole('radio', { name: `${country} ${code}` }));
};

test('a number that came before its country loses the calling code once that is chosen', async () => {
  render(<Form countryCode="SG" phoneCode="+65" mobileNumber="+84 912 345 678" />);
  await choose('Vietnam', '+84');
  screen.getByDisplayValue('912345678');
});

test('a number that began like one with the calling code is whole again in its own country', async () => {
  await loadNumberingPlans();
  render(<Form countryCode="JP" phoneCode="+81" />);
  const field = screen.getByPlaceholderText('Phone');
  fireEvent.changeText(field, '81234567890');
  fireEvent(field, 'blur');
  screen.getByDisplayValue('234567890');
  await choose('Indonesia', '+62');
  screen.getByDisplayValue('81234567890');
});

test.each([
  ['+65 (8123) 45-67', '81234567'],
  ['0065 8123 4567', '81234567'],
  ['6512 3456', '65123456'],
  ['65 8123 4567', '81234567'],
  ['＋６５　８１２３ー４５６７', '81234567'],
  ['8123 45x7', '8123 45x7'],
])('"%s" is taken as "%s"', async (written, number) => {
  await loadNumberingPlans();
  const onChangeMobile = jest.fn();
  render(
    <PhoneInputWithCountryPicker
      countryCode="SG"
      phoneCode="+65"
      onChangeMobile={onChangeMobile}
    />,
  );
  fireEvent.changeText(screen.getByPlaceholderText('Phone'), written);
  expect(onChangeMobile).toHaveBeenCalledWith(number);
});

test('of two errors the one of the whole row is said', () => {
  const { rerender } = render(<PhoneInputWithCountryPicker mobileError="Too short" />);
  screen.getByText('Too short');
  rerender(<PhoneInputWithCountryPicker mobileError="Too short" errorMessage="Unknown" />);
  screen.getByText('Unknown');
  expect(screen.queryByText('Too short')).toBeNull();
});

test('the read-only number tells its owner of a press and opens nothing', () => {
  const handleDisabledClick = jest.fn();
  render(
    <PhoneInputWithCountryPicker
      isEditable={false}
      countryCode="SG"
      phoneCode="+65"
      mobileNumber="91234567"
      handleDisabledClick={handleDisabledClick}
    />,
  );
  fireEvent.press(screen.getByText('91234567'));
  expect(handleDisabledClick).toHaveBeenCalledTimes(1);
  expect(screen.queryByPlaceholderText('Search')).toBeNull();
});
