import { useState } from 'react';
import { ActivityIndicator } from 'react-native';

import { CustomTextInput } from '@/components/fields/CustomTextInput';
import { CustomTextInputWithIcon } from '@/components/fields/CustomTextInputWithIcon';
import { DropDown } from '@/components/fields/DropDown';
import { EmailIcon } from '@/components/icons/EmailIcon';
import { Colors } from '@/core/constants/Colors';
import { translations } from '@/localization/translations';

import { Sample, Section } from './Section';

const countries = Object.entries(translations.countries).map(([id, option]) => ({ id, option }));

export const FieldSection = () => {
  const [text, setText] = useState('');
  const [open, setOpen] = useState('');
  const [chosen, setChosen] = useState('');
  const dropDown = {
    items: countries,
    toggleDropdown: (id: string) => setOpen(open === id ? '' : id),
    onSelectItem: ({ option }: { option: string }) => setChosen(option),
    selectedItem: chosen,
  };
  const box = (id: string) => ({ ...dropDown, id, isDropdownVisible: open === id });

  return (
    <Section title="Fields">
      <Sample label="Text">
        <CustomTextInput
          value={text}
          onChangeValue={setText}
          placeholder={translations.first_name}
        />
        <CustomTextInput value="Secret" contentType="password" accessibilityLabel="Password" />
        <CustomTextInputWithIcon
          value={text}
          onChangeValue={setText}
          placeholder={translations.email}
          iconSource={<EmailIcon width={20} color={Colors.GRAY_40} />}
          resultIcon={
            <ActivityIndicator aria-label={translations.loading} color={Colors.LIGHT_BLUE} />
          }
        />
      </Sample>
      <Sample label="Drop-down">
        <DropDown {...box('country')} />
      </Sample>
      <Sample label="With an error, empty, disabled">
        <DropDown {...box('failed')} error={translations.something_went_wrong} />
        <DropDown {...box('empty')} items={[]} selectedItem="" />
        <DropDown {...box('disabled')} selectedItem="Singapore" isDisabled />
      </Sample>
    </Section>
  );
};
