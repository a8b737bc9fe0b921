import { useState } from 'react';
import {
  ActivityIndicator,
  Keyboard,
  Pressable,
  ScrollView,
  StyleSheet,
  Text,
  View,
} from 'react-native';

import { fieldLook } from '@/components/fields/formFieldLook';
import { TextField } from '@/components/fields/TextField';
import { LoadFailure } from '@/components/loading/LoadFailure';
import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import { sameId } from '@/core/records/Id';
import type { Id } from '@/core/records/Id';
import { useLoad } from '@/core/requests/useLoad';
import { translations } from '@/localization/translations';

import { ACCENT, staffLook } from '../staffLook';
import { getEmployeeList } from '../staffRequests';
import { searchFilterFunction } from './filterForm';

/** Always the same, so that the form does not jump with every letter. */
export const ROWS_HEIGHT = 160;

type Props = { employee: Id; onChoose: (employee: Id) => void; onRowsShown: () => void };

/** Typing only searches: the employee changes by a tap on a row. */
export const EmployeeField = ({ employee, onChoose, onRowsShown }: Props) => {
  const load = useLoad(getEmployeeList, []);
  const employees = load.body?.list ?? [];
  const [isOpen, setIsOpen] = useState(false);
  const [typed, setTyped] = useState<string>();
  const rows = searchFilterFunction(employees, typed ?? '');

  const search = (text: string) => {
    setTyped(text);
    setIsOpen(true);
  };
  const choose = (id: Id) => {
    Keyboard.dismiss();
    setIsOpen(false);
    setTyped(undefined);
    onChoose(id);
  };

  return (
    <View>
      <TextField
        value={typed ?? employees.find(({ id }) => sameId(id, employee))?.name}
        placeholder={translations.employee}
        placeholderTextColor={Colors.GREY}
        onTap={() => setIsOpen(true)}
        onChangeValue={search}
        boxStyle={fieldLook.box}
        focusedStyle={fieldLook.focusedBox}
        textInputStyle={fieldLook.text}
      />
      {isOpen && (
        <ScrollView
          nestedScrollEnabled
          keyboardShouldPersistTaps="handled"
          onLayout={onRowsShown}
          style={styles.rows}
        >
          {load.status === 'loading' && (
            <ActivityIndicator
              aria-label={translations.loading}
              color={ACCENT}
              style={styles.row}
            />
          )}
          {load.status === 'failed' && (
            <LoadFailure
              message={translations.something_wrong}
              onTryAgain={() => void load.reload()}
            />
          )}
          {load.status === 'loaded' && rows.length === 0 && (
            <Text style={[typography.note, styles.row]}>{translations.no_items}</Text>
          )}
          {rows.map(({ id, name, email }) => (
            <Pressable
              key={id}
              role="button"
              onPress={() => choose(id)}
              style={({ pressed }) => [styles.row, styles.line, pressed && staffLook.pressed]}
            >
              <Text style={[typography.body, sameId(id, employee) && typography.semiBold]}>
                {name}
              </Text>
              <Text style={typography.note}>{email}</Text>
            </Pressable>
          ))}
        </ScrollView>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  rows: {
    height: ROWS_HEIGHT,
    marginTop: 4,
    borderWidth: 1,
    borderColor: Colors.GRAY_90,
    borderRadius: 8,
  },
  row: { paddingVertical: 10, paddingHorizontal: 14 },
  line: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: Colors.GRAY_90 },
});
