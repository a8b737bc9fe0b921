import { fireEvent, render, screen } from '@testing-library/react-native';

import { Colors } from '@/core/constants/Colors';

import { CustomTextInputWithIcon } from './CustomTextInputWithIcon';

test('its placeholder can be read on its white ground, and only a password is hidden', () => {
  const onChangeValue = jest.fn();
  const { rerender } = render(
    <CustomTextInputWithIcon placeholder="Email" onChangeValue={onChangeValue} />,
  );
  const field = screen.getByPlaceholderText('Email');
  expect(field.props.placeholderTextColor).not.toBe(Colors.WHITE);
  expect(field.props.secureTextEntry).toBe(false);
  fireEvent.changeText(field, 'mei@example.com');
  expect(onChangeValue).toHaveBeenCalledWith('mei@example.com');

  rerender(<CustomTextInputWithIcon placeholder="Email" contentType="password" />);
  expect(screen.getByPlaceholderText('Email').props.secureTextEntry).toBe(true);
});
