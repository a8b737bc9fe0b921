import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { ShareCard } from './ShareCard';

jest.mock('@/components/dialogs/Sheet', () => ({
  Sheet: ({ children }: { children: ReactNode }) => children,
}));

test('each option takes one press in two seconds', () => {
  const now = jest.spyOn(performance, 'now').mockReturnValue(0);
  const shareMedia = jest.fn();
  render(
    <ShareCard
      showShareCard
      closeShareCard={jest.fn()}
      copyLink={jest.fn()}
      shareMedia={shareMedia}
      installedApps={['telegram', 'facebook']}
    />,
  );
  const press = (name: string) => fireEvent.press(screen.getByText(name));
  ['Telegram', 'Telegram', 'Facebook'].forEach(press);
  now.mockReturnValue(2000);
  press('Telegram');
  expect(shareMedia.mock.calls).toEqual([
    ['app', 'telegram', false],
    ['app', 'facebook', true],
    ['app', 'telegram', false],
  ]);
  now.mockRestore();
});
