import { useState } from 'react';
import { FlatList, Platform, Pressable, Text, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';

import { formatDate } from '@/localization/dates';
import { translations } from '@/localization/translations';
import { ScaledSheet } from '@/platform/screen/scaledSizes';
import { TextInput } from '@/platform/input/TextInput';

import { Button } from '../shared/Button';
import { look } from '../../shared/look';
import { Sheet, sheet } from '../shared/Sheet';
import { conversation, sendAgain, sendMessage, tryAgain } from './conversation';
import type { Message } from './conversation';
import { isOpen } from './messengerState';
import { texts } from './texts';

const Bubble = ({ message }: { message: Message }) => {
  const isMine = message.from === 'person';
  const isFailed = message.state === 'failed';
  const note = {
    sent: formatDate(message.sentAt, 'hh:mm A'),
    sending: texts.sending,
    failed: texts.notSent,
  };
  return (
    <Pressable
      disabled={!isFailed}
      accessibilityRole={isFailed ? 'button' : undefined}
      onPress={() => void sendAgain(message)}
      style={[styles.message, isMine && styles.mine]}
    >
      {message.author ? <Text style={styles.author}>{message.author}</Text> : null}
      <View style={[styles.bubble, isMine && styles.myBubble]}>
        <Text style={[styles.text, isMine && styles.myText]}>{message.text}</Text>
      </View>
      <Text style={[styles.note, isFailed && styles.failedNote]}>{note[message.state]}</Text>
    </Pressable>
  );
};

const Notice = ({
  title,
  text,
  button,
  onPress,
}: Record<'title' | 'text', string> & {
  button?: string;
  onPress?: () => void;
}) => (
  <View style={styles.notice}>
    <Text style={styles.noticeTitle}>{title}</Text>
    <Text style={styles.noticeText}>{text}</Text>
    {button && onPress ? <Button text={button} onPress={onPress} /> : null}
  </View>
);

const Loading = () => (
  <View style={styles.list} accessibilityRole="progressbar" aria-label={translations.loading}>
    {(['62%', '48%', '70%'] as const).map((width, index) => (
      <View key={width} style={[styles.skeleton, { width }, index === 1 && styles.mine]} />
    ))}
  </View>
);

/** A computer's Enter sends, with Shift it starts a line; while letters are being composed it ends that. */
const isSendKey = (event: { key: string; shiftKey?: boolean; isComposing?: boolean }) =>
  Platform.OS === 'web' && event.key === 'Enter' && !event.shiftKey && !event.isComposing;

// Phones let the field grow by themselves.
const growing = Platform.OS === 'web' ? { flex: 1, fieldSizing: 'content' } : undefined;

const Composer = () => {
  const [text, setText] = useState('');
  const trimmed = text.trim();
  const send = () => {
    if (!trimmed) return;
    setText('');
    void sendMessage(trimmed);
  };
  return (
    <View style={styles.composer}>
      <TextInput
        value={text}
        onChangeText={setText}
        onKeyPress={(event) => {
          if (!isSendKey(event.nativeEvent)) return;
          event.preventDefault();
          send();
        }}
        multiline
        placeholder={texts.placeholder}
        placeholderTextColor={look.quietText}
        accessibilityLabel={texts.placeholder}
        style={[styles.input, growing]}
      />
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={texts.send}
        disabled={!trimmed}
        onPress={send}
        style={({ pressed }) => [
          styles.send,
          pressed && styles.sendPressed,
          !trimmed && styles.sendDisabled,
        ]}
      >
        <Svg width={20} height={20} viewBox="0 0 20 20">
          <Path
            d="M10 16.5v-13M4.5 9L10 3.5 15.5 9"
            stroke={look.ground}
            strokeWidth={2}
            strokeLinecap="round"
            strokeLinejoin="round"
            fill="none"
          />
        </Svg>
      </Pressable>
    </View>
  );
};

const Messages = () => {
  const { messages, isAnswering } = conversation.use();
  return (
    <>
      {messages.length ? (
        <FlatList
          inverted
          data={[...messages].reverse()}
          keyExtractor={({ id }) => id}
          renderItem={({ item }) => <Bubble message={item} />}
          ListHeaderComponent={
            isAnswering ? <Text style={styles.answering}>{texts.answering}</Text> : undefined
          }
          contentContainerStyle={styles.list}
          keyboardShouldPersistTaps="handled"
          style={sheet.fill}
          accessibilityLiveRegion="polite"
        />
      ) : (
        <Notice title={texts.emptyTitle} text={texts.emptyText} />
      )}
      <Composer />
    </>
  );
};

export default function ConversationPage() {
  const visible = isOpen.use();
  const { state } = conversation.use();
  return (
    <Sheet
      visible={visible}
      title={translations.care_team}
      closeLabel={texts.close}
      onClose={() => isOpen.set(false)}
    >
      {state === 'ready' && <Messages />}
      {state === 'loading' && <Loading />}
      {state === 'failed' && (
        <Notice
          title={texts.failedTitle}
          text={texts.failedText}
          button={texts.tryAgain}
          onPress={tryAgain}
        />
      )}
      {state === 'signedOut' && (
        <Notice title={translations.chat_not_open} text={translations.chat_not_open_content} />
      )}
    </Sheet>
  );
}

const styles = ScaledSheet.create({
  list: { padding: '20@ms', gap: '12@ms' },
  message: { maxWidth: '82%', alignSelf: 'flex-start', alignItems: 'flex-start' },
  mine: { alignSelf: 'flex-end', alignItems: 'flex-end' },
  author: {
    marginBottom: '4@ms',
    fontFamily: look.medium,
    fontSize: '12@ms',
    lineHeight: '17@ms',
    color: look.quietText,
  },
  bubble: {
    paddingHorizontal: '16@ms',
    paddingVertical: '12@ms',
    borderRadius: '20@ms',
    borderTopLeftRadius: '4@ms',
    backgroundColor: look.quietGround,
  },
  myBubble: {
    borderTopLeftRadius: '20@ms',
    borderBottomRightRadius: '4@ms',
    backgroundColor: look.accent,
  },
  text: { fontFamily: look.regular, fontSize: '16@ms', lineHeight: '22@ms', color: look.text },
  myText: { color: look.ground },
  note: {
    marginTop: '4@ms',
    fontFamily: look.regular,
    fontSize: '12@ms',
    lineHeight: '17@ms',
    color: look.quietText,
  },
  failedNote: { fontFamily: look.medium, color: look.failed },
  answering: {
    marginTop: '12@ms',
    fontFamily: look.regular,
    fontSize: '14@ms',
    lineHeight: '20@ms',
    color: look.quietText,
  },
  skeleton: { height: '46@ms', borderRadius: '20@ms', backgroundColor: look.quietGround },
  notice: { flex: 1, justifyContent: 'center', paddingHorizontal: '32@ms' },
  noticeTitle: {
    fontFamily: look.bold,
    fontSize: '22@ms',
    lineHeight: '31@ms',
    textAlign: 'center',
    color: look.text,
  },
  noticeText: {
    marginTop: '8@ms',
    marginBottom: '24@ms',
    fontFamily: look.regular,
    fontSize: '16@ms',
    lineHeight: '22@ms',
    textAlign: 'center',
    color: look.quietText,
  },
  composer: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    gap: '8@ms',
    paddingHorizontal: '12@ms',
    paddingVertical: '8@ms',
    borderTopWidth: 1,
    borderTopColor: look.line,
  },
  input: {
    flex: 1,
    minHeight: '44@ms',
    maxHeight: '120@ms',
    paddingHorizontal: '16@ms',
    paddingTop: '11@ms',
    paddingBottom: '11@ms',
    borderRadius: '22@ms',
    fontFamily: look.regular,
    fontSize: '16@ms',
    color: look.text,
    backgroundColor: look.quietGround,
  },
  send: {
    width: '44@ms',
    height: '44@ms',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: '22@ms',
    backgroundColor: look.accent,
  },
  sendPressed: { backgroundColor: look.accentPressed },
  sendDisabled: { backgroundColor: look.disabled },
});
