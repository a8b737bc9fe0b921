import type { Page } from 'playwright-core';

export type Size = { width: number; height: number };
export type Box = Size & { x: number; y: number };

/** An element of the page, as a phone would have a view for it. */
export type PageView = {
  /** The place of its parent in the list. */
  parent?: number;
  /** What decides its size and place, by the names of CSS. */
  css: Record<string, string>;
  /** The style that the app gave it. */
  style: Record<string, unknown>;
  /** In its parent, as the browser laid it out. */
  box: Box;
  /** How large a text, field or drawing is by itself, with its padding; of a text, before its lines are broken. */
  ownSize?: Size;
  isSeen: boolean;
  words: string;
};

/** Runs in the page. */
const readViews = () => {
  const sides = ['left', 'top', 'right', 'bottom'];
  const properties = [
    ...['position', 'overflow-x', 'overflow-y', 'aspect-ratio', 'row-gap', 'column-gap'],
    ...['flex-direction', 'flex-wrap', 'justify-content'],
    ...['align-items', 'align-self', 'align-content'],
    ...['width', 'height', 'min-width', 'min-height', 'max-width', 'max-height'],
    ...sides.flatMap((side) => [side, `margin-${side}`, `padding-${side}`]),
  ];

  type Fiber = {
    type: unknown;
    stateNode: unknown;
    child?: Fiber;
    sibling?: Fiber;
    memoizedProps?: { style?: unknown };
  };

  const flatten = (style: unknown): object =>
    Array.isArray(style) ? Object.assign({}, ...style.map(flatten)) : Object(style);

  /**
   * The component that draws an element has the style itself: the first above it that forwards a ref. An element
   * knows its component, but maybe as that was before its last change.
   */
  const styles = new Map<unknown, object>();
  const readStyles = (first?: Fiber, above?: Fiber) => {
    for (let drawn = first; drawn; drawn = drawn.sibling) {
      const isElement = typeof drawn.type === 'string';
      if (isElement)
        styles.set(
          drawn.stateNode,
          flatten([drawn.memoizedProps?.style, above?.memoizedProps?.style]),
        );
      readStyles(drawn.child, isElement || Object(drawn.type).render ? drawn : above);
    }
  };

  /** Without scrolling and transforms. For what is drawn by SVG the browser tells no place. */
  const placeOf = (element: Element, parent: Element | null) => {
    if (!(element instanceof HTMLElement && parent instanceof HTMLElement))
      return { x: NaN, y: NaN };
    const { offsetLeft: x, offsetTop: y, offsetParent } = element;
    return offsetParent === parent
      ? { x: x + parent.clientLeft, y: y + parent.clientTop }
      : { x: x - parent.offsetLeft, y: y - parent.offsetTop };
  };

  const views: PageView[] = [];
  const copies = new Map<PageView, HTMLElement>();

  const visit = (element: Element, parent?: number) => {
    const computed = getComputedStyle(element);
    // What the browser itself holds above the page, alerts and notifications, a phone's system draws.
    if (computed.display === 'none' || element.matches('dialog, [popover]')) return;

    const given = element.computedStyleMap();
    const css = Object.fromEntries(properties.map((name) => [name, String(given.get(name))]));
    // A border that is not drawn still has a width there.
    for (const side of sides)
      css[`border-${side}`] = computed.getPropertyValue(`border-${side}-width`);

    const view: PageView = {
      parent,
      css,
      style: { ...styles.get(element) },
      box: {
        ...placeOf(element, element.parentElement),
        width: parseFloat(computed.width),
        height: parseFloat(computed.height),
      },
      isSeen: element.checkVisibility({ opacityProperty: true, visibilityProperty: true }),
      words: (element.ariaLabel ?? element.textContent).slice(0, 40),
    };
    const index = views.push(view) - 1;
    if (element.matches('input, textarea, svg, img, video, canvas, iframe'))
      view.ownSize = view.box;
    else if (element.matches('[dir=auto]'))
      copies.set(view, element.cloneNode(true) as HTMLElement);
    else for (const child of element.children) visit(child, index);
  };
  // A mouse's scroll bars take room from the page, which phones leave it.
  const barless = new CSSStyleSheet();
  barless.replaceSync('::-webkit-scrollbar { display: none }');
  document.adoptedStyleSheets.push(barless);
  const root = document.getElementById('root');
  const key = Object.keys(root ?? {}).find((name) => name.startsWith('__reactContainer'));
  if (root && key) {
    readStyles(Reflect.get(root, key).stateNode.current);
    visit(root);
  }
  document.adoptedStyleSheets.pop();

  const sheet = document.createElement('div');
  sheet.style.cssText = 'position: absolute; width: 99999px; visibility: hidden';
  for (const { style } of copies.values())
    style.cssText +=
      '; display: block; width: max-content; height: auto; min-width: 0; min-height: 0';
  sheet.append(...copies.values());
  document.body.append(sheet);
  for (const [view, copy] of copies) {
    const { width, height } = copy.getBoundingClientRect();
    view.ownSize = { width, height };
  }
  sheet.remove();
  return views;
};

/** The page's views, each after its parent. */
export const viewsOf = (page: Page) =>
  // The loader of TypeScript names functions by a helper of its own, which the page lacks.
  page.evaluate<PageView[]>(
    `(() => { const __name = (each) => each; return (${readViews})(); })()`,
  );
