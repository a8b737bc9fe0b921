/*
 * Shares a text, a link and sometimes a banner picture through a chosen app, and also copies
 * links, looks for installed apps and fetches the banner as a data address. `handleGenericShare`
 * picks the route: email, LINE and SMS go to `shareTextForIOS`, as do shares without a picture
 * outside Android, and the rest go to `shareToApp`. The handlers wrap their work in `quietly`, so
 * their promise resolves after a failure too and tells the caller nothing about the outcome.
 */
import { AppConfig } from '@/core/config/AppConfig';
import { buildSetting } from '@/core/config/buildSettings';
import { SupportedChannelsPackageNameMap } from '@/core/constants/shareApps';
import type { ShareApp } from '@/core/constants/shareApps';
import type { ReferralBanner } from '@/core/records/Referral';
import { translations } from '@/localization/translations';
import { deleteFile, downloadToCache, readBase64 } from '@/platform/files/files';
import { shareToApp } from '@/platform/sharing/shareToApp';
import {
  canOpenLink,
  composeMail,
  copyText,
  isAppInstalled,
  openLink,
  shareText,
} from '@/platform/sharing/sharing';

/**
 * Instagram stories can be looked for on the phone, but is no target for a share here.
 */
export type Messenger = Exclude<ShareApp, 'instagramstories'>;
export type ShareTarget = Messenger | 'email' | 'sms';

type ShareRequest = {
  shareApp: ShareTarget;
  imageSupported: boolean;
  url: string;
  /** A data address; empty while the banner has not been downloaded. */
  base64Image: string;
  shareText?: string;
};

const schemes: Partial<Record<ShareApp | ShareTarget, string>> = {
  whatsapp: 'whatsapp://',
  line: 'line://msg/text/?a',
  telegram: 'tg://msg',
  facebook: 'fb://',
  messenger: 'fb-messenger://',
  twitter: 'twitter://',
  instagram: 'instagram://',
  email: 'mailto:',
};
/**
 * An app without an entry, such as `instagramstories`, gives an empty string.
 */
export const urlSchemeForApp = (app: ShareApp | ShareTarget) => schemes[app] ?? '';

const WHATSAPP_SEND = 'whatsapp://send?text=';
const LINE_STORE_ID = 443904275;
const encode = encodeURIComponent;

/** Phones report a share that the person called off as a failure, so none is told. */
const quietly = async (share: () => Promise<unknown>) => {
  // This catches a rejected promise, not an error thrown before `share` returns one.
  await share().catch(() => {});
};

/**
 * Empty data gives undefined rather than an image without content.
 */
const bannerOf = (data: string, fileName: string) =>
  data ? { data, type: 'image/png', fileName } : undefined;

/**
 * Encoded because a raw & or # in the message would cut the `text` parameter short.
 */
const openLine = (message: string) =>
  openLink(`${buildSetting('LINE_SHARE_URL')}/R/share?text=${encode(message)}`);

/** Sends it, or leads to the store where WhatsApp is missing. A browser has WhatsApp's own web page. */
const throughWhatsApp = async (message: string, send: () => Promise<void>) => {
  if (!AppConfig.IS_IOS && !AppConfig.IS_ANDROID)
    return openLink(`${buildSetting('WHATSAPP_SHARE_URL')}?text=${encode(message)}`);
  // `send` runs only once this check has passed; otherwise the store opens and the message is
  // dropped.
  if (await canOpenLink(`${WHATSAPP_SEND}hello`)) return send();
  return openLink(
    AppConfig.IS_IOS
      ? buildSetting('WHATSAPP_APP_STORE_LINK')
      : `market://details?id=${SupportedChannelsPackageNameMap.whatsapp}`,
  );
};

export const handleNativeShare = (url: string, text = '') =>
  quietly(() => shareText({ title: translations.dorvik, message: `${text} ${url}` }));

/**
 * Runs on Android too, for email, SMS and LINE, which `handleGenericShare` sends here on each
 * platform. It lets failures through, so the caller has to catch them.
 */
export const shareTextForIOS = (app: ShareTarget, url: string, text: string) => {
  const [title, message] = [translations.dorvik, `${text} ${url}`];
  switch (app) {
    case 'whatsapp':
      return throughWhatsApp(message, () => openLink(WHATSAPP_SEND + encode(message)));
    case 'messenger':
    case 'twitter':
    case 'facebook':
      // The link travels in its own field, so `message` holds the text alone and the link is not
      // shown twice.
      return shareToApp({ app, title, message: text, link: url });
    case 'telegram':
      return shareToApp({ app, title, message });
    case 'email':
      return composeMail({
        to: '',
        subject: translations.Referafriend_email_subject,
        body: text + url,
      });
    case 'sms':
      // The body follows `sms:` after a bare & on iOS, and after ?& elsewhere.
      return openLink(
        AppConfig.IS_IOS
          ? `sms:&body=${encode(message)}`
          : `sms:?&body=${encode(`${text} ,${url} `)}`,
      );
    case 'line':
      return openLine(message);
    case 'instagram':
      return handleNativeShare(url, text);
  }
};

