import { ActivityIndicator, View } from 'react-native';

import { EmptyState } from '@/components/loading/EmptyState';
import { Colors } from '@/core/constants/Colors';
import { askFailedAgain } from '@/core/requests/failedLoads';
import { translations } from '@/localization/translations';
import type { TextKey } from '@/localization/translations';

import { purchaseLook as look } from '../summaries/purchaseLook';

/** Fills a page that waits for what becomes of an order left earlier. */
export const UnsettledOrder = ({ news }: { news: TextKey }) => (
  <View role="status" style={look.wide}>
    <EmptyState
      title={translations.not_confirmed_yet}
      description={translations[news]}
      action={{ text: translations.check_again, onPress: () => askFailedAgain() }}
    />
    <ActivityIndicator aria-hidden color={Colors.LIGHT_BLUE} />
  </View>
);
