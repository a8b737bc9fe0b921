import { useRef, useState } from 'react';
import { Image, ScrollView, StyleSheet } from 'react-native';

import { ActionButton } from '@/components/buttons/ActionButton';
import { ZoomView } from '@/components/zoom/ZoomView';
import type { ZoomHandle } from '@/components/zoom/ZoomView';
import { AppConfig } from '@/core/config/AppConfig';
import { Colors } from '@/core/constants/Colors';

import { Sample, Section } from './Section';

const smile = { uri: `${new URL(AppConfig.BASE_URL).origin}/pictures/smiles/10.png` };

export const ZoomSection = () => {
  const [isZoomed, setIsZoomed] = useState(false);
  const aligned = useRef<ZoomHandle>(null);
  const picture = <Image source={smile} style={styles.picture} />;
  return (
    <Section title="Zoom">
      <Sample label={isZoomed ? 'Enlarged: the pager stands still' : 'In a pager'}>
        <ScrollView horizontal pagingEnabled scrollEnabled={!isZoomed} style={styles.frame}>
          {['First photo', 'Second photo'].map((label) => (
            <ZoomView
              key={label}
              accessibilityLabel={label}
              maxScale={3}
              onZoomedChange={setIsZoomed}
              style={styles.frame}
            >
              {picture}
            </ZoomView>
          ))}
        </ScrollView>
      </Sample>
      <Sample label="Goes back when it is let go">
        <ZoomView accessibilityLabel="Photo to peek at" mode="peek" style={styles.frame}>
          {picture}
        </ZoomView>
      </Sample>
      <Sample label="To be lined up">
        <ZoomView
          ref={aligned}
          accessibilityLabel="Photo to line up"
          mode="align"
          minScale={0.5}
          style={styles.frame}
        >
          {picture}
        </ZoomView>
        <ActionButton kind="outlined" text="Restore" onPress={() => aligned.current?.reset()} />
      </Sample>
    </Section>
  );
};

const styles = StyleSheet.create({
  frame: { width: 320, height: 180, backgroundColor: Colors.BLACK },
  picture: { flex: 1 },
});
