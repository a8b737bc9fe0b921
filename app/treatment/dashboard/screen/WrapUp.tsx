import { Text, View } from 'react-native';

import { ActionButton } from '@/components/buttons/ActionButton';
import { Achievement } from '@/components/icons/Achievement';
import { CustomSkeleton } from '@/components/loading/CustomSkeleton';
import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import { translations } from '@/localization/translations';
import { moderateScale, ScaledSheet } from '@/platform/screen/scaledSizes';

type Props = { isLoading: boolean; goToCamera: () => void };

export const ButtonSkeleton = () => <CustomSkeleton customStyle={styles.skeleton} />;

/** Congratulates on the finished treatment, and leads to its last photo. */
export const WrapUp = ({ isLoading, goToCamera }: Props) => (
  <View style={styles.card}>
    <Achievement width={moderateScale(184)} style={styles.picture} />
    <Text accessibilityRole="header" style={styles.title}>
      {translations.you_did_it}
    </Text>
    <Text style={styles.text}>{translations.wow_look_at_smile}</Text>
    {isLoading ? (
      <ButtonSkeleton />
    ) : (
      <ActionButton text={translations.wrap_up_now} onPress={goToCamera} />
    )}
  </View>
);

const styles = ScaledSheet.create({
  card: { padding: 20, paddingTop: 32, borderRadius: '12@ms', backgroundColor: Colors.SNOW },
  picture: { alignSelf: 'center' },
  title: { ...typography.heading, marginTop: 24, textAlign: 'center' },
  text: {
    ...typography.body,
    color: Colors.COMET,
    marginTop: 8,
    marginBottom: 24,
    textAlign: 'center',
  },
  skeleton: { height: '48@ms', borderRadius: 8 },
});
