import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { checkShopifyRedirection } from '@/core/website/shopRedirect';

import { getCameraTabPosition, getDefaultHighlightSize } from './featureGeometry';
import { FeaturePopup } from './FeaturePopup';
import { useStage } from './useStage';

type Props = { visible: boolean; onClose: () => void; onGoNow: () => void };

export const CameraFeaturePopup = (props: Props) => {
  const stage = useStage();
  const { bottom } = useSafeAreaInsets();
  return (
    <FeaturePopup
      {...props}
      highlightPosition={getCameraTabPosition(stage, bottom, checkShopifyRedirection())}
      highlightSize={getDefaultHighlightSize()}
    />
  );
};
