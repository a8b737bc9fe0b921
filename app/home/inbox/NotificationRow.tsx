import { useEffect, useEffectEvent, useRef } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import type { ViewInstance } from 'react-native';

import { MessagePicture } from '@/components/loading/MessagePicture';
import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import type { InboxNotification } from '@/core/records/InboxNotification';
import { translations } from '@/localization/translations';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

import { EDGE } from '../homeLook';
import { TextButton } from '../widgets/SectionHeading';
import { getDate } from './getDate';
import { isSurveyRow } from './inboxRules';

type Props = {
  row: InboxNotification;
  isSelected: boolean;
  /** It has grown to its whole height. */
  onOpen: (view: ViewInstance) => void;
  onPress: () => void;
  onPressLink: () => void;
  onPressSurvey: () => void;
};

/** Its buttons stand beside what is pressed to open it: inside, no screen reader would find them. */
export const NotificationRow = ({
  row,
  isSelected,
  onOpen,
  onPress,
  onPressLink,
  onPressSurvey,
}: Props) => {
  const view = useRef<ViewInstance>(null);
  const open = useEffectEvent(() => {
    if (view.current) onOpen(view.current);
  });
  useEffect(() => {
    if (isSelected) open();
  }, [isSelected]);

  const hasMore = Boolean(row.image || row.url) || isSurveyRow(row);
  return (
    <View ref={view} testID={row.is_read ? 'read-row' : 'unread-row'} style={styles.row}>
      <Pressable
        accessibilityRole="button"
        aria-expanded={isSelected}
        onPress={onPress}
        style={styles.summary}
      >
        <View style={styles.firstLine}>
          <View
            {...(!row.is_read && { role: 'img', 'aria-label': translations.Referafriend_new })}
            style={[styles.dot, !row.is_read && styles.unreadDot]}
          />
          <Text style={[typography.strong, styles.title, !row.is_read && styles.unreadTitle]}>
            {row.message_title}
          </Text>
          <Text style={[typography.caption, styles.date]}>{getDate(row.notification_date)}</Text>
        </View>
        <Text numberOfLines={isSelected ? undefined : 2} style={[typography.note, styles.message]}>
          {row.message}
        </Text>
      </Pressable>
      {isSelected && hasMore && (
        <View style={styles.more}>
          <MessagePicture uri={row.image} resizeMode="cover" style={styles.picture} />
          {row.url ? (
            <TextButton isUnderlined text={translations.open_link_big} onPress={onPressLink} />
          ) : null}
          {isSurveyRow(row) && (
            <TextButton isUnderlined text={translations.start_survey} onPress={onPressSurvey} />
          )}
        </View>
      )}
    </View>
  );
};

const DOT = 8;
const INDENT = DOT + 8;

const styles = ScaledSheet.create({
  row: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: Colors.GRAY_92 },
  summary: { gap: 4, paddingVertical: 16, paddingHorizontal: EDGE },
  firstLine: { flexDirection: 'row', alignItems: 'flex-start', gap: 8 },
  dot: { width: DOT, height: DOT, marginTop: '7@ms', borderRadius: DOT / 2 },
  unreadDot: { backgroundColor: Colors.LIGHT_BLUE },
  title: { flex: 1, color: Colors.NOBEL },
  unreadTitle: { color: Colors.LIGHT_BLUE },
  // In some languages it is long: with large texts it would leave the title no room.
  date: { maxWidth: '45%', lineHeight: '22@ms' },
  message: { marginLeft: INDENT, color: Colors.JAGUAR },
  more: { alignItems: 'flex-start', marginTop: -8, marginLeft: EDGE + INDENT, paddingBottom: 4 },
  picture: {
    width: '200@ms',
    height: '200@ms',
    marginVertical: 8,
    borderRadius: 20,
    backgroundColor: Colors.ALABASTER,
  },
});
