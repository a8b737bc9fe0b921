/*
 * Checks when the link can be shared and which messengers are on offer. The sheet, the lookup of
 * installed apps and the banner download are replaced, while the rest of the sharing code runs as
 * it is.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { convertImageToBase64 } from '../sharing/shareOperations';
import { LinkSharing } from './LinkSharing';

// Renders its children in place when visible, so the tests see the card's content without any
// native sheet.
jest.mock('@/components/dialogs/Sheet', () => ({
  Sheet: ({ isVisible, children }: { isVisible: boolean; children: ReactNode }) =>
    isVisible && children,
}));
// Telegram alone counts as installed, which is why the first test finds it and no Facebook.
jest.mock('@/platform/sharing/sharing', () => ({
  isAppInstalled: async (scheme: string) => scheme === 'tg://msg',
}));

// The other operations stay real; the download is replaced so that a test decides when it ends.
jest.mock('../sharing/shareOperations', () => ({
  ...jest.requireActual('../sharing/shareOperations'),
  convertImageToBase64: jest.fn(),
}));

// One test switches to fake timers, which would otherwise leak into the next.
afterEach(() => jest.useRealTimers());

/**
 * Throws while the tile is busy. waitFor relies on that to retry, and toThrow to prove that the
 * tile is still loading.
 */
const shareLink = () => screen.getByRole('button', { name: 'Share link', busy: false });

test('in Hong Kong "Share link" offers the messengers that are installed', async () => {
  render(<LinkSharing referral={{ url: 'link', def_comm_channel: 'WhatsApp' }} country="HK" />);
  fireEvent.press(await waitFor(shareLink));
  expect(screen.getByText('Telegram')).toBeTruthy();
  expect(screen.queryByText('Facebook')).toBeNull();
});

// The first download ends after 300 ms without a picture, the second never ends, so there the tile
// must give up waiting by itself at 5000 ms.
test.each([
  ['fails', 300, () => new Promise<void>((end) => setTimeout(end, 300))],
  ['never comes', 5000, () => new Promise<void>(() => {})],
])('a banner that %s holds the link back for %d ms', async (_, wait, download) => {
  jest.useFakeTimers();
  jest.mocked(convertImageToBase64).mockImplementation(download);
  const referral = { url: 'link', def_comm_channel: 'LINE', images: { MAIN: 'banner.png' } };
  render(<LinkSharing referral={referral} country="TH" />);
  await act(async () => {});
  expect(shareLink).toThrow();
  await act(() => jest.advanceTimersByTimeAsync(wait));
  expect(shareLink()).toBeEnabled();
});

// The three are the copy box, the LINE tile and the share tile.
test('without a link nothing can be copied or shared', async () => {
  render(<LinkSharing referral={{ def_comm_channel: 'LINE' }} country="TH" />);
  await waitFor(shareLink);
  expect(screen.getAllByRole('button', { disabled: true })).toHaveLength(3);
});
