import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

import { Colors } from '@/core/constants/Colors';
import { findText, formatString, translations } from '@/localization/translations';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

import { consentFormInfo, faqs } from './builtInRows';
import { CollapseRow, ICON_SIZE } from './CollapseRow';
import { LineBlue } from '../icons/LineBlue';
import { LineLarge } from '../icons/LineLarge';
import { RichText } from '../text/RichText';
import { typography } from '../text/typography';

type AnswerItem = {
  /** A paragraph or a point; without it the list's own type says which. */
  type?: 'text' | 'list';
  /** The name of a text, or the text itself. */
  point?: string;
  /** The name of a text. */
  body?: string;
};

type CollapseListRow = {
  id?: number | string;
  question: string;
  /** Of a "product-listing" a text with tags. */
  answer: string | readonly AnswerItem[];
};

type Props = {
  /** The first two bring their own rows. */
  type?: 'faq' | 'consent_form_info' | 'product-listing' | 'list';
  listInfo?: readonly CollapseListRow[];
  onExpand?: () => void;
  expandedHeaderStyle?: StyleProp<TextStyle>;
  expandedContainerStyle?: StyleProp<ViewStyle>;
  /** Its text colour is the colour of the icon. */
  lineIconStyle?: StyleProp<TextStyle>;
  lastItemStyle?: StyleProp<ViewStyle>;
  bulletStyle?: StyleProp<ViewStyle>;
  listTitleStyle?: StyleProp<TextStyle>;
  listContainerStyle?: StyleProp<ViewStyle>;
};

type Key = number | string;

const noop = () => undefined;

/** Questions that open in place, any number at once. */
export const CollapseList = ({
  type,
  listInfo = [],
  onExpand = noop,
  expandedHeaderStyle,
  expandedContainerStyle,
  lineIconStyle,
  lastItemStyle,
  bulletStyle,
  listTitleStyle,
  listContainerStyle,
}: Props) => {
  const [openRows, setOpenRows] = useState<readonly Key[]>([]);

  const handleButtonPress = (key: Key, isOpen: boolean) => {
    if (!isOpen) onExpand();
    setOpenRows((keys) => (isOpen ? keys.filter((open) => open !== key) : [...keys, key]));
  };
  const toggle = (key: Key) => {
    const isOpen = openRows.includes(key);
    return { isOpen, onToggle: () => handleButtonPress(key, isOpen) };
  };

  if (type === 'faq') {
    return faqs.map(({ id, question, answer }) => (
      <CollapseRow
        key={id}
        {...toggle(id)}
        header={translations[question]}
        openIcon={<LineBlue width={ICON_SIZE} />}
      >
        <Text style={typography.small}>{translations[answer]}</Text>
      </CollapseRow>
    ));
  }

  const renderContent = (answer: CollapseListRow['answer']) => {
    if (typeof answer === 'string') return <RichText html={answer} />;
    return answer.map((item, index) => {
      const body = item.body && <Text style={typography.small}>{findText(item.body)}</Text>;
      if ((item.type ?? type) !== 'list') return <View key={index}>{body}</View>;
      const point = item.point ?? '';
      return (
        <View key={index} style={styles.point}>
          <View style={[styles.pointTitle, listContainerStyle]}>
            <View style={[styles.bullet, bulletStyle]} />
            <Text style={[styles.title, listTitleStyle]}>{findText(point) ?? point}</Text>
          </View>
          <View style={styles.pointBody}>{body}</View>
        </View>
      );
    });
  };

  if (type === 'consent_form_info') {
    return consentFormInfo.map(({ id, question, answer }) => {
      const row = toggle(id);
      const number = row.isOpen ? [id, '. '] : ['', ''];
      return (
        <CollapseRow
          key={id}
          {...row}
          header={formatString(translations[question], ...number)}
          openIcon={<LineBlue width={ICON_SIZE} />}
          openHeaderStyle={expandedHeaderStyle}
          answerStyle={[styles.answer, expandedContainerStyle]}
        >
          {renderContent(answer)}
        </CollapseRow>
      );
    });
  }

  const iconColor = StyleSheet.flatten(lineIconStyle)?.color ?? Colors.LIGHT_BLUE;
  return listInfo.map(({ id, question, answer }, index) => (
    <CollapseRow
      // Two rows with the same question open together.
      key={`${id ?? question} ${index}`}
      {...toggle(id ?? question)}
      header={question}
      openIcon={<LineLarge width={ICON_SIZE} color={iconColor} style={lineIconStyle} />}
      style={[styles.row, index === listInfo.length - 1 && [styles.lastRow, lastItemStyle]]}
      openHeaderStyle={expandedHeaderStyle}
      answerStyle={[styles.answer, expandedContainerStyle]}
    >
      {renderContent(answer)}
    </CollapseRow>
  ));
};

const styles = ScaledSheet.create({
  row: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: Colors.GRAY_80 },
  lastRow: { marginBottom: '24@ms' },
  answer: { gap: '12@ms' },
  point: { gap: '4@ms' },
  pointTitle: { flexDirection: 'row' },
  title: { ...typography.smallStrong, flex: 1 },
  pointBody: { marginLeft: '15@ms' },
  bullet: {
    width: '5@ms',
    height: '5@ms',
    marginTop: '8@ms',
    marginRight: '10@ms',
    borderRadius: '3@ms',
    backgroundColor: Colors.JAGUAR,
  },
});
