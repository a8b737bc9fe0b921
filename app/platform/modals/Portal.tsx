import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import {
  Component,
  Suspense,
  use,
  useEffect,
  useEffectEvent,
  useId,
  useLayoutEffect,
  useState,
} from 'react';
import type { ReactNode } from 'react';

import { LayersContext } from './layers';
import type { Layer } from './layers';

type CatchProps = { onError: (error: unknown) => void; children: ReactNode };

class Catch extends Component<CatchProps, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  override componentDidCatch(error: unknown) {
    this.props.onError(error);
  }

  override render() {
    return this.state.hasFailed ? null : this.props.children;
  }
}

type Props = Pick<Layer, 'level' | 'label' | 'isUnderPage' | 'onRequestClose'> & {
  isOpen?: boolean;
  children: ReactNode;
};

/** Has the host draw its children, as part of the screen they stand in. Without a host they stay here. */
export const Portal = ({ isOpen = true, children, ...layer }: Props) => {
  const id = useId();
  const host = use(LayersContext);
  const navigation = use(NavigationContext);
  const route = use(NavigationRouteContext);

  // What fails in there fails its screen, not the whole app.
  const [failure, setFailure] = useState<{ error: unknown }>();
  if (failure) throw failure.error;

  const content = (
    <NavigationContext value={navigation}>
      <NavigationRouteContext value={route}>
        <Catch onError={(error) => setFailure({ error })}>
          <Suspense fallback={null}>{children}</Suspense>
        </Catch>
      </NavigationRouteContext>
    </NavigationContext>
  );

  const put = useEffectEvent(() =>
    host?.put({ ...layer, id, content, isShown: isOpen && (navigation?.isFocused() ?? true) }),
  );
  useLayoutEffect(() => put());

  // A covered screen is frozen and draws nothing more, but it still hears of what happens to it.
  useEffect(() => {
    const stops = [
      navigation?.addListener('focus', () => put()),
      navigation?.addListener('blur', () => put()),
    ];
    return () => stops.forEach((stop) => stop?.());
  }, [navigation]);

  useEffect(() => () => host?.remove(id), [host, id]);

  return host || !isOpen ? null : children;
};
