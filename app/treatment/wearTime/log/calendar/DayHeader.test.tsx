import { render, screen } from '@testing-library/react-native';

import { setInterfaceLanguage } from '@/core/language/interfaceLanguage';

import { yesterday } from '../data/days';
import { DayHeader } from './DayHeader';

afterEach(() => setInterfaceLanguage('en'));

test.each([
  ['en', /^Yesterday, \d/],
  ['th', /^เมื่อวาน \d/],
  ['ja', /^昨日、 \d/],
])(
  'in %s one blank stands before the date, whether or not the text brings it',
  async (language, caption) => {
    await setInterfaceLanguage(language);
    render(<DayHeader date={yesterday()} />);
    expect(screen.getByText(caption)).toBeTruthy();
  },
);
