import { fireEvent, render, screen } from '@testing-library/react-native';

import { EmailLogin } from './EmailLogin';

test('an address that the keyboard has filled in, with a blank at its end, can be signed in with', () => {
  const callSignIn = jest.fn();
  render(
    <EmailLogin
      callSignIn={callSignIn}
      navigation={{} as never}
      source=""
      registeredEmailId=""
      onVerifyCaptchaAndSubmit={({ send }) => void send('')}
    />,
  );
  fireEvent.changeText(screen.getByLabelText('Email'), 'Wira.Tan@example.com ');
  fireEvent.press(screen.getByText('Send OTP to email address'));
  expect(callSignIn.mock.lastCall?.[0]).toMatchObject({ email: 'wira.tan@example.com' });
});
