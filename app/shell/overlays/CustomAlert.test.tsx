import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Image } from 'react-native';

import type { ImageAlert } from '@/core/notifications/NotificationFacade';

import { CustomAlert } from './CustomAlert';

test('a picture that cannot be loaded leaves no gap; "OK" marks the message read, its link opens its page', () => {
  const alert = createRef<ImageAlert>();
  const onRead = jest.fn();
  const openLink = jest.fn();
  render(<CustomAlert ref={alert} onRead={onRead} />);
  const show = (id: string | undefined, link: string) =>
    act(() =>
      alert.current?.alert(id, 'Hello', 'News', 'https://dorvik.example/a.png', link, openLink),
    );

  show('n1', '');
  fireEvent(screen.UNSAFE_getByType(Image), 'error');
  expect(screen.UNSAFE_queryByType(Image)).toBeNull();
  expect(screen.queryByRole('button', { name: 'Open Link' })).toBeNull();
  fireEvent.press(screen.getByRole('button', { name: 'OK' }));
  expect(onRead.mock.calls).toEqual([['n1']]);

  show(undefined, 'https://dorvik.example');
  fireEvent.press(screen.getByRole('button', { name: 'Open Link' }));
  expect(openLink).toHaveBeenCalledTimes(1);
  expect(onRead).toHaveBeenCalledTimes(1);
});
