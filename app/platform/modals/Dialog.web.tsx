import { useEffect, useEffectEvent, useInsertionEffect, useRef } from 'react';
import type { CSSProperties } from 'react';

import type * as Phone from './Dialog';
import { notePress } from './layers';

const column: CSSProperties = { display: 'flex', flexDirection: 'column', minHeight: 0 };

export const Below: typeof Phone.Below = ({ isCovered, children }) => (
  <div inert={isCovered} style={{ ...column, flex: 1, position: 'relative', zIndex: 0 }}>
    {children}
  </div>
);

/** Tab goes round inside the dialog instead of on to the browser's own controls. */
const keepTabInside = (dialog: HTMLElement, event: KeyboardEvent) => {
  const { activeElement } = document;
  // A button that waits is no stop, and still has the focus.
  const stops = [...dialog.querySelectorAll<HTMLElement>('*')].filter(
    (element) =>
      (element.tabIndex >= 0 || element === activeElement) &&
      !element.closest(':disabled, [inert]') &&
      element.offsetParent,
  );
  if (event.shiftKey) stops.reverse();
  const isAtEnd = activeElement === stops.at(-1) || (event.shiftKey && activeElement === dialog);
  if (stops.length > 0 && !isAtEnd) return;
  event.preventDefault();
  stops[0]?.focus();
};

export const Dialog: typeof Phone.Dialog = function Dialog({ layer, isTop, zIndex }) {
  const { isShown, label, isUnderPage = false, content, onRequestClose } = layer;
  const frame = useRef<HTMLDivElement>(null);

  // Noted before a field of its own takes the focus.
  const opener = useRef<Element>(null);
  useInsertionEffect(() => {
    if (isShown) opener.current = document.activeElement;
  }, [isShown]);

  useEffect(() => {
    const dialog = frame.current;
    if (!isShown) return;
    return () => {
      const { activeElement, body } = document;
      const isLost = activeElement === body || dialog?.contains(activeElement);
      if (isLost && opener.current instanceof HTMLElement)
        opener.current.focus({ preventScroll: true });
    };
  }, [isShown]);

  // Each time: the steps of a tour take turns in one dialog.
  useEffect(() => {
    const heading = frame.current?.querySelector('[role=heading]')?.textContent;
    if (frame.current && heading && !label) frame.current.ariaLabel = heading;
  });

  const requestClose = useEffectEvent(() => onRequestClose?.());
  const holdsTab = useEffectEvent(() => !isUnderPage);
  useEffect(() => {
    const dialog = frame.current;
    if (!isTop || !dialog) return;
    // The browser's own dialog lies above and answers for itself.
    const isUnderAlert = () => document.querySelector('dialog[open]') !== null;

    if (!dialog.contains(document.activeElement)) dialog.focus({ preventScroll: true });

    const answerKey = (event: KeyboardEvent) => {
      if (isUnderAlert()) return;
      if (event.key === 'Tab' && holdsTab()) keepTabInside(dialog, event);
      if (event.key === 'Escape' && !event.repeat && !event.isComposing) requestClose();
    };
    // On the way down: text fields let no key bubble up.
    document.addEventListener('keydown', answerKey, true);
    return () => document.removeEventListener('keydown', answerKey, true);
  }, [isTop]);

  return (
    <div
      ref={frame}
      role="dialog"
      aria-modal={isTop && !isUnderPage}
      aria-label={label}
      inert={!isTop}
      tabIndex={-1}
      onPointerDownCapture={notePress}
      onKeyDownCapture={notePress}
      style={{
        ...column,
        ...(!isShown && { display: 'none' }),
        position: 'fixed',
        inset: 0,
        zIndex,
        outline: 'none',
      }}
    >
      {content}
    </div>
  );
};
