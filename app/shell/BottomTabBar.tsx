import { useEffect, useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { currentProps } from '@/components/buttons/currentProps';
import { CustomBlurView } from '@/components/layout/CustomBlurView';
import { font } from '@/components/text/font';
import { Colors } from '@/core/constants/Colors';
import type { TabBarTheme } from '@/core/records/TabBarTheme';
import { Storage } from '@/core/storage/Storage';
import { GUEST_TURNED_BACK } from '@/core/store/ActionTypes';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { mayRefer } from '@/core/treatment/rights';
import { WEBVIEW_TYPES } from '@/core/website/externalUrls';
import { openWebsitePage } from '@/core/website/openWebsitePage';
import { translations } from '@/localization/translations';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

import type { TabBarProps } from './navigators/createScreenTabs';
import { useIsKeyboardOpen } from './useIsKeyboardOpen';

type Props = TabBarProps & { visible: boolean; theme: TabBarTheme };

/** Somebody who may refer and has not seen the referral page yet is pointed to it. */
const useHasNewReferral = () => {
  const isViewed = useAppSelector(({ utility }) => utility.isReferralNewTagViewed);
  const isOffered = useAppSelector(({ auth }) => Boolean(auth.token) && mayRefer(auth.user));
  const [isStored, setIsStored] = useState(true);

  useEffect(() => {
    let isCurrent = true;
    void Storage._retrieveDataItem('new_tag_enabled').then((stored) => {
      if (isCurrent) setIsStored(stored !== null);
    });
    return () => {
      isCurrent = false;
    };
  }, [isViewed]);

  return !isStored && isOffered;
};

export const BottomTabBar = ({ visible, theme, state, descriptors, navigation }: Props) => {
  const dispatch = useAppDispatch();
  const notificationCount = useAppSelector(({ utility }) => utility.notificationCount);
  const hasNewReferral = useHasNewReferral();
  const isKeyboardOpen = useIsKeyboardOpen();
  const { bottom } = useSafeAreaInsets();

  if (!visible || isKeyboardOpen) return null;

  const press = (route: (typeof state.routes)[number], isFocused: boolean) => {
    const event = navigation.emit({
      type: 'tabPress',
      target: route.key,
      canPreventDefault: true,
      // A press on the tab that shows leaves its screens as they are.
      data: { behavior: { popToTop: false, scrollToTop: false } },
    });
    if (isFocused || event.defaultPrevented) return;
    dispatch({ type: GUEST_TURNED_BACK });
    if (route.name === 'Read') void openWebsitePage(WEBVIEW_TYPES.Blog);
    else navigation.navigate(route.name);
  };

  const isDark = theme === 'dark';
  return (
    <CustomBlurView customStyle={styles.surface}>
      <View style={[styles.bar, isDark && styles.darkBar, { paddingBottom: bottom }]}>
        {state.routes.map((route, index) => {
          const options = descriptors[route.key]?.options ?? {};
          const { title: label = route.name, tabBarIcon } = options;
          const isFocused = index === state.index;
          const hasDot =
            label === translations.profile && (notificationCount > 0 || hasNewReferral);
          return (
            <Pressable
              key={route.key}
              accessibilityRole="button"
              accessibilityLabel={options.tabBarAccessibilityLabel ?? label}
              {...currentProps(isFocused)}
              testID={options.tabBarButtonTestID}
              onPress={() => press(route, isFocused)}
              onLongPress={() => navigation.emit({ type: 'tabLongPress', target: route.key })}
              style={({ pressed }) => [styles.cell, pressed && styles.pressed]}
            >
              <View style={[styles.mark, isFocused && styles.focusedMark]} />
              <View>
                {tabBarIcon?.({ focused: isFocused, size: 22, color: Colors.WHITE })}
                {hasDot && <View testID="profile-dot" style={styles.dot} />}
              </View>
              <Text
                numberOfLines={1}
                maxFontSizeMultiplier={1.3}
                style={[styles.label, isDark && styles.darkLabel, isFocused && styles.focusedLabel]}
              >
                {label}
              </Text>
            </Pressable>
          );
        })}
      </View>
    </CustomBlurView>
  );
};

const styles = ScaledSheet.create({
  // It takes its own place under the screens, so that none of them has to leave room for it.
  surface: { position: 'relative' },
  bar: {
    flexDirection: 'row',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: Colors.GRAY_92,
    backgroundColor: Colors.SNOW_LIGHT,
  },
  darkBar: { borderTopColor: Colors.DARK_BLUE, backgroundColor: Colors.DARK_BLUE },
  cell: { flex: 1, minHeight: 56, alignItems: 'center', paddingBottom: 6 },
  pressed: { opacity: 0.6 },
  mark: {
    width: 28,
    height: 3,
    marginBottom: 6,
    borderBottomLeftRadius: 3,
    borderBottomRightRadius: 3,
  },
  focusedMark: { backgroundColor: Colors.LIGHT_BLUE },
  dot: {
    position: 'absolute',
    top: -2,
    right: -4,
    width: 8,
    height: 8,
    borderRadius: 4,
    backgroundColor: Colors.PERSIAN_RED,
  },
  label: { ...font.medium(11, Colors.COMET), marginTop: 4, paddingHorizontal: 4 },
  darkLabel: { color: Colors.WHITE },
  focusedLabel: { color: Colors.LIGHT_BLUE },
});
