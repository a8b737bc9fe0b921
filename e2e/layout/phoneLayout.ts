import {
  Align,
  Edge,
  Errata,
  FlexDirection,
  Gutter,
  Justify,
  loadYoga,
  MeasureMode,
  Overflow,
  PositionType,
  Wrap,
} from 'yoga-layout/load';
import type { MeasureFunction, Node } from 'yoga-layout/load';

import type { Box, PageView, Size } from './pageViews';

/**
 * React Native's engine, as last released by itself. Where a view measures its children, this release passes over
 * the `minHeight` of one with a `flexBasis` of 0, which phones by now keep.
 */
const engine = loadYoga();

const edges = { left: Edge.Left, top: Edge.Top, right: Edge.Right, bottom: Edge.Bottom };

/** "space-between" is SpaceBetween there. */
const named = <Value>(values: Record<string, Value | string>, css = '') =>
  Object.entries(values).find(([name]) => name.toLowerCase() === css.replace('-', ''))?.[1] as
    Value | undefined;

/** Words such as "none" stand for no size. */
const sizeOf = (css: unknown) => {
  const size = parseFloat(String(css));
  if (Number.isNaN(size)) return undefined;
  return String(css).endsWith('%') ? (`${size}%` as const) : size;
};

const ratioOf = (css = '') => {
  const [width, height = 1] = css.split('/').map(parseFloat);
  return width ? width / height : undefined;
};

const numberOf = (value: unknown) => (typeof value === 'number' ? value : undefined);

const giveStyle = (node: Node, { css, style, ownSize }: PageView) => {
  const size = (name: string) => sizeOf(css[name]);
  const isAbsolute = css.position === 'absolute' || css.position === 'fixed';
  const scrolls = /auto|scroll/.test(`${css['overflow-x']} ${css['overflow-y']}`);
  node.setPositionType(isAbsolute ? PositionType.Absolute : PositionType.Relative);
  node.setOverflow(
    scrolls ? Overflow.Scroll : (named(Overflow, css['overflow-x']) ?? Overflow.Visible),
  );
  node.setAspectRatio(ratioOf(css['aspect-ratio']));
  node.setGap(Gutter.Row, size('row-gap'));
  node.setGap(Gutter.Column, size('column-gap'));

  node.setFlexDirection(named(FlexDirection, css['flex-direction']) ?? FlexDirection.Column);
  node.setFlexWrap(named(Wrap, css['flex-wrap']) ?? Wrap.NoWrap);
  node.setJustifyContent(named(Justify, css['justify-content']) ?? Justify.FlexStart);
  node.setAlignItems(named(Align, css['align-items']) ?? Align.Stretch);
  node.setAlignSelf(named(Align, css['align-self']) ?? Align.Auto);
  node.setAlignContent(named(Align, css['align-content']) ?? Align.FlexStart);

  // Phones take `flex` otherwise than browsers, whose own styles have only what they made of it.
  node.setFlex(numberOf(style.flex));
  node.setFlexGrow(numberOf(style.flexGrow));
  node.setFlexShrink(numberOf(style.flexShrink));
  node.setFlexBasis(sizeOf(style.flexBasis));

  node.setWidth(size('width'));
  node.setHeight(size('height'));
  node.setMinWidth(size('min-width'));
  node.setMinHeight(size('min-height'));
  node.setMaxWidth(size('max-width'));
  node.setMaxHeight(size('max-height'));
  for (const [side, edge] of Object.entries(edges)) {
    const margin = css[`margin-${side}`];
    node.setPosition(edge, size(side));
    node.setMargin(edge, margin === 'auto' ? margin : sizeOf(margin));
    if (ownSize) continue;
    node.setPadding(edge, size(`padding-${side}`));
    node.setBorder(edge, parseFloat(css[`border-${side}`] ?? ''));
  }
};

/** Phones measure texts by themselves. Here one that is about as wide as in the browser is also as high. */
const measure =
  (ownSize: Size, box: Box): MeasureFunction =>
  (room, mode) => {
    if (mode === MeasureMode.Undefined) return ownSize;
    const width = Math.min(room, ownSize.width);
    if (Math.abs(width - box.width) < 6) return { width, height: box.height };
    return { width, height: ownSize.height * Math.ceil(ownSize.width / (room + 1)) };
  };

/** Where the views are on a phone, each in its parent, and how large. */
export const layOutOnPhone = async (views: PageView[]): Promise<Box[]> => {
  const { Config, Node } = await engine;
  const config = Config.create();
  // React Native keeps the engine's old faults, for the apps that rely on them.
  config.setErrata(Errata.All);
  config.setPointScaleFactor(3);

  const nodes: Node[] = [];
  for (const view of views) {
    const node = Node.create(config);
    giveStyle(node, view);
    if (view.ownSize) node.setMeasureFunc(measure(view.ownSize, view.box));
    const parent = view.parent === undefined ? undefined : nodes[view.parent];
    parent?.insertChild(node, parent.getChildCount());
    nodes.push(node);
  }
  const [root] = nodes;
  root?.calculateLayout(views[0]?.box.width, views[0]?.box.height);
  const boxes = nodes.map((node) => ({
    x: node.getComputedLeft(),
    y: node.getComputedTop(),
    width: node.getComputedWidth(),
    height: node.getComputedHeight(),
  }));
  root?.freeRecursive();
  config.free();
  return boxes;
};
