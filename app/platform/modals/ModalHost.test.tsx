import {
  createNavigationContainerRef,
  NavigationContainer,
  useRoute,
} from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Component, useState } from 'react';
import type { ReactNode } from 'react';
import { TextInput as PhoneInput, Text } from 'react-native';

import { TextInput } from '../input/TextInput';
import { DOUBLE_TAP } from '../screen/onceSeen';
import { AboveModals, Modal } from './Modal';
import { ModalHost } from './ModalHost';
import { topModal } from './topModal';

const withHost = { wrapper: ModalHost };
const withinReach = () => screen.queryAllByRole('text').map(({ props }) => props.children);

afterEach(() => jest.restoreAllMocks());

test('the latest of the highest level is within reach and hears Back; a toast shows over all', () => {
  const levels = { update: 'blocking', alert: 'alert', dialog: 'screen', sheet: 'screen' } as const;
  const asked = jest.fn();
  const app = (open: string[]) => (
    <>
      <Text>page</Text>
      <AboveModals>
        <Text>toast</Text>
      </AboveModals>
      {Object.entries(levels).map(([name, level]) => (
        <Modal
          key={name}
          level={level}
          visible={open.includes(name)}
          onRequestClose={() => asked(name)}
        >
          <Text>{name}</Text>
        </Modal>
      ))}
    </>
  );
  render(app([]), withHost);

  const steps: [open: string[], top: string][] = [
    [['sheet'], 'sheet'],
    [['sheet', 'dialog'], 'dialog'],
    [['sheet', 'alert'], 'alert'],
    [['sheet', 'alert', 'dialog'], 'alert'],
    [['sheet', 'dialog', 'update'], 'update'],
    [['sheet', 'dialog', 'update', 'alert'], 'update'],
    [['sheet', 'dialog'], 'dialog'],
    [[], 'page'],
  ];
  for (const [open, top] of steps) {
    screen.rerender(app(open));
    expect(withinReach().sort()).toEqual([top, 'toast'].sort());
    asked.mockClear();
    topModal()?.requestClose();
    expect(asked.mock.calls).toEqual(open.length > 0 ? [[top]] : []);
  }
});

test('a dialog takes no press for half a second from when it has been drawn, however late that is', () => {
  jest.useFakeTimers();
  let draw = () => {};
  jest.spyOn(globalThis, 'requestAnimationFrame').mockImplementation((begin) => {
    draw = () => begin(0);
    return 0;
  });
  const takesPresses = () => !screen.queryByTestId('press-guard');
  const pass = (time: number) => act(() => jest.advanceTimersByTime(time));
  render(<Modal>{null}</Modal>, withHost);

  // The callbacks of a frame come before it is drawn.
  draw();
  pass(60_000);
  expect(takesPresses()).toBe(false);
  draw();
  pass(DOUBLE_TAP - 1);
  expect(takesPresses()).toBe(false);
  pass(1);
  expect(takesPresses()).toBe(true);
  jest.useRealTimers();
});

test('a dialog belongs to its screen: it waits as it is while that is covered, and goes with it', async () => {
  type Routes = { Home: undefined; Form: undefined; Camera: undefined };
  const Stack = createNativeStackNavigator<Routes>();
  const navigation = createNavigationContainerRef<Routes>();
  const Note = () => {
    const [text, setText] = useState('');
    return (
      <TextInput aria-label={`note of ${useRoute().name}`} value={text} onChangeText={setText} />
    );
  };
  const Form = () => (
    <Modal>
      <Note />
    </Modal>
  );
  const Plain = () => <Text>{useRoute().name}</Text>;
  render(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator screenOptions={{ freezeOnBlur: true, headerShown: false }}>
        <Stack.Screen name="Home" component={Plain} />
        <Stack.Screen name="Form" component={Form} />
        <Stack.Screen name="Camera" component={Plain} />
      </Stack.Navigator>
    </NavigationContainer>,
    withHost,
  );

  await act(async () => navigation.navigate('Form'));
  fireEvent.changeText(screen.getByLabelText('note of Form'), 'It hurts');

  await act(async () => navigation.navigate('Camera'));
  expect(screen.queryByLabelText('note of Form')).toBeNull();
  expect(withinReach()).toEqual(['Camera']);

  await act(async () => navigation.goBack());
  expect(screen.getByLabelText('note of Form')).toHaveDisplayValue('It hurts');

  await act(async () => navigation.goBack());
  expect(screen.queryByLabelText('note of Form', { includeHiddenElements: true })).toBeNull();
  expect(withinReach()).toEqual(['Home']);
});

test('a field in a modal is never drawn with the text from before the key, and its owner has the last word', () => {
  const Owner = () => {
    const [text, setText] = useState('13');
    return (
      <Modal>
        <TextInput value={text} onChangeText={(typed) => setText(typed.replace(/\D/g, ''))} />
      </Modal>
    );
  };
  render(<Owner />, withHost);
  const draw = jest.spyOn(PhoneInput.prototype, 'render');

  fireEvent.changeText(screen.getByDisplayValue('13'), '123');
  expect(new Set(draw.mock.results.map(({ value }) => value.props.value))).toEqual(
    new Set(['123']),
  );

  fireEvent.changeText(screen.getByDisplayValue('123'), '123x');
  expect(screen.getByDisplayValue('123')).toBeOnTheScreen();
});

test('what fails in a modal is caught around its owner', () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  class Boundary extends Component<{ children: ReactNode }> {
    override state = { message: '' };
    static getDerivedStateFromError = ({ message }: Error) => ({ message });
    override render() {
      return this.state.message ? <Text>{this.state.message}</Text> : this.props.children;
    }
  }
  const Broken = () => {
    throw new Error('No such aligner');
  };
  render(
    <Boundary>
      <Modal>
        <Broken />
      </Modal>
    </Boundary>,
    withHost,
  );
  expect(withinReach()).toEqual(['No such aligner']);
});