/** Whether the link is on the clipboard now: a browser can refuse. */
export const copyLink = (url: string) =>
  copyText(url).then(
    () => true,
    () => false,
  );

export const handleGenericShare = (
  { shareApp: app, imageSupported, url, base64Image, shareText: text = '' }: ShareRequest,
  { displayToastAfterCopy }: { displayToastAfterCopy: () => void },
) =>
  quietly(async () => {
    const [title, message] = [translations.dorvik, `${text} ${url}`];
    // These three ignore the banner, even when `imageSupported` is true.
    if (app === 'email' || app === 'line' || app === 'sms') return shareTextForIOS(app, url, text);
    // Android gets text and link joined in one message; elsewhere `shareTextForIOS` chooses the
    // form for each app.
    if (!imageSupported)
      return AppConfig.IS_ANDROID
        ? shareToApp({ app, title, message })
        : shareTextForIOS(app, url, text);

    // These two drop the text that comes with a picture: the person pastes the link.
    if ((app === 'instagram' || app === 'facebook') && (await copyLink(url)))
      displayToastAfterCopy();
    // May still be undefined although the app takes pictures, if the banner has not arrived; the
    // share goes ahead without it.
    const image = bannerOf(base64Image, 'referral_banner');
    // Facebook on iOS gets no message at all, so the link reaches the post only by way of the
    // clipboard.
    return app === 'facebook' && AppConfig.IS_IOS
      ? shareToApp({ app, title, image })
      : shareToApp({ app, title, message, image, forceDialog: true });
  });

/**
 * On iOS WhatsApp is opened by an address, which carries text and link but no picture. On Android
 * the banner goes along if there is one.
 */
export const shareToWhatsApp = (
  { social_share_text: shared, url = '' }: ReferralBanner,
  base64Image: string,
) => {
  const text = shared ?? '';
  const message = `${text} ${url}`;
  const image = bannerOf(base64Image, 'referral_banner_small');
  return quietly(() =>
    throughWhatsApp(message, () =>
      AppConfig.IS_IOS
        ? openLink(WHATSAPP_SEND + encode(text + url))
        : shareToApp({ app: 'whatsapp', title: translations.dorvik, message, image }),
    ),
  );
};

/**
 * Only iOS is asked whether LINE is there; elsewhere the web address is opened straight away.
 */
export const handleShareToLine = ({ social_share_text: text, url = '' }: ReferralBanner) =>
  quietly(async () =>
    AppConfig.IS_IOS && !(await canOpenLink(urlSchemeForApp('line')))
      ? openLink(`${buildSetting('APP_STORE_APPS_URL')}/id${LINE_STORE_ID}`)
      : openLine(`${text ?? ''} ${url}`),
  );

/** An app that cannot be asked about counts as missing. */
export const checkInstalledApps = async (
  apps: readonly ShareApp[],
  onChecked: (installed: ShareApp[]) => void,
) => {
  const installed: ShareApp[] = [];
  // Apps are asked one after another, so the result keeps the order of `apps`.
  for (const app of apps) {
    const name = AppConfig.IS_ANDROID ? SupportedChannelsPackageNameMap[app] : urlSchemeForApp(app);
    // Caught for each app by itself, so that one failure does not end the loop.
    if (await isAppInstalled(name).catch(() => false)) installed.push(app);
  }
  // Called once, after the last check, with an empty list if nothing was found.
  onChecked(installed);
};

/** Two pages may fetch their banner at once. */
let downloads = 0;

/** Ends either way; the callback hears only of success. */
export const convertImageToBase64 = (address: string, onConverted: (data: string) => void) =>
  quietly(async () => {
    // The counter gives each download its own name, first `referral_banner_1.png`, then
    // `referral_banner_2.png`, so one page cannot delete a file that another is still reading. A
    // failed download ends here, before there is a file to delete.
    const file = await downloadToCache(address, `referral_banner_${++downloads}.png`);
    try {
      // If the read fails, the callback is skipped but the file is still deleted.
      onConverted(`data:image/png;base64,${await readBase64(file)}`);
    } finally {
      await deleteFile(file);
    }
  });
