/** @jest-environment jsdom */
import type { ReactNode } from 'react';
import { act } from 'react';

import { showSystemAlert, SystemAlertHost } from './systemAlert.web';

type Root = { render(children: ReactNode): void };
const { createRoot } = jest.requireActual<{ createRoot(container: Element): Root }>(
  'react-dom/client',
);

const dialog = () => document.querySelector('dialog');
const press = (text: string) =>
  act(async () => {
    const buttons = [...document.querySelectorAll('button')];
    buttons.find(({ textContent }) => textContent === text)?.click();
  });
const escape = () =>
  act(async () => {
    dialog()?.dispatchEvent(new Event('cancel', { cancelable: true }));
  });

beforeAll(async () => {
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });
  // This DOM has no modal dialogs.
  Object.assign(HTMLDialogElement.prototype, { showModal: jest.fn(), close: jest.fn() });
  const root = createRoot(document.body.appendChild(document.createElement('div')));
  await act(async () => root.render(<SystemAlertHost />));
});

test('runs the answer that was chosen, and shows the alert beneath again', async () => {
  const answers: string[] = [];
  const ask = (title: string) =>
    showSystemAlert({
      title,
      buttons: [
        { text: 'Cancel', style: 'cancel', onPress: () => answers.push(`${title} cancelled`) },
        { text: 'Delete', style: 'destructive', onPress: () => answers.push(`${title} deleted`) },
      ],
    });
  await act(async () => {
    ask('first');
    ask('second');
  });
  expect(dialog()?.textContent).toContain('second');
  await press('Delete');
  expect(dialog()?.textContent).toContain('first');
  await escape();
  expect(dialog()).toBeNull();
  expect(answers).toEqual(['second deleted', 'first cancelled']);
});

test('cannot be left without an answer unless it may', async () => {
  await act(async () => showSystemAlert({ title: 'Update', buttons: [] }));
  await escape();
  expect(dialog()?.textContent).toContain('Update');
  await press('OK');
  expect(dialog()).toBeNull();

  await act(async () => showSystemAlert({ title: 'Hint', buttons: [], cancelable: true }));
  await escape();
  expect(dialog()).toBeNull();
});
