import { useState } from 'react';

import { CollapseList } from '@/components/collapseList/CollapseList';
import { translations } from '@/localization/translations';

import { Note, Sample, Section } from './Section';

const questions = [
  {
    question: 'How do I clean my aligners?',
    answer:
      '<p>Rinse them in <b>cold</b> water &amp; brush them softly.</p><ol><li>Take them out.</li><li>Brush them.<ul><li>No toothpaste</li></ul></li></ol><script>alert(1)</script><img src=x onerror=alert(1)>',
  },
  { question: 'Can I eat with them?', answer: '<p>Take them out for <i>every</i> meal.</p>' },
];
const places = [
  { question: 'Singapore', answer: [{ point: 'Orchard' }, { point: 'Tampines' }] },
  { question: 'Bangkok', answer: [{ point: 'Siam' }, { point: 'Thonglor' }] },
];

export const AccordionSection = () => {
  const [opened, setOpened] = useState(0);
  return (
    <Section title="Accordions">
      <Sample label="Questions about the review">
        <CollapseList type="faq" />
      </Sample>
      <Sample label={translations.schedule_1}>
        <CollapseList type="consent_form_info" />
      </Sample>
      <Sample label="A product's questions">
        <CollapseList
          type="product-listing"
          listInfo={questions}
          onExpand={() => setOpened((count) => count + 1)}
        />
        <Note>{`Opened ${opened} times`}</Note>
      </Sample>
      <Sample label="Places">
        <CollapseList type="list" listInfo={places} />
      </Sample>
    </Section>
  );
};
