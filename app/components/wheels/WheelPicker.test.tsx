import { fireEvent, render, screen } from '@testing-library/react-native';

import { WheelPicker } from './WheelPicker';

const at = (pageY: number) => ({ nativeEvent: { pageY, locationY: pageY } });

test.each([
  ['responderRelease', [[1]]],
  // The page around has begun to scroll.
  ['responderTerminate', []],
])('a drag that ends with %s picks %j', (end, picks) => {
  const onItemSelected = jest.fn();
  render(
    <WheelPicker
      data={[7, 8, 9]}
      selectedItem={0}
      onItemSelected={onItemSelected}
      accessibilityLabel="Hours"
    />,
  );
  const wheel = screen.getByRole('adjustable');
  jest.spyOn(performance, 'now').mockReturnValue(0);
  fireEvent(wheel, 'responderGrant', at(100));
  fireEvent(wheel, 'responderMove', at(65));
  fireEvent(wheel, end, at(65));
  expect(onItemSelected.mock.calls).toEqual(picks);
});
