import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { translations } from '@/localization/translations';
import { REQUEST_TIME_LIMIT } from '@/platform/device/timeLimit';

import { FullPhoto } from './FullPhoto';

jest.mock('@/platform/media/PrivatePicture', () => ({ PrivatePicture: () => null }));

test.each([true, false])(
  'a photo that never comes fails, also at a new try (private: %s)',
  (isPrivate) => {
    jest.useFakeTimers();
    render(
      <FullPhoto uri="https://example.com/a.jpg" label="Smile" isPrivate={isPrivate} style={{}} />,
    );

    for (let tries = 0; tries < 2; tries += 1) {
      expect(screen.getByLabelText(translations.loading)).toBeTruthy();
      act(() => jest.advanceTimersByTime(REQUEST_TIME_LIMIT));
      expect(screen.getByText(translations.photo_not_loaded)).toBeTruthy();
      fireEvent.press(screen.getByText(translations.try_again));
    }
  },
);
