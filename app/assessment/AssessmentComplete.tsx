import { use } from 'react';
import { Pressable, ScrollView, Text, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { ActionButton } from '@/components/buttons/ActionButton';
import { CloseIcon } from '@/components/icons/CloseIcon';
import { TickIcon } from '@/components/icons/TickIcon';
import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import { pressBack } from '@/core/navigation/back';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { useBack } from '@/core/navigation/useBack';
import { useAppSelector } from '@/core/store/hooks';
import { translations } from '@/localization/translations';
import { moderateScale, ScaledSheet } from '@/platform/screen/scaledSizes';

import { assessmentLook as look } from './assessmentLook';
import { CURVE, CurvedHeader } from './frame/CurvedHeader';
import { navigateToHome, navigateToRegisterScreen } from './waysOut';

const MARK = moderateScale(40);

const Success = () => {
  const isGuest = useAppSelector(({ auth }) => !auth.token);
  return (
    <>
      <View style={[styles.circle, styles.green]}>
        <TickIcon width={MARK} color={Colors.GREEN} />
      </View>
      <Text style={[typography.heading, typography.centred, styles.verdict]}>
        {translations.success}
      </Text>
      <Text style={[typography.body, typography.centred]}>{translations.assessment_complete}</Text>
      {isGuest && (
        <>
          <Text style={[typography.small, typography.centred, typography.quiet, styles.invitation]}>
            {translations.discover_more}
          </Text>
          <ActionButton
            text={translations.register}
            onPress={navigateToRegisterScreen}
            style={styles.register}
          />
        </>
      )}
    </>
  );
};

const Failure = () => (
  <>
    <View style={[styles.circle, styles.red]}>
      <CloseIcon width={MARK} color={Colors.PERSIAN_RED} />
    </View>
    <Text style={[typography.heading, typography.centred, styles.verdict]}>
      {translations.oops}
    </Text>
    <Text style={[typography.body, typography.centred, styles.reason]}>
      {translations.something_wrong}
    </Text>
  </>
);

export const AssessmentComplete = ({ route }: ScreenProps<'OBTAssessmentComplete'>) => {
  const isSuccess = route.params?.isSuccess === true;
  const marginBottom = use(SafeAreaInsetsContext)?.bottom;
  // The summary lies below, from which the same photos could be submitted again.
  useBack(navigateToHome, isSuccess);

  return (
    <View style={styles.screen}>
      <View style={styles.behindCurve} />
      <CurvedHeader title={isSuccess ? translations.completed_big : translations.error} />
      <View style={styles.card}>
        <ScrollView contentContainerStyle={styles.content}>
          {isSuccess ? <Success /> : <Failure />}
        </ScrollView>
      </View>
      <View style={[styles.foot, { marginBottom }]}>
        <Pressable
          role="button"
          aria-label={translations.close}
          onPress={pressBack}
          style={({ pressed }) => [styles.reach, pressed && look.pressed]}
        >
          <View style={styles.close}>
            <CloseIcon />
          </View>
        </Pressable>
      </View>
    </View>
  );
};

const centred = { alignItems: 'center', justifyContent: 'center' } as const;

const styles = ScaledSheet.create({
  screen: { flex: 1, backgroundColor: Colors.DARK_BLUE },
  behindCurve: {
    position: 'absolute',
    width: '100%',
    height: '40%',
    backgroundColor: Colors.WHITE,
  },
  card: { flex: 1, overflow: 'hidden', borderRadius: CURVE, backgroundColor: Colors.WHITE },
  content: { ...centred, flexGrow: 1, paddingHorizontal: '7.5%', paddingVertical: 24 },
  circle: { ...centred, width: '80@ms', height: '80@ms', borderRadius: '40@ms' },
  green: { backgroundColor: '#E5FBF5' },
  red: { backgroundColor: 'rgba(226, 44, 44, 0.1)' },
  verdict: { marginTop: 24, marginBottom: 12 },
  reason: { color: Colors.DARK_GREY_50 },
  invitation: { marginTop: 24 },
  register: { width: '245@ms', minHeight: '50@ms', marginTop: '25@ms' },
  foot: { ...centred, height: '13%' },
  reach: { padding: 4 },
  close: {
    ...centred,
    width: '40@ms',
    height: '40@ms',
    borderRadius: '20@ms',
    backgroundColor: Colors.LIGHT_BLUE,
  },
});
