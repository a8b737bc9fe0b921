import { useEffect, useState } from 'react';
import { Pressable, Text, View } from 'react-native';

import { ActionButton } from '@/components/buttons/ActionButton';
import { Page } from '@/components/layout/Page';
import { typography } from '@/components/text/typography';
import { AppConfig } from '@/core/config/AppConfig';
import { Colors } from '@/core/constants/Colors';
import { syncMomentLocaleWithAppLanguage } from '@/core/language/dateLocale';
import { showUnconfirmed } from '@/core/messages/showFailure';
import { navigateAndReset } from '@/core/navigation/navigationService';
import { fetchPastPurchases, fetchShopProducts } from '@/core/requests/CoreApi';
import { currentSession } from '@/core/requests/session/session';
import { useSend } from '@/core/requests/useSend';
import { fetchCatalogueFilterTags } from '@/core/shop/shopRequests';
import { Storage } from '@/core/storage/Storage';
import { useAppSelector } from '@/core/store/hooks';
import { setLanguage, translations } from '@/localization/translations';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

import { tellLanguage } from '../authentication/afterSignIn/updateLanguageApi';
import { codeOf, isChosen, languagesFor } from './languageChoice';

const backToMenu = () => navigateAndReset('MyProfile');

/** Gives nothing where the texts of the language cannot be had: everything stays as it was then. */
const switchTo = async (code: string) => {
  const session = currentSession();
  if (!(await setLanguage(code))) return undefined;
  await syncMomentLocaleWithAppLanguage(code);
  await Storage._storeLanguage(code);
  await Storage.storeIsLanguageSetByUser();
  // Where this fails, the phone keeps the language all the same. It is nobody else's choice.
  if (session === currentSession()) await tellLanguage();

  // The shop's texts come from the server.
  void fetchCatalogueFilterTags();
  void fetchShopProducts();
  void fetchPastPurchases();
  return code;
};

export const SelectLanguage = () => {
  const countryId = useAppSelector(({ auth }) => auth.user.countryId);
  const [code, setCode] = useState<string | null>(null);
  const [canConfirm, setCanConfirm] = useState(false);
  const { send, isSending } = useSend();

  useEffect(() => {
    void Storage._retrieveLanguage().then(setCode);
  }, []);

  const choose = (languageId: string) => {
    if (languageId === code) return;
    setCode(codeOf(languageId, countryId));
    setCanConfirm(true);
  };

  const confirm = () => {
    if (code)
      void send(() => switchTo(code), {
        leadOn: backToMenu,
        onFailure: showUnconfirmed,
      });
  };

  return (
    <Page
      title={translations.language}
      onBack={backToMenu}
      footer={
        <ActionButton
          text={translations.confirm}
          disabled={!canConfirm}
          isLoading={isSending}
          onPress={confirm}
        />
      }
    >
      <View role="radiogroup" aria-label={translations.language}>
        {languagesFor(countryId, AppConfig.IS_DEV).map(({ id, name }) => {
          const isSelected = isChosen(id, code);
          return (
            <Pressable
              key={id}
              role="radio"
              aria-checked={isSelected}
              aria-label={name}
              onPress={() => choose(id)}
              style={({ pressed }) => [styles.row, pressed && styles.pressed]}
            >
              <View style={[styles.circle, isSelected && styles.selectedCircle]}>
                {isSelected && <View style={styles.point} />}
              </View>
              <Text style={[typography.body, styles.name]}>{name}</Text>
            </Pressable>
          );
        })}
      </View>
    </Page>
  );
};

const styles = ScaledSheet.create({
  row: {
    minHeight: '52@ms',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 20,
    paddingVertical: 12,
  },
  pressed: { backgroundColor: Colors.WHITE_SMOKE },
  circle: {
    width: 22,
    height: 22,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1.5,
    borderColor: Colors.GRAY_76,
    borderRadius: 11,
  },
  selectedCircle: { borderColor: Colors.LIGHT_BLUE },
  point: { width: 12, height: 12, borderRadius: 6, backgroundColor: Colors.LIGHT_BLUE },
  name: { flex: 1 },
});
