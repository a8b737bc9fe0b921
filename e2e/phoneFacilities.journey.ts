import { journey } from './app';

const path = '/development';

journey(
  'a photo is taken, sent and shown again',
  async (page) => {
    await page.getByRole('button', { name: 'Take and send a photo' }).click();
    const photo = page.getByRole('img', { name: 'The photo sent' });
    await photo.waitFor();
    await page.waitForFunction(() =>
      [...document.images].some(
        ({ src, naturalWidth }) => src.includes('/photos/') && naturalWidth > 0,
      ),
    );
  },
  { path, signedInAs: 'wira' },
);

journey(
  'a reminder fires and is tapped',
  async (page) => {
    await page.getByRole('button', { name: 'Remind me in a second' }).click();
    await page.getByText('Time for your aligners').click();
    await page.getByText('Tapped: Time for your aligners').waitFor();
  },
  { path },
);

journey(
  'a question is answered',
  async (page) => {
    await page.getByRole('button', { name: 'Ask me' }).click();
    await page.getByRole('alertdialog').getByRole('button', { name: 'Switch' }).click();
    await page.getByText('Answered: Switch').waitFor();
  },
  { path },
);
