import { useState } from 'react';
import { Text, View } from 'react-native';

import { HELP_BUBBLE_WIDTH, HelpBubble } from '@/components/guides/HelpBubble';
import { useAppWindow } from '@/components/layout/useAppWindow';
import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import { moderateScale, ScaledSheet } from '@/platform/screen/scaledSizes';

import { look } from '../retainerLook';
import type { AlignerStory } from './alignerStory';
import { SectionTitle } from './SectionTitle';
import { columnTitleOf, noteOffsetOf, productLinesOf, rowCountOf } from './storyRules';

type Props = {
  tableData: NonNullable<AlignerStory['comparisonTable']>;
  showDorvikClearExtraInfo: boolean;
};

type CellProps = {
  text?: string;
  note?: string;
  isFirst: boolean;
  isNarrow: boolean;
  noteOffset: number;
};

const SIDE = 12;
const CARD_PADDING = 12;
const GAP = moderateScale(14);

const Cell = ({ text, note, isFirst, isNarrow, noteOffset }: CellProps) => {
  const [isNoteOpen, setIsNoteOpen] = useState(false);
  return (
    <View
      style={[styles.cell, !isFirst && Boolean(text) && styles.ruled, isNoteOpen && styles.raised]}
    >
      <Text
        maxFontSizeMultiplier={1.6}
        style={[isNarrow ? typography.caption : typography.note, look.dark, styles.cellText]}
      >
        {text}
      </Text>
      {note ? (
        <HelpBubble text={note} positionOffset={noteOffset} onToggle={setIsNoteOpen} />
      ) : null}
    </View>
  );
};

export const ComparisonTable = ({ tableData, showDorvikClearExtraInfo }: Props) => {
  const { width } = useAppWindow();
  const lines = productLinesOf(showDorvikClearExtraInfo);
  const rowCount = rowCountOf(tableData);
  const inset = SIDE + CARD_PADDING;
  const leftOf = (column: number) => inset + (column * (width - 2 * inset + GAP)) / lines.length;

  return (
    <View style={styles.section}>
      <SectionTitle text={tableData.title} />
      <Text style={[typography.note, typography.centred]}>{tableData.description}</Text>
      <View style={styles.card}>
        <View style={styles.row}>
          {lines.map((line, column) => (
            <View key={line} style={styles.header}>
              <Text
                // A column is hardly wider than a product's name.
                maxFontSizeMultiplier={1.3}
                style={[typography.smallStrong, showDorvikClearExtraInfo && styles.narrowTitle]}
              >
                {columnTitleOf(tableData[line]?.title, column)}
              </Text>
            </View>
          ))}
        </View>
        {Array.from({ length: rowCount }, (_, row) => (
          // A note opens downwards: each row lies over all that follow.
          <View key={row} style={[styles.row, { zIndex: rowCount - row }]}>
            {lines.map((line, column) => (
              <Cell
                key={line}
                text={tableData[line]?.list?.[row]?.text}
                note={tableData[line]?.list?.[row]?.note}
                isFirst={row === 0}
                isNarrow={showDorvikClearExtraInfo}
                noteOffset={noteOffsetOf(leftOf(column), moderateScale(HELP_BUBBLE_WIDTH), width)}
              />
            ))}
          </View>
        ))}
      </View>
      <Text style={[typography.caption, typography.centred]}>{tableData.footerNote}</Text>
    </View>
  );
};

const styles = ScaledSheet.create({
  // The last row's note reaches over the footnote and the next section.
  section: {
    zIndex: 1,
    gap: 12,
    paddingVertical: 32,
    paddingHorizontal: SIDE,
    backgroundColor: Colors.SNOW,
  },
  card: {
    zIndex: 1,
    paddingTop: 16,
    paddingBottom: 4,
    paddingHorizontal: CARD_PADDING,
    borderRadius: 12,
    backgroundColor: Colors.WHITE,
  },
  row: { flexDirection: 'row', gap: GAP },
  header: { flex: 1, paddingBottom: 12, borderBottomWidth: 1.5, borderBottomColor: Colors.JAGUAR },
  narrowTitle: { fontSize: '13@ms' },
  cell: { flex: 1, flexDirection: 'row', alignItems: 'flex-start', paddingVertical: 12 },
  cellText: { flex: 1 },
  ruled: { borderTopWidth: 1, borderTopColor: Colors.WHISPER_1 },
  raised: { zIndex: 1 },
});
