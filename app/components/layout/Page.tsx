import { useIsFocused } from '@react-navigation/native';
import { use, useState } from 'react';
import type { ReactNode, Ref } from 'react';
import { Text, View } from 'react-native';
import type { ScrollViewInstance } from 'react-native';
import { SafeAreaFrameContext, SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { Colors } from '@/core/constants/Colors';
import { useBack } from '@/core/navigation/useBack';
import { KeyboardFooter, KeyboardRoom, KeyboardScrollView } from '@/platform/input/keyboard';
import { ScaledSheet } from '@/platform/screen/scaledSizes';
import { StatusBar } from '@/platform/screen/StatusBar';

import { CustomLoader } from '../loading/CustomLoader';
import { typography } from '../text/typography';
import { HeaderWithBackIcon, useHeaderShift } from './HeaderWithBackIcon';

type Props = {
  title?: string;
  /** Where going back is more than leaving the screen. */
  onBack?: () => void;
  /** Where the arrow leads elsewhere than the phone's own way back. */
  onPressArrow?: () => void;
  /** Covers the page while something is under way. The way back stays open. */
  isLoading?: boolean;
  /** Keeps what it holds off the edges. Rows reach them by themselves, so that a press fills the line. */
  isForm?: boolean;
  /** False for children that fill the page and scroll by themselves, such as a `FlatList`. */
  scrolls?: boolean;
  scrollView?: Ref<ScrollViewInstance>;
  /** What the keyboard leaves free under the field being typed in. */
  belowField?: number;
  /** In place of the plain header with its arrow. */
  header?: ReactNode;
  /** Stands in the header, across from the arrow. */
  action?: ReactNode;
  children?: ReactNode;
  /** Stays below what scrolls, and above the keyboard. */
  footer?: ReactNode;
};

/** Room for the error under a field. */
const BELOW_FIELD = 48;

/** The frame of an ordinary screen: the way back, a heading, and room for the keyboard. */
export const Page = ({
  title,
  onBack,
  onPressArrow,
  isLoading = false,
  isForm = false,
  scrolls = true,
  scrollView,
  belowField = BELOW_FIELD,
  header,
  action,
  children,
  footer,
}: Props) => {
  const isFocused = useIsFocused();
  const marginTop = useHeaderShift();
  useBack(() => onBack?.(), onBack !== undefined);

  // Where no tab bar stands below it, the page keeps off the phone's bottom edge by itself.
  const [height, setHeight] = useState(0);
  const [footerHeight, setFooterHeight] = useState(0);
  const windowHeight = use(SafeAreaFrameContext)?.height ?? 0;
  const edge = use(SafeAreaInsetsContext)?.bottom ?? 0;
  const bottomInset = height > windowHeight - edge ? edge : 0;

  const heading = title ? (
    <Text accessibilityRole="header" style={styles.title}>
      {title}
    </Text>
  ) : null;
  const Frame = scrolls ? View : KeyboardRoom;
  const Footer = scrolls ? KeyboardFooter : View;

  return (
    <Frame style={styles.page} onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
      {isFocused && <StatusBar barStyle="dark-content" />}
      <View style={styles.header}>
        {header ?? <HeaderWithBackIcon onClickBack={onPressArrow} />}
        {action ? <View style={[styles.action, { marginTop }]}>{action}</View> : null}
      </View>
      <View aria-hidden={isLoading} collapsable={false} style={styles.body}>
        {scrolls ? (
          <KeyboardScrollView
            ref={scrollView}
            bottomOffset={(footer ? footerHeight : 0) + belowField}
            contentContainerStyle={[
              styles.content,
              { paddingBottom: 32 + (footer ? 0 : bottomInset) },
            ]}
          >
            {heading}
            {isForm ? <View style={styles.form}>{children}</View> : children}
          </KeyboardScrollView>
        ) : (
          <View style={styles.body}>
            {heading}
            {children}
          </View>
        )}
        {footer ? (
          <Footer
            {...(scrolls && { bottomInset })}
            style={[styles.ground, { paddingBottom: bottomInset }]}
          >
            <View
              style={styles.footer}
              onLayout={({ nativeEvent }) => setFooterHeight(nativeEvent.layout.height)}
            >
              {footer}
            </View>
          </Footer>
        ) : null}
      </View>
      {/* In a view of its own: on iOS it hides its neighbours from the screen reader. */}
      {isLoading && <CustomLoader />}
    </Frame>
  );
};

const styles = ScaledSheet.create({
  page: { flex: 1, backgroundColor: Colors.WHITE },
  header: { zIndex: 1 },
  action: {
    position: 'absolute',
    top: '40@mvs',
    right: '20@ms',
    height: 24,
    justifyContent: 'center',
  },
  body: { flex: 1 },
  content: { flexGrow: 1 },
  title: { ...typography.heading, marginBottom: 16, paddingHorizontal: 20 },
  // The tab bar leaves when the keyboard comes: what it covered has to be reachable too.
  form: { paddingHorizontal: 20, paddingBottom: 64 },
  ground: { backgroundColor: Colors.WHITE },
  footer: { paddingHorizontal: 20, paddingVertical: 16 },
});
