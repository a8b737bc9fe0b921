import { Image, Text, TouchableOpacity, View } from 'react-native';

import { ActionButton } from '@/components/buttons/ActionButton';
import { CustomButton } from '@/components/buttons/CustomButton';
import { ArrowRight } from '@/components/icons/ArrowRight';
import { PdfIcon } from '@/components/icons/PdfIcon';
import { typography } from '@/components/text/typography';
import { look } from '@/components/layout/visitLook';
import { Colors } from '@/core/constants/Colors';
import { dateFormatWithDay_format2, timeFormatAmPm } from '@/core/constants/dateFormats';
import { global_images } from '@/core/constants/global_images';
import type { ConsentFormData } from '@/core/records/Lead';
import { formatDate } from '@/localization/dates';
import { translations } from '@/localization/translations';
import { moderateScale, ScaledSheet } from '@/platform/screen/scaledSizes';

type CheckInCardProps = {
  appointmentDate: Date;
  clinicName: string;
  clinicAddress: string;
  didCheckIn: boolean;
  missedToCheckIn: boolean;
  didYouShowUpTriggerActive?: boolean;
  /** It is too early to check in. */
  disabled: boolean;
  isConsentFormRequired: boolean;
  consentFormData?: ConsentFormData | null;
  isLoading?: boolean;
  /** The main button; with "view", the consent form that was sent. */
  onButtonClick: (mode?: 'view') => void;
  handleCheckIn: () => void;
  handleNoShow?: () => void;
  /** Receives the function that puts the thumb back. */
  forceReset?: (reset: () => void) => void;
  setDisableScroll?: (isDisabled: boolean) => void;
};

/** The first visit on its day, with the one thing that there is to do. */
export const CheckInCard = (props: CheckInCardProps) => {
  const { appointmentDate, didCheckIn } = props;
  const missed = props.missedToCheckIn && styles.missed;
  return (
    <View style={[look.card, styles.card]}>
      <View style={[look.row, styles.head]}>
        <Image aria-hidden source={global_images.dorvik_blue_icon} style={styles.logo} />
        <Text style={typography.strong}>{translations.dorvik}</Text>
        <View style={styles.when}>
          <Text style={[typography.strong, missed]}>
            {formatDate(appointmentDate, timeFormatAmPm)}
          </Text>
          <Text style={[typography.small, missed]}>
            {formatDate(appointmentDate, dateFormatWithDay_format2)}
          </Text>
        </View>
      </View>
      <View style={look.divider} />
      <Fact label={translations.appointment_booking} value={translations.three_d_scan_and_xray} />
      <Fact
        label={translations.location}
        value={props.clinicName}
        detail={didCheckIn ? undefined : props.clinicAddress}
      />
      {didCheckIn && <Fact label={translations.status} value={translations.checkedin} />}
      {didCheckIn && props.isConsentFormRequired && <Consent {...props} />}
      <Action {...props} />
    </View>
  );
};

const Fact = ({ label, value, detail }: { label: string; value: string; detail?: string }) => (
  <View style={styles.fact}>
    <Text style={[typography.caption, styles.capitals]}>{label}</Text>
    <Text style={typography.strong}>{value}</Text>
    {detail ? <Text style={[typography.note]}>{detail}</Text> : null}
  </View>
);

const Consent = ({ consentFormData, onButtonClick }: CheckInCardProps) => (
  <View>
    {consentFormData && (
      <>
        <Text style={[typography.caption, styles.capitals]}>{translations.view_consent_form}</Text>
        <TouchableOpacity
          accessibilityRole="button"
          onPress={() => onButtonClick('view')}
          style={look.touchableRow}
        >
          <PdfIcon color={Colors.LIGHT_BLUE} />
          <Text style={[typography.small, typography.link, look.shrinks]}>
            {`${consentFormData.patient?.name ?? ''}_${translations.consent_form}.pdf`.toLowerCase()}
          </Text>
        </TouchableOpacity>
      </>
    )}
    <Text style={[typography.note]}>{translations.checkedin_content}</Text>
  </View>
);

const mainLabelOf = (props: CheckInCardProps) => {
  if (props.didCheckIn && props.isConsentFormRequired) return translations.view_consent_form;
  if (props.missedToCheckIn) return translations.reschedule_appointment;
  if (props.didYouShowUpTriggerActive) return translations.ZUZ_ShowUpOrNoShow_i_showed_up;
  return undefined;
};

const Action = (props: CheckInCardProps) => {
  const label = mainLabelOf(props);
  if (!label) return props.didCheckIn ? null : <Rail {...props} />;
  return (
    <View style={look.group}>
      <ActionButton
        text={label}
        isLoading={props.isLoading}
        onPress={() => props.onButtonClick()}
      />
      {props.didYouShowUpTriggerActive && (
        <ActionButton
          kind="outlined"
          text={translations.ZUZ_ShowUpOrNoShow_i_could_not_make_it}
          disabled={props.isLoading}
          onPress={() => props.handleNoShow?.()}
        />
      )}
    </View>
  );
};

const Rail = ({ disabled, isLoading, handleCheckIn, ...props }: CheckInCardProps) => (
  <CustomButton
    buttonType="swipe"
    text={translations.swipe_to_check_in}
    handleButtonClick={handleCheckIn}
    disabled={disabled}
    isLoading={isLoading}
    forceReset={props.forceReset}
    setDisableScroll={props.setDisableScroll}
    image={<ArrowRight width={moderateScale(16)} color={Colors.WHITE} />}
    buttonSize={{ height: moderateScale(48) }}
    containerStyle={styles.rail}
    titleStyles={[typography.strong, disabled ? styles.locked : typography.accent]}
    showGradientRailBackground={!disabled}
    railBackgroundColor={Colors.ALICE_BLUE_1}
    railBorderColor={Colors.ALICE_BLUE_1}
    thumbIconBackgroundColor={Colors.LIGHT_BLUE}
    thumbIconBorderColor={Colors.WHITE}
    disabledRailBackgroundColor={Colors.GRAY_92}
    disabledThumbIconBackgroundColor={Colors.GRAY_92}
    disabledThumbIconBorderColor={Colors.WHITE}
  />
);

const styles = ScaledSheet.create({
  card: { gap: 16 },
  logo: { width: '36@ms', height: '36@ms' },
  // Large letters take the date to a line of its own.
  head: { flexWrap: 'wrap' },
  when: { alignItems: 'flex-end', marginLeft: 'auto' },
  missed: { color: Colors.ALIZARIN },
  fact: { gap: 4 },
  capitals: { textTransform: 'uppercase' },
  rail: { flexGrow: 0, flexBasis: 'auto' },
  locked: { color: Colors.NOBEL },
});
