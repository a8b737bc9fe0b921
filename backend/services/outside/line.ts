/*
 * Plays LINE's login and share pages. Authorize shows the accounts to choose from, its form posts
 * the choice back, and a one-time code is stored with the question it answers. The token route
 * then trades that code for an access token, provided the caller proves that it asked the
 * question.
 */
import { createHash, randomUUID } from 'node:crypto';

import { now } from '../../clock';
import { lineAccessTokenFor } from '../../lineAccounts';
import { people } from '../../people';
import { onReset, refuse } from '../../service';
import type { Service } from '../../service';
import { appSetting } from './appSettings';
import { escapeHtml, formTexts, htmlPage } from './html';
import { keepSent } from './sent';

type Question = Record<string, string>;

/**
 * In milliseconds, five minutes. A code exactly that old still works, one millisecond more and it
 * is refused.
 */
const LIFETIME = 5 * 60 * 1000;
/**
 * The question is kept with the code, because the token route compares its challenge, client and
 * return address with what the caller sends.
 */
const codes = new Map<string, { lineId: string; question: Question; at: number }>();
onReset(() => codes.clear());

/** A page on this computer or the installed app: nobody else is sent a code. */
const ourPages = /^https?:\/\/(localhost|127\.0\.0\.1)(:\d+)?\//;
const ourApp = /^(?!https?:|javascript:|data:|file:|blob:)[a-z][a-z\d+.-]*:\/\//i;

/**
 * Runs before anything is sent to redirect_uri. A missing address becomes an empty text, which
 * neither pattern accepts. Gives the question back, so that a caller can check and use it in one
 * expression.
 */
const checked = (question: Question) => {
  const returnTo = question.redirect_uri ?? '';
  if (question.client_id !== appSetting('LINE_CHANNEL_ID')) refuse(400, 'Unknown channel');
  if (!ourPages.test(returnTo) && !ourApp.test(returnTo))
    refuse(400, 'redirect_uri is not allowed');
  if (question.response_type !== 'code' || question.code_challenge_method !== 'S256')
    refuse(400, 'Only the code flow with an S256 challenge is offered');
  return question;
};

/**
 * An app address gets a plain redirect, while a page on this computer gets a small document that
 * posts the address to the window that opened it. The state goes back with a code and with an
 * error alike, so that the caller can match the answer to its question.
 */
const returnWith = (question: Question, answer: Record<string, string>) => {
  const { redirect_uri: base = '', state = '' } = question;
  const returnTo = `${base}?${new URLSearchParams({ ...answer, state }).toString()}`;
  if (!ourPages.test(base)) return { status: 303, headers: { location: returnTo } };
  // The app waits for this in the window that opened the page.
  const message = JSON.stringify({ returnTo }).replaceAll('<', '\\u003c');
  // The browser hands the message over only if the opener has this origin.
  const origin = JSON.stringify(new URL(base).origin);
  return htmlPage(
    'Back to the app',
    `<p>You can close this window.</p><script>window.opener?.postMessage(${message}, ${origin})</script>`,
  );
};

/**
 * Carries the question through the form, since nothing is stored on the server until an account is
 * chosen.
 */
const hidden = (question: Question) =>
  Object.entries(question)
    .map(
      ([name, value]) =>
        `<input type="hidden" name="${escapeHtml(name)}" value="${escapeHtml(value)}">`,
    )
    .join('');

export const lineRoutes: Service['routes'] = {
  'GET /outside/line/authorize': ({ query }) => {
    const question = checked(Object.fromEntries(query));
    // People without a LINE id are offered too, under one made from their own id, such as
    // line-wira.
    const accounts = people().map(
      ({ id, profile }) =>
        `<button class="plain" name="account" value="${escapeHtml(profile.lineId ?? `line-${id}`)}">${escapeHtml(profile.fullName)}${profile.lineId ? '' : ' <small>(not linked yet)</small>'}</button>`,
    );
    return htmlPage(
      'Sign in with LINE',
      `<p>This page stands in for LINE. Choose whose LINE account to use.</p>
<form method="post" action="authorize">${hidden(question)}${accounts.join('')}
<button name="account" value="">Cancel</button></form>`,
    );
  },
  'POST /outside/line/authorize': ({ body }) => {
    const { account: lineId = '', ...question } = formTexts(body);
    // The question comes back from hidden fields in the browser, so it is checked again and not
    // taken over from the first request.
    checked(question);
    // The Cancel button sends an empty account, which goes back to the caller as a refusal and
    // creates no code.
    if (!lineId) return returnWith(question, { error: 'access_denied' });
    const code = randomUUID();
    codes.set(code, { lineId, question, at: now() });
    return returnWith(question, { code });
  },
  'POST /outside/line/token': ({ body }) => {
    const { code = '', code_verifier: verifier = '', ...fields } = formTexts(body);
    const given = codes.get(code);
    // Removed before the checks, so a code works for one attempt, even a failed one.
    codes.delete(code);
    // The S256 rule of PKCE: the SHA-256 hash of the verifier, in base64url, must equal the
    // challenge sent to authorize. This ties the code to whoever began the login.
    const challenge = createHash('sha256').update(verifier).digest('base64url');
    if (
      !given ||
      now() - given.at > LIFETIME ||
      given.question.code_challenge !== challenge ||
      given.question.client_id !== fields.client_id ||
      given.question.redirect_uri !== fields.redirect_uri
    )
      return refuse(400, 'The authorization code is not valid');
    keepSent('line', 'login', given.lineId, {});
    return { body: { access_token: lineAccessTokenFor(given.lineId), token_type: 'Bearer' } };
  },
  'GET /outside/line/R/share': ({ query }) => {
    const text = query.get('text') ?? '';
    keepSent('line', 'share', text, { text });
    return htmlPage(
      'Share with LINE',
      `<p>This page stands in for LINE. It would send:</p><blockquote>${escapeHtml(text)}</blockquote>`,
    );
  },
};
