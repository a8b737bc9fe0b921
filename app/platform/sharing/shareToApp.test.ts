import { Platform } from 'react-native';
import Share from 'react-native-share';

import { shareToApp } from './shareToApp';

jest.mock('react-native-share', () => ({
  __esModule: true,
  default: { shareSingle: jest.fn() },
  Social: { Whatsapp: 'whatsapp', Messenger: 'messenger', Twitter: 'twitter' },
}));

const link = 'https://a.example/?b&c';
const image = { data: 'data:image/png;base64,AA', type: 'image/png', fileName: 'banner' };

test.each([
  ['ios', { app: 'messenger', link }, { url: 'https%3A%2F%2Fa.example%2F%3Fb%26c' }],
  ['ios', { app: 'twitter', link }, { url: link }],
  [
    'android',
    { app: 'whatsapp', image },
    { url: image.data, filenames: ['banner.png'], useInternalStorage: true },
  ],
] as const)('on %s %j arrives as the native side reads it', async (os, share, options) => {
  const platform = jest.replaceProperty(Platform, 'OS', os);
  await shareToApp({ ...share, title: 'Title' });
  platform.restore();
  expect(Share.shareSingle).toHaveBeenLastCalledWith(
    expect.objectContaining({ social: share.app, ...options }),
  );
});
