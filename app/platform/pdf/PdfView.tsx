import { useEffect, useEffectEvent, useState } from 'react';
import type { ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';

import { look } from '../shared/look';
import { openPdf, PdfPages } from './PdfPages';
import type { OpenPdf, PdfSource } from './PdfPages';

type Props = {
  source: PdfSource;
  /** The first page as a picture, which takes no touches. */
  firstPageOnly?: boolean;
  onError?: (error: unknown) => void;
  /** Stands in the place of a document that cannot be opened. */
  renderFailure?: (tryAgain: () => void) => ReactNode;
  /** The frame, which needs a size. */
  style?: StyleProp<ViewStyle>;
};

/** A PDF document, its pages under one another. */
export const PdfView = (props: Props) => {
  const [attempt, setAttempt] = useState(0);
  return (
    <Attempt
      key={`${attempt} ${props.source.uri}`}
      {...props}
      tryAgain={() => setAttempt(attempt + 1)}
    />
  );
};

const Attempt = ({
  source: { uri, cache },
  firstPageOnly = false,
  onError,
  renderFailure,
  style,
  tryAgain,
}: Props & { tryAgain: () => void }) => {
  const [pdf, setPdf] = useState<OpenPdf | 'loading' | 'failed'>('loading');

  const fail = (error: unknown) => {
    setPdf('failed');
    onError?.(error);
  };
  const failToOpen = useEffectEvent(fail);

  useEffect(() => {
    let isShown = true;
    const opening = openPdf({ uri, cache });
    opening.then(
      (opened) => isShown && setPdf(opened),
      (error: unknown) => isShown && failToOpen(error),
    );
    return () => {
      isShown = false;
      opening.then((opened) => opened.close()).catch(() => undefined);
    };
  }, [uri, cache]);

  return (
    <View style={[styles.frame, pdf === 'failed' && styles.failed, style]}>
      {pdf === 'loading' && <ActivityIndicator color={look.accent} />}
      {pdf === 'failed' && renderFailure?.(tryAgain)}
      {typeof pdf === 'object' && (
        <View style={[StyleSheet.absoluteFill, firstPageOnly && styles.picture]}>
          <PdfPages pdf={pdf} firstPageOnly={firstPageOnly} onError={fail} />
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  frame: { justifyContent: 'center', overflow: 'hidden', backgroundColor: look.line },
  failed: { backgroundColor: look.ground },
  picture: { pointerEvents: 'none', backgroundColor: look.ground },
});
