import { useState } from 'react';

import { ActionButton } from '@/components/buttons/ActionButton';
import { CustomModal } from '@/components/dialogs/CustomModal';
import { translations } from '@/localization/translations';

import { Note, Sample, Section } from './Section';

type Dialog = 'none' | 'question' | 'disabled' | 'content' | 'second';

export const DialogSection = () => {
  const [shown, setShown] = useState<Dialog>('none');
  const [answer, setAnswer] = useState('');
  const hide = () => setShown('none');
  const common = {
    setModalVisible: hide,
    onBackdropPress: hide,
    title: translations.something_went_wrong_title,
    message: translations.something_went_wrong_description,
  };

  return (
    <Section title="Dialogs">
      <Sample label={`Answer: ${answer}`}>
        <ActionButton kind="outlined" text="Question" onPress={() => setShown('question')} />
        <ActionButton kind="outlined" text="Not yet allowed" onPress={() => setShown('disabled')} />
        <ActionButton kind="outlined" text="Own content" onPress={() => setShown('content')} />
        <ActionButton kind="outlined" text="Second form" onPress={() => setShown('second')} />
      </Sample>
      <CustomModal
        {...common}
        isVisible={shown === 'question'}
        successButtonText={translations.try_again}
        successHandler={() => setAnswer('again')}
        cancelButtonText={translations.contact_us}
        cancelHandler={() => setAnswer('contact')}
        cancelButtonText2={translations.cancel}
        cancelHandler2={() => setAnswer('cancel')}
      />
      <CustomModal
        {...common}
        isVisible={shown === 'disabled'}
        successButtonText={translations.submit}
        successButtonDisabled
        cancelButtonText={translations.cancel}
      />
      <CustomModal {...common} title="" message="" isVisible={shown === 'content'}>
        <Note>{translations.something_went_wrong_description}</Note>
      </CustomModal>
      <CustomModal
        {...common}
        V1={false}
        isVisible={shown === 'second'}
        successButtonText={translations.try_again}
        successHandler={() => setAnswer('again')}
        cancelHandler={() => setAnswer('closed')}
      />
    </Section>
  );
};
