import { useId, useRef } from 'react';
import { Platform, Pressable, Text, View } from 'react-native';
import type { StyleProp, TextStyle, ViewInstance, ViewStyle } from 'react-native';

import { Colors } from '@/core/constants/Colors';
import { findText } from '@/localization/translations';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

import { DropDownList } from './DropDownList';
import type { Item } from './DropDownList';
import { ErrorView } from './ErrorView';
import { fieldLook } from './formFieldLook';
import { FilledDownArrow } from '../icons/FilledDownArrow';
import { UpArrow } from '../icons/UpArrow';
import { WarningRed } from '../icons/WarningRed';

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

/** A select box whose list lies over what follows. */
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
  const toggle = () => toggleDropdown(id);

  return (
    <View style={Platform.OS === 'ios' && containerStyle}>
      <Pressable
        ref={field}
        accessibilityRole="combobox"
        accessibilityLabel={[accessibilityLabel, shownText].filter(Boolean).join(', ')}
        aria-expanded={isOpen}
        aria-controls={isOpen ? listId : undefined}
        disabled={isDisabled}
        onPress={toggle}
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
        <DropDownList
          id={listId}
          label={accessibilityLabel ?? findText(placeholder)}
          items={items}
          selectedItem={selectedItem}
          field={field}
          onChoose={(item) => {
            onSelectItem({ id, option: item.option, key: item.id });
            toggle();
          }}
          onClose={toggle}
          style={listContainerStyle}
        />
      )}
    </View>
  );
};

const styles = ScaledSheet.create({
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
});
