import assert from 'node:assert/strict';

import { askBackend, journey, passTime } from '../app';
import { hang, waitForRequests } from '../requests';
import { atRest, boxOf, button, dismissAlert, press, sees, seesCount, seesValue } from '../steps';
import { guided, onDashboard, swipe, SWITCHES } from './dashboardSteps';
import { lastBodyOf } from './startSteps';

const QUESTION = 'How likely are you to recommend us';

journey(
  'what the app has to say waits until the patient has closed the chat',
  async (page) => {
    await press(page, 'No - chat with us');
    const message = page.getByRole('textbox', { name: 'Write a message' });
    await message.pressSequentially('Where are my ');
    await passTime(page, { seconds: 2 });
    await seesCount(page.getByRole('dialog', { includeHidden: true }).filter({ visible: true }), 1);
    await message.pressSequentially('aligners?');
    await seesValue(message, 'Where are my aligners?');

    await press(page, 'Close the chat');
    await sees(page, QUESTION);
  },
  {
    ...onDashboard,
    signedInAs: 'yuting',
    stored: guided,
    setUp: async () => {
      await askBackend('POST', '/dev/web-application', { person: 'yuting', enabled: false });
      await askBackend('POST', '/dev/treatment-scene', {
        person: 'yuting',
        scene: 'LumStages to start',
      });
    },
  },
);

journey(
  'Back puts the photo of a switch off; a reminder that is not saved stays on the screen',
  async (page) => {
    await swipe(page, 'Swipe to switch!');
    await sees(page, 'Flash your smile!');
    await page.keyboard.press('Escape');
    await sees(page, 'Remind me in');

    // The second tap of two comes while the first is being answered.
    const PUT_OFF = 'PUT */v4/image';
    const answer = await hang(PUT_OFF, { status: 500 });
    await button(page, 'Save').click({ trial: true });
    const { x, y, width, height } = await boxOf(button(page, 'Save'));
    const tap = () => page.mouse.click(x + width / 2, y + height / 2);
    await tap();
    await waitForRequests(PUT_OFF);
    await tap();
    await answer();
    await dismissAlert(page);
    await sees(page, 'Remind me in');

    await press(page, 'Save');
    await page.getByText('Remind me in').waitFor({ state: 'hidden' });
    await atRest();
    assert.match(JSON.stringify(await lastBodyOf(PUT_OFF)), /"skip":true/);
    assert.equal((await waitForRequests(SWITCHES)).length, 1);
  },
  onDashboard,
);
