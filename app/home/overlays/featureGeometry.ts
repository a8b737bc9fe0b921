import { moderateScale } from '@/platform/screen/scaledSizes';

export type Point = { x: number; y: number };

/** The window, and the column in its middle in which the app stands; on phones the two are one. */
export type Space = { width: number; height: number; columnWidth: number };

const columnStart = ({ width, columnWidth }: Space) => (width - columnWidth) / 2;

/** Without the phone's bottom edge. */
export const getBottomTabHeight = () => 56;

export const getDefaultHighlightSize = () => 78;

/** The centre of the camera's tab, in the window. */
export const getCameraTabPosition = (
  space: Space,
  bottomInset: number,
  hasShopTab: boolean,
): Point => {
  const tabs = ['Home', ...(hasShopTab ? ['Shop'] : []), 'Camera', 'Profile'];
  return {
    x: columnStart(space) + ((tabs.indexOf('Camera') + 0.5) * space.columnWidth) / tabs.length,
    y: space.height - bottomInset - getBottomTabHeight() / 2,
  };
};

/** Sizes are in pixels. */
const adjustments: readonly { os: string; height: number; width?: number; adjustment: number }[] = [
  { os: 'android', height: 2400, adjustment: 45 },
  { os: 'ios', height: 1136, adjustment: 10 },
  { os: 'ios', height: 1334, adjustment: 10 },
  { os: 'android', height: 2640, adjustment: 20 },
];

/** By how many points the card is raised on this device. */
export const getDeviceAdjustment = (os: string, pixelHeight: number, pixelWidth: number) =>
  adjustments.find(
    (entry) =>
      entry.os === os && entry.height === pixelHeight && (entry.width ?? pixelWidth) === pixelWidth,
  )?.adjustment ?? 0;

export const getHighlightOverlayStyle = (left: number, top: number, width: number) => ({
  left,
  top,
  width,
  height: width,
  borderRadius: width / 2,
});

export const getTooltipDynamicStyle = (top: number, width: number) => ({ top, width });

export const getArrowPaddingStyle = (paddingRight: number) => ({ paddingRight });

const WIDEST_NARROW = (160 * 360) / 127;
const LIFT = 180;
const HIGHEST = 24;
const BETWEEN = 4;

type Popup = { highlightSize: number; adjustment: number; cardHeight: number };

/** The hole lies on the point; the card stands above it, higher where its texts need the room, which scroll in the end. */
export const popupGeometry = (space: Space, { x, y }: Point, popup: Popup) => {
  const diameter = space.width <= WIDEST_NARROW ? 68 : popup.highlightSize;
  const ringTop = y - diameter / 2;
  const margin = moderateScale(24);
  const left = columnStart(space) + margin;
  const width = Math.max(
    Math.min(moderateScale(345), space.columnWidth - 2 * margin),
    moderateScale(240),
  );
  const lift = Math.max(LIFT + popup.adjustment, popup.cardHeight + BETWEEN);
  return {
    diameter,
    ring: getHighlightOverlayStyle(x - diameter / 2, ringTop, diameter),
    card: {
      left,
      ...getTooltipDynamicStyle(Math.max(HIGHEST, ringTop - lift), width),
      maxHeight: ringTop - BETWEEN - HIGHEST,
    },
    arrow: getArrowPaddingStyle(Math.max(10, width - (x - left) - 9)),
  };
};
