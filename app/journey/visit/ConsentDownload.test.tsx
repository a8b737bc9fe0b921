import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { AppConfig } from '@/core/config/AppConfig';
import { showToast } from '@/core/messages/showToast';
import { navigateTo } from '@/core/navigation/navigationService';
import { checkForPermissionsAndDownloadPDF } from '@/core/storage/downloadPDF';
import { translations } from '@/localization/translations';

import { ConsentDownload } from './ConsentDownload';

jest.mock('@/core/navigation/navigationService', () => ({ navigateTo: jest.fn() }));
jest.mock('@/core/storage/downloadPDF', () => ({ checkForPermissionsAndDownloadPDF: jest.fn() }));
jest.mock('@/core/messages/showToast', () => ({ showToast: jest.fn() }));

const url = 'https://clinic.example/consent.pdf';
const download = jest.mocked(checkForPermissionsAndDownloadPDF);
const press = () => fireEvent.press(screen.getByText('Japan_ConsentFormPreview.pdf'));
const lastToast = () => jest.mocked(showToast).mock.lastCall?.[0];

test('on Android: refused, tried again, followed on a bar, and shown once it is saved', () => {
  jest.useFakeTimers();
  Object.assign(AppConfig, { IS_ANDROID: true });
  render(<ConsentDownload url={url} countryCode="jp" />);

  press();
  act(() => download.mock.lastCall?.[0].onDownloadCancelled?.());
  expect(showToast).not.toHaveBeenCalled();

  press();
  act(() => download.mock.lastCall?.[0].onPermissionDenied?.());
  expect(lastToast()).toMatchObject({ content: translations.file_download_permission });

  press();
  press();
  expect(download).toHaveBeenCalledTimes(3);
  act(() => download.mock.lastCall?.[0].inProgressCallback?.(100, 400));
  expect(screen.getByRole('progressbar')).toHaveAccessibilityValue({ now: 25 });

  act(() => download.mock.lastCall?.[0].onDownloadSuccess?.());
  expect(lastToast()).toMatchObject({ content: 'File downloaded' });
  expect(navigateTo).not.toHaveBeenCalled();
  act(() => jest.advanceTimersByTime(500));
  expect(jest.mocked(navigateTo).mock.calls).toEqual([['PDFViewer', { source: { uri: url } }]]);
});
