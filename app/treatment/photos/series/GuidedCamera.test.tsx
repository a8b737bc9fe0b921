import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, screen } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';

import { GuidedCamera } from './GuidedCamera';
import { usePhotoSeries } from './usePhotoSeries';

const Stack = createNativeStackNavigator();
const pose = { caption: 'ok', picture: 0, side: 'ok' } as const;
const poses = [
  { ...pose, instruction: 'turn_your_head_left' },
  { ...pose, instruction: 'turn_your_head_right' },
] as const;
const Camera = () => {
  const series = usePhotoSeries({
    saved: [undefined, undefined],
    save: () => true,
    countsSince: 'pose',
  });
  return <GuidedCamera poses={poses} series={series} flash="off" />;
};

test.each([
  [false, 2],
  [true, 1],
])('with a screen reader on (%s) the guide has %i pages to turn', async (isOn, pages) => {
  jest.spyOn(AccessibilityInfo, 'isScreenReaderEnabled').mockResolvedValue(isOn);
  render(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="Camera" component={Camera} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await act(async () => {});
  expect(screen.getAllByText(/turn your head/i, { includeHiddenElements: true })).toHaveLength(
    pages,
  );
});
