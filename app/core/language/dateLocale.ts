import { setDateLocale } from '@/localization/dateWords';
import type { TranslatedLanguage } from '@/localization/translations';
import { REQUEST_TIME_LIMIT, withinTime } from '@/platform/device/timeLimit';

const locales: Readonly<Record<string, () => Promise<unknown>>> = {
  ja: () => import('dayjs/locale/ja'),
  th: () => import('dayjs/locale/th'),
  vi: () => import('dayjs/locale/vi'),
  id: () => import('dayjs/locale/id'),
  'zh-hk': () => import('dayjs/locale/zh-hk'),
  'zh-tw': () => import('dayjs/locale/zh-tw'),
} satisfies Record<Lowercase<TranslatedLanguage>, () => Promise<unknown>>;

let latest = '';

/** Writes dates in the app's language from now on. English stands in for one that cannot be loaded. */
export const syncMomentLocaleWithAppLanguage = async (code?: string | null): Promise<void> => {
  const locale = (code ?? '').toLowerCase();
  latest = locale;
  const load = locales[locale];
  try {
    if (load) await withinTime(REQUEST_TIME_LIMIT, load);
  } catch {
    if (latest === locale) setDateLocale('en');
    return;
  }
  if (latest === locale) setDateLocale(load ? locale : 'en');
};
