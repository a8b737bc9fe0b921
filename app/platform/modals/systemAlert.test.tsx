import { Alert, Platform } from 'react-native';

import { isAppInFront, onAppStateChange } from '../device/appState';
import { showSystemAlert } from './systemAlert';

jest.mock('../device/appState');
jest.useFakeTimers();

const shown = jest.spyOn(Alert, 'alert').mockReturnValue();
const titles = () => shown.mock.calls.map(([title]) => title);
const onChange = jest.mocked(onAppStateChange).mock.calls[0]?.[0];
const turn = (state: 'active' | 'background') => {
  jest.mocked(isAppInFront).mockReturnValue(state === 'active');
  onChange?.(state);
};
const press = (showing: number) => shown.mock.calls[showing]?.[2]?.[0]?.onPress?.();

test.each([
  ['android', ['Declined'], ['Declined', 'Declined'], ['Declined', 'Declined', 'Switched twice']],
  ['ios', ['Declined', 'Switched twice'], ['Declined', 'Switched twice']],
] as const)('shows each alert on %s, also after the app was away', (system, ...expected) => {
  Platform.OS = system;
  shown.mockClear();
  const read = jest.fn();
  const show = (title: string) =>
    showSystemAlert({ title, buttons: [{ text: 'OK', onPress: () => read(title) }] });

  turn('background');
  show('Declined');
  show('Switched twice');
  expect(titles()).toEqual([]);
  turn('active');
  expect(titles()).toEqual(expected[0]);
  turn('background');
  turn('active');
  expect(titles()).toEqual(expected[1]);

  press(0);
  press(1);
  jest.runAllTimers();
  expect(titles()).toEqual(expected.at(-1));
  press(2);
  expect(read.mock.calls).toEqual([['Declined'], ['Switched twice']]);
});
