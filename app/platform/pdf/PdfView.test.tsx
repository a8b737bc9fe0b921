import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { deleteFile, downloadToCache, fileSize } from '../files/files';
import { PdfView } from './PdfView';

jest.mock('../files/files');
jest.mock('react-native-pdf-renderer', () => ({
  __esModule: true,
  default: jest.requireActual('react-native').View,
}));

const download = jest.mocked(downloadToCache);
const failure = (tryAgain: () => void) => <Text onPress={tryAgain}>Again</Text>;
const shownFile = async () => (await screen.findByTestId('pdf-pages')).props.source;

beforeEach(() => download.mockReset().mockImplementation(async (_, name) => `file:///${name}`));

test('a document that is not to be kept is deleted when its view closes', async () => {
  render(<PdfView source={{ uri: 'https://files.example/consent.pdf' }} />);
  const file = await shownFile();
  await act(async () => screen.unmount());
  expect(deleteFile).toHaveBeenCalledWith(file);
});

test('a kept document is downloaded once; a failed, unreadable or vanished one anew', async () => {
  const onError = jest.fn();
  const source = { uri: 'https://files.example/plan.pdf', cache: true };
  const view = <PdfView source={source} onError={onError} renderFailure={failure} />;
  download.mockRejectedValueOnce(new Error('offline'));
  render(view);
  fireEvent.press(await screen.findByText('Again'));
  const file = await shownFile();
  screen.unmount();

  render(view);
  expect(await shownFile()).toBe(file);
  expect(download).toHaveBeenCalledTimes(2);

  fireEvent(screen.getByTestId('pdf-pages'), 'error');
  fireEvent.press(screen.getByText('Again'));
  expect(await shownFile()).not.toBe(file);
  screen.unmount();

  jest.mocked(fileSize).mockRejectedValueOnce(new Error('There is no such file.'));
  render(view);
  await shownFile();
  expect(download).toHaveBeenCalledTimes(4);
  expect(onError).toHaveBeenCalledTimes(2);
});
