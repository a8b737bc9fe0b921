import { useState } from 'react';
import { FlatList, Pressable, Text, View } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';

import { ActionButton } from '@/components/buttons/ActionButton';
import { ErrorView } from '@/components/fields/ErrorView';
import { fieldLook } from '@/components/fields/formFieldLook';
import { cardOutline } from '@/components/layout/cardOutline';
import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import { ScaledSheet } from '@/platform/screen/scaledSizes';
import { TextInput } from '@/platform/input/TextInput';

import { faultOf, routeNames } from './openByName';
import type { Wish } from './openByName';

type Props = { asked: Wish; onChoose: (wish: Wish) => void; onClose: () => void };

const asTyped = {
  autoCapitalize: 'none',
  autoCorrect: false,
  placeholderTextColor: Colors.COMET,
} as const;

export const RouteList = ({ asked, onChoose, onClose }: Props) => {
  const [search, setSearch] = useState('');
  const [params, setParams] = useState(asked.params);
  const [fault, setFault] = useState(asked.name ? faultOf(asked) : undefined);

  const choose = (name: string) => {
    const found = faultOf({ name, params });
    setFault(found);
    if (!found) onChoose({ name, params });
  };

  return (
    <View style={[styles.page, { paddingTop: initialWindowMetrics?.insets.top }]}>
      <View style={styles.head}>
        <View style={styles.titleRow}>
          <Text accessibilityRole="header" style={typography.heading}>
            Open a route
          </Text>
          <ActionButton text="Close" kind="plain" onPress={onClose} />
        </View>
        <Text style={typography.note}>
          It opens for whoever is signed in. A route in a tab that they do not have leads home.
        </Text>
        <TextInput
          {...asTyped}
          aria-label="Search"
          placeholder="Search"
          value={search}
          onChangeText={setSearch}
          style={styles.field}
        />
        <TextInput
          {...asTyped}
          aria-label="Params as JSON"
          placeholder="Params as JSON"
          value={params}
          onChangeText={setParams}
          style={styles.field}
        />
        {fault && <ErrorView text={fault} />}
      </View>
      <FlatList
        data={routeNames.filter((name) => name.toLowerCase().includes(search.trim().toLowerCase()))}
        keyExtractor={(name) => name}
        keyboardShouldPersistTaps="handled"
        renderItem={({ item: name }) => (
          <Pressable
            accessibilityRole="button"
            onPress={() => choose(name)}
            style={({ pressed }) => [styles.row, pressed && styles.pressed]}
          >
            <Text style={typography.body}>{name}</Text>
          </Pressable>
        )}
      />
    </View>
  );
};

const styles = ScaledSheet.create({
  page: { flex: 1, backgroundColor: Colors.WHITE },
  head: { padding: '20@ms', gap: 12 },
  titleRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  field: { ...cardOutline, ...fieldLook.text, minHeight: 44, paddingHorizontal: 12 },
  row: {
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: '20@ms',
    borderTopWidth: 1,
    borderColor: Colors.GRAY_92,
  },
  pressed: { backgroundColor: Colors.SNOW },
});
