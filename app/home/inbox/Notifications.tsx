import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { navigateTo } from '@/core/navigation/navigationService';
import { getUnreadNotificationCount } from '@/core/notifications/inboxRequests';
import { isPatient } from '@/core/records/User';
import { useAppSelector } from '@/core/store/hooks';
import { translations } from '@/localization/translations';

import { Inbox } from './Inbox';
import { hasSwitchReminder } from './inboxRules';
import { SwitchReminder } from './SwitchReminder';

export const Notifications = ({ navigation, route }: ScreenProps<'Notifications'>) => {
  const { from, comefrom } = route.params ?? {};
  const remindedTreatmentId = useAppSelector(({ auth: { user, treatment } }) =>
    isPatient(user) && hasSwitchReminder(treatment) ? treatment?.id : undefined,
  );

  const handleBack = () => {
    void getUnreadNotificationCount();
    navigation.goBack();
    if (comefrom === 'patients') navigateTo('Patients', { comefrom: 'notifications' });
  };

  return (
    <Inbox
      title={translations.my_notifications_small}
      source={from === 'TMHome' ? 'Notifications' : undefined}
      onBack={handleBack}
    >
      {remindedTreatmentId ? <SwitchReminder treatmentId={remindedTreatmentId} /> : null}
    </Inbox>
  );
};
