import { standInAddress } from '../services';
import { followInvocations } from './followInvocations';
import type { Invocation } from './followInvocations';
import {
  addStep,
  attachments,
  facts,
  forgetPerson,
  isCommentRequired,
  openForm,
  page,
  secretsShown,
  sendError,
  welcome,
} from './report';
import type { AttachmentKinds, Welcome } from './report';

const isOn = () => Boolean(facts.token && standInAddress('bug-reports'));

/** The bug reports as the development back-end takes them, with a form that `ReportPages` draws. */
export const standIn = {
  start: ({ token, invokedBy }: { token: string; invokedBy: readonly Invocation[] }) => {
    const wasOn = isOn();
    facts.token = token;
    if (isOn() && !wasOn) followInvocations(invokedBy, () => void openForm());
  },
  reportError: (error: unknown) => {
    // Whoever reports an error must not meet another one here.
    if (isOn()) sendError(error).catch(() => {});
  },
  identify: (email: string, name: string) => {
    facts.email = email;
    facts.name = name;
  },
  logout: forgetPerson,
  setScreen: (name: string) => addStep(name),
  /** Without a name: the route changed, the screen will tell its own. */
  onRouteChange: (name?: string) => {
    if (name) addStep(name);
  },
  /** Whether reports tell which screens were seen before. */
  setReproSteps: (isSent: boolean) => {
    facts.hasSteps = isSent;
  },
  setViewHierarchy: (isSent: boolean) => {
    facts.hasViewHierarchy = isSent;
  },
  setAttachments: (kinds: Partial<AttachmentKinds>) =>
    attachments.set({ ...attachments.get(), ...kinds }),
  /** Reports begin without a picture of the screen until the function it gives is called. */
  holdScreenshots: (): (() => void) => {
    const secret = Symbol();
    secretsShown.add(secret);
    return () => void secretsShown.delete(secret);
  },
  setCommentRequired: (isRequired: boolean) => isCommentRequired.set(isRequired),
  setWelcomeTexts: (texts: Welcome) => welcome.set(texts),
  /** "disabled" shows none, also where one is shown now. */
  showWelcomeMessage: (mode: 'disabled' | 'live') => {
    if (mode === 'live' && isOn() && page.get() === 'closed') page.set('welcome');
    if (mode === 'disabled' && page.get() === 'welcome') page.set('closed');
  },
};

export type BugReports = typeof standIn;
