import { Component } from 'react';
import type { ReactNode } from 'react';
import { Platform, Pressable, Text, View } from 'react-native';

import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import { Logger } from '@/core/logging/Logger';
import { translations } from '@/localization/translations';
import { ScaledSheet } from '@/platform/screen/scaledSizes';
import { StatusBar } from '@/platform/screen/StatusBar';

type Props = { children: ReactNode };
type State = { failed: boolean };

/** When drawing fails, shows a page with a way back in place of a white screen, and reports it. */
export class ErrorBoundary extends Component<Props, State> {
  override state: State = { failed: false };

  static getDerivedStateFromError(): State {
    return { failed: true };
  }

  override componentDidCatch(error: Error) {
    Logger.error(error, 'Error while drawing');
  }

  private readonly startAgain = () => {
    // Code that a browser could not load once is only asked for again by a new page.
    if (Platform.OS === 'web') window.location.reload();
    else this.setState({ failed: false });
  };

  override render() {
    if (!this.state.failed) return this.props.children;
    return (
      <View style={styles.page} accessibilityRole="alert">
        <StatusBar barStyle="dark-content" />
        <Text style={styles.title}>{translations.something_went_wrong_title}</Text>
        <Text style={styles.text}>{translations.something_went_wrong_description}</Text>
        <Pressable accessibilityRole="button" onPress={this.startAgain} style={styles.button}>
          <Text style={styles.buttonText}>{translations.try_again}</Text>
        </Pressable>
      </View>
    );
  }
}

const styles = ScaledSheet.create({
  page: {
    flex: 1,
    justifyContent: 'center',
    paddingHorizontal: '20@ms',
    backgroundColor: Colors.WHITE,
  },
  title: { ...typography.heading, textAlign: 'center' },
  text: { ...typography.body, color: Colors.COMET, marginTop: '8@ms', textAlign: 'center' },
  button: {
    marginTop: '24@ms',
    minHeight: '48@ms',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: '24@ms',
    backgroundColor: Colors.LIGHT_BLUE,
  },
  buttonText: {
    ...typography.strong,
    color: Colors.WHITE,
  },
});
