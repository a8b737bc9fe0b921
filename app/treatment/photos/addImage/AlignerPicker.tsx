import { useState } from 'react';
import { Text, View } from 'react-native';

import { SheetHeader } from '@/components/dialogs/SheetHeader';
import { typography } from '@/components/text/typography';
import { WheelPicker } from '@/components/wheels/WheelPicker';
import { useStableWheelIndex } from '@/components/wheels/wheelSelection';
import { translations } from '@/localization/translations';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

type Props = {
  list: readonly string[];
  currentAligner: number | undefined;
  /** Receives the place in the list that the wheel shows, counted from 1. */
  onSave: (position: number) => void;
};

export const AlignerPicker = ({ list, currentAligner = 1, onSave }: Props) => {
  const [index, setIndex] = useState(currentAligner <= list.length ? currentAligner - 1 : 0);
  const { selectedItem, handleItemSelected } = useStableWheelIndex(index, list);

  if (list.length === 0)
    return (
      <View style={styles.wheel}>
        <Text style={[typography.note, typography.centred]}>{translations.no_items}</Text>
      </View>
    );
  return (
    <>
      <SheetHeader title={translations.select_one} onSave={() => onSave(selectedItem + 1)} />
      <WheelPicker
        data={list}
        selectedItem={selectedItem}
        onItemSelected={(picked) => handleItemSelected(picked, setIndex)}
        itemTextSize={24}
        accessibilityLabel={translations.aligner}
        style={styles.wheel}
      />
    </>
  );
};

const styles = ScaledSheet.create({
  wheel: { height: '200@mvs', justifyContent: 'center' },
});
