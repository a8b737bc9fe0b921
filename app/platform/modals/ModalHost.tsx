import { useEffect, useEffectEvent, useState, useSyncExternalStore } from 'react';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Below, Dialog } from './Dialog';
import { createLayers, LayersContext } from './layers';
import { ModalIdContext, setTopModal } from './topModal';

/**
 * Draws every `Modal` over its children. They are plain views: iOS drops a second modal of its own,
 * and nothing can be drawn over one of Android's.
 */
export const ModalHost = ({ children }: { children: ReactNode }) => {
  const [host] = useState(createLayers);
  const { layers, stack, top, isUnseen } = useSyncExternalStore(host.subscribe, host.get);

  useEffect(() => host.hearAnswers(), [host]);

  const requestClose = useEffectEvent(() => top?.onRequestClose?.());
  const topId = top?.id;
  useEffect(() => {
    if (topId) return setTopModal({ id: topId, requestClose: () => requestClose() });
  }, [topId]);

  return (
    <LayersContext value={host}>
      <Below isCovered={top !== undefined}>{children}</Below>
      {/* Each keeps its place and only changes its height: a web page that is moved loads again. */}
      {layers.map((layer) => {
        const zIndex = stack.indexOf(layer) + 1;
        return layer.level === 'notice' ? (
          <View
            key={layer.id}
            testID="notices"
            pointerEvents="box-none"
            style={[StyleSheet.absoluteFill, { zIndex }]}
          >
            {layer.content}
          </View>
        ) : (
          <ModalIdContext key={layer.id} value={layer.id}>
            <Dialog layer={layer} isTop={layer === top} zIndex={zIndex} />
          </ModalIdContext>
        );
      })}
      {isUnseen && (
        <View
          testID="press-guard"
          collapsable={false}
          style={[StyleSheet.absoluteFill, { zIndex: top ? stack.indexOf(top) + 1 : 0 }]}
        />
      )}
    </LayersContext>
  );
};
