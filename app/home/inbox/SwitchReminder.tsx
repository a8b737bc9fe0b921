import { Text, View } from 'react-native';

import { CustomSkeleton } from '@/components/loading/CustomSkeleton';
import { typography } from '@/components/text/typography';
import { navigateTo } from '@/core/navigation/navigationService';
import { getSwitchReminder } from '@/core/notifications/inboxRequests';
import type { Id } from '@/core/records/Id';
import { useLoad } from '@/core/requests/useLoad';
import { useReloadEachTime, useReloadOnReturn } from '@/core/requests/useReloadOnReturn';
import { translations } from '@/localization/translations';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

import { EDGE, homeLook } from '../homeLook';
import { TextButton } from '../widgets/SectionHeading';
import { getDay, getReminderTime, reminderTimeText } from './inboxRules';

/** When the patient is reminded to switch aligners, with the way to change that. */
export const SwitchReminder = ({ treatmentId }: { treatmentId: Id }) => {
  const { body, status, reload } = useLoad(getSwitchReminder, [treatmentId]);
  useReloadEachTime(reload);
  useReloadOnReturn(reload);

  const reminderDay = body?.remind_on;
  const shownTime = reminderTimeText(body?.time);
  const handleOnPressEdit = () => {
    const reminderTime = getReminderTime(body?.time);
    navigateTo('SetReminders', { comingFrom: 'Notifications', reminderTime, reminderDay });
  };

  return (
    <View style={[homeLook.card, homeLook.row, styles.card]}>
      <View style={styles.texts}>
        <Text style={typography.strong}>{translations.switch_aligner_set}</Text>
        {status === 'loading' && <CustomSkeleton customStyle={styles.skeleton} />}
        {status === 'failed' && <Text style={typography.note}>{translations.something_wrong}</Text>}
        {shownTime ? (
          <Text style={typography.note}>{`${getDay(reminderDay)}, ${shownTime}`}</Text>
        ) : null}
      </View>
      {status === 'failed' && <TextButton text={translations.try_again} onPress={reload} />}
      {body && (
        <TextButton text={translations.edit} onPress={handleOnPressEdit} style={styles.edit} />
      )}
    </View>
  );
};

const styles = ScaledSheet.create({
  card: { marginHorizontal: EDGE, marginBottom: 4, paddingVertical: 12, paddingHorizontal: 16 },
  texts: { flex: 1, gap: 2 },
  skeleton: { width: '60%', height: '20@ms', borderRadius: 6 },
  edit: { alignItems: 'flex-end' },
});
