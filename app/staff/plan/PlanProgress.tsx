import { Image, StyleSheet, Text, View } from 'react-native';

import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import { global_images } from '@/core/constants/global_images';
import { COMPLETED } from '@/core/constants/statuses';
import type { PatientRow } from '@/core/records/Patient';
import { translations } from '@/localization/translations';

import { ACCENT, staffLook } from '../staffLook';
import { isYetToStart, progressOf } from './planRules';

const DateLine = ({ label, date }: { label: string; date?: string }) =>
  date ? (
    <Text style={[typography.body, typography.centred]}>
      <Text style={typography.semiBold}>{label}</Text> {date}
    </Text>
  ) : null;

const Heading = ({ text }: { text: string }) => (
  <Text role="heading" style={[staffLook.title, typography.centred, styles.heading]}>
    {text}
  </Text>
);

/** How far the treatment has come, and its dates. */
export const PlanProgress = ({ patient }: { patient: Partial<PatientRow> }) => {
  const { status = '', currentAligner = 0, totalAligners = 0 } = patient;
  if (isYetToStart(status)) return <Heading text={translations.treatment_yet_to_start} />;

  const isOver = status === COMPLETED;
  const percent = (isOver ? 1 : progressOf(currentAligner, totalAligners)) * 100;
  const heading = isOver ? translations.treatment_completed : translations.currently_on_aligner;
  const count = `${currentAligner}/${totalAligners}`;
  return (
    <View style={styles.frame}>
      <Heading text={heading} />
      <View
        accessible
        role="progressbar"
        aria-label={heading}
        aria-valuemin={0}
        aria-valuemax={100}
        aria-valuenow={Math.round(percent)}
        aria-valuetext={isOver ? undefined : count}
        style={styles.smile}
      >
        <View style={styles.track}>
          <View style={[styles.filled, { width: `${percent}%` }]} />
        </View>
        <Image
          aria-hidden
          source={global_images.smile_grey}
          style={[StyleSheet.absoluteFill, styles.smile]}
        />
        {!isOver && (
          <Text maxFontSizeMultiplier={1.3} style={[typography.strong, styles.count]}>
            {count}
          </Text>
        )}
      </View>
      <View style={styles.dates}>
        <DateLine label={translations.treatment_started} date={patient.startDate} />
        <DateLine
          label={isOver ? translations.treatment_ended : translations.treatment_ends}
          date={patient.endDate}
        />
        {!isOver && (
          <DateLine label={translations.next_aligner_switch} date={patient.nextAlignerDate} />
        )}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  frame: { alignItems: 'center', gap: 12 },
  heading: { color: Colors.JAGUAR },
  smile: { width: 145, height: 45, justifyContent: 'center' },
  // A little inside the picture, whose edge it would show through.
  track: { position: 'absolute', inset: 1, backgroundColor: Colors.SILVER_SAND },
  filled: { height: '100%', backgroundColor: ACCENT },
  count: { fontSize: 20, lineHeight: 24, textAlign: 'center' },
  dates: { gap: 4 },
});
