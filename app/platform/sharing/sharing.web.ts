import { translations } from '@/localization/translations';

import { mailAddress } from './mailAddress';
import { readBlob } from '../camera/photoDatabase.web';
import { offerDownload } from '../files/offerDownload.web';
import type * as Phone from './sharing';
import { showSystemAlert } from '../modals/systemAlert';

/** The person has closed the system's sheet, or it is still open from an earlier press. */
const needsNoOther = (error: unknown) =>
  error instanceof DOMException && ['AbortError', 'InvalidStateError'].includes(error.name);

/** Through the system's sheet where the browser has one, else over the clipboard. */
export const shareText: typeof Phone.shareText = async ({ title, message, url }) => {
  if ('share' in navigator) {
    try {
      await navigator.share({ title, text: message, url });
      return true;
    } catch (error) {
      if (needsNoOther(error)) return false;
    }
  }
  const text = url ? `${message} ${url}` : message;
  await copyText(text);
  showSystemAlert({
    title: translations.copied,
    message: text,
    buttons: [{ text: translations.ok }],
    cancelable: true,
  });
  return true;
};

const nameFor = (blob: Blob) =>
  blob instanceof File ? blob.name : `dorvik.${blob.type.split('/')[1] ?? 'bin'}`;

export const shareFile: typeof Phone.shareFile = async (uri, { mimeType, dialogTitle } = {}) => {
  const content = await readBlob(uri);
  const file = new File([content], nameFor(content), { type: mimeType ?? content.type });
  if ('canShare' in navigator && navigator.canShare({ files: [file] })) {
    try {
      await navigator.share({ files: [file], title: dialogTitle });
      return;
    } catch (error) {
      if (needsNoOther(error)) return;
    }
  }
  offerDownload(file, file.name);
};

const schemeOf = (url: string) => /^[a-z][a-z0-9+.-]*:/i.exec(url)?.[0].toLowerCase() ?? '';
const PAGES = ['http:', 'https:'];
const APPS = ['mailto:', 'tel:', 'sms:'];

/** A browser does not tell which apps are installed. */
export const canOpenLink: typeof Phone.canOpenLink = async (url) =>
  [...PAGES, ...APPS].includes(schemeOf(url));

export const openLink: typeof Phone.openLink = async (url) => {
  // Anything else, "javascript:" above all, would act on this page.
  if (!(await canOpenLink(url))) throw new Error('This link cannot be opened in a browser.');
  const tab = PAGES.includes(schemeOf(url)) ? window.open(url, '_blank') : null;
  if (tab) tab.opener = null;
  else window.location.assign(url);
};

export const composeMail: typeof Phone.composeMail = (mail) => openLink(mailAddress(mail));

/** As if somebody had selected it and pressed "Copy". */
const copySelected = (text: string) => {
  const { activeElement } = document;
  const field = document.createElement('textarea');
  field.value = text;
  field.readOnly = true;
  field.style.position = 'fixed';
  document.body.append(field);
  field.select();
  const isCopied = document.execCommand('copy');
  field.remove();
  if (activeElement instanceof HTMLElement) activeElement.focus({ preventScroll: true });
  return isCopied;
};

export const copyText: typeof Phone.copyText = async (text) => {
  try {
    await navigator.clipboard.writeText(text);
  } catch (error) {
    // On Android the browsers inside other apps refuse every page that, and allow this.
    if (!copySelected(text)) throw error;
  }
};

export const isAppInstalled: typeof Phone.isAppInstalled = canOpenLink;
