import { fireEvent, render, screen } from '@testing-library/react-native';

import { translations } from '@/localization/translations';

import { CollapseList } from './CollapseList';

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

test('rows open beside one another, and only opening is told', () => {
  const onExpand = jest.fn();
  const listInfo = [
    { question: 'North', answer: [{ point: 'ok' }, { point: 'Orchard' }] },
    { question: 'South', answer: [{ point: 'Sentosa' }] },
  ];
  render(<CollapseList type="list" listInfo={listInfo} onExpand={onExpand} />);

  press('North');
  press('South');
  // A point may be the name of a text or the text itself.
  expect(screen.getByText(translations.ok)).toBeTruthy();
  expect(screen.getByText('Orchard')).toBeTruthy();
  press('North');

  expect(screen.queryByText('Orchard')).toBeNull();
  expect(screen.getByText('Sentosa')).toBeTruthy();
  expect(onExpand).toHaveBeenCalledTimes(2);
});

test('a section of the consent form has its number while it is open', () => {
  render(<CollapseList type="consent_form_info" />);

  press('Benefits of Procedure');

  expect(screen.getByText('4. Benefits of Procedure')).toBeTruthy();
  expect(screen.getByText(translations.effective)).toBeTruthy();
  expect(screen.getByText(translations.removable_content)).toBeTruthy();
  press('4. Benefits of Procedure');
  expect(screen.getByText('Benefits of Procedure')).toBeTruthy();
});

test('the questions about a review are its own', () => {
  render(<CollapseList type="faq" listInfo={[{ question: 'Other', answer: [] }]} />);

  expect(screen.queryByText('Other')).toBeNull();
  press(translations.what_are_they_reviewing);
  expect(screen.getByText(translations.what_are_they_reviewing_answer)).toBeTruthy();
});
