import { use, useState } from 'react';
import { PanResponder, Platform, Text, View } from 'react-native';
import type { LayoutChangeEvent } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import {
  concernsOne,
  concernsTwo,
  teethConcernException,
  teethTypeException,
  teethTypeOne,
  teethTypeTwo,
} from '@/assessment/form/answerOptions';
import type { TileOption } from '@/assessment/form/answerOptions';
import { SlideIn } from '@/components/layout/SlideIn';
import { typography } from '@/components/text/typography';
import { look } from '@/components/layout/visitLook';
import { Colors } from '@/core/constants/Colors';
import { dateFomatWithFullDayName, dateFormatWithDay } from '@/core/constants/dateFormats';
import { formatDate } from '@/localization/dates';
import { translations } from '@/localization/translations';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

export type Summary = {
  email: string;
  phone: string;
  teethType?: readonly string[];
  bracesConcern?: readonly string[];
  customerConcern: string;
  lastUpdated: string;
};

const teethTypes = [...teethTypeOne, ...teethTypeTwo, teethTypeException];
const concerns = [...concernsOne, ...concernsTwo, teethConcernException];

/** An answer that the app does not offer, as the website's form may, shows as it is stored. */
const labelsOf = (options: readonly TileOption[], values: readonly string[] = []) =>
  values
    .filter(Boolean)
    .map((value) => {
      const option = options.find((candidate) => candidate.value === value);
      return option ? translations[option.label] : value;
    })
    .join(', ');

export const answerRows = ({ teethType, bracesConcern, customerConcern }: Summary) => [
  { label: translations.teeth_type, value: labelsOf(teethTypes, teethType) || '-' },
  { label: translations.concerns, value: labelsOf(concerns, bracesConcern) || '-' },
  { label: translations.customer_concerns, value: customerConcern || '-' },
];

/** How far a finger goes up or down before it is a swipe. */
const SWIPE = 20;

type Props = {
  summary: Summary;
  /** Tells how much the closed sheet covers of what lies under it. */
  onCollapsedHeight?: (height: number) => void;
};

/** What was told in the assessment, in a sheet over the bottom of its parent that a swipe up opens. */
export const SubmissionSummary = ({ summary, onCollapsedHeight }: Props) => {
  const bottomInset = use(SafeAreaInsetsContext)?.bottom ?? 0;
  const [isExpanded, setIsExpanded] = useState(false);
  const [{ panHandlers }] = useState(() =>
    PanResponder.create({
      onStartShouldSetPanResponder: () => true,
      onPanResponderMove: (_, { dx, dy }) => {
        if (Math.abs(dy) > Math.max(SWIPE, Math.abs(dx))) setIsExpanded(dy < 0);
      },
    }),
  );

  // Not everybody can swipe.
  const toggle = () => setIsExpanded(!isExpanded);
  const withoutSwipe: object =
    Platform.OS === 'web'
      ? { onKeyUp: ({ key }: { key: string }) => [' ', 'Enter'].includes(key) && toggle() }
      : { focusable: true, onClick: toggle, onAccessibilityTap: toggle };

  const measure = ({ nativeEvent }: LayoutChangeEvent) => {
    if (!isExpanded) onCollapsedHeight?.(nativeEvent.layout.height);
  };

  return (
    <View
      {...panHandlers}
      {...(Platform.OS === 'web' && steadyFocus)}
      onLayout={measure}
      style={[styles.sheet, swipeable, { paddingBottom: 16 + bottomInset }]}
    >
      <View
        accessible
        role="button"
        aria-expanded={isExpanded}
        {...withoutSwipe}
        style={styles.header}
      >
        <View style={styles.bar} />
        <Text style={[typography.strong, typography.centred]}>
          {translations.submission_summary}
        </Text>
        <Text style={[typography.note, typography.centred]}>
          {formatDate(
            summary.lastUpdated,
            isExpanded ? dateFomatWithFullDayName : dateFormatWithDay,
          )}
        </Text>
      </View>
      {isExpanded && (
        <SlideIn from={16} style={styles.details}>
          <View style={styles.group}>
            <Text style={typography.smallStrong}>{translations.your_details}</Text>
            <Text style={[typography.small, styles.line]}>{summary.email}</Text>
            <Text style={[typography.small, styles.line]}>{summary.phone}</Text>
          </View>
          <View style={look.group}>
            <Text style={typography.smallStrong}>{translations.submission_summary}</Text>
            <View style={[look.card, look.group]}>
              {answerRows(summary).map(({ label, value }) => (
                <View key={label} style={styles.row}>
                  <Text style={[typography.caption, styles.label]}>{label}:</Text>
                  <Text style={[typography.small, look.fills]}>{value}</Text>
                </View>
              ))}
            </View>
          </View>
        </SlideIn>
      )}
    </View>
  );
};

// A browser ends a drag when the press that begins it moves the focus.
const steadyFocus: object = { onMouseDown: (event: UIEvent) => event.preventDefault() };

const swipeable: object = Platform.OS === 'web' ? { touchAction: 'none', userSelect: 'none' } : {};

const styles = ScaledSheet.create({
  sheet: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    paddingHorizontal: 20,
    borderTopLeftRadius: '16@ms',
    borderTopRightRadius: '16@ms',
    backgroundColor: Colors.WHITE,
    boxShadow: '0 -4px 16px rgba(0, 0, 0, 0.1)',
  },
  header: { paddingBottom: 4 },
  bar: {
    width: '60@ms',
    height: '4@ms',
    alignSelf: 'center',
    marginVertical: 12,
    borderRadius: '2@ms',
    opacity: 0.1,
    backgroundColor: Colors.JAGUAR,
  },
  details: { gap: 24, marginTop: 20 },
  group: { gap: 4 },
  line: { minHeight: '20@ms' },
  row: { flexDirection: 'row', gap: 12 },
  label: { width: '72@ms', lineHeight: '20@ms' },
});
