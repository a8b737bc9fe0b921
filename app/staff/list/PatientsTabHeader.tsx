import { Pressable, StyleSheet, Text, View } from 'react-native';

import { HeaderBar } from '@/components/layout/HeaderBar';
import { PictureArrow } from '@/components/layout/PictureArrow';
import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import { translations } from '@/localization/translations';

import { ACCENT, staffLook } from '../staffLook';

type Props = {
  activeTab?: number;
  onPressAll?: () => void;
  onPressInProgress?: () => void;
  onPressCompleted?: () => void;
};

export const PatientsTabHeader = ({
  activeTab = 0,
  onPressAll,
  onPressInProgress,
  onPressCompleted,
}: Props) => {
  const tabs = [
    { label: translations.all_patients, onPress: onPressAll },
    { label: translations.in_progress_patients, onPress: onPressInProgress },
    { label: translations.completed_patients, onPress: onPressCompleted },
  ];
  return (
    <HeaderBar arrow={<PictureArrow />}>
      <View style={styles.line}>
        <View style={styles.title}>
          <Text role="heading" style={staffLook.title}>
            {translations.patients}
          </Text>
        </View>
        <View role="tablist" style={styles.tabs}>
          {tabs.map(({ label, onPress }, index) => (
            <Pressable
              key={label}
              role="tab"
              aria-selected={index === activeTab}
              onPress={onPress}
              style={({ pressed }) => [styles.tab, pressed && staffLook.pressed]}
            >
              <Text
                maxFontSizeMultiplier={1.3}
                style={[
                  typography.note,
                  typography.semiBold,
                  index === activeTab ? styles.active : styles.idle,
                ]}
              >
                {label}
              </Text>
              {index === activeTab && <View style={styles.mark} />}
            </Pressable>
          ))}
        </View>
      </View>
    </HeaderBar>
  );
};

const TAB_PADDING = 7;

const styles = StyleSheet.create({
  // In a long language the tabs move below the title.
  line: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 8,
    marginRight: -14,
  },
  title: { minHeight: 44, justifyContent: 'center' },
  // Below the title, their words begin in line with it.
  tabs: { flexShrink: 1, flexDirection: 'row', marginLeft: -TAB_PADDING },
  tab: {
    flexShrink: 1,
    minWidth: 44,
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: TAB_PADDING,
  },
  active: { color: Colors.BLACK },
  idle: { color: Colors.NOBEL },
  mark: {
    position: 'absolute',
    left: TAB_PADDING,
    right: TAB_PADDING,
    bottom: 4,
    height: 2,
    borderRadius: 1,
    backgroundColor: ACCENT,
  },
});
