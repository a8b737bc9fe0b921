import type { ReactElement } from 'react';
import { Platform } from 'react-native';
import type * as ReactNative from 'react-native';
import type * as Animation from 'react-native-reanimated';
import type * as Svg from 'react-native-svg';
import type * as Web from 'react-native-webview';
import type * as Gradient from 'expo-linear-gradient';
import type * as Blur from 'expo-blur';

import type * as Camera from '@/platform/camera/PhoneCamera';
import type * as Photos from '@/platform/camera/photos';
import type * as Permissions from '@/platform/device/permissions';
import type * as Files from '@/platform/files/files';
import type * as Calendar from '@/platform/sharing/calendarEvents';
import type * as Boundary from '@/shell/ErrorBoundary';

import { startBackend } from '../../backend/server';
import { backendPort } from '../../settings/settings';
import { pause } from './native/timers';
import { switchOn } from './phone';
import type { Phone } from './phone';

const address = `http://localhost:${backendPort()}`;

let backend: Awaited<ReturnType<typeof startBackend>>;
let phone: Phone;

beforeAll(async () => {
  backend = await startBackend({ port: 0 });
});
beforeEach(() => {
  phone = switchOn(backend.address);
});
afterEach(() => phone.switchOff());
afterAll(() => backend.stop());

const show = (element: ReactElement) => {
  phone.draw(() => element);
  return phone.settle();
};

describe('the walk fails for', () => {
  test('a word where Android’s view takes a number, which on iOS the package converts', async () => {
    const { WebView } = phone.load<typeof Web>('react-native-webview');
    const shown = show(<WebView source={{ uri: address }} decelerationRate="normal" />);
    if (Platform.OS === 'ios') await shown;
    else await expect(shown).rejects.toThrow('RNCWebView.decelerationRate takes a number');
  });

  test('the error page', async () => {
    const { ErrorBoundary } = phone.load<typeof Boundary>('@/shell/ErrorBoundary');
    const Broken = () => {
      throw new Error('No such aligner');
    };
    const page = (
      <ErrorBoundary>
        <Broken />
      </ErrorBoundary>
    );
    await expect(show(page)).rejects.toThrow('No such aligner');
  });

  test('a text outside any Text', async () => {
    const { View } = phone.load<typeof ReactNative>('react-native');
    const Count = () => 0;
    await expect(
      show(
        <View>
          <Count />
        </View>,
      ),
    ).rejects.toThrow('"0" stands in a View');
  });

  test('a console.error', async () => {
    console.error('Two children with the key %s', 'a');
    await expect(phone.settle()).rejects.toThrow('Two children with the key a');
  });

  test('a request that no service answers', async () => {
    await fetch(`${address}/nothing`);
    await expect(phone.settle()).rejects.toThrow('No service answers GET');
  });
});

test('a poller ends with its phone', async () => {
  let rounds = 0;
  const poll = async () => {
    await fetch(`${address}/dev/people`);
    rounds += 1;
    setTimeout(poll, 1);
  };
  await poll();
  await phone.switchOff();
  const atTheEnd = rounds;
  phone = switchOn(backend.address);
  await pause(100);
  expect(rounds).toBe(atTheEnd);
});

test('photos from the camera, the picker and a view are files that can be resized and saved', async () => {
  const { View } = phone.load<typeof ReactNative>('react-native');
  const { PhoneCamera } = phone.load<typeof Camera>('@/platform/camera/PhoneCamera');
  const photos = phone.load<typeof Photos>('@/platform/camera/photos');
  const files = phone.load<typeof Files>('@/platform/files/files');
  const camera: { current: Camera.PhoneCameraRef | null } = { current: null };
  const view: { current: ReactNative.ViewInstance | null } = { current: null };
  const onReady = jest.fn();
  await show(
    <View ref={view}>
      <PhoneCamera ref={camera} side="front" onReady={onReady} />
    </View>,
  );
  expect(onReady).toHaveBeenCalled();

  const made = [
    (await camera.current?.takePhoto())?.uri,
    (await photos.pickPhoto())?.uri,
    await photos.captureViewAsImage(view),
  ];
  for (const source of made.map(String)) {
    expect(await files.fileSize(source)).toBeGreaterThan(0);
    const { uri } = await photos.resizePhoto(source, { maxWidth: 9, maxHeight: 9, quality: 80 });
    await files.saveForUser({ source: uri, fileName: 'smile.jpg', mimeType: 'image/jpeg' });
  }
  phone.close();
});

test('permissions, downloads and the calendar answer', async () => {
  const { requestPermission } = phone.load<typeof Permissions>('@/platform/device/permissions');
  for (const kind of [
    'camera',
    'gallery',
    'calendar',
    'notification',
    'schedule_exact_alarm',
  ] as const)
    expect(await requestPermission(kind)).toBe('granted');

  const files = phone.load<typeof Files>('@/platform/files/files');
  const source = await files.downloadToCache(`${address}/dev/people`, 'people.json');
  expect(atob(await files.readBase64(source))).toContain('wira');
  await files.saveForUser({ source, fileName: 'plan.pdf', mimeType: 'application/pdf' });

  const { addCalendarEvent } = phone.load<typeof Calendar>('@/platform/sharing/calendarEvents');
  const visit = { title: 'Visit', startDate: new Date(), endDate: new Date() };
  expect(await addCalendarEvent(visit)).toBe(true);
});

test('drawings, gradients and blurs are drawn, and an animation runs to its end', async () => {
  const { Svg: Drawing, Circle } = phone.load<typeof Svg>('react-native-svg');
  const { LinearGradient } = phone.load<typeof Gradient>('expo-linear-gradient');
  const { BlurView } = phone.load<typeof Blur>('expo-blur');
  const motion = phone.load<typeof Animation>('react-native-reanimated');
  const opacity = motion.makeMutable(0);
  const Fading = () => (
    <motion.default.View style={motion.useAnimatedStyle(() => ({ opacity: opacity.get() }))} />
  );
  await show(
    <LinearGradient colors={['white', 'blue']}>
      <BlurView intensity={20} />
      <Drawing width={20} height={20}>
        <Circle cx={10} cy={10} r={8} stroke="red" strokeDasharray="4 2" />
      </Drawing>
      <Fading />
    </LinearGradient>,
  );
  await phone.seesView('RNSVGCircle');
  opacity.set(motion.withTiming(1, { duration: 50 }));
  await phone.until('the animation', () => opacity.get() === 1);
  phone.close();
});
