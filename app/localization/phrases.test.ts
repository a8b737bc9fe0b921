import { joinPhrase, sentenceWithNames } from './phrases';
import { setLanguage } from './translations';

test.each([
  ['en', "You accept the 'Terms' and 'Policy'.", 'Send it instead'],
  ['vi', "You accept the 'Terms' and 'Policy'.", 'Send it instead'],
  ['ja', 'You accept the「Terms」and「Policy」。', 'Send itinstead'],
  ['th', 'You accept the “Terms” and “Policy”', 'Send itinstead'],
])('texts are put together as %s writes them', async (language, sentence, phrase) => {
  await setLanguage(language);
  expect(sentenceWithNames('You accept the', 'Terms', 'and', 'Policy')).toBe(sentence);
  expect(joinPhrase('Send it', 'instead')).toBe(phrase);
});
