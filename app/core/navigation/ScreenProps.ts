import type {
  NavigationProp,
  ParamListBase,
  RouteProp,
  StackActionHelpers,
} from '@react-navigation/native';
import type { ComponentType } from 'react';

/** What every screen is given. Its params come from whoever opened it, so it reads them with care. */
export type ScreenProps = {
  navigation: NavigationProp<ParamListBase> & StackActionHelpers<ParamListBase>;
  route: RouteProp<ParamListBase>;
};

export type Screen = ComponentType<ScreenProps>;
