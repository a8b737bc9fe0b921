import { useId, useRef } from 'react';
import { Platform, Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import type { StyleProp, TextStyle, ViewInstance, ViewStyle } from 'react-native';

import { Colors } from '@/core/constants/Colors';
import { fonts } from '@/core/constants/fonts';
import { findText } from '@/localization/translations';
import { ScaledSheet } from '@/platform/screen/scaledSizes';
import { ErrorView } from './ErrorView';
import { fieldLook } from './formFieldLook';
import { FilledDownArrow } from '../icons/FilledDownArrow';
import { TickIcon } from '../icons/TickIcon';
import { UpArrow } from '../icons/UpArrow';
import { WarningRed } from '../icons/WarningRed';

type Item = { id: string | number; option: string };

type Props = {
  items: readonly Item[];
  isDropdownVisible: boolean;
  onSelectItem: (choice: { id: string; option: string; key: Item['id'] }) => void;
  /** The owner opens and closes the list. */
  toggleDropdown: (id: string) => void;
  id?: string;
  selectedItem?: string;
  /** The name of a text. */
  placeholder?: string;
  /** What is wrong, or true where the message stands elsewhere. */
  error?: string | boolean;
  isDisabled?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  touchableStyle?: StyleProp<ViewStyle>;
  listContainerStyle?: StyleProp<ViewStyle>;
  errorStyle?: StyleProp<TextStyle>;
  /** What screen readers call the field. */
  accessibilityLabel?: string;
};

/**
 * A select box whose list lies over what follows. A view that wraps it must itself be raised above
 * the views after it while the list is open: `openDropDownLayer`.
 */
export const DropDown = ({
  items,
  isDropdownVisible,
  onSelectItem,
  toggleDropdown,
  id = '',
  selectedItem = '',
  placeholder = 'select',
  error = false,
  isDisabled = false,
  containerStyle,
  touchableStyle,
  listContainerStyle,
  errorStyle,
  accessibilityLabel,
}: Props) => {
  const hasOptions = items.length > 0;
  const isOpen = isDropdownVisible && hasOptions;
  const shownText = selectedItem || findText(placeholder);

  const listId = useId();
  const field = useRef<ViewInstance>(null);
  const close = () => {
    // The keyboard goes on from the field: the rows are about to go.
    if (Platform.OS === 'web') field.current?.focus();
    toggleDropdown(id);
  };
  const choose = (item: Item) => {
    onSelectItem({ id, option: item.option, key: item.id });
    close();
  };
  const keys: object = {
    onKeyDown: ({ key }: { key: string }) => key === 'Escape' && isOpen && close(),
  };

  return (
    <View
      {...(Platform.OS === 'web' && keys)}
      style={[
        Platform.OS === 'ios' && [styles.stacked, containerStyle],
        isOpen && openDropDownLayer,
      ]}
    >
      <Pressable
        ref={field}
        accessibilityRole="combobox"
        accessibilityLabel={[accessibilityLabel, shownText].filter(Boolean).join(', ')}
        aria-expanded={isOpen}
        aria-controls={isOpen ? listId : undefined}
        disabled={isDisabled}
        onPress={() => toggleDropdown(id)}
        style={({ pressed }) => [
          fieldLook.box,
          styles.field,
          touchableStyle,
          pressed && styles.pressed,
          Boolean(error) && styles.failed,
        ]}
      >
        <Text
          numberOfLines={1}
          style={[
            fieldLook.text,
            styles.text,
            !selectedItem && styles.nothingChosen,
            isDisabled && styles.disabled,
          ]}
        >
          {shownText}
        </Text>
        {error === true && <WarningRed width={16} />}
        {!isDisabled &&
          (isOpen ? (
            <UpArrow color={Colors.JAGUAR} />
          ) : (
            <FilledDownArrow color={hasOptions ? Colors.JAGUAR : Colors.GREY} />
          ))}
      </Pressable>
      {typeof error === 'string' && error ? (
        <ErrorView text={error} textStyle={errorStyle} />
      ) : null}
      {isOpen && (
        <ScrollView
          {...(Platform.OS === 'web' && listBox)}
          id={listId}
          aria-label={accessibilityLabel ?? findText(placeholder)}
          nestedScrollEnabled
          keyboardShouldPersistTaps="handled"
          showsVerticalScrollIndicator={false}
          style={[styles.list, listContainerStyle]}
        >
          {items.map((item) => {
            const isChosen = item.option === selectedItem;
            return (
              <Pressable
                key={item.id}
                role="option"
                aria-selected={isChosen}
                onPress={() => choose(item)}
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
      )}
    </View>
  );
};

/** For the view that wraps an open drop-down, so that its list is not covered by what follows. */
export const openDropDownLayer = { zIndex: 10 } as const;

// React Native has no such role, and options in the browser need it around them.
const listBox: object = { role: 'listbox' };

const styles = ScaledSheet.create({
  stacked: { zIndex: 1 },
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
  },
  pressed: { backgroundColor: Colors.WHITE_SMOKE },
  failed: { borderColor: Colors.LIGHT_RED },
  text: { flex: 1, lineHeight: '22@ms' },
  nothingChosen: { color: Colors.GREY },
  disabled: { color: Colors.GAINSBORO_2 },
  list: {
    position: 'absolute',
    top: '54@vs',
    left: 0,
    right: 0,
    height: '150@vs',
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: Colors.GRAY_80,
    borderRadius: '8@ms',
    backgroundColor: Colors.WHITE,
    boxShadow: '0 6px 20px rgba(21, 35, 72, 0.12)',
  },
  row: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: '8@ms',
    paddingHorizontal: '10@ms',
  },
  chosenRow: { backgroundColor: Colors.ALICE_BLUE_4 },
  tick: { width: '26@ms' },
  chosenText: { fontFamily: fonts.PRIMARY_FONT_MEDIUM },
});
