import type { ComponentProps } from 'react';

import { WheelPicker } from './WheelPicker';
import { getWheelPickerKey, useStableWheelSelection } from './wheelSelection';

type Look = Omit<ComponentProps<typeof WheelPicker>, 'data' | 'selectedItem' | 'onItemSelected'>;

type Props<Value> = Look & {
  list: readonly Value[];
  /** One that the list lacks shows as the list's first. */
  value: Value;
  onPick: (value: Value) => void;
};

/** A wheel whose owner keeps the value that is picked, not its position. */
export const ValueWheel = <Value extends string>({
  list,
  value,
  onPick,
  ...look
}: Props<Value>) => {
  const { selectedItem, handleItemSelected } = useStableWheelSelection(value, list);
  return (
    <WheelPicker
      {...look}
      key={getWheelPickerKey(look.accessibilityLabel, list)}
      data={list}
      selectedItem={selectedItem}
      onItemSelected={(index) => handleItemSelected(index, (at) => onPick(list[at] ?? value))}
    />
  );
};
