import { Image, Pressable, StyleSheet, Text, View } from 'react-native';

import { flatRow } from '@/components/loading/longList';
import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import { fonts } from '@/core/constants/fonts';
import { global_images } from '@/core/constants/global_images';
import { COMPLETED, INPROGRESS, PENDING } from '@/core/constants/statuses';
import { translations } from '@/localization/translations';
import { inFont } from '@/platform/screen/scaledSizes';

import { CountBadge } from './CountBadge';

type Props = {
  name: string;
  status?: string;
  aligner: string;
  /** When the treatment started. */
  date: string;
  isStarred?: boolean;
  unreadCount?: number;
  onPressItem: () => void;
};

const statusLine = (status: string, date: string) => {
  if (status === INPROGRESS)
    return `${translations.treatment_started_patients_list.trim()} ${date}`;
  if (status === PENDING) return translations.treatment_pending;
  return status === COMPLETED ? translations.treatment_completed : '';
};

export const PatientsListItem = ({
  name,
  status = '',
  aligner,
  date,
  isStarred = false,
  unreadCount = 0,
  onPressItem,
}: Props) => {
  const isUnread = unreadCount !== 0;
  const note = [styles.note, isUnread && typography.semiBold];
  const line = statusLine(status, date);

  return (
    <Pressable
      role="button"
      testID="patient"
      onPress={onPressItem}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <View style={styles.texts}>
        <View style={styles.firstLine}>
          <Text style={[styles.name, isUnread && styles.bold]}>{name}</Text>
          {status === INPROGRESS && <Text style={[note, typography.accent]}>{aligner}</Text>}
        </View>
        {line ? <Text style={note}>{line}</Text> : null}
      </View>
      <View style={styles.marks}>
        {isStarred && (
          <View role="img" aria-label={translations.flagged_patients}>
            <Image aria-hidden source={global_images.star} style={styles.star} />
          </View>
        )}
        {isUnread && (
          <View role="img" aria-label={`${translations.incoming_unread_messages}: ${unreadCount}`}>
            <CountBadge count={unreadCount} color={Colors.CERULEAN} />
          </View>
        )}
        <Image aria-hidden source={global_images.right_arrow} style={styles.arrow} />
      </View>
    </Pressable>
  );
};

const styles = StyleSheet.create(
  flatRow({
    row: {
      minHeight: 72,
      flexDirection: 'row',
      alignItems: 'center',
      gap: 8,
      paddingVertical: 12,
      paddingHorizontal: 20,
      outlineOffset: -2,
    },
    pressed: { backgroundColor: Colors.WHITE_SMOKE },
    texts: { flex: 1, gap: 2 },
    firstLine: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 8 },
    name: { ...typography.body },
    note: { ...typography.note },
    bold: inFont(fonts.PRIMARY_FONT_BOLD),
    marks: {
      minWidth: 50,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'flex-end',
      gap: 6,
    },
    star: { width: 18, height: 18 },
    arrow: { width: 14, height: 14 },
  }),
);
