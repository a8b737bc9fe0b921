import { act, renderHook } from '@testing-library/react-native';

import { AppConfig } from '@/core/config/AppConfig';
import { checkForPermissionsAndDownloadPDF } from '@/core/storage/downloadPDF';
import { store } from '@/core/store/store';
import { translations } from '@/localization/translations';

import { summaryFileName } from './summaryFileName';
import { useSummaryDownload } from './useSummaryDownload';

jest.mock('@/core/logging/Logger', () => ({ Logger: { log: jest.fn(), error: jest.fn() } }));
jest.mock('@/core/storage/downloadPDF', () => ({ checkForPermissionsAndDownloadPDF: jest.fn() }));

test.each([
  ['https://files.example/plans/My%20Plan.pdf?signature=a/b', 'My Plan.pdf'],
  ['https://files.example/100%.pdf', '100%.pdf'],
  ['https://files.example/..%2F..%5Csecrets.pdf', 'secrets.pdf'],
  ['https://files.example/plans/?id=1', 'smile-summary.pdf'],
  ['https://files.example/%2E%2E', 'smile-summary.pdf'],
])('%s is saved as %s', (address, name) => expect(summaryFileName(address)).toBe(name));

describe('a download', () => {
  const start = jest.mocked(checkForPermissionsAndDownloadPDF);
  const latest = () => start.mock.lastCall?.[0];
  const toast = () => {
    const { customToast } = store.getState().utility;
    return customToast?.visible ? customToast.content : undefined;
  };
  const open = (isIos: boolean) => {
    jest.replaceProperty(AppConfig, 'IS_IOS', isIos);
    const { result } = renderHook(useSummaryDownload);
    return {
      result,
      press: () => act(() => result.current.download('https://files.example/a.pdf')),
    };
  };

  beforeEach(() => {
    jest.useFakeTimers();
    start.mockClear();
  });
  afterEach(() => {
    jest.runOnlyPendingTimers();
    jest.useRealTimers();
  });

  test('tells how far it is, and that it was refused; then it can be asked for again', () => {
    const { result, press } = open(false);
    press();
    act(() => latest()?.onDownloadCancelled?.());
    expect([result.current.progress, toast()]).toEqual([undefined, undefined]);

    press();
    act(() => latest()?.onPermissionDenied?.());
    expect(toast()).toBe(translations.file_download_permission);
    jest.advanceTimersByTime(1500);
    expect(toast()).toBeUndefined();

    press();
    act(() => latest()?.inProgressCallback?.(25, 100));
    expect(result.current.progress).toBe(0.25);
  });

  test('on iOS is made at every press, without a toast', () => {
    const { press } = open(true);
    press();
    act(() => latest()?.onDownloadSuccess?.());
    press();
    expect(toast()).toBeUndefined();
    expect(start).toHaveBeenCalledTimes(2);
  });
});
