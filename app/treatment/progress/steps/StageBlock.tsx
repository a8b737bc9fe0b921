/*
 * Draws one block of a stage's page as a card: a title, then a paragraph or a list, then an
 * optional closing text. The texts are built once and put into either a plain card or a pressable
 * one that opens the chat.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { controlProps } from '@/components/buttons/accessibilityProps';
import { ChatIcon } from '@/components/icons/ChatIcon';
import { typography } from '@/components/text/typography';
import { openChat } from '@/core/chat/openChat';
import { Colors } from '@/core/constants/Colors';
import { formatString, translations } from '@/localization/translations';
import type { TextKey } from '@/localization/translations';

import { progressLook } from '../progressLook';
import type { Block } from './JourneyStageContent';
import { TextList } from './TextList';

type Props = {
  block: Block;
  /** Fills "{0}" in its texts. */
  value: string | number | undefined;
};

export const StageBlock = ({ block, value }: Props) => {
  // Applied to the description alone, whether a single text or each item of a list; the title and
  // the extra text are translated without the value, so a "{0}" in them would not be filled.
  const filled = (key: TextKey) => formatString(translations[key], value);
  const texts = (
    <View style={styles.texts}>
      <Text style={typography.strong}>{translations[block.title]}</Text>
      {block.listType ? (
        <TextList items={block.description.map(filled)} listType={block.listType} />
      ) : (
        <Text style={typography.note}>{filled(block.description)}</Text>
      )}
      {block.extraText && (
        <Text style={[typography.note, styles.extra]}>{translations[block.extraText]}</Text>
      )}
    </View>
  );
  // A card that does nothing stays a View, so that screen readers don't announce it as a button.
  if (!block.opensChat) return <View style={[progressLook.card, styles.row]}>{texts}</View>;
  return (
    <Pressable
      role="button"
      onPress={() => void openChat()}
      style={({ pressed }) => [progressLook.card, styles.row, pressed && progressLook.pressed]}
    >
      {texts}
      <View
        role="img"
        aria-label={controlProps('chat_icon').accessibilityLabel}
        style={progressLook.badge}
      >
        <ChatIcon width={20} height={20} color={Colors.LIGHT_BLUE} />
      </View>
    </Pressable>
  );
};

/**
 * The texts take the width that is left, so long ones wrap beside the chat badge and don't push it
 * out.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1, gap: 8 },
  extra: { marginTop: 8 },
});
