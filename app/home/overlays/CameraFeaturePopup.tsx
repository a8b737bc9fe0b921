import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { checkShopifyRedirection } from '@/core/website/shopRedirect';

import { getCameraTabPosition, getDefaultHighlightSize } from './featureGeometry';
import { FeaturePopup } from './FeaturePopup';
import { useSpace } from './useSpace';

type Props = { visible: boolean; onClose: () => void; onGoNow: () => void };

export const CameraFeaturePopup = (props: Props) => {
  const space = useSpace();
  const { bottom } = useSafeAreaInsets();
  return (
    <FeaturePopup
      {...props}
      highlightPosition={getCameraTabPosition(space, bottom, checkShopifyRedirection())}
      highlightSize={getDefaultHighlightSize()}
    />
  );
};
