import type { ReactTestInstance } from 'react-test-renderer';

import { misfitProps } from './specs';
import { windowSize } from './turboModules';

type Props = ReactTestInstance['props'];

const tell = (props: Props, event: string, nativeEvent: object = {}) => {
  if (typeof props[event] === 'function') props[event]({ nativeEvent, persist() {} });
};

/** Nothing is laid out here: a view is as large as its style says, or else fills the window. */
const layoutOf = ({ style }: Props) => {
  const { width, height } = Object.assign({}, ...[style].flat(Infinity));
  return {
    x: 0,
    y: 0,
    width: typeof width === 'number' ? width : windowSize.width,
    height: typeof height === 'number' ? height : windowSize.height,
  };
};

/** What a native view tells by itself once it is there. */
const appear = (view: string, props: Props) => {
  tell(props, 'onLayout', { layout: layoutOf(props) });
  if (view === 'Modal') tell(props, 'onShow');
  if (view === 'ViewManagerAdapter_ExpoCamera') tell(props, 'onCameraReady');
  if (view === 'RNCWebView') {
    const url = props.newSource?.uri ?? props.newSource?.baseUrl;
    tell(props, 'onLoadingStart', { url, loading: true, canGoBack: false });
    tell(props, 'onLoadingFinish', { url, loading: false, canGoBack: false });
  }
};

const textsIn = ({ children }: ReactTestInstance): string[] =>
  children.flatMap((child) => {
    if (typeof child === 'string') return [child];
    return typeof child.type === 'string' ? [] : textsIn(child);
  });

/** A browser shows a text wherever it stands; a phone only inside a `Text`. */
const strayTexts = (view: ReactTestInstance) =>
  String(view.type).includes('Text')
    ? []
    : textsIn(view).map((text) => `"${text}" stands in a ${String(view.type)}, outside any Text`);

/** Does the native side's part for the views under `root`, and says whether any was new. */
export const createViews = (complain: (problem: string) => void) => {
  const known = new WeakSet<ReactTestInstance>();
  return (root: ReactTestInstance) => {
    const views = root.findAll(({ type }) => typeof type === 'string');
    const fresh = views.filter((view) => !known.has(view));
    for (const { type, props } of views) for (const misfit of misfitProps(String(type), props)) complain(misfit);
    views.flatMap(strayTexts).forEach(complain);
    fresh.forEach((view) => known.add(view));
    for (const { type, props } of fresh) appear(String(type), props);
    return fresh.length > 0;
  };
};
