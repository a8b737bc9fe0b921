import { topDialog } from './dialogs';
import { showKeyboard } from './keyboard';
import { outside } from './outside';
import { isRawText, isText, root, tell, wordsIn } from './views';
import type { NativeView } from './views';

/** A view, after all those that it stands in. */
type Path = { view: NativeView; around: NativeView[] };

const isHidden = ({ props }: NativeView) =>
  props.display === 'none' ||
  props.accessibilityElementsHidden === true ||
  props.importantForAccessibility === 'no-hide-descendants';

/** A stack shows its last screen, and below it those that shine through. */
const uncovered = ({ name, children }: NativeView) => {
  if (name !== 'RNSScreenStack') return children;
  const solid = children.map(({ props }) => !/transparent/i.test(String(props.stackPresentation)));
  return children.slice(Math.max(solid.lastIndexOf(true), 0));
};

const pathsIn = (view: NativeView, around: NativeView[] = []): Path[] => [
  { view, around },
  ...uncovered(view)
    .filter((child) => !isRawText(child))
    .flatMap((child) => pathsIn(child, [...around, view])),
];

/** What also a screen reader comes upon. */
const seen = () =>
  pathsIn(root).filter(({ view, around }) => !isHidden(view) && !around.some(isHidden));

const tidy = (text: string) => text.replace(/\s+/g, ' ').trim();

/** Its text, label and placeholder, and what stands in a field. */
const wordsOf = (view: NativeView) => {
  const { accessibilityLabel, placeholder, text, value } = view.props;
  const own = [accessibilityLabel, placeholder, text, value];
  return [...own, isText(view) && wordsIn(view)].flatMap((words) =>
    typeof words === 'string' ? tidy(words) : [],
  );
};

type Wanted = string | RegExp;

const find = (isWanted: (view: NativeView) => boolean) =>
  seen()
    .filter(({ view }) => isWanted(view))
    .at(-1);

const fits = (wanted: Wanted) => (words: string) =>
  typeof wanted === 'string' ? tidy(words) === tidy(wanted) : wanted.test(tidy(words));

const findWords = (wanted: Wanted) => find((view) => wordsOf(view).some(fits(wanted)));

/**
 * A finger goes through what takes no touches, and to a view that keeps them from its children. It waits
 * where a whole step takes none yet.
 */
const touched = ({ view, around }: Path) => {
  const path = [...around, view];
  const barrier = path.findIndex(({ props }) =>
    /^(none|box-only)$/.test(String(props.pointerEvents)),
  );
  if (barrier < 0) return view;
  if (path[barrier]?.props.pointerEvents !== 'none') return path[barrier];
  const isStep = path.slice(barrier).some(({ props }) => props.accessible === true);
  return isStep ? undefined : path[barrier - 1];
};

const touch = (view: NativeView) => {
  const place = { locationX: 1, locationY: 1, pageX: 1, pageY: 1 };
  const finger = { ...place, identifier: 0, target: view.tag, timestamp: outside.now(), force: 1 };
  tell(view, 'topTouchStart', { ...finger, touches: [finger], changedTouches: [finger] });
  tell(view, 'topTouchEnd', { ...finger, touches: [], changedTouches: [finger] });
};

const levelOf = ({ props }: NativeView) => Number(props.zIndex ?? 0);
/** Nothing is laid out here, so that only this is known: what lies behind a row that slides aside. */
const isCovered = ({ view, around }: Path) =>
  [...around, view].some(
    (part, place) =>
      part.props.position === 'absolute' &&
      around[place - 1]?.children.some((other) => levelOf(other) > levelOf(part)),
  );

/**
 * Android clicks what takes the focus. An iPhone knows nothing inside an element, asks that to answer by
 * itself, and touches its place where it does not.
 */
const choose = ({ view, around }: Path) => {
  const path = [...around, view];
  const isAndroid = outside.system === 'android';
  const chosen = isAndroid
    ? path.findLast(({ props }) => props.focusable === true)
    : path.find(({ props }) => props.accessible === true);
  if (!chosen) return false;
  if (isAndroid) tell(chosen, 'topClick');
  else if (chosen.props.onAccessibilityTap) tell(chosen, 'topAccessibilityTap');
  else if (!isCovered({ view, around })) touch(chosen);
  return true;
};

/** What a person at this phone can do. Each is true when they found what they looked for. */
export const person = {
  sees: (wanted: Wanted) => {
    const dialog = topDialog();
    return dialog ? dialog.texts.some(fits(wanted)) : findWords(wanted) !== undefined;
  },
  isAt: (route: string) =>
    pathsIn(root).some(({ view }) => String(view.props.screenId).startsWith(`${route}-`)),
  /** By a view's native name, such as "RNCWebView". */
  seesView: (name: string) => find((view) => view.name === name) !== undefined,
  press: (wanted: Wanted) => {
    const dialog = topDialog();
    if (dialog) {
      const button = dialog.buttons.find(({ text }) => fits(wanted)(text));
      button?.press();
      return button !== undefined;
    }
    const found = findWords(wanted);
    const target = found && touched(found);
    if (target) touch(target);
    return target !== undefined;
  },
  /** As with a switch, by voice or on a keyboard: none of them can drag. */
  choose: (wanted: Wanted) => {
    const found = findWords(wanted);
    return found !== undefined && choose(found);
  },
  /** By the field's placeholder or label. */
  type: (name: string, text: string) => {
    const field = find(({ props }) =>
      [props.placeholder, props.accessibilityLabel].includes(name),
    )?.view;
    if (!field) return false;
    tell(field, 'topFocus');
    showKeyboard();
    const { maxLength = Infinity, value } = field.props;
    // Where the field holds more than that, Android cuts it off, and an iPhone takes no change at all.
    if (outside.system === 'ios' && String(value ?? '').length > Number(maxLength)) return true;
    tell(field, 'topChange', { text: text.slice(0, Number(maxLength)), eventCount: 1 });
    return true;
  },
  reads: () =>
    topDialog()?.texts ??
    seen()
      .filter(({ view, around }) => isText(view) && !around.some(isText))
      .map(({ view }) => tidy(wordsIn(view))),
};
