import { useState } from 'react';
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { TextLink } from '@/components/buttons/TextLink';
import { ChevronUpIcon } from '@/components/icons/ChevronUpIcon';
import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import { translations } from '@/localization/translations';

import { purchaseLook as look } from '../../summaries/purchaseLook';
import type { CheckoutSection } from '../checkoutConstants';

type Props = {
  id: CheckoutSection;
  title: string;
  isOpen: boolean;
  /** It is the section being filled in. */
  isEditMode?: boolean;
  showRightAction?: boolean;
  /** The control at the right is the edit link, not the arrow. */
  showEditOption?: boolean;
  /** Without it the link is disabled. */
  onEdit?: (id: CheckoutSection) => void;
  children: ReactNode;
};

export const Accordion = ({
  id,
  title,
  isOpen,
  isEditMode = false,
  showRightAction = true,
  showEditOption = false,
  onEdit,
  children,
}: Props) => {
  const [open, setOpen] = useState({ given: isOpen, shown: isOpen });
  if (open.given !== isOpen) setOpen({ given: isOpen, shown: isOpen });

  const headerStyle = [styles.header, isEditMode && styles.editedHeader];
  const titleStyle = [typography.strong, look.wide, isEditMode && typography.onDark];
  return (
    <View>
      {showRightAction && !showEditOption ? (
        <Pressable
          role="button"
          aria-expanded={open.shown}
          onPress={() => setOpen({ ...open, shown: !open.shown })}
          style={({ pressed }) => [headerStyle, pressed && look.faded]}
        >
          <Text style={titleStyle}>{title}</Text>
          <View style={!open.shown && styles.turned}>
            <ChevronUpIcon width={14} color={Colors.JAGUAR} />
          </View>
        </Pressable>
      ) : (
        <View style={headerStyle}>
          <Text role="heading" style={titleStyle}>
            {title}
          </Text>
          {showRightAction && (
            <TextLink text={translations.edit} disabled={!onEdit} onPress={() => onEdit?.(id)} />
          )}
        </View>
      )}
      {open.shown && <View style={styles.body}>{children}</View>}
    </View>
  );
};

const styles = StyleSheet.create({
  header: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 20,
    backgroundColor: Colors.WHITE_SMOKE_1,
  },
  editedHeader: { backgroundColor: Colors.JAGUAR },
  turned: { transform: [{ rotate: '180deg' }] },
  body: { gap: 24, padding: 20 },
});
