import { useId, useLayoutEffect, useRef } from 'react';

import { translations } from '@/localization/translations';

import { DOUBLE_TAP } from '../screen/onceSeen';
import { createState } from '../shared/createState';
import { noteAnswer } from './layers';
import type * as Phone from './systemAlert';

type OpenAlert = Phone.SystemAlert & { key: number };

const alerts = createState<readonly OpenAlert[]>([]);
let nextKey = 0;

export const showSystemAlert: typeof Phone.showSystemAlert = (alert) => {
  const buttons = alert.buttons.length > 0 ? alert.buttons : [{ text: translations.ok }];
  alerts.set([...alerts.get(), { ...alert, buttons, key: nextKey++ }]);
};

const css = `
.system-alert { box-sizing: border-box; width: 290px; max-width: calc(100vw - 48px); max-height: 80vh;
  padding: 0; border: 0; border-radius: 14px; overflow: hidden auto; background: #fafafa; color: #111;
  font-family: -apple-system, system-ui, Roboto, "Noto Sans", sans-serif; text-align: center;
  box-shadow: 0 12px 40px rgba(0, 0, 0, 0.24);
  animation: system-alert 200ms ease-out, system-alert-unseen ${DOUBLE_TAP}ms; }
.system-alert::backdrop { background: rgba(0, 0, 0, 0.4); animation: system-alert-backdrop 200ms ease-out; }
.system-alert-text { padding: 20px 18px; white-space: pre-line; overflow-wrap: anywhere; }
.system-alert h2 { margin: 0; font-size: 17px; font-weight: 600; line-height: 1.3; }
.system-alert p { margin: 0; font-size: 14px; line-height: 1.4; }
.system-alert h2 + p { margin-top: 4px; }
.system-alert-buttons { display: flex; flex-direction: column; }
.system-alert-buttons.pair { flex-direction: row; }
.system-alert button { flex: 1 0 auto; min-height: 46px; padding: 10px 12px; border: 0;
  border-top: 1px solid #d6d6da; background: none; color: #0a6cdc; font: inherit; font-size: 17px;
  cursor: pointer; }
.system-alert .pair button { flex: 1 1 0; min-width: 0; overflow-wrap: anywhere; }
.system-alert .pair button + button { border-left: 1px solid #d6d6da; }
.system-alert button.cancel { font-weight: 600; }
.system-alert button.destructive { color: #d70015; }
.system-alert button:active { background: #e5e5ea; }
.system-alert button:focus-visible { outline: 3px solid #0a6cdc; outline-offset: -4px; border-radius: 10px; }
@keyframes system-alert { from { opacity: 0; transform: scale(1.08); } }
@keyframes system-alert-backdrop { from { opacity: 0; } }
@keyframes system-alert-unseen { from, to { pointer-events: none; } }
@media (prefers-reduced-motion: reduce) {
  .system-alert { animation: system-alert-unseen ${DOUBLE_TAP}ms; }
  .system-alert::backdrop { animation: none; }
}
`;

const AlertDialog = ({ alert }: { alert: OpenAlert }) => {
  const { title, message, buttons, cancelable } = alert;
  const dialog = useRef<HTMLDialogElement>(null);
  const preferred = useRef<HTMLButtonElement>(null);
  const id = useId();

  // The browser's own modal dialog keeps the focus inside and gives it back afterwards.
  useLayoutEffect(() => {
    const element = dialog.current;
    element?.showModal();
    preferred.current?.focus();
    return () => element?.close();
  }, []);

  const answer = (button?: Phone.AlertButton) => {
    alerts.set(alerts.get().filter(({ key }) => key !== alert.key));
    noteAnswer();
    button?.onPress?.();
  };
  const leave = () => {
    const cancel = buttons.find(({ style }) => style === 'cancel');
    if (cancel || cancelable) answer(cancel);
  };
  // Enter must not delete anything by itself.
  const preferredButton = buttons.findLast(({ style }) => style !== 'destructive');

  return (
    <dialog
      ref={dialog}
      className="system-alert"
      role="alertdialog"
      aria-labelledby={`${id}${title ? 'title' : 'message'}`}
      aria-describedby={message ? `${id}message` : undefined}
      onCancel={(event) => {
        event.preventDefault();
        leave();
      }}
      // Browsers close a dialog at the second Escape, whatever the page says.
      onClose={() => dialog.current?.isConnected && dialog.current.showModal()}
      onClick={(event) => {
        if (event.target === event.currentTarget && cancelable) answer();
      }}
    >
      <style>{css}</style>
      <div className="system-alert-text">
        {title ? <h2 id={`${id}title`}>{title}</h2> : null}
        {message ? <p id={`${id}message`}>{message}</p> : null}
      </div>
      <div className={`system-alert-buttons${buttons.length === 2 ? ' pair' : ''}`}>
        {buttons.map((button, index) => (
          <button
            key={index}
            ref={button === preferredButton ? preferred : undefined}
            type="button"
            className={button.style}
            onClick={() => answer(button)}
          >
            {button.text}
          </button>
        ))}
      </div>
    </dialog>
  );
};

/** Shows the newest alert; the ones before it come back when it is answered. */
export const SystemAlertHost = () => {
  const newest = alerts.use().at(-1);
  return newest ? <AlertDialog key={newest.key} alert={newest} /> : null;
};
