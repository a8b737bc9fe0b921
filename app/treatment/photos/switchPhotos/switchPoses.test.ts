import { switchPhotoRecord } from './switchPoses';

const treatmentWith = (instruction_type: string, photo_view_list?: string[]) => ({
  photo_upload_specifications: [{ instruction_type, photo_view_list }],
});

test.each([
  ['LUM_SMART_FLOW', 'currentAligner', false],
  ['LUM_SMART_FLOW', 'previousAligner', true],
  ['LUM_SMART_FLOW', undefined, true],
  ['NORMAL', 'currentAligner', true],
] as const)('under %s, photos of the %s are late: %s', (flow, aligner, isLate) => {
  expect(switchPhotoRecord(treatmentWith(flow, ['FRONT']), aligner)?.late_aligner_switch).toBe(
    isLate,
  );
});

test('without the names of the views there is nothing to send', () => {
  expect(switchPhotoRecord(treatmentWith('NORMAL'), 'currentAligner')).toBeUndefined();
});
