import { REQUEST_TIME_LIMIT, withinTime } from '../../device/timeLimit';
import { createState } from '../../shared/createState';
import { askService } from '../shared/askService';

export type AttachmentKinds = {
  /** The picture of the screen that a report starts with. */
  screenshot: boolean;
  /** Further pictures of the screen, taken while the report is being written. */
  extraScreenshot: boolean;
  galleryImage: boolean;
  screenRecording: boolean;
};

type Draft = { comment: string; pictures: string[] };
export type Welcome = { title: string; reportStep: string };

const emptyDraft: Draft = { comment: '', pictures: [] };

export const page = createState<'closed' | 'form' | 'capture' | 'welcome'>('closed');
export const draft = createState(emptyDraft);
export const isCommentRequired = createState(false);
export const welcome = createState<Welcome>({ title: '', reportStep: '' });
export const attachments = createState<AttachmentKinds>({
  screenshot: true,
  extraScreenshot: true,
  galleryImage: true,
  screenRecording: true,
});

type Step = { screen: string; time: string };
const MOST_STEPS = 50;

/** What a report says about where it comes from. */
export const facts = {
  token: '',
  email: '',
  name: '',
  screen: '',
  hasSteps: false,
  hasViewHierarchy: false,
  steps: new Array<Step>(),
};

export const addStep = (screen: string) => {
  facts.screen = screen;
  facts.steps = [...facts.steps, { screen, time: new Date().toISOString() }].slice(-MOST_STEPS);
};

/** With them go the screens that they saw, and a report that they had begun. */
export const forgetPerson = () => {
  Object.assign(facts, { email: '', name: '', steps: [] });
  draft.set(emptyDraft);
};

const send = async (path: string, content: object) => {
  const [{ installationId }, { deviceFacts }, { readViewHierarchy }] = await withinTime(
    REQUEST_TIME_LIMIT,
    () =>
      Promise.all([
        import('../shared/installationId'),
        import('@/platform/device/deviceFacts'),
        import('./viewHierarchy'),
      ]),
  );
  const { token, email, name, screen, hasSteps, hasViewHierarchy, steps } = facts;
  await askService('bug-reports', path, {
    token,
    body: {
      ...content,
      user: { email, name },
      screen,
      steps: hasSteps ? steps : undefined,
      viewHierarchy: hasViewHierarchy ? readViewHierarchy() : undefined,
      installation: await installationId(),
      device: deviceFacts,
    },
  });
};

export const sendError = (error: unknown) =>
  send(
    '/errors',
    error instanceof Error
      ? { name: error.name, message: error.message, stack: error.stack }
      : { message: String(error) },
  );

export const sendReport = async () => {
  await send('/reports', draft.get());
  draft.set(emptyDraft);
};

/** Adds a picture of what the app shows now. */
export const addScreenshot = async () => {
  const picture = await withinTime(REQUEST_TIME_LIMIT, async () => {
    const { captureScreen } = await import('react-native-view-shot');
    return captureScreen({ format: 'jpg', quality: 0.6, result: 'data-uri' });
  });
  draft.set({ ...draft.get(), pictures: [...draft.get().pictures, picture] });
};

/** What is on the screen now that no report may picture unasked. */
export const secretsShown = new Set<symbol>();

export const openForm = async () => {
  if (page.get() !== 'closed' && page.get() !== 'welcome') return;
  page.set('closed');
  draft.set(emptyDraft);
  // Without a picture the report is still worth having.
  if (attachments.get().screenshot && secretsShown.size === 0)
    await addScreenshot().catch(() => {});
  page.set('form');
};
