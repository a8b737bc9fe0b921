import { useState } from 'react';

import { ActionButton } from '@/components/buttons/ActionButton';
import { CustomBottomSheet } from '@/components/dialogs/CustomBottomSheet';
import { CustomTextInput } from '@/components/fields/CustomTextInput';
import { SurveyContainer } from '@/components/survey/SurveyContainer';
import { translations } from '@/localization/translations';

import { Note, Sample, Section } from './Section';

// Whose survey it is: somebody has to be signed in.
const surveys = {
  winnie: { id: 'survey-winnie-1', type: 'NPS_SURVEY' },
  linh: { id: 'survey-linh-1', type: 'CLINIC_CSAT_SURVEY' },
};

export const SheetSection = () => {
  const [isShown, setIsShown] = useState(false);
  const [text, setText] = useState('');
  const [survey, setSurvey] = useState<keyof typeof surveys>('winnie');
  const [showSurvey, setShowSurvey] = useState(false);
  const [outcomes, setOutcomes] = useState<readonly string[]>([]);
  const note = (outcome: string) => setOutcomes((before) => [...before, outcome]);
  const hide = () => setIsShown(false);

  return (
    <Section title="Sheets">
      <Sample label="Bottom sheet">
        <ActionButton kind="outlined" text="Open a sheet" onPress={() => setIsShown(true)} />
        <CustomBottomSheet isVisible={isShown} handleSwipeDown={hide} handleBackdropPress={hide}>
          <Note>{translations.tell_us_more}</Note>
          <CustomTextInput value={text} onChangeValue={setText} placeholder={translations.search} />
          <ActionButton kind="plain" text={translations.close} onPress={hide} />
        </CustomBottomSheet>
      </Sample>
      <Sample label={`Survey: ${outcomes.join(', ')}`}>
        {(['winnie', 'linh'] as const).map((person) => (
          <ActionButton
            key={person}
            kind="outlined"
            text={`Ask ${person}`}
            onPress={() => {
              setSurvey(person);
              setShowSurvey(true);
            }}
          />
        ))}
        <SurveyContainer
          surveyDetails={surveys[survey]}
          showSurvey={showSurvey}
          setShowSurvey={setShowSurvey}
          onSurveyComplete={(isGood) => note(isGood ? 'good' : 'not good')}
          onSurveyHide={() => note('hidden')}
        />
      </Sample>
    </Section>
  );
};
