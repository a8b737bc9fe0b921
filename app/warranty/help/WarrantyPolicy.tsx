import { Text, View } from 'react-native';

import { HeadsetIcon } from '@/components/icons/HeadsetIcon';
import { Page } from '@/components/layout/Page';
import { CustomText } from '@/components/text/CustomText';
import { typography } from '@/components/text/typography';
import { events } from '@/core/analytics/events';
import { useScreenTime } from '@/core/analytics/useScreenTime';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { translations } from '@/localization/translations';

import { Heading } from '../Heading';
import { look } from '../warrantyLook';
import { GetHelpSection } from './GetHelpSection';

const Period = ({ title, terms }: { title: string; terms: string }) => (
  <View style={look.group}>
    <Heading kind="strong">{title}</Heading>
    {terms.split(/\s*\n\s*/).map((paragraph) => (
      <Text key={paragraph} style={typography.note}>
        {paragraph}
      </Text>
    ))}
  </View>
);

export const WarrantyPolicy = ({ navigation }: ScreenProps<'WarrantyPolicy'>) => {
  useScreenTime(events.warranty_coverage_policy.name);
  return (
    <Page>
      <View style={look.groups}>
        <View style={look.group}>
          <Heading>{translations.warranty_policy}</Heading>
          <Text style={typography.small}>
            <CustomText
              text={translations.warranty_activation_shall_be_accepted}
              textStyles={{ 1: typography.underlined }}
            />
          </Text>
        </View>
        <Period
          title={translations.warranty_first_30_days}
          terms={translations.warranty_first_30_days_policy_description}
        />
        <Period
          title={translations.warranty_day_31st_to_one_end}
          terms={translations.warranty_day_31st_to_one_end_policy_description}
        />
      </View>
      <GetHelpSection
        content={[
          {
            icon: <HeadsetIcon width={24} />,
            text: translations.warranty_how_to_claim_your_warranty,
            onPressHandler: () => navigation.navigate('Troubleshooting'),
          },
        ]}
      />
    </Page>
  );
};
