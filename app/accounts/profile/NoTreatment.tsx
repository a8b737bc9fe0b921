import { useFocusEffect, useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { Image, ScrollView, Text, View } from 'react-native';

import { ActionButton } from '@/components/buttons/ActionButton';
import { CustomHeader } from '@/components/layout/CustomHeader';
import { GradientSurface } from '@/components/layout/GradientSurface';
import { NotLoaded } from '@/components/loading/NotLoaded';
import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import { global_images } from '@/core/constants/global_images';
import { ROLES } from '@/core/constants/kinds';
import { navigateAndReset, navigateTo } from '@/core/navigation/navigationService';
import { useBack } from '@/core/navigation/useBack';
import { isBody } from '@/core/requests/answers';
import { getMyTreatment } from '@/core/requests/CoreApi';
import { useLoad } from '@/core/requests/useLoad';
import { useSend } from '@/core/requests/useSend';
import { SET_BOTTOM_TAB_THEME } from '@/core/store/ActionTypes';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { translations } from '@/localization/translations';
import { ScaledSheet } from '@/platform/screen/scaledSizes';
import { StatusBar } from '@/platform/screen/StatusBar';

import { findJourney } from './findJourney';

const backToMenu = () => navigateAndReset('MyProfile');

/** The server answers 404 for a patient without one; nothing else says so. */
const loadOwnTreatment = async () => {
  const answer = await getMyTreatment();
  if (isBody(answer)) return { hasTreatment: true };
  return answer?.statusCode === 404 ? { hasTreatment: false } : answer;
};

/** For somebody who wants to follow a treatment and has none, or whose could not be loaded so far. */
export const NoTreatment = () => {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const isPatient = useAppSelector(({ auth }) => Boolean(auth.user.roles?.includes(ROLES.PATIENT)));
  const own = useLoad(loadOwnTreatment, isPatient ? [] : null);
  const hasTreatment = own.body?.hasTreatment === true;

  const { send } = useSend();
  useEffect(() => {
    if (!hasTreatment) return;
    void send(() => findJourney(({ name, params }) => navigateTo(name, params)), {
      leadOn: (open) => {
        backToMenu();
        open();
      },
    });
  }, [hasTreatment, send]);

  useBack(backToMenu);
  useFocusEffect(
    useCallback(() => {
      dispatch({ type: SET_BOTTOM_TAB_THEME, theme: 'dark' });
      return () => {
        dispatch({ type: SET_BOTTOM_TAB_THEME, theme: 'light' });
      };
    }, [dispatch]),
  );

  return (
    <View style={styles.page}>
      {isFocused && <StatusBar barStyle="light-content" />}
      <GradientSurface
        colors={[Colors.GRADIENT_LIGHT, Colors.GRADIENT_DARK]}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 0 }}
        style={styles.band}
      >
        <CustomHeader />
      </GradientSurface>
      <View style={styles.panel}>
        {own.status === 'idle' || own.body?.hasTreatment === false ? (
          <ScrollView contentContainerStyle={styles.content}>
            <Image
              source={global_images.smile_assess}
              resizeMode="contain"
              style={styles.picture}
            />
            <Text accessibilityRole="header" style={typography.heading}>
              {translations.oops}
            </Text>
            <Text style={[typography.body, styles.text]}>{translations.login_error}</Text>
            <ActionButton
              text={translations.start_smile_assessment}
              onPress={() => navigateTo('AlignerAcquisition')}
              style={styles.button}
            />
          </ScrollView>
        ) : (
          <NotLoaded load={hasTreatment ? { ...own, status: 'loading' } : own} />
        )}
      </View>
    </View>
  );
};

const styles = ScaledSheet.create({
  page: { flex: 1, backgroundColor: Colors.WHITE },
  band: { height: '130@vs' },
  panel: {
    flex: 1,
    marginTop: -24,
    overflow: 'hidden',
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
    backgroundColor: Colors.WHITE,
  },
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: 24 },
  picture: { width: '220@ms', height: '166@ms', marginBottom: 24 },
  text: { marginTop: 8, marginBottom: 24, textAlign: 'center' },
  button: { alignSelf: 'stretch' },
});
