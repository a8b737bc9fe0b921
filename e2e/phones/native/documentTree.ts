import { outside } from './outside';
import { measuring, root, wordsIn } from './views';
import type { NativeView } from './views';

type OnMeasuredIn = [onFailure: unknown, onMeasured: (...numbers: number[]) => void];
type Place = { view: NativeView; parent?: NativeView };

let places = new Map<number, Place>();
let drawn: readonly NativeView[] | undefined;

const take = (view: NativeView, parent?: NativeView) => {
  places.set(view.tag, { view, parent });
  view.children.forEach((child) => take(child, view));
};

/** Where a view stands in what was drawn last; the scripts may hold an older version of it. */
const placeOf = ({ tag }: NativeView) => {
  if (drawn !== root.children) {
    places = new Map();
    take(root);
    drawn = root.children;
  }
  return places.get(tag);
};

const isInside = (view: NativeView, other: NativeView): boolean => {
  const parent = placeOf(view)?.parent;
  return parent !== undefined && (parent.tag === other.tag || isInside(parent, other));
};

const [DISCONNECTED, PRECEDING, FOLLOWING, CONTAINS, CONTAINED] = [1, 2, 4, 8, 16];

/** The tree of native views as the scripts look at it, to bring a touch to who answers it. */
export const documentTree = {
  ...measuring,
  /** Phones tell where a view lies in one around it, and of any other nothing at all. */
  measureLayout: (view: NativeView, other: NativeView, ...answers: OnMeasuredIn) => {
    if (placeOf(view) && placeOf(other) && view.tag !== other.tag && !isInside(view, other))
      return outside.complain(`A ${view.name} is measured in one that it does not stand in`);
    measuring.measureLayout(view, other, ...answers);
  },
  linkRootNode: (_tag: number, handle: unknown) => {
    root.handle = handle;
    return root;
  },
  isConnected: (view: NativeView) => placeOf(view) !== undefined,
  getParentNode: (view: NativeView) => placeOf(view)?.parent?.handle ?? null,
  getChildNodes: (view: NativeView) =>
    placeOf(view)?.view.children.map(({ handle }) => handle) ?? [],
  /** Nothing scrolls here. */
  getScrollPosition: () => [0, 0],
  getTextContent: (view: NativeView) => wordsIn(placeOf(view)?.view ?? view),
  getTagName: ({ name }: NativeView) => `RN:${name}`,
  compareDocumentPosition: (view: NativeView, other: NativeView) => {
    if (!placeOf(view) || !placeOf(other)) return DISCONNECTED;
    if (isInside(other, view)) return CONTAINED + FOLLOWING;
    return isInside(view, other) ? CONTAINS + PRECEDING : FOLLOWING;
  },
};
