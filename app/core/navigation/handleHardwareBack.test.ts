import { handleHardwareBack } from './handleHardwareBack';

test('goes back where there is a navigator, else does what the screen wants', () => {
  const goBack = jest.fn();
  const fallback = jest.fn();
  expect(handleHardwareBack({ goBack }, fallback)).toBe(true);
  expect([goBack.mock.calls.length, fallback.mock.calls.length]).toEqual([1, 0]);
  expect(handleHardwareBack(undefined, fallback)).toBe(true);
  expect(fallback).toHaveBeenCalledTimes(1);
});
