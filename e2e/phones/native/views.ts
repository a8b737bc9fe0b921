import { fontWeights } from '../../../app/platform/fonts/fontWeights';
import { hideKeyboard } from './keyboard';
import { outside } from './outside';
import { misfitProps } from './specs';

type Props = Record<string, unknown>;
type Box = { x: number; y: number; width: number; height: number };

export const screenSize = { width: 390, height: 844 };

export const pictureSize = { width: 1200, height: 1600 };

export class NativeView {
  constructor(
    readonly tag: number,
    readonly name: string,
    readonly props: Props,
    /** What the scripts know it by. */
    public handle: unknown,
    public children: NativeView[] = [],
  ) {
    // Worklets tell native objects by their saying yes to every key.
    Object.defineProperty(this, 'REANIMATED_MAGIC_KEY', { value: true });
  }

  /** Views never change: each change makes a new one. */
  with({
    props = this.props,
    children = this.children,
  }: {
    props?: Props;
    children?: NativeView[];
  }) {
    return new NativeView(this.tag, this.name, props, this.handle, [...children]);
  }
}

const changed = (old: Props, news: Props | null) =>
  Object.fromEntries(
    Object.entries({ ...old, ...news }).filter(
      ([, value]) => value !== null && value !== undefined,
    ),
  );

/** Nothing is laid out here: a view is as large as its style says, or else fills the screen. */
const boxOf = ({ props: { width, height } }: NativeView): Box => ({
  x: 0,
  y: 0,
  width: typeof width === 'number' ? width : screenSize.width,
  height: typeof height === 'number' ? height : screenSize.height,
});

type OnMeasured = (...numbers: number[]) => void;
export const measuring = {
  measure: (view: NativeView, onMeasured: OnMeasured) => {
    const { x, y, width, height } = boxOf(view);
    onMeasured(x, y, width, height, x, y);
  },
  measureInWindow: (view: NativeView, onMeasured: OnMeasured) => {
    const { x, y, width, height } = boxOf(view);
    onMeasured(x, y, width, height);
  },
  measureLayout: (view: NativeView, _: unknown, _onFailure: unknown, onMeasured: OnMeasured) =>
    measuring.measureInWindow(view, onMeasured),
  getBoundingClientRect: (view: NativeView) => Object.values(boxOf(view)),
};

let dispatch: (handle: unknown, type: string, event: object) => void = () => {};
/** The app has one tree, and all else that it draws lies in that. */
export const root = new NativeView(1, 'RootView', {}, null);

/** Tells the scripts of something that happened to a view, as "topLayout". */
export const tell = (view: NativeView, type: string, event: object = {}) =>
  dispatch(view.handle, type, { target: view.tag, ...event });

/** React Native's interface to the tree of native views. */
export const installViews = () => {
  const nothing = () => {};
  const nativeFabricUIManager = {
    createNode: (tag: number, name: string, _root: number, props: Props, handle: unknown) =>
      new NativeView(tag, name, changed({}, props), handle),
    cloneNode: (view: NativeView) => view.with({}),
    cloneNodeWithNewChildren: (view: NativeView, children: NativeView[] = []) =>
      view.with({ children }),
    cloneNodeWithNewProps: (view: NativeView, news: Props) =>
      view.with({ props: changed(view.props, news) }),
    cloneNodeWithNewChildrenAndProps: (
      view: NativeView,
      ...rest: [NativeView[], Props] | [Props]
    ) => {
      const [children, news] = rest.length === 2 ? rest : [[], rest[0]];
      return view.with({ children, props: changed(view.props, news) });
    },
    createChildSet: (): NativeView[] => [],
    appendChild: (parent: NativeView, child: NativeView) => {
      parent.children.push(child);
      return parent;
    },
    appendChildToSet: (views: NativeView[], child: NativeView) => void views.push(child),
    completeRoot: (_root: number, views: NativeView[]) => {
      root.children = views;
    },
    registerEventHandler: (handler: typeof dispatch) => {
      dispatch = handler;
    },
    ...measuring,
    configureNextLayoutAnimation: nothing,
    sendAccessibilityEvent: nothing,
    findNodeAtPoint: nothing,
    findShadowNodeByTag_DEPRECATED: () => null,
    setNativeProps: nothing,
    dispatchCommand: (view: NativeView, command: string) => {
      if (command !== 'blur') return;
      tell(view, 'topBlur');
      hideKeyboard();
    },
    setIsJSResponder: nothing,
    unstable_DefaultEventPriority: 32,
    unstable_DiscreteEventPriority: 2,
    unstable_ContinuousEventPriority: 8,
    unstable_IdleEventPriority: 268435456,
    unstable_getCurrentEventPriority: () => 32,
  };
  Object.assign(globalThis, { nativeFabricUIManager });
};

