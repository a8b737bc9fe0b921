import { useState } from 'react';
import type { ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { useTimeout } from '../../device/useTimeout';
import { WebPage } from '../../webPages/WebPage';
import { look } from '../../shared/look';
import { readProviderMessage } from './providerMessages';
import type { OpenPage } from './usePaymentProvider';

type Props = {
  page: OpenPage;
  label: string;
  renderFailure: (tryAgain: () => void) => ReactNode;
};

/** An error page loads like any other: the provider's is known by saying that it is ready. */
const READY_WITHIN = 3000;

export const ProviderPage = ({ page, label, renderFailure }: Props) => {
  const [status, setStatus] = useState<'loading' | 'loaded' | 'ready' | 'failed'>('loading');
  // Until it is ready again, an open page shows what it was asked before.
  const [question, setQuestion] = useState(page.url);
  if (question !== page.url) {
    setQuestion(page.url);
    setStatus('loading');
  }

  useTimeout(() => setStatus('failed'), READY_WITHIN, status === 'loaded' && !page.isAnswered);

  if (status === 'failed' && !page.isAnswered) return renderFailure(() => setStatus('loading'));
  return (
    <View style={styles.frame}>
      {/* One that died while the server was asked gives way to a new one for the next question. */}
      {status !== 'failed' && (
        <WebPage
          url={page.url}
          accessibilityLabel={label}
          onLoadEnd={() => setStatus((current) => (current === 'loading' ? 'loaded' : current))}
          onError={() => setStatus('failed')}
          onMessage={(text, fromUrl) => {
            const message = readProviderMessage(text, fromUrl);
            if (message?.type === 'ready') setStatus('ready');
            else if (message && !page.isAnswered) page.answer(message.answer);
          }}
        />
      )}
      {(status !== 'ready' || page.isAnswered) && (
        <ActivityIndicator
          aria-label={label}
          size="large"
          color={look.accent}
          style={[StyleSheet.absoluteFill, styles.cover]}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({ frame: { flex: 1 }, cover: { backgroundColor: look.ground } });
