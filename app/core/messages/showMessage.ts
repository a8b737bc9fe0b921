import { translations } from '@/localization/translations';
import { showSystemAlert } from '@/platform/modals/systemAlert';

type NotificationButton = { text: string; onPress?: () => void };

type Notification = {
  /** Of a list, the first text shows. */
  title?: string | readonly string[];
  description?: string;
  toolbar?: readonly NotificationButton[];
};

/** A message that stays until one of its buttons is pressed. */
export const showMessage = ({ title = '', description = '', toolbar }: Notification) =>
  showSystemAlert({
    title: typeof title === 'string' ? title : (title[0] ?? ''),
    message: description,
    buttons: [...(toolbar ?? [{ text: translations.ok }])],
    cancelable: false,
  });
