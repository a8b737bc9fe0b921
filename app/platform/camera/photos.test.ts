import type { ImagePickerAsset } from 'expo-image-picker';

import { deviceStorage } from '../storage/deviceStorage';
import { cropPhoto, pickPhoto, takePhotoWithSystemCamera } from './photos';

const JPEG = [0xff, 0xd8, 0xff];
const HEIC = [0, 0, 0, 0x24];

const mockFiles = new Map<string, number[]>();
jest.mock('../files/files', () => ({
  readBytes: async (uri: string) => new Uint8Array(mockFiles.get(uri) ?? []),
}));

const mockPicker = {
  picked: null as object | null,
  pending: null as object | null,
};
jest.mock('expo-image-picker', () => ({
  UIImagePickerPreferredAssetRepresentationMode: {},
  launchImageLibraryAsync: async () => mockPicker.picked,
  launchCameraAsync: async () => mockPicker.picked,
  getPendingResultAsync: async () => mockPicker.pending,
}));

const mockCrop = jest.fn();
jest.mock('expo-image-manipulator', () => {
  const release = () => {};
  const image = {
    width: 3000,
    height: 4000,
    saveAsync: async () => ({ uri: 'file:///cache/made.jpg' }),
    release,
  };
  return {
    SaveFormat: {},
    ImageManipulator: {
      manipulate: () => ({ renderAsync: async () => image, crop: mockCrop, release }),
    },
  };
});

const resultWith = (asset: Partial<ImagePickerAsset>) => ({ canceled: false, assets: [asset] });

test.each([
  ['a JPEG as it is', 'file:///a.jpeg', JPEG, 'file:///a.jpeg'],
  ['a HEIC as a JPEG', 'file:///a.heic', HEIC, 'file:///cache/made.jpg'],
  ['also one under the name of a JPEG', 'file:///a.jpeg', HEIC, 'file:///cache/made.jpg'],
])('the library hands on %s', async (_, uri, bytes, expected) => {
  mockFiles.set(uri, bytes);
  mockPicker.picked = resultWith({ uri, fileName: 'smile.heic', mimeType: 'image/jpeg' });
  expect(await pickPhoto()).toEqual({ uri: expected, fileName: 'smile.jpg' });
});

test('a part is cut by the size that the photo has', async () => {
  await cropPhoto('taken', ({ width, height }) => ({ x: 0, y: height / 4, width, height: 9 }));
  expect(mockCrop).toHaveBeenCalledWith({ originX: 0, originY: 1000, width: 3000, height: 9 });
});

test('a photo for which Android ended the app is handed over at the next press', async () => {
  mockFiles.set('file:///lost.jpg', JPEG).set('file:///next.jpg', JPEG);
  mockPicker.picked = resultWith({ uri: 'file:///next.jpg' });
  mockPicker.pending = resultWith({ uri: 'file:///lost.jpg' });
  // One from the library waits as well, but is still to be found there.
  expect(await takePhotoWithSystemCamera()).toEqual({ uri: 'file:///next.jpg' });

  await deviceStorage.setItem('camera_app_open', 'true');
  expect(await takePhotoWithSystemCamera()).toEqual({ uri: 'file:///lost.jpg' });
  expect(await takePhotoWithSystemCamera()).toEqual({ uri: 'file:///next.jpg' });
});