const within = (view: NativeView): NativeView[] => [view, ...view.children.flatMap(within)];

export const isText = ({ name }: NativeView) => /^RCT(Virtual)?(Selectable)?Text$/.test(name);
/** Not a view: React Native's word for a string. */
export const isRawText = ({ name }: NativeView) => name === 'RCTRawText';

/** A text with those inside it, as people read it. */
export const wordsIn = (view: NativeView): string =>
  isRawText(view) ? String(view.props.text) : view.children.map(wordsIn).join('');

/** What a native view tells by itself once it is there. */
const appear = (view: NativeView) => {
  const { name, props } = view;
  if (props.onLayout) tell(view, 'topLayout', { layout: boxOf(view) });
  if (name.endsWith('ModalHostView')) tell(view, 'topShow');
  if (name === 'ViewManagerAdapter_ExpoCamera') tell(view, 'topCameraReady');
  if (name === 'ViewManagerAdapter_ExpoImage')
    tell(view, 'topLoad', { source: { ...pictureSize, url: '' }, cacheType: 'none' });
  if (name === 'RCTImageView') {
    tell(view, 'topLoad', { source: { ...pictureSize, uri: '' } });
    tell(view, 'topLoadEnd');
  }
  if (name === 'RNCWebView') {
    const page = Object(props.newSource);
    const url = page.uri ?? page.baseUrl;
    tell(view, 'topLoadingStart', { url, loading: true, canGoBack: false });
    tell(view, 'topLoadingFinish', { url, loading: false, canGoBack: false });
  }
};

/** Letters that a font lacks come from Android's own fonts, and are regular ones unless it is told the weight. */
const isBoldInPart = ({ fontFamily, fontWeight }: Props) =>
  outside.system === 'android' && String(fontFamily) in fontWeights && !fontWeight;

/** Phones draw what stands in a plain view into the one around it. */
const holdsItsOwn = ({ props }: NativeView) =>
  props.collapsable === false ||
  props.accessible === true ||
  props.accessibilityElementsHidden === true ||
  props.importantForAccessibility === 'no-hide-descendants' ||
  props.pointerEvents === 'none' ||
  props.overflow === 'hidden' ||
  Number(props.opacity ?? 1) < 1 ||
  ['nativeID', 'transform', 'zIndex', 'onTouchStart', 'onStartShouldSetResponder'].some(
    (name) => props[name] !== undefined,
  );

/** A field that is moved to another view loses the keyboard, and a film its picture. */
const suffersMoves = ({ name }: NativeView) => /TextInput|Video|WebView|Camera/.test(name);

/** By their tags: whether they held their own when last looked at. */
const known = new Map<number, boolean>();

/** Does the native side's part for what has been drawn, and says whether any of it was new. */
export const attendToViews = () => {
  const views = within(root);
  const fresh = views.filter(({ tag }) => !known.has(tag));
  for (const view of views) {
    misfitProps(view.name, view.props).forEach(outside.complain);
    if (isBoldInPart(view.props))
      outside.complain(`${view.props.fontFamily} without a weight: Thai would not be bold`);
    const moved =
      view.name === 'RCTView' &&
      known.has(view.tag) &&
      known.get(view.tag) !== holdsItsOwn(view) &&
      within(view).find(suffersMoves);
    if (moved)
      outside.complain(`A ${moved.name} is moved: a view around it lacks collapsable={false}`);
    if (!isText(view))
      for (const text of view.children.filter(isRawText))
        outside.complain(`"${String(text.props.text)}" stands in a ${view.name}, outside any Text`);
  }
  for (const view of views) known.set(view.tag, holdsItsOwn(view));
  fresh.forEach(appear);
  return fresh.length > 0;
};
