import type { ScrollViewInstance, ViewInstance } from 'react-native';

/** Scrolls the page up as far as `view` reaches below its edge, but keeps the view's top in sight. */
export const showWhole = (
  view: ViewInstance,
  page: ScrollViewInstance,
  animated: boolean,
  below = 0,
) => {
  const content = page.getInnerViewRef();
  if (!content) return;
  page.measureInWindow((_left, pageTop, _width, room) =>
    view.measureInWindow((_viewLeft, viewTop, _viewWidth, ownHeight) => {
      const height = ownHeight + below;
      if (viewTop + height <= pageTop + room) return;
      view.measureLayout(content, (_x, top) =>
        page.scrollTo({ y: top - Math.max(0, room - height), animated }),
      );
    }),
  );
};
