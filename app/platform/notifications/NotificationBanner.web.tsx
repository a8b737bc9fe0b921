import { useEffect, useRef } from 'react';

import { translations } from '@/localization/translations';

import { banners, closeBanner, resumeSchedule, tap } from './browserNotifications.web';
import type { LocalNotification } from './localNotifications';

const SHOWN_FOR = 10_000;

const css = `
.notification-banner { position: fixed; inset: 12px 0 auto; margin: 0 auto; box-sizing: border-box;
  width: min(398px, calc(100vw - 24px)); padding: 0; border: 0; border-radius: 18px; display: flex;
  overflow: hidden; background: #fff; color: #111; box-shadow: 0 8px 32px rgba(0, 0, 0, 0.22);
  font-family: -apple-system, system-ui, Roboto, "Noto Sans", sans-serif;
  animation: notification-banner 250ms ease-out; }
.notification-banner button { border: 0; background: none; color: inherit; font: inherit;
  cursor: pointer; }
.notification-banner button:active { background: #f0f0f2; }
.notification-banner button:focus-visible { outline: 3px solid #0a6cdc; outline-offset: -4px;
  border-radius: 16px; }
.notification-banner-open { flex: 1; min-width: 0; min-height: 64px; padding: 12px 0 12px 16px;
  text-align: left; overflow-wrap: anywhere; }
.notification-banner-open span { display: -webkit-box; -webkit-box-orient: vertical;
  -webkit-line-clamp: 4; overflow: hidden; font-size: 14px; line-height: 1.4; }
.notification-banner-open .title { font-size: 15px; font-weight: 600; }
.notification-banner-close { width: 48px; font-size: 20px; color: #6b6b70; }
@keyframes notification-banner { from { transform: translateY(-130%); } }
@media (prefers-reduced-motion: reduce) { .notification-banner { animation: none; } }
`;

const Banner = ({ notification }: { notification: LocalNotification }) => {
  const banner = useRef<HTMLDivElement>(null);

  // As a popover it lies above dialogs too.
  useEffect(() => banner.current?.showPopover?.(), []);

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    const hideLater = () => {
      clearTimeout(timer);
      if (!document.hidden) timer = setTimeout(() => closeBanner(notification), SHOWN_FOR);
    };
    hideLater();
    document.addEventListener('visibilitychange', hideLater);
    return () => {
      clearTimeout(timer);
      document.removeEventListener('visibilitychange', hideLater);
    };
  }, [notification]);

  return (
    <div ref={banner} popover="manual" className="notification-banner" role="alert">
      <style>{css}</style>
      <button type="button" className="notification-banner-open" onClick={() => tap(notification)}>
        <span className="title">{notification.title}</span>
        <span>{notification.body}</span>
      </button>
      <button
        type="button"
        className="notification-banner-close"
        aria-label={translations.close}
        onClick={() => closeBanner(notification)}
      >
        ×
      </button>
    </div>
  );
};

/** Notifications that the browser does not show itself, the newest first. */
export const NotificationBanner = () => {
  const newest = banners.use().at(-1);
  useEffect(resumeSchedule, []);
  return newest ? <Banner key={newest.id} notification={newest} /> : null;
};
