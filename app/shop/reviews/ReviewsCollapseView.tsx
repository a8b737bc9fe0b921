import { useState } from 'react';
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { ICON_SIZE } from '@/components/collapseList/CollapseRow';
import { LineLarge } from '@/components/icons/LineLarge';
import { PlusIconBlack } from '@/components/icons/PlusIconBlack';
import { logEvent } from '@/core/analytics/analytics';
import { events } from '@/core/analytics/events';
import { Colors } from '@/core/constants/Colors';

type Props = {
  title: ReactNode;
  /** Under the title, while it is open. */
  subTitle?: ReactNode;
  isButtonDisabled?: boolean;
  children: ReactNode;
};

export const ReviewsCollapseView = ({
  title,
  subTitle,
  isButtonDisabled = false,
  children,
}: Props) => {
  const [isOpen, setIsOpen] = useState(false);
  const toggle = () => {
    logEvent(isOpen ? events.reviews_minimised.id : events.reviews_expanded.id);
    setIsOpen(!isOpen);
  };
  const Toggle = isOpen ? LineLarge : PlusIconBlack;
  return (
    <View>
      <View style={styles.header}>
        <Pressable
          role="button"
          aria-expanded={isOpen}
          disabled={isButtonDisabled}
          onPress={toggle}
          style={({ pressed }) => [styles.row, pressed && styles.pressed]}
        >
          <View style={styles.title}>{title}</View>
          <View style={isButtonDisabled && styles.disabled}>
            <Toggle width={ICON_SIZE} />
          </View>
        </Pressable>
        {isOpen && subTitle}
      </View>
      {isOpen && children}
    </View>
  );
};

const styles = StyleSheet.create({
  header: { borderBottomWidth: StyleSheet.hairlineWidth, borderColor: Colors.GRAY_80 },
  row: { minHeight: 56, flexDirection: 'row', alignItems: 'center', gap: 16 },
  title: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8 },
  pressed: { opacity: 0.6 },
  disabled: { opacity: 0.4 },
});
