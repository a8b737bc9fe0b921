import { fireEvent, render, screen } from '@testing-library/react-native';

import { EmailLogin } from './EmailLogin';

test.each([
  ['filled in with a blank at its end', 'Wira.Tan@example.com '],
  ['written in wide letters', 'Wira.Tan＠ｅｘａｍｐｌｅ．com'],
])('an address that the keyboard has %s can be signed in with', (_, typed) => {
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
  fireEvent.changeText(screen.getByLabelText('Email'), typed);
  fireEvent.press(screen.getByText('Send OTP to email address'));
  expect(callSignIn.mock.lastCall?.[0]).toMatchObject({ email: 'wira.tan@example.com' });
});
