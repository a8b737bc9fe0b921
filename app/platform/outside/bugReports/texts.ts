/** Only developers see them. */
export const texts = {
  title: 'Report a problem',
  close: 'Close the report',
  comment: 'What went wrong?',
  placeholder: 'What did you do, and what happened?',
  required: 'A few words are needed to understand the report.',
  pictures: 'Pictures',
  picture: 'Picture {0}',
  removePicture: 'Remove picture {0}',
  addScreenshot: 'Add a screenshot',
  addPhoto: 'Add a photo',
  takeScreenshot: 'Take the screenshot',
  cancel: 'Cancel',
  send: 'Send',
  sending: 'Sending…',
  failed: 'The report was not sent. Check your connection, then try again.',
  done: 'Thank you, we have your report.',
  shortcut: 'In the browser, press Alt, Shift and R.',
  ok: 'OK',
};

export const numbered = (text: string, number: number) => text.replace('{0}', String(number));
