import type { ImagePickerAsset } from 'expo-image-picker';

import { deviceStorage } from '../storage/deviceStorage';
import { cropPhoto, pickPhoto, takePhotoWithSystemCamera } from './photos';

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
  const imageOf = (uri: string) => ({
    width: 3000,
    height: 4000,
    saveAsync: async () => ({ uri: `${uri} drawn anew` }),
    release,
  });
  return {
    SaveFormat: {},
    ImageManipulator: {
      manipulate: (uri: string) => ({
        renderAsync: async () => imageOf(uri),
        crop: mockCrop,
        release,
      }),
    },
  };
});

const resultWith = (asset: Partial<ImagePickerAsset>) => ({ canceled: false, assets: [asset] });

test('a photo from the library is drawn anew, without what its file tells about its person', async () => {
  mockPicker.picked = resultWith({ uri: 'file:///a.jpeg', fileName: 'smile.heic' });
  expect(await pickPhoto()).toEqual({ uri: 'file:///a.jpeg drawn anew', fileName: 'smile.jpg' });
});

test('a part is cut by the size that the photo has', async () => {
  await cropPhoto('taken', ({ width, height }) => ({ x: 0, y: height / 4, width, height: 9 }));
  expect(mockCrop).toHaveBeenCalledWith({ originX: 0, originY: 1000, width: 3000, height: 9 });
});

test('a photo for which Android ended the app is handed over at the next press', async () => {
  mockPicker.picked = resultWith({ uri: 'next' });
  mockPicker.pending = resultWith({ uri: 'lost' });
  // One from the library waits as well, but is still to be found there.
  expect(await takePhotoWithSystemCamera()).toEqual({ uri: 'next drawn anew' });

  await deviceStorage.setItem('camera_app_open', 'true');
  expect(await takePhotoWithSystemCamera()).toEqual({ uri: 'lost drawn anew' });
  expect(await takePhotoWithSystemCamera()).toEqual({ uri: 'next drawn anew' });
});
