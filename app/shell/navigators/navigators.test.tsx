import {
  CommonActions,
  createNavigationContainerRef,
  NavigationContainer,
  useIsFocused,
  useNavigation,
} from '@react-navigation/native';
import type { ParamListBase } from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react-native';
import { useEffect, useState } from 'react';
import type { ComponentType } from 'react';
import { BackHandler, Keyboard } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';

import { pressBack } from '@/core/navigation/back';
import { setTopLevelNavigator } from '@/core/navigation/navigationService';
import { useBack } from '@/core/navigation/useBack';
import { useHiddenTabBar } from '@/core/navigation/useHiddenTabBar';
import { SET_BOTTOM_TAB_THEME } from '@/core/store/ActionTypes';
import { useAppSelector } from '@/core/store/hooks';
import { store } from '@/core/store/store';
import { Modal } from '@/platform/modals/Modal';
import { ModalHost } from '@/platform/modals/ModalHost';

import { createScreenStack } from './createScreenStack';
import { screenLayout } from './screenLayout';
import { answerSystemBack } from './systemBack';

jest.mock('@/core/logging/developerConsole');

const Stack = createScreenStack();
const container = createNavigationContainerRef<ParamListBase>();
const metrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};
const Plain = () => null;

const step = async (change: () => unknown) => {
  await act(async () => void change());
  await act(async () => jest.runOnlyPendingTimers());
};
const push = (name: string) => step(() => container.dispatch({ type: 'PUSH', payload: { name } }));
const stack = () =>
  container
    .getRootState()
    ?.routes.map(({ name }) => name)
    .join(' ');

/** Opens a screen over a plain one. */
const open = async (Tested: ComponentType, Overlay: ComponentType = Plain) => {
  render(
    <SafeAreaProvider initialMetrics={metrics}>
      <Provider store={store}>
        <ModalHost>
          <Overlay />
          <NavigationContainer ref={container}>
            <Stack.Navigator screenLayout={screenLayout}>
              <Stack.Screen name="Plain" component={Plain} />
              <Stack.Screen name="Tested" component={Tested} />
            </Stack.Navigator>
          </NavigationContainer>
        </ModalHost>
      </Provider>
    </SafeAreaProvider>,
  );
  setTopLevelNavigator(container.current);
  await push('Tested');
};

/** Gives whether the app has answered; Android closes it otherwise. */
const pressAndroidButton = () => {
  const listen = jest.spyOn(BackHandler, 'addEventListener');
  const stop = answerSystemBack();
  const isAnswered = listen.mock.calls.at(-1)?.[1]({ type: 'hardwareBackPress', timeStamp: 0 });
  stop();
  return isAnswered;
};

/** What iOS tells the native stack at the end of a swipe. */
const swipe = () => {
  const top = screen.UNSAFE_root.findAll(({ props }) => 'onNativeDismissCancelled' in props).at(-1);
  const tell = top?.props.preventNativeDismiss ? 'onNativeDismissCancelled' : 'onDismissed';
  top?.props[tell]({ nativeEvent: { dismissCount: 1 } });
  return tell;
};

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

describe.each([
  ['the arrow', pressBack],
  ['Android’s button', pressAndroidButton],
  ['the swipe', swipe],
])('%s', (_, goBack) => {
  test('steps back through a guide, then asks the screen, which may leave', async () => {
    const heard: string[] = [];
    const Guide = () => {
      const [page, setPage] = useState(2);
      useBack(() => {
        heard.push(`page ${page}`);
        setPage(page - 1);
      }, page > 0);
      return null;
    };
    await open(() => {
      const navigation = useNavigation();
      useBack(() => {
        heard.push('screen');
        navigation.goBack();
      });
      return <Guide />;
    });

    // A covered screen has no say, and its parts keep their order.
    await push('Plain');
    await step(goBack);
    expect([stack(), heard]).toEqual(['Plain Tested', []]);

    await step(goBack);
    await step(goBack);
    expect(stack()).toBe('Plain Tested');
    await step(goBack);
    expect([stack(), heard]).toEqual(['Plain', ['page 2', 'page 1', 'screen']]);
  });

  test('can be refused, which holds up no reset', async () => {
    await open(() => {
      useBack(() => {});
      return null;
    });
    await step(goBack);
    expect(stack()).toBe('Plain Tested');
    await step(() => container.dispatch(CommonActions.reset({ routes: [{ name: 'Plain' }] })));
    expect(stack()).toBe('Plain');
  });
});

