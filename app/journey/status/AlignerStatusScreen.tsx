import { Platform, Text, View } from 'react-native';

import { ActionButton } from '@/components/buttons/ActionButton';
import { CollapseList } from '@/components/collapseList/CollapseList';
import { Page } from '@/components/layout/Page';
import { typography } from '@/components/text/typography';
import { look } from '@/components/layout/visitLook';
import { Colors } from '@/core/constants/Colors';
import { fonts } from '@/core/constants/fonts';
import { navigateTo } from '@/core/navigation/navigationService';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { useAppSelector } from '@/core/store/hooks';
import { translations } from '@/localization/translations';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

import { HelperBox } from '../boxes/HelperBox';
import { Offers } from '../boxes/Offers';
import { useLeadOnReturn } from '../router/useLeadOnReturn';
import { statusPages } from './statusPages';
import { StatusPicture } from './StatusPicture';
import { useStatusActions } from './useStatusActions';

/** Tells a prospect where they stand, and offers the one next step. */
export const AlignerStatusScreen = (props: ScreenProps<'AlignerStatusScreen'>) => {
  const { type, status, backTo } = props.route.params;
  const lead = useAppSelector(({ alignerAcquisition }) => alignerAcquisition);
  const { actions, isBusy } = useStatusActions(props);
  useLeadOnReturn(isBusy);
  const page = statusPages[type]({ ...lead, status });
  const { button, rejection } = page;

  return (
    // Another page begins at its top.
    <Page key={type} onBack={backTo ? () => navigateTo(backTo) : actions.home}>
      <View
        // Without a control in it, keys could not scroll the page.
        tabIndex={Platform.OS === 'web' && !button ? 0 : undefined}
        style={[look.page, page.image === 'booking_done' && styles.lower]}
      >
        <StatusPicture name={page.image} />
        <View style={styles.texts}>
          <Text accessibilityRole="header" style={typography.heading}>
            {page.title}
          </Text>
          {page.subTitle ? <Text style={typography.strong}>{page.subTitle}</Text> : null}
          <Text style={typography.small}>{page.content}</Text>
        </View>
        {page.hint && <HelperBox type="primary" primaryBoxInfo={page.hint} />}
        {rejection ? (
          <HelperBox
            type="danger"
            dangerBoxInfo={{
              title: translations.reason_for_rejection,
              content: <Text style={typography.small}>{rejection}</Text>,
            }}
          />
        ) : null}
        {button && (
          <View>
            <ActionButton
              text={button.label}
              isLoading={isBusy}
              onPress={() => void actions[button.action]()}
            />
            {button.badge && (
              <View aria-hidden style={styles.badge}>
                <Text allowFontScaling={false} style={styles.badgeText}>
                  !
                </Text>
              </View>
            )}
          </View>
        )}
        {page.showFaq && <CollapseList type="faq" />}
        {page.showOffers && (
          <Offers
            mainTitle={translations.just_for_you}
            title={translations.exclusive_zuredavuvad_offer}
            content={translations.OBTRejected_offer}
          />
        )}
      </View>
    </Page>
  );
};

const styles = ScaledSheet.create({
  lower: { paddingTop: '24@mvs' },
  texts: { gap: 8 },
  badge: {
    position: 'absolute',
    top: -6,
    right: 0,
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderColor: Colors.WHITE,
    borderRadius: 12,
    backgroundColor: Colors.ALIZARIN,
    pointerEvents: 'none',
  },
  badgeText: {
    fontFamily: fonts.PRIMARY_FONT_BOLD,
    fontSize: 13,
    lineHeight: 16,
    color: Colors.WHITE,
  },
});
