import { readUser } from './User';

test('a person keeps the text that their things are stored under, and the number that is sent', () => {
  const user = readUser({ id: 7 });
  expect(user).toEqual({ id: '7', sentId: 7 });
  // As where the app changes the profile that it holds.
  const changed = { ...user, language: 'en' };
  expect(readUser(changed)).toEqual(changed);
});