test('iOS holds a swipe only on a screen with its own way back; Android leaves from the last', async () => {
  await open(() => {
    const navigation = useNavigation();
    useBack(() => navigation.goBack());
    return null;
  });
  await push('Plain');
  const answers: unknown[] = [];
  for (const goBack of [swipe, swipe, pressAndroidButton]) await step(() => answers.push(goBack()));
  expect(answers).toEqual(['onDismissed', 'onNativeDismissCancelled', false]);
});

test('a swipe that iOS tells of twice goes back once', async () => {
  await open(() => {
    const [isOpen, setIsOpen] = useState(true);
    useBack(() => setIsOpen(false), isOpen);
    return null;
  });
  await act(async () => void swipe());
  await act(async () => void swipe());
  expect(stack()).toBe('Plain Tested');
  await step(() => undefined);
  await step(swipe);
  expect(stack()).toBe('Plain');
});

test('what lies over the screens goes before one that opens under it', async () => {
  const [ofScreen, ofOverlay] = [jest.fn(), jest.fn()];
  const answering = (handler: () => void) =>
    function Answering() {
      useBack(handler);
      return null;
    };
  await open(answering(ofScreen), answering(ofOverlay));
  pressBack();
  expect([ofScreen.mock.calls.length, ofOverlay.mock.calls.length]).toEqual([0, 1]);
});

test('a sheet steps back and closes before its screen is asked', async () => {
  const heard: string[] = [];
  const Steps = () => {
    const [isFirst, setIsFirst] = useState(false);
    useBack(() => {
      heard.push('step');
      setIsFirst(true);
    }, !isFirst);
    return null;
  };
  await open(() => {
    const [isOpen, setIsOpen] = useState(true);
    useBack(() => heard.push('screen'));
    const close = () => {
      heard.push('sheet');
      setIsOpen(false);
    };
    return (
      <Modal visible={isOpen} onRequestClose={close}>
        <Steps />
      </Modal>
    );
  });
  for (let presses = 0; presses < 3; presses++) await step(pressBack);
  expect(heard).toEqual(['step', 'sheet', 'screen']);
});

test('the tab bar is hidden only while a screen that asks for it shows', async () => {
  const isBarShown = () => store.getState().app.bottomTab.visible;
  await open(() => {
    useHiddenTabBar();
    return null;
  });
  const shown = [isBarShown()];
  for (const move of ['Tested', 'Plain', 'back', 'back', 'back']) {
    await (move === 'back' ? step(pressBack) : push(move));
    shown.push(isBarShown());
  }
  expect(shown).toEqual([false, false, true, false, false, true]);
});

test('a covered screen closes the keyboard, learns that it is covered, and is drawn no more', async () => {
  const seen: string[] = [];
  await open(() => {
    const isFocused = useIsFocused();
    const theme = useAppSelector(({ app }) => app.bottomTab.theme);
    useEffect(() => void seen.push(`${isFocused} ${theme}`), [isFocused, theme]);
    return null;
  });
  const dismiss = jest.spyOn(Keyboard, 'dismiss').mockClear();
  await step(() =>
    ['Plain', 'Plain'].forEach((name) => container.dispatch({ type: 'PUSH', payload: { name } })),
  );
  expect(dismiss).toHaveBeenCalled();
  await step(() => store.dispatch({ type: SET_BOTTOM_TAB_THEME, theme: 'dark' }));
  expect(seen).toEqual(['true light', 'false light']);

  await step(() => container.dispatch({ type: 'POP', payload: { count: 2 } }));
  expect(seen.at(-1)).toBe('true dark');
});
