import { waitFor } from '@testing-library/react-native';
import { Directory, File, Paths } from 'expo-file-system';
import type { ImagePickerAsset } from 'expo-image-picker';
import { Platform } from 'react-native';

import { photoFolder } from './photoFolder';
import { cropPhoto, pickPhoto, resizePhoto, takePhotoWithSystemCamera } from './photos';

const mockPicker = { picked: null as object | null };
const mockCameraApp = jest.fn(async () => mockPicker.picked);
jest.mock('expo-image-picker', () => ({
  UIImagePickerPreferredAssetRepresentationMode: {},
  launchImageLibraryAsync: async () => mockPicker.picked,
  launchCameraAsync: () => mockCameraApp(),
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

test('a photo that waits to be sent is made smaller from where it lies now', async () => {
  const small = await resizePhoto('photo-store:a.jpeg', { maxWidth: 9, maxHeight: 9, quality: 9 });
  expect(small.uri).toBe(`${new File(photoFolder(), 'a.jpeg').uri} drawn anew`);
});

test('on a full Android phone no fragment of a photo is handed on', async () => {
  const fragment = new File(Paths.cache, 'taken drawn anew');
  fragment.create();
  jest.spyOn(Paths, 'availableDiskSpace', 'get').mockReturnValueOnce(4096);
  const platform = jest.replaceProperty(Platform, 'OS', 'android');
  await expect(
    resizePhoto(`${Paths.cache.uri}taken`, { maxWidth: 9, maxHeight: 9, quality: 9 }),
  ).rejects.toThrow('full');
  platform.restore();
  expect(fragment.exists).toBe(false);
});

test('a photo for which Android ended the app is handed over at the next press', async () => {
  const folder = new Directory(Paths.cache, 'ImagePicker');
  folder.create();
  const handOver = (name: string) => {
    const file = new File(folder, name);
    file.write(name);
    return file.uri;
  };
  handOver('left by an earlier pick');
  let lost = '';
  mockCameraApp.mockImplementationOnce(() => {
    lost = handOver('lost.jpeg');
    return new Promise(() => {});
  });
  void takePhotoWithSystemCamera();
  await waitFor(() => expect(lost).not.toBe(''));

  // Meanwhile one comes from the library.
  mockPicker.picked = resultWith({ uri: handOver('another.jpeg') });
  await pickPhoto();
  expect(await takePhotoWithSystemCamera()).toEqual({ uri: `${lost} drawn anew` });
  mockPicker.picked = resultWith({ uri: 'next' });
  expect(await takePhotoWithSystemCamera()).toEqual({ uri: 'next drawn anew' });
});
