import { deviceFacts } from '@/platform/device/deviceFacts';
import { saveForUser } from '@/platform/files/files';
import { requestPermission } from '@/platform/device/permissions';

import { checkForPermissionsAndDownloadPDF } from './downloadPDF';

jest.mock('@/core/logging/Logger', () => ({ Logger: { log: jest.fn() } }));
jest.mock('@/core/config/AppConfig', () => ({
  AppConfig: { IS_ANDROID: true, BASE_URL: 'http://localhost:4000' },
}));
jest.mock('@/platform/device/deviceFacts', () => ({ deviceFacts: { apiLevel: 29 } }));
jest.mock('@/platform/files/files', () => ({ saveForUser: jest.fn(async () => true) }));
jest.mock('@/platform/device/permissions', () => ({ requestPermission: jest.fn() }));

/** What the caller was told, in turn. */
const outcomeOf = async (pdfSource: string, pdfName = 'plan.pdf') => {
  const told: string[] = [];
  const tell = (what: string) => () => void told.push(what);
  await checkForPermissionsAndDownloadPDF({
    pdfInfo: { pdfName, pdfSource },
    onDownloadInit: tell('started'),
    onDownloadSuccess: tell('saved'),
    onDownloadFailed: tell('failed'),
    onDownloadCancelled: tell('cancelled'),
    onPermissionDenied: tell('denied'),
  });
  await new Promise(setImmediate);
  return told.join(' ');
};

beforeEach(() => {
  jest.clearAllMocks();
  jest.replaceProperty(deviceFacts, 'apiLevel', 29);
});

test.each([
  ['https://files.example/plan?signature=1', 'started saved'],
  ['http://localhost:4000/plan', 'started saved'],
  ['http://localhost:4000.example/plan', 'started failed'],
  ['http://files.example/plan', 'started failed'],
  ['file:///data/shared_prefs/app.xml', 'started failed'],
  ['javascript:alert(1)', 'started failed'],
])('a download from %s: %s', async (source, outcome) => {
  expect(await outcomeOf(source)).toBe(outcome);
  expect(saveForUser).toHaveBeenCalledTimes(outcome === 'started saved' ? 1 : 0);
});

test('a name without its ending gets one; a failure is told, and is not the same as no wish to save', async () => {
  jest.mocked(saveForUser).mockRejectedValueOnce(new Error('The download failed (404).'));
  expect(await outcomeOf('https://files.example/plan', 'plan')).toBe('started failed');
  expect(saveForUser).toHaveBeenCalledWith(expect.objectContaining({ fileName: 'plan.pdf' }));
  jest.mocked(saveForUser).mockResolvedValueOnce(false);
  expect(await outcomeOf('https://files.example/plan')).toBe('started cancelled');
});

test('only older Android versions ask, and without the permission nothing is downloaded', async () => {
  await outcomeOf('https://files.example/plan');
  expect(requestPermission).not.toHaveBeenCalled();

  jest.replaceProperty(deviceFacts, 'apiLevel', 28);
  jest.mocked(requestPermission).mockResolvedValueOnce('granted');
  expect(await outcomeOf('https://files.example/plan')).toBe('started saved');
  jest.mocked(requestPermission).mockResolvedValueOnce('blocked');
  expect(await outcomeOf('https://files.example/plan')).toBe('denied');
  jest.mocked(requestPermission).mockRejectedValueOnce(new Error('busy'));
  expect(await outcomeOf('https://files.example/plan')).toBe('failed');
  expect(saveForUser).toHaveBeenCalledTimes(2);
});
