import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';

import { eventually } from '../eventually';
import { atRest } from '../rest';
import { viewsOf } from './pageViews';
import type { Box, PageView } from './pageViews';
import { layOutOnPhone } from './phoneLayout';

/** In points. Less comes of rounding, and of how texts are measured. */
const TOLERANCE = 6;

const areApart = (one: number, other: number) => Math.abs(one - other) > TOLERANCE;

const isResized = (one: Box, other: Box) =>
  areApart(one.width, other.width) || areApart(one.height, other.height);

const isMoved = (one: Box, other: Box) => areApart(one.x, other.x) || areApart(one.y, other.y);

const inWords = ({ x, y, width, height }: Box) =>
  `${Math.round(width)} x ${Math.round(height)} at ${Math.round(x)}, ${Math.round(y)}`;

const layoutStyle =
  /^(flex|align|justify|aspect|position|top|right|bottom|left)|width|height|margin|padding|gap/i;

const styleInWords = ({ style }: PageView) =>
  JSON.stringify(
    Object.fromEntries(Object.entries(style).filter(([name]) => layoutStyle.test(name))),
  );

/** The views that a phone lays out otherwise than the browser, each with its style and those around it. */
export const layoutFaults = async (page: Page) => {
  const views = await viewsOf(page);
  const boxes = await layOutOnPhone(views);
  const seen = views.flatMap((view, index) => {
    const onPhone = boxes[index];
    return view.isSeen && onPhone ? [{ ...view, index, onPhone }] : [];
  });

  // One of another size resizes what it stands in, and moves its neighbours. Only the first is told.
  const resized = seen.filter(({ box, onPhone }) => isResized(box, onPhone));
  const firstResized = resized.filter(
    ({ index }) => !resized.some(({ parent }) => parent === index),
  );
  const moved = seen.filter(
    ({ box, onPhone, parent }) =>
      isMoved(box, onPhone) &&
      !resized.some((other) => other.index === parent || other.parent === parent),
  );

  const around = ({ parent }: PageView): PageView[] => {
    const outer = parent === undefined ? undefined : views[parent];
    return outer ? [outer, ...around(outer)] : [];
  };
  const faults = [...firstResized, ...moved].map((view) =>
    [
      `${inWords(view.onPhone)} on phones, ${inWords(view.box)} in the browser: "${view.words}"`,
      styleInWords(view),
      ...around(view)
        .slice(0, 4)
        .map((outer) => `in ${styleInWords(outer)}`),
    ].join('\n    '),
  );
  return [...new Set(faults)];
};

/** Fails where there are any. What is still on its way in or out is given the time to finish. */
export const checkLayout = async (page: Page) => {
  await atRest();
  await eventually(async () =>
    assert.deepEqual(await layoutFaults(page), [], `phones lay ${page.url()} out otherwise`),
  );
};
