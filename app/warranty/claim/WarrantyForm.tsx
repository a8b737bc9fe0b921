import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { Keyboard, Text, View } from 'react-native';

import { ActionButton } from '@/components/buttons/ActionButton';
import { LabeledInput } from '@/components/fields/LabeledInput';
import { Page } from '@/components/layout/Page';
import { typography } from '@/components/text/typography';
import { logEvent } from '@/core/analytics/analytics';
import { showMessage } from '@/core/messages/showMessage';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import type { ImageDetails } from '@/core/records/PhotoRecords';
import { useSend } from '@/core/requests/useSend';
import { useAppSelector } from '@/core/store/hooks';
import { store } from '@/core/store/store';
import { inputValidator } from '@/core/validation/inputValidator';
import { formatString, translations } from '@/localization/translations';
import { bugReports } from '@/platform/outside/bugReports/bugReports';

import { Heading } from '../Heading';
import { WARRANTY_FORM_FIELDS } from '../warrantyConstants';
import { look } from '../warrantyLook';
import { canSubmit, claimModes, deviceOf, flagsAfterTyping, variantOf } from './claimRules';
import type { Claim, Flags, TextField } from './claimRules';
import { DeviceFields } from './DeviceFields';
import { sendClaim } from './sendClaim';
import { MOST_FILES, UploadFile } from './UploadFile';
import { UploadOptionsOverlay } from './UploadOptionsOverlay';

const { NAME, EMAIL, ORDER_ID } = WARRANTY_FORM_FIELDS;

const firstClaim = (): Claim => {
  const { token, user } = store.getState().auth;
  const { fullName, email } = token ? user : { fullName: '', email: '' };
  return { NAME: fullName ?? '', EMAIL: email ?? '', PROOF_OF_PURCHASE: [], ORDER_ID: '' };
};

/** The claim of somebody whose serial number is not accepted, or whose warranty card is lost. */
export const WarrantyForm = ({ navigation, route }: ScreenProps<'WarrantyForm'>) => {
  const mode =
    claimModes[route.params?.isMisplacedWarrantyCard ? 'misplacedCard' : 'invalidSerial'];
  const products = [...useAppSelector(({ warranty }) => warranty.productVariantInfo).values()];
  const { send, isSending } = useSend();
  const [entered, setEntered] = useState(firstClaim);
  const [flags, setFlags] = useState<Flags>({});
  const [showsOptions, setShowsOptions] = useState(false);
  useFocusEffect(useCallback(() => bugReports.setScreen('Warranty Form'), []));

  const device = deviceOf(products, entered.DEVICE);
  const claim = { ...entered, DEVICE_VARIANT: variantOf(device, entered.DEVICE_VARIANT) };
  const change = (changes: Partial<Claim>) => setEntered((current) => ({ ...current, ...changes }));
  const textProps = (field: TextField) => ({
    value: claim[field],
    onChangeValue: (_: string, text: string) => {
      setFlags((current) => flagsAfterTyping(current, field, text));
      change({ [field]: text });
    },
  });
  const addFile = (file: ImageDetails) =>
    setEntered((current) => ({
      ...current,
      PROOF_OF_PURCHASE: [...current.PROOF_OF_PURCHASE, file].slice(0, MOST_FILES),
    }));

  const checkForEmailFieldError = () => {
    const isValid = inputValidator(EMAIL, claim.EMAIL);
    setFlags((current) => ({ ...current, EMAIL: !isValid }));
    return isValid;
  };

  const onSubmitClick = () => {
    const productName = device?.name ?? '';
    logEvent(mode.event, {
      order_id_blank: claim.ORDER_ID ? 'no' : 'yes',
      product_type: productName,
    });
    if (!checkForEmailFieldError()) return;
    void send(() => sendClaim(mode.type, claim, productName), {
      leadOn: () =>
        navigation.navigate('SuccessScreen', {
          title: translations.warranty_successfully_submitted,
          customDescription: formatString(translations[mode.thanks], claim.EMAIL.trim()),
          image: 'submission_success',
          productName,
          screenName: mode.screenName,
          buttonText: translations.warranty_back_to_home,
        }),
      tellElsewhere: () => showMessage({ title: translations.warranty_successfully_submitted }),
    });
  };

  return (
    <Page>
      <View style={look.groups}>
        <View style={look.group}>
          <Heading>{translations[mode.title]}</Heading>
          <Text style={typography.note}>{translations.warranty_get_in_touch_with_us}</Text>
        </View>
        <Heading kind="section">{translations.warranty_personal_information}</Heading>
        <LabeledInput
          {...textProps(NAME)}
          label={translations.full_name}
          placeholder={translations.full_name}
          contentType="name"
          error={flags.NAME && translations.warranty_invalid_full_name_try_again}
        />
        <LabeledInput
          {...textProps(EMAIL)}
          label={translations.email}
          placeholder={translations.enter_your_email}
          contentType="emailAddress"
          onBlur={checkForEmailFieldError}
          error={flags.EMAIL && translations.warranty_invalid_email_try_again}
        />
        <Heading kind="section">{translations.warranty_device_details}</Heading>
        <DeviceFields
          products={products}
          device={device}
          variant={claim.DEVICE_VARIANT}
          onSelectDevice={(id) => change({ DEVICE: id, DEVICE_VARIANT: undefined })}
          onSelectVariant={(variant) => change({ DEVICE_VARIANT: variant })}
        />
        <UploadFile
          files={claim.PROOF_OF_PURCHASE}
          setFiles={(files) => change({ PROOF_OF_PURCHASE: files })}
          title={translations.warranty_upload_proof_of_purchase}
          buttonLabel={translations.warranty_upload_file}
          toggleShowOptionsOverlay={() => {
            Keyboard.dismiss();
            setShowsOptions(true);
          }}
        />
        <LabeledInput
          {...textProps(ORDER_ID)}
          label={translations.warranty_order_id_optional}
          placeholder={translations.warranty_order_id}
        />
        <ActionButton
          text={translations.submit}
          disabled={!device || !canSubmit(claim, flags)}
          isLoading={isSending}
          onPress={onSubmitClick}
        />
      </View>
      <UploadOptionsOverlay
        addFile={addFile}
        isVisible={showsOptions}
        cameraOptionText={translations.warranty_take_a_photo}
        galleryOptionText={translations.warranty_photo_library}
        toggleShowOptionsOverlay={() => setShowsOptions(false)}
        onBack={() => {
          setShowsOptions(false);
          navigation.goBack();
        }}
      />
    </Page>
  );
};
