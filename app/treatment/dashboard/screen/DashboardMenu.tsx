import type { ComponentType } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { UnreadDot } from '@/components/buttons/UnreadDot';
import { BulbIconNew } from '@/components/icons/BulbIconNew';
import type { IconProps } from '@/components/icons/Icon';
import { NotificationIcon } from '@/components/icons/NotificationIcon';
import { QuestionIconInCircle } from '@/components/icons/QuestionIconInCircle';
import { HEADER_ROW, useHeaderTop } from '@/components/layout/HeaderWithBackIcon';
import { typography } from '@/components/text/typography';
import { logEvent } from '@/core/analytics/analytics';
import { events } from '@/core/analytics/events';
import { Colors } from '@/core/constants/Colors';
import { translations } from '@/localization/translations';
import { Modal } from '@/platform/modals/Modal';
import { COLUMN_WIDTH, ScaledSheet } from '@/platform/screen/scaledSizes';

import type { Dashboard } from '../useDashboard';

type Props = {
  dashboard: Dashboard;
  notificationCount?: number;
  onClose: () => void;
};

type Row = { text: string; RowIcon: ComponentType<IconProps>; open: () => void; unread?: number };

/** Hangs from the header's three dots; a tap anywhere else closes it. */
export const DashboardMenu = ({ dashboard, notificationCount, onClose }: Props) => {
  const marginTop = useHeaderTop() + HEADER_ROW;
  const { navigation } = dashboard;
  const rows: Row[] = [
    {
      text: translations.faq,
      RowIcon: QuestionIconInCircle,
      open: () => navigation.navigate('TMFaq'),
    },
    {
      text: translations.tool_tip,
      RowIcon: BulbIconNew,
      open: () => {
        logEvent(events.tooltip_clicked.id);
        dashboard.replayGuides();
      },
    },
    {
      text: translations.notification,
      RowIcon: NotificationIcon,
      open: () => navigation.navigate('Notifications', { from: 'TMHome' }),
      unread: notificationCount,
    },
  ];

  return (
    <Modal label={translations.dashboard} onRequestClose={onClose}>
      <Pressable
        accessible={false}
        tabIndex={-1}
        onPress={onClose}
        style={[StyleSheet.absoluteFill, styles.outside]}
      />
      <View pointerEvents="box-none" style={[styles.column, { marginTop }]}>
        <View style={styles.menu}>
          {rows.map(({ text, RowIcon, open, unread }, index) => (
            <Pressable
              key={text}
              accessibilityRole="button"
              onPress={() => {
                onClose();
                open();
              }}
              style={({ pressed }) => [
                styles.row,
                index > 0 && styles.line,
                pressed && styles.pressed,
              ]}
            >
              <View>
                <RowIcon width={22} color={Colors.JAGUAR} />
                <UnreadDot count={unread} />
              </View>
              <Text style={typography.body}>{text}</Text>
            </Pressable>
          ))}
        </View>
      </View>
    </Modal>
  );
};

const styles = ScaledSheet.create({
  outside: { cursor: 'auto' },
  column: { width: '100%', maxWidth: COLUMN_WIDTH, alignSelf: 'center', alignItems: 'flex-end' },
  menu: {
    minWidth: '190@ms',

    marginRight: 20,
    overflow: 'hidden',
    borderRadius: 12,
    backgroundColor: Colors.WHITE,
    boxShadow: '0 4px 24px rgba(0, 0, 0, 0.18)',
  },
  row: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
  },
  line: { borderTopWidth: 1, borderTopColor: Colors.GRAY_92 },
  pressed: { backgroundColor: Colors.WHITE_SMOKE },
});
