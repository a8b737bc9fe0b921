/*
 * Shared helpers for the HTML pages and form commands of the back end: escaping, a page frame, and
 * reading a body as plain texts. The command wrapper builds on formTexts, so that one handler
 * serves both a browser form and a program that sends JSON.
 */
import type { Call, Handler } from '../../service';

const characters: Record<string, string> = {
  '&': '&amp;',
  '<': '&lt;',
  '>': '&gt;',
  '"': '&quot;',
  "'": '&#39;',
};

/**
 * Replaces everything in one pass, so the & of a new entity is not escaped again: "<b>" becomes
 * "&lt;b&gt;". Both kinds of quotes are covered, which lets the result stand inside an attribute.
 */
export const escapeHtml = (text: string) =>
  text.replace(/[&<>"']/g, (character) => characters[character] ?? '');

const style = `
  body { margin: 0 auto; max-width: 960px; padding: 24px 20px; color: #282829; background: #FAFAFA;
    font: 16px/1.4 system-ui, sans-serif }
  h1 { font-size: 22px } h2 { overflow-wrap: anywhere; font-size: 18px; margin: 0 0 12px }
  a { color: #0B76A8 } small, time { color: #6B6B70; font-size: 14px }
  form, details { background: #FFF; border: 1px solid #EBEBEB; border-radius: 12px; padding: 16px }
  details { margin-bottom: 8px; padding: 12px 16px } summary { cursor: pointer }
  pre { overflow: auto; font-size: 14px; white-space: pre-wrap; overflow-wrap: anywhere }
  img { max-height: 320px; border: 1px solid #EBEBEB; border-radius: 12px; margin-right: 8px }
  label { display: block; margin-bottom: 8px; font-size: 14px }
  input, textarea, select { box-sizing: border-box; width: 100%; min-height: 40px; padding: 8px;
    border: 1px solid #C9C9CE; border-radius: 8px; font: inherit }
  input[type=checkbox] { width: auto; min-height: auto }
  button { min-height: 44px; padding: 0 20px; border: 0; border-radius: 22px; color: #FFF;
    background: #0B76A8; font: inherit; font-weight: 600; cursor: pointer }
  button.plain { width: 100%; margin-bottom: 8px; border: 1px solid #EBEBEB; color: #282829;
    background: #FFF }
  .forms { display: grid; grid-template-columns: repeat(auto-fit, minmax(260px, 1fr)); gap: 12px;
    margin-bottom: 24px }`;

/** The title is escaped here, the content by who writes it. */
export const htmlPage = (title: string, content: string) => ({
  headers: { 'content-type': 'text/html; charset=utf-8' },
  body: `<!doctype html><html lang="en"><meta charset="utf-8">
<meta name="viewport" content="width=device-width"><title>${escapeHtml(title)}</title>
<style>${style}</style><h1>${escapeHtml(title)}</h1>${content}</html>`,
});

/** What a form or a JSON body holds, as texts. */
export const formTexts = (body: unknown): Record<string, string> => {
  // The order of the tests matters: FormData and Buffer are objects too, and Object.entries would
  // not give their fields. Bytes are read as a URL-encoded form, and a body of any other kind
  // gives no texts.
  const entries =
    body instanceof FormData
      ? [...body.entries()]
      : Buffer.isBuffer(body)
        ? [...new URLSearchParams(body.toString()).entries()]
        : typeof body === 'object' && body !== null
          ? Object.entries(body)
          : [];
  // Values that are not texts become JSON, so true turns into "true" and 5 into "5". Where a form
  // repeats a name, the last value stays.
  return Object.fromEntries(
    entries.map(([name, value]: [string, unknown]) => [
      name,
      typeof value === 'string' ? value : JSON.stringify(value),
    ]),
  );
};

/** Forms come back to the page, programs get JSON. */
export const command =
  (run: (texts: Record<string, string>, call: Call) => void): Handler =>
  (call) => {
    const texts = formTexts(call.body);
    // Empty texts are left out, so that run can use default values for blank fields:
    // "title=&message=Hi" arrives as { message: 'Hi' }. If run throws, neither answer below is
    // given.
    run(Object.fromEntries(Object.entries(texts).filter(([, text]) => text !== '')), call);
    // Compares only the start, since the header may go on with a charset.
    return call.headers['content-type']?.startsWith('application/json')
      ? { body: { done: true } }
      : { status: 303, headers: { location: '/dev' } };
  };
