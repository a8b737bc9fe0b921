import { Colors } from '@/core/constants/Colors';
import { translations } from '@/localization/translations';

import { CustomTextInput } from '../fields/CustomTextInput';
import { surveyStyles } from './surveyStyles';

type Props = { value: string; onChange: (text: string) => void; label: string };

const LONGEST_COMMENT = 255;

export const SurveyTextBox = ({ value, onChange, label }: Props) => (
  <CustomTextInput
    isMultiLine
    value={value}
    onChangeValue={onChange}
    placeholder={translations.tell_us_more}
    placeholderTextColor={Colors.GRAY_40}
    accessibilityLabel={label}
    autoCapitalize="sentences"
    autoCorrectText
    maximumlength={LONGEST_COMMENT}
    containerStyle={surveyStyles.textBox}
    textInputStyle={surveyStyles.text}
  />
);
