import { NavigationContainer } from '@react-navigation/native';
import { render, screen } from '@testing-library/react-native';

import { TMCard } from './TMCard';

type Case = [daysWore?: number, totalDaysToWear?: number, aligner?: number, isLumstage?: boolean];

test.each<[Case, days: string, sets: string]>([
  [[0, 14, 1], '0/14 days', '1/20 sets'],
  [[0, 0, 1, true], '-- days', '1 Set'],
  [[undefined, undefined, 2, true], '-- days', '2 sets'],
])('of %j the cards read "%s" and "%s"', (figures, days, sets) => {
  const [daysWore, totalDaysToWear, currentAligner, isLumstage] = figures;
  render(
    <TMCard
      {...{ daysWore, totalDaysToWear, isLumstage }}
      alignerStatus={{ currentAligner, normalAligners: 20 }}
      time={0}
      isLoading={false}
    />,
    { wrapper: NavigationContainer },
  );
  screen.getByText(days);
  screen.getByText(sets);
});
