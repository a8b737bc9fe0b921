import { fireEvent, render, screen } from '@testing-library/react-native';

import { HelperBox } from './HelperBox';
import { Offers } from './Offers';

test('without a type the box is a question, and each answer has its handler', () => {
  const answers: string[] = [];
  render(
    <HelperBox
      secondaryBoxInfo={{
        primaryButtonHandler: () => answers.push('yes'),
        secondaryButtonHandler: () => answers.push('no'),
      }}
    />,
  );
  fireEvent.press(screen.getByText('No, thanks!'));
  fireEvent.press(screen.getByText('YES'));
  expect(answers).toEqual(['no', 'yes']);
});

test('an offer fills its places, and has a heading only where one is given', () => {
  render(<Offers content="Save {0} until {1}." offer="20%" />);
  screen.getByText('Save 20% until .');
  expect(screen.queryByRole('header')).toBeNull();
});
