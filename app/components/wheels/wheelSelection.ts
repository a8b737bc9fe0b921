import { useEffect, useRef, useState } from 'react';
import { Platform } from 'react-native';

/** Time that a wheel is given to itself after a pick, before others may move it or change its list. */
export const WHEEL_MINUTE_LIST_DEBOUNCE_MS = 450;

type List<Item> = readonly Item[] | null | undefined;

export const clampPickerIndex = (index: number | undefined, length: number) =>
  Math.max(0, Math.min(index ?? 0, length - 1));

export const getPickerIndex = <Item>(list: List<Item>, value: Item | null | undefined) =>
  Math.max(0, list?.findIndex((item) => item === value) ?? 0);

/**
 * The position of a wheel whose selection its screen keeps as a value. On iOS a fresh pick stands
 * while the screen takes it in; then the wheel follows the value again.
 */
export const useStableWheelSelection = <Item>(value: Item | null | undefined, list: List<Item>) => {
  const [pick, setPick] = useState<number | null>(null);
  const hold = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(hold.current), []);
  const length = list?.length ?? 0;

  const handleItemSelected = (index: number, store: (index: number) => void) => {
    const picked = clampPickerIndex(index, length);
    if (Platform.OS === 'ios') {
      clearTimeout(hold.current);
      hold.current = setTimeout(() => setPick(null), WHEEL_MINUTE_LIST_DEBOUNCE_MS);
      setPick(picked);
    }
    store(picked);
  };

  return {
    selectedItem: pick === null ? getPickerIndex(list, value) : clampPickerIndex(pick, length),
    handleItemSelected,
  };
};

/** The same for a selection that is kept as an index. */
export const useStableWheelIndex = <Item>(index: number | undefined, list: List<Item>) =>
  useStableWheelSelection(list?.[clampPickerIndex(index, list.length)], list);

/** Android's wheel is built anew when its list changes length. */
export const getWheelPickerKey = (name: string, list: List<unknown>) =>
  Platform.OS === 'ios' ? undefined : `${name}-${list?.length ?? 0}`;
