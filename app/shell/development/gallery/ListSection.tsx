import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ActionButton } from '@/components/buttons/ActionButton';
import { cardOutline } from '@/components/layout/cardOutline';
import { EmptyState } from '@/components/loading/EmptyState';
import { PagedList } from '@/components/loading/PagedList';
import { Colors } from '@/core/constants/Colors';
import { global_images } from '@/core/constants/global_images';
import { usePagedList } from '@/core/requests/usePagedList';
import { translations } from '@/localization/translations';

import { Note, Section } from './Section';

const PAGE = 15;

export const ListSection = () => {
  const [total, setTotal] = useState(45);
  const [isFailing, setIsFailing] = useState(false);
  const loads = useRef(0);

  const getPage = async (start: number, length: number) => {
    await new Promise((resolve) => setTimeout(resolve, 400));
    if (isFailing) return undefined;
    if (start === 0) loads.current += 1;
    const all = Array.from({ length }, (_, row) => `Row ${row + 1} of load ${loads.current}`);
    const end = start + PAGE;
    return { rows: all.slice(start, end), next: end < length ? end : undefined };
  };
  const list = usePagedList(getPage, [total]);

  return (
    <Section title="Lists">
      <View style={styles.frame}>
        <PagedList
          list={list}
          keyExtractor={(row) => row}
          renderItem={({ item }) => (
            <View style={styles.row}>
              <Note>{item}</Note>
            </View>
          )}
          empty={<EmptyState picture={global_images.empty_orders} title={translations.no_items} />}
        />
      </View>
      <ActionButton
        kind="outlined"
        text={isFailing ? 'Answer again' : 'Fail from now on'}
        onPress={() => setIsFailing(!isFailing)}
      />
      <ActionButton
        kind="outlined"
        text={total ? 'Show an empty list' : 'Show a long list'}
        onPress={() => setTotal(total ? 0 : 45)}
      />
    </Section>
  );
};

const styles = StyleSheet.create({
  frame: { ...cardOutline, height: 440 },
  row: { padding: 20, borderBottomWidth: 1, borderColor: Colors.GRAY_92 },
});
