import { Pressable, StyleSheet, Text, View } from 'react-native';

import { CustomCompareImage } from '@/components/compareImage/CustomCompareImage';
import { ShareIcon } from '@/components/icons/ShareIcon';
import { EmptyState } from '@/components/loading/EmptyState';
import { NotLoaded } from '@/components/loading/NotLoaded';
import { CustomSkeleton } from '@/components/loading/CustomSkeleton';
import { typography } from '@/components/text/typography';
import { useScreenTime } from '@/core/analytics/useScreenTime';
import { Colors } from '@/core/constants/Colors';
import { global_images } from '@/core/constants/global_images';
import { Logger } from '@/core/logging/Logger';
import type { Id } from '@/core/records/Id';
import type { Treatment } from '@/core/records/Treatment';
import type { User } from '@/core/records/User';
import { useLoad } from '@/core/requests/useLoad';
import { useAppSelector } from '@/core/store/hooks';
import { fetchMedia } from '@/core/treatment/mediaRequests';
import { externalUrlGenerator, WEBVIEW_TYPES } from '@/core/website/externalUrls';
import { translations } from '@/localization/translations';
import { shareText } from '@/platform/sharing/sharing';

import { progressLook } from '../../progressLook';
import { useHostLoader } from '../useHostLoader';
import type { SetLoading } from '../useHostLoader';
import { comparisonQuery, referrerOf } from './photoRules';

type Props = {
  treatmentDetails: Treatment;
  /** The comparison begins with the very first treatment, and is one to be proud of. */
  isCompleted: boolean;
  clubbedIds: readonly Id[];
  setLoading: SetLoading;
};

const handleOnPressShare = async (user: User) => {
  const referrer = referrerOf(user);
  if (!referrer) return;
  try {
    const page = await externalUrlGenerator(WEBVIEW_TYPES.Referral);
    await shareText({
      title: translations.dorvik,
      message: `${translations.i_would_love_to_introduce} \n ${page}${referrer}`,
    });
  } catch (error) {
    Logger.error(error, 'error on tapping share');
  }
};

/** The first photo against the last. */
export const BeforeAfter = ({ treatmentDetails, isCompleted, clubbedIds, setLoading }: Props) => {
  const user = useAppSelector(({ auth }) => auth.user);
  const query = comparisonQuery(treatmentDetails, isCompleted ? clubbedIds : undefined);
  const photos = useLoad(fetchMedia, query ? [query] : null);
  useHostLoader(setLoading, photos.status === 'loading');
  useScreenTime('Before/After (My Progress)');

  const before = photos.body?.[0]?.url;
  const after = treatmentDetails.final_image || photos.body?.[1]?.url;

  const comparison = () => {
    if (before && after)
      return <CustomCompareImage before={{ uri: before }} after={{ uri: after }} />;
    if (photos.status === 'loading') return <CustomSkeleton customStyle={styles.skeleton} />;
    if (photos.status === 'failed') return <NotLoaded load={photos} />;
    return (
      <EmptyState picture={global_images.photo_guide} title={translations.no_photos_available} />
    );
  };

  return (
    <View style={styles.column}>
      {isCompleted && (
        <Text style={[typography.strong, typography.centred]}>
          {translations.congrats_on_completion}
        </Text>
      )}
      <View style={styles.box}>{comparison()}</View>
      {isCompleted && (
        <View style={styles.sharing}>
          <Text style={[typography.note, typography.centred]}>
            {translations.share_your_picture}
          </Text>
          <Pressable
            role="button"
            aria-label={translations.share_your_picture}
            onPress={() => void handleOnPressShare(user)}
            style={({ pressed }) => [styles.share, pressed && progressLook.pressed]}
          >
            <ShareIcon width={24} color={Colors.WHITE} />
          </Pressable>
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  column: { gap: 16 },
  box: {
    minHeight: 200,
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: 12,
    backgroundColor: Colors.ALICE_BLUE,
  },
  skeleton: { height: 260 },
  sharing: { alignItems: 'center', gap: 8 },
  share: {
    width: 50,
    height: 50,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 25,
    backgroundColor: Colors.PERSIAN_GREEN,
  },
});
