import type { ComponentType } from 'react';

import { ButtonCard } from '@/components/buttons/ButtonCard';
import { AlignerIcon } from '@/components/icons/AlignerIcon';
import { CalendarIcon } from '@/components/icons/CalendarIcon';
import { FlagIcon } from '@/components/icons/FlagIcon';
import type { IconProps } from '@/components/icons/Icon';
import { QuestionIconInCircle } from '@/components/icons/QuestionIconInCircle';
import { SmileIcon } from '@/components/icons/SmileIcon';
import { logEvent } from '@/core/analytics/analytics';
import { events } from '@/core/analytics/events';
import { Colors } from '@/core/constants/Colors';
import {
  isRetainerScreenEnabledForCountry,
  isRetainerScreenEnabledForUser,
} from '@/core/featureFlags/retainerScreen';
import { useAppSelector } from '@/core/store/hooks';
import { translations } from '@/localization/translations';
import { moderateScale } from '@/platform/screen/scaledSizes';

import type { Dashboard } from '../useDashboard';

export const handleOnPressProgress = ({ navigation }: Dashboard) => {
  navigation.setParams({ notificationType: undefined });
  navigation.navigate('TMMyProgress', { comingFrom: 'TMHome' });
};

/** The cards that lead to the rest of the treatment. */
export const Links = ({ dashboard }: { dashboard: Dashboard }) => {
  const { navigation, state } = dashboard;
  const { treatment, isLoading } = state;
  const isRevampOn = useAppSelector(({ auth }) => auth.appointment_revamp_enabled);

  const link = (heading: string, LinkIcon: ComponentType<IconProps>, open: () => void) => (
    <ButtonCard
      heading={heading}
      icon={<LinkIcon width={moderateScale(24)} color={Colors.LIGHT_BLUE} />}
      handleButtonClick={open}
      isLoading={isLoading}
    />
  );
  const openAppointments = () => {
    logEvent(events.appointment_clicked.id);
    navigation.navigate('TMAppointments', { submitSuccess: false });
  };

  return (
    <>
      {link(translations.progress, SmileIcon, () => handleOnPressProgress(dashboard))}
      {treatment.is_lum_plus && !isRevampOn
        ? link(translations.faq, QuestionIconInCircle, () => navigation.navigate('TMFaq'))
        : link(translations.appointments, CalendarIcon, openAppointments)}
      {link(translations.YourJourney_your_journey, FlagIcon, dashboard.handleOnPressYourJourney)}
      {isRetainerScreenEnabledForUser(treatment) &&
        isRetainerScreenEnabledForCountry() &&
        link(translations.retainer_journey_My_journey, AlignerIcon, () =>
          navigation.navigate('RetainerJourney'),
        )}
    </>
  );
};
