/** The phone draws its notifications by itself. */
export const NotificationBanner = () => null;
