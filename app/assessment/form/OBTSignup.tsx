import { useState } from 'react';
import { Text, View } from 'react-native';

import { marketOf } from '@/core/constants/markets';
import { ActionButton } from '@/components/buttons/ActionButton';
import { AcknowledgementText } from '@/components/fields/AcknowledgementText';
import { DropDown } from '@/components/fields/DropDown';
import { PhoneInputWithCountryPicker } from '@/components/fields/PhoneInputWithCountryPicker';
import { CustomText } from '@/components/text/CustomText';
import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import { WEBVIEW_TYPES } from '@/core/website/externalUrls';
import { openWebsitePage } from '@/core/website/openWebsitePage';
import { occupationTexts, prefectureTexts } from '@/localization/japaneseAssessmentLists';
import { translations } from '@/localization/translations';
import type { TextKey } from '@/localization/translations';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

import { assessmentLook as look } from '../assessmentLook';
import { CustomQuesAndAns, Question } from './CustomQuesAndAns';
import type { AssessmentForm } from './useAssessmentForm';

type Props = {
  fields: AssessmentForm;
  /** An account's name, address and number are only shown; a press on them calls `onInputPress`. */
  isLoggedIn: boolean;
  onInputPress: () => void;
  isChecked: boolean;
  toggleCheckBox: () => void;
  onSubmitContactDetails: () => void;
};

const textOf = (key: TextKey | undefined) => key && translations[key];

const JapanQuestions = ({ fields: { form, errors, change } }: Pick<Props, 'fields'>) => {
  const [openList, setOpenList] = useState<string>();
  const list = (id: 'occupation' | 'prefecture', options: readonly string[]) => {
    const question = translations.obt_jp_questions[`${id}_qn`];
    return (
      <>
        <Question text={question} />
        <DropDown
          id={id}
          accessibilityLabel={question}
          items={options.map((option, index) => ({ id: index + 1, option }))}
          selectedItem={form[id]}
          error={errors[`${id}Error`]}
          isDropdownVisible={openList === id}
          toggleDropdown={() => setOpenList(openList === id ? undefined : id)}
          onSelectItem={({ option }) => change({ [id]: option }, { [`${id}Error`]: false })}
        />
      </>
    );
  };
  return (
    <>
      {list('occupation', occupationTexts())}
      {list('prefecture', prefectureTexts())}
    </>
  );
};

/** The first stage: who the person is, and how to reach them. */
export const OBTSignup = ({
  fields,
  isLoggedIn,
  onInputPress,
  isChecked,
  toggleCheckBox,
  onSubmitContactDetails,
}: Props) => {
  const { form, errors, change } = fields;
  const access = { isEditable: !isLoggedIn, handleDisabledClick: onInputPress };
  return (
    <View style={look.column}>
      <Text role="heading" style={[typography.heading, typography.centred]}>
        {translations.lets_get_to}
      </Text>
      <CustomQuesAndAns
        {...access}
        question={translations.whats_your_name}
        placeholder={translations.full_name}
        value={form.name}
        errorMessage={textOf(errors.nameError)}
        onChange={(name) => change({ name }, { nameError: undefined })}
      />
      <CustomQuesAndAns
        {...access}
        question={translations.where_should_we_send}
        placeholder={translations.email_address}
        keyboard="email-address"
        contentType="emailAddress"
        value={form.email}
        errorMessage={textOf(errors.emailError)}
        onChange={(email) => change({ email }, { emailError: undefined })}
      />
      <Question text={translations.how_can_we_contact} />
      <PhoneInputWithCountryPicker
        {...access}
        placeholder={translations.contact_number}
        countryCode={form.countryCode}
        phoneCode={form.phoneCode}
        mobileNumber={form.phone}
        errorMessage={textOf(errors.mobileErrorJP ?? errors.phoneCodeError)}
        mobileError={textOf(errors.mobileErrorJP ?? errors.mobileError)}
        onSelect={fields.chooseCountry}
        onChangeMobile={fields.changeNumber}
        inputContainerStyle={styles.phoneBox}
      />
      {marketOf(form.countryCode).hasLongAssessment && <JapanQuestions fields={fields} />}
      <AcknowledgementText
        isChecked={isChecked}
        toggleChecked={toggleCheckBox}
        accessibilityLabel={translations.by_clicking_here.replace(/<\/?\d>/g, '')}
        text={
          <CustomText
            text={translations.by_clicking_here}
            textStyles={{ 1: typography.link, 2: typography.link }}
            onPressHandlers={{
              1: () => void openWebsitePage(WEBVIEW_TYPES.TermsCondition),
              2: () => void openWebsitePage(WEBVIEW_TYPES.PrivacyPolicy),
            }}
          />
        }
        containerStyle={styles.consent}
        textStyle={typography.caption}
      />
      <ActionButton
        text={translations.continue}
        disabled={!isChecked}
        onPress={onSubmitContactDetails}
        style={look.submit}
      />
    </View>
  );
};

const styles = ScaledSheet.create({
  phoneBox: { backgroundColor: Colors.WHITE },
  consent: { marginTop: 24 },
});
