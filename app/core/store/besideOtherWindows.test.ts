import { besideOtherWindows } from './besideOtherWindows';

const saved = (auth: object, photos: object) =>
  JSON.stringify({ auth: JSON.stringify(auth), photos: JSON.stringify(photos) });

const wira = { user: { id: 'wira' } };
const [one, two, three] = ['one', 'two', 'three'].map((photo) => ({ photo }));

test('what another window has saved stays, but for what has changed here, and for another person’s', () => {
  const before = saved(wira, { unsent: [one], switchDay: 'today' });
  const there = saved(wira, { unsent: [one, two], switchDay: 'today' });
  const here = saved({ ...wira, chat: 'open' }, { unsent: [three] });
  expect(besideOtherWindows(here, before, there)).toBe(
    saved({ ...wira, chat: 'open' }, { unsent: [two, three] }),
  );

  const guest = saved({ user: {} }, { unsent: [] });
  expect(besideOtherWindows(guest, before, there)).toBe(guest);
  expect(besideOtherWindows(guest, guest, there)).toBe(there);
});
