import {
  createNavigatorFactory,
  StackRouter,
  useNavigationBuilder,
} from '@react-navigation/native';
import type {
  DefaultNavigatorOptions,
  ParamListBase,
  StackActionHelpers,
  StackNavigationState,
  StackRouterOptions,
} from '@react-navigation/native';

import { Pages } from './Pages.web';

type State = StackNavigationState<ParamListBase>;
type Props = DefaultNavigatorOptions<
  ParamListBase,
  string | undefined,
  State,
  object,
  Record<never, never>,
  unknown
> &
  StackRouterOptions;

/** The phones' stack brings headers along, which a browser would have to load at its start. */
const ScreenStack = (props: Props) => {
  const { state, descriptors, NavigationContent } = useNavigationBuilder<
    State,
    StackRouterOptions,
    StackActionHelpers<ParamListBase>,
    object,
    Record<never, never>
  >(StackRouter, props);
  return (
    <NavigationContent>
      <Pages routes={state.routes} index={state.index} descriptors={descriptors} />
    </NavigationContent>
  );
};

export const createScreenStack = createNavigatorFactory(ScreenStack);
