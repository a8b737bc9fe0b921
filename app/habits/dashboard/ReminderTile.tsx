import { useState } from 'react';
import { Text, TouchableOpacity, View } from 'react-native';

import { CloseIcon } from '@/components/icons/CloseIcon';
import { AlertBox } from '@/components/text/AlertBox';
import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import { translations } from '@/localization/translations';
import { useTimeout } from '@/platform/device/useTimeout';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

import { habitStyles } from '../habitStyles';

type Reminder = { title: string; message: string };

const STAYS = 5000;

/** Repeats for a moment the reminder with which the dashboard was opened. */
export const ReminderTile = ({ reminder }: { reminder: Reminder }) => {
  const [closed, setClosed] = useState<Reminder>();
  useTimeout(() => setClosed(reminder), STAYS, reminder);
  if (closed === reminder) return null;

  return (
    <AlertBox words={`${reminder.title}\n${reminder.message}`} style={styles.tile}>
      <View style={styles.texts}>
        <Text style={[typography.strong, typography.onDark]}>{reminder.title}</Text>
        <Text style={[typography.small, typography.onDark]}>{reminder.message}</Text>
      </View>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={translations.close}
        onPress={() => setClosed(reminder)}
        style={habitStyles.touchArea}
      >
        <CloseIcon />
      </TouchableOpacity>
    </AlertBox>
  );
};

const styles = ScaledSheet.create({
  tile: {
    position: 'absolute',
    top: '80@mvs',
    right: 20,
    left: 20,
    flexDirection: 'row',
    alignItems: 'center',
    paddingRight: 4,
    borderRadius: 12,
    backgroundColor: Colors.ENDEAVOUR,
  },
  texts: { flex: 1, gap: 4, padding: 16 },
});
