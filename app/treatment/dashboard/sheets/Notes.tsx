import { StyleSheet, Text, View } from 'react-native';

import { ActionButton } from '@/components/buttons/ActionButton';
import { TickIcon } from '@/components/icons/TickIcon';
import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import type { PhotoUploadSpecification } from '@/core/records/Treatment';
import { formatString, translations } from '@/localization/translations';

import { reviewInstructions } from './reviewInstructions';
import { sheetLook } from './sheetLook';

type InstructionsProps = { title: string; lead: string; bullets: readonly string[] };

const InstructionList = ({ title, lead, bullets }: InstructionsProps) => (
  <View style={sheetLook.group}>
    <Text accessibilityRole="header" style={sheetLook.title}>
      {title}
    </Text>
    {lead ? <Text style={sheetLook.text}>{lead}</Text> : null}
    {bullets.map((bullet, index) => (
      <View key={index} style={styles.bullet}>
        <Text aria-hidden style={[sheetLook.text, styles.dot]}>
          •
        </Text>
        <Text style={sheetLook.text}>{bullet}</Text>
      </View>
    ))}
  </View>
);

const Paragraph = ({ heading, text }: { heading: string; text: string }) => (
  <View style={sheetLook.group}>
    <Text style={typography.strong}>{heading}</Text>
    <Text style={sheetLook.text}>{text}</Text>
  </View>
);

/** Without `onChat` the patient has no chat. */
export const FlossTest = ({ onChat }: { onChat?: () => void }) => (
  <>
    <InstructionList
      title={translations.time_to_switch_aligner}
      lead={translations.checked_if_you_are_ready}
      bullets={[translations.slide_floss, translations.gaps_have_narrowed]}
    />
    <Paragraph
      heading={translations.ready_to_submit}
      text={
        translations[onChat ? 'submit_progress_photo_now' : 'submit_progress_photo_now_no_chat']
      }
    />
    {onChat ? (
      <ActionButton text={translations.chat_with_us} onPress={onChat} />
    ) : (
      <View style={styles.noButton} />
    )}
  </>
);

type ReviewProps = { submission: PhotoUploadSpecification | undefined; onClose: () => void };

export const ReviewOutcome = ({ submission, onClose }: ReviewProps) => (
  <>
    <InstructionList title={translations.whats_next} {...reviewInstructions(submission)} />
    <Paragraph heading={translations.questions} text={translations.we_are_here_to_help} />
    <ActionButton text={translations.ok} onPress={onClose} />
  </>
);

export const SwitchNotDue = ({ days }: { days: number }) => (
  <View style={styles.notDue}>
    <Text accessibilityRole="header" style={sheetLook.title}>
      {translations.next_switch_capital}
    </Text>
    <Text style={[sheetLook.text, typography.centred]}>
      {formatString(translations.switch_date_not_due_yet, days)}
    </Text>
    <View style={styles.circle}>
      <TickIcon width={36} color={Colors.PERSIAN_GREEN} />
    </View>
    <Text style={[sheetLook.text, typography.centred]}>{translations.relax_text}</Text>
  </View>
);

const styles = StyleSheet.create({
  bullet: { flexDirection: 'row', gap: 8, paddingLeft: 8 },
  dot: { flexShrink: 0 },
  noButton: { height: 48 },
  notDue: { alignItems: 'center', gap: 12 },
  circle: {
    marginVertical: 8,
    padding: 18,
    borderRadius: 36,
    backgroundColor: Colors.HUMMING_BIRD,
  },
});
