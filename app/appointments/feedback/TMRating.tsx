import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { Image, ScrollView, Text, View } from 'react-native';

import { ActionButton } from '@/components/buttons/ActionButton';
import { CustomHeader } from '@/components/layout/CustomHeader';
import { typography } from '@/components/text/typography';
import { look } from '@/components/layout/visitLook';
import { Colors } from '@/core/constants/Colors';
import { global_images } from '@/core/constants/global_images';
import { Logger } from '@/core/logging/Logger';
import { navigateTo } from '@/core/navigation/navigationService';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { useBack } from '@/core/navigation/useBack';
import { useSend } from '@/core/requests/useSend';
import { useAppSelector } from '@/core/store/hooks';
import { today } from '@/core/time/days';
import { translations } from '@/localization/translations';
import { ScaledSheet } from '@/platform/screen/scaledSizes';
import { StatusBar } from '@/platform/screen/StatusBar';

import { Rating } from './Rating';
import { serviceRating } from './serviceRating';

/** Stars for the care team and for the journey. Submitting is the way out, also while it hangs or fails. */
export const TMRating = ({ route }: ScreenProps<'TMRating'>) => {
  const treatment = useAppSelector(({ auth }) => auth.treatment);
  const [customer_rating, setCustomerRating] = useState(0);
  const [dorvik_rating, setDorvikRating] = useState(0);
  const [mayLeave, setMayLeave] = useState(false);
  const { send, isSending } = useSend();
  const isFocused = useIsFocused();

  const leave = () =>
    route.params?.comingFrom === 'deeplink'
      ? navigateTo('NewHome', { screen: 'NewHome' })
      : navigateTo('Profile', { screen: 'TMHome', params: { source: 'TMRating' } });
  useBack(() => mayLeave && leave());

  const callRatingAPI = async () => {
    const treatment_id = treatment ? treatment.id : '';
    const fields = { treatment_id, customer_rating, dorvik_rating, rating_date: today() };
    const pairs = Object.entries(fields).flatMap(([key, value]) =>
      value === undefined ? [] : `${key}=${encodeURIComponent(value)}`,
    );
    try {
      return await serviceRating(pairs.join('&'));
    } catch (error) {
      Logger.error(error, 'error with selecting a rating');
      return undefined;
    }
  };

  const portrait = treatment?.employee?.avtar;
  return (
    <View style={styles.page}>
      {isFocused && <StatusBar barStyle="light-content" />}
      <CustomHeader title={translations.your_expereince} hasArrow={mayLeave} />
      <ScrollView style={styles.body} contentContainerStyle={[look.page, styles.content]}>
        <Text role="heading" style={[typography.heading, typography.centred]}>
          {translations.tell_us_more_exclamation}
        </Text>
        <View style={styles.question}>
          {portrait ? (
            <Image
              aria-hidden
              source={{ uri: portrait }}
              resizeMode="stretch"
              style={styles.portrait}
            />
          ) : null}
          <Text style={[typography.body, typography.centred]}>
            {translations.glad_that_fitting}
          </Text>
          <Rating
            label={translations.glad_that_fitting}
            rating={customer_rating}
            onPressStar={(index) => setCustomerRating(index + 1)}
          />
        </View>
        <View style={look.divider} />
        <View style={styles.question}>
          <Image
            aria-hidden
            source={global_images.dorvik_blue_icon}
            resizeMode="contain"
            style={styles.brand}
          />
          <Text style={[typography.body, typography.centred]}>{translations.how_have_journey}</Text>
          <Rating
            label={translations.how_have_journey}
            rating={dorvik_rating}
            onPressStar={(index) => setDorvikRating(index + 1)}
          />
        </View>
        <ActionButton
          text={translations.submit}
          disabled={customer_rating === 0 || dorvik_rating === 0}
          isLoading={isSending}
          onPress={() => {
            setMayLeave(true);
            void send(callRatingAPI, { leadOn: leave });
          }}
          style={styles.submit}
        />
      </ScrollView>
    </View>
  );
};

const styles = ScaledSheet.create({
  page: { flex: 1, backgroundColor: Colors.DARK_BLUE },
  body: {
    marginTop: 12,
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
    backgroundColor: Colors.WHITE,
  },
  content: { flexGrow: 1, paddingTop: 28, paddingBottom: 48 },
  question: { alignItems: 'center', gap: 12 },
  portrait: { backgroundColor: Colors.GRAY_94, width: 100, height: 100, borderRadius: 50 },
  brand: { width: '56@ms', height: '56@ms' },
  submit: { marginTop: 'auto' },
});
