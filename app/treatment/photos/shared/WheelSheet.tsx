import type { ReactNode } from 'react';
import { Text, View } from 'react-native';

import { ActionButton } from '@/components/buttons/ActionButton';
import { Sheet } from '@/components/dialogs/Sheet';
import { typography } from '@/components/text/typography';
import { WheelPicker } from '@/components/wheels/WheelPicker';
import { getWheelPickerKey, useStableWheelIndex } from '@/components/wheels/wheelSelection';
import { Colors } from '@/core/constants/Colors';
import { translations } from '@/localization/translations';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

type WheelProps = {
  name: string;
  label: string;
  items: readonly string[];
  index: number;
  onChange: (index: number) => void;
  textSize: number;
  /** Stands in the place of a wheel without items. */
  emptyText?: string;
};

export const SheetWheel = ({
  name,
  label,
  items,
  index,
  onChange,
  textSize,
  emptyText,
}: WheelProps) => {
  const { selectedItem, handleItemSelected } = useStableWheelIndex(index, items);
  if (items.length === 0)
    return <Text style={[typography.note, typography.centred, styles.empty]}>{emptyText}</Text>;
  return (
    <WheelPicker
      key={getWheelPickerKey(name, items)}
      data={items}
      selectedItem={selectedItem}
      onItemSelected={(picked) => handleItemSelected(picked, onChange)}
      itemTextSize={textSize}
      indicatorWidth={0}
      accessibilityLabel={label}
      style={styles.wheel}
    />
  );
};

type Props = {
  isVisible: boolean;
  title: string;
  onClose: () => void;
  onConfirm: () => void;
  children: ReactNode;
};

/** A sheet with wheels side by side, and a button that takes what they show. */
export const WheelSheet = ({ isVisible, title, onClose, onConfirm, children }: Props) => (
  <Sheet isVisible={isVisible} onClose={onClose}>
    <Text role="heading" style={[typography.section, typography.centred]}>
      {title}
    </Text>
    <View style={styles.wheels}>
      <View style={styles.band} />
      {children}
    </View>
    <ActionButton text={translations.confirm} onPress={onConfirm} />
  </Sheet>
);

const styles = ScaledSheet.create({
  wheels: { height: '180@mvs', flexDirection: 'row' },
  band: {
    position: 'absolute',
    top: '50%',
    left: 0,
    right: 0,
    height: 38,
    marginTop: -19,
    borderRadius: 10,
    backgroundColor: Colors.GHOST_WHITE,
  },
  wheel: { flex: 1, height: '100%' },
  empty: { flex: 1, alignSelf: 'center' },
});
