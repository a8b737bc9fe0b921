import { use, useRef } from 'react';
import type { RefObject } from 'react';
import { Platform, Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import type {
  KeyDownEvent,
  ScrollViewInstance,
  StyleProp,
  ViewInstance,
  ViewStyle,
} from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { Colors } from '@/core/constants/Colors';
import { fonts } from '@/core/constants/fonts';
import { Modal } from '@/platform/modals/Modal';
import { ScaledSheet, verticalScale } from '@/platform/screen/scaledSizes';
import { usePlace } from '@/platform/screen/usePlace';
import type { Place } from '@/platform/screen/usePlace';
import { useWindowSize } from '@/platform/screen/useWindowSize';

import { TickIcon } from '../icons/TickIcon';
import { fieldLook } from './formFieldLook';

export type Item = { id: string | number; option: string };

type Props = {
  id: string;
  label: string | undefined;
  items: readonly Item[];
  selectedItem: string;
  /** What the list lies below. */
  field: RefObject<ViewInstance | null>;
  onChoose: (item: Item) => void;
  onClose: () => void;
  style?: StyleProp<ViewStyle>;
};

const HEIGHT = verticalScale(150);
const EDGE = 4;

/** Below the field, or above one that stands too low for that. */
const besideField = ({ left, top, width, height }: Place, highest: number, lowest: number) => {
  const below = top + Math.max(verticalScale(54), height + EDGE);
  const isLow = below + HEIGHT > lowest - EDGE;
  return { left, width, top: isLow ? Math.max(highest, top - EDGE - HEIGHT) : below };
};

/** Where a key leads from the option in focus; -1 for one that leads nowhere. A letter finds names. */
const optionBy = (
  { key, altKey, ctrlKey, metaKey }: KeyDownEvent['nativeEvent'],
  from: number,
  items: readonly Item[],
) => {
  const last = items.length - 1;
  const places = new Map([
    ['ArrowDown', Math.min(from + 1, last)],
    ['ArrowUp', Math.max(from - 1, 0)],
    ['Home', 0],
    ['End', last],
  ]);
  if (key.length > 1 || altKey || ctrlKey || metaKey) return places.get(key) ?? -1;
  const found = items.flatMap(({ option }, index) =>
    option.toLowerCase().startsWith(key.toLowerCase()) ? [index] : [],
  );
  return found.find((index) => index > from) ?? found[0] ?? -1;
};

/**
 * The options of an open `DropDown`. They lie on a layer of their own: Android lets nothing scroll
 * that hangs out of its parent.
 */
export const DropDownList = ({ field, onClose, label, ...props }: Props) => {
  const { place, layerRef } = usePlace(field);
  const { height } = useWindowSize();
  const insets = use(SafeAreaInsetsContext);
  const list = useRef<ScrollViewInstance>(null);
  const options = useRef<(ViewInstance | null)[]>([]);
  const focused = useRef(-1);
  const chosen = props.items.findIndex(({ option }) => option === props.selectedItem);

  // React Native has no such role, and options in the browser need it around them.
  const listBox: object = {
    role: 'listbox',
    onLayout: () => focused.current === -1 && options.current[Math.max(0, chosen)]?.focus(),
    onKeyDown: (event: KeyDownEvent) => {
      const next = optionBy(event.nativeEvent, focused.current, props.items);
      if (next === -1) return;
      event.preventDefault();
      options.current[next]?.focus();
    },
  };

  return (
    <Modal label={label} onRequestClose={onClose}>
      <View ref={layerRef} collapsable={false} style={styles.layer}>
        <Pressable
          accessible={false}
          focusable={false}
          tabIndex={-1}
          onPress={onClose}
          style={[StyleSheet.absoluteFill, styles.outside]}
          testID="drop-down-outside"
        />
        <ScrollView
          {...(Platform.OS === 'web' && listBox)}
          ref={list}
          id={props.id}
          aria-label={label}
          keyboardShouldPersistTaps="handled"
          showsVerticalScrollIndicator={false}
          style={[
            styles.list,
            place
              ? besideField(place, insets?.top ?? 0, height - (insets?.bottom ?? 0))
              : styles.unplaced,
            props.style,
          ]}
        >
          {props.items.map((item, index) => {
            const isChosen = item.option === props.selectedItem;
            return (
              <Pressable
                key={item.id}
                ref={(option) => {
                  options.current[index] = option;
                }}
                role="option"
                aria-selected={isChosen}
                onLayout={({ nativeEvent: { layout } }) => {
                  if (isChosen)
                    list.current?.scrollTo({ y: layout.y - layout.height, animated: false });
                }}
                onFocus={() => {
                  focused.current = index;
                }}
                onPress={() => props.onChoose(item)}
                style={({ pressed }) => [styles.row, (isChosen || pressed) && styles.chosenRow]}
              >
                <View style={styles.tick}>
                  {isChosen && <TickIcon width={16} color={Colors.LIGHT_BLUE} />}
                </View>
                <Text style={[fieldLook.text, styles.text, isChosen && styles.chosenText]}>
                  {item.option}
                </Text>
              </Pressable>
            );
          })}
        </ScrollView>
      </View>
    </Modal>
  );
};

const styles = ScaledSheet.create({
  layer: { flex: 1 },
  outside: { cursor: 'auto' },
  list: {
    position: 'absolute',
    height: HEIGHT,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: Colors.GRAY_80,
    borderRadius: '8@ms',
    backgroundColor: Colors.WHITE,
    boxShadow: '0 6px 20px rgba(21, 35, 72, 0.12)',
  },
  unplaced: { opacity: 0 },
  row: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: '8@ms',
    paddingHorizontal: '10@ms',
  },
  chosenRow: { backgroundColor: Colors.ALICE_BLUE_4 },
  tick: { width: '26@ms' },
  text: { flex: 1, lineHeight: '22@ms' },
  chosenText: { fontFamily: fonts.PRIMARY_FONT_MEDIUM },
});
