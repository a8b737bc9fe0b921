import { render, screen } from '@testing-library/react-native';

import { AddressInput } from './AddressInput';

test('an address fits whole, also where the phone fills in the town with the street', () => {
  const address =
    'Unit 12A-3, Menara Damansara, 25 Jalan SS 21/37, Damansara Utama, 47400 Petaling Jaya';
  render(
    <AddressInput
      countryCode="MY"
      fields={['address']}
      details={{ address: '' }}
      errors={{}}
      onChangeText={() => {}}
      onInputBlur={() => {}}
    />,
  );
  expect(screen.getByLabelText('Address').props.maxLength).toBeGreaterThan(address.length);
});
