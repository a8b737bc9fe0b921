import { useEffect, useState } from 'react';
import type { ReactNode } from 'react';
import { Image, Platform, Pressable, ScrollView, Text, View } from 'react-native';
import { SafeAreaProvider, SafeAreaView } from 'react-native-safe-area-context';

import { REQUEST_TIME_LIMIT, withinTime } from '@/platform/device/timeLimit';
import { deleteFile, readBase64 } from '@/platform/files/files';
import { showNotOpened } from '@/platform/outside/shared/showNotOpened';
import { COLUMN_WIDTH, ScaledSheet } from '@/platform/screen/scaledSizes';
import { TextInput } from '@/platform/input/TextInput';

import { Button } from '../shared/Button';
import { look } from '../../shared/look';
import { Sheet, sheet } from '../shared/Sheet';
import {
  addScreenshot,
  attachments,
  draft,
  isCommentRequired,
  page,
  sendReport,
  welcome,
} from './report';
import { numbered, texts } from './texts';

type Outcome = 'writing' | 'sending' | 'failed' | 'done';

const LARGE_ENOUGH = { maxWidth: 1600, maxHeight: 1600, quality: 60 };

const loadPhotos = () => import('@/platform/camera/photos');

const addPhoto = async () => {
  const { pickPhoto, resizePhoto } = await withinTime(REQUEST_TIME_LIMIT, loadPhotos);
  const photo = await pickPhoto();
  if (!photo) return;
  const { uri } = await resizePhoto(photo.uri, LARGE_ENOUGH);
  const picture = `data:image/jpeg;base64,${await readBase64(uri)}`;
  draft.set({ ...draft.get(), pictures: [...draft.get().pictures, picture] });
  void Promise.allSettled([photo.uri, uri].map((file) => deleteFile(file)));
};

const Pictures = () => {
  const { pictures, comment } = draft.use();
  const kinds = attachments.use();
  // Safari opens no chooser a second after the press.
  useEffect(() => void loadPhotos().catch(() => undefined), []);
  const remove = (removed: string) =>
    draft.set({ comment, pictures: pictures.filter((picture) => picture !== removed) });
  return (
    <View style={styles.group}>
      {pictures.length > 0 && (
        <>
          <Text style={styles.label}>{texts.pictures}</Text>
          <View style={styles.pictures}>
            {pictures.map((picture, index) => (
              <View key={picture}>
                <Image
                  source={{ uri: picture }}
                  accessibilityLabel={numbered(texts.picture, index + 1)}
                  resizeMode="cover"
                  style={styles.picture}
                />
                <Pressable
                  accessibilityRole="button"
                  accessibilityLabel={numbered(texts.removePicture, index + 1)}
                  onPress={() => remove(picture)}
                  style={styles.remove}
                >
                  <View style={styles.removeMark}>
                    <Text style={styles.removeSign}>×</Text>
                  </View>
                </Pressable>
              </View>
            ))}
          </View>
        </>
      )}
      {kinds.extraScreenshot && (
        <Button outlined text={texts.addScreenshot} onPress={() => page.set('capture')} />
      )}
      {kinds.galleryImage && (
        <Button
          outlined
          text={texts.addPhoto}
          onPress={() => void addPhoto().catch(showNotOpened)}
        />
      )}
    </View>
  );
};

const Form = () => {
  const report = draft.use();
  const isRequired = isCommentRequired.use();
  const [outcome, setOutcome] = useState<Outcome>('writing');
  const isMissing = isRequired && !report.comment.trim();

  const send = async () => {
    setOutcome('sending');
    try {
      await sendReport();
      setOutcome('done');
    } catch {
      setOutcome('failed');
    }
  };

  if (outcome === 'done')
    return (
      <View style={styles.done}>
        <Text style={styles.doneText} accessibilityRole="alert">
          {texts.done}
        </Text>
        <Button text={texts.ok} onPress={() => page.set('closed')} />
      </View>
    );
  return (
    <>
      <ScrollView
        style={sheet.fill}
        contentContainerStyle={styles.form}
        keyboardShouldPersistTaps="handled"
      >
        <View>
          <Text style={styles.label}>{texts.comment}</Text>
          <TextInput
            value={report.comment}
            onChangeText={(comment) => draft.set({ ...report, comment })}
            multiline
            placeholder={texts.placeholder}
            placeholderTextColor={look.quietText}
            accessibilityLabel={texts.comment}
            style={styles.input}
          />
          {isMissing && <Text style={styles.hint}>{texts.required}</Text>}
        </View>
        <Pictures />
      </ScrollView>
      <View style={styles.footer}>
        {outcome === 'failed' && (
          <Text style={styles.failed} accessibilityRole="alert">
            {texts.failed}
          </Text>
        )}
        <Button
          text={outcome === 'sending' ? texts.sending : texts.send}
          disabled={isMissing || outcome === 'sending'}
          onPress={() => void send()}
        />
      </View>
    </>
  );
};

/** At the bottom of the screen; the rest of the app stays within reach. */
const Floating = ({ children }: { children: ReactNode }) => (
  <SafeAreaProvider style={styles.floating}>
    <SafeAreaView edges={['bottom']} style={styles.floatingContent}>
      {children}
    </SafeAreaView>
  </SafeAreaProvider>
);

/** Leaves the app free to be moved to the screen that the picture should show. */
const CaptureBar = () => {
  const [isHidden, setIsHidden] = useState(false);
  const capture = () => {
    setIsHidden(true);
    // One drawing later the bar is gone from the picture.
    setTimeout(
      () =>
        void addScreenshot()
          .catch(showNotOpened)
          .finally(() => page.set('form')),
      100,
    );
  };
  return isHidden ? null : (
    <Floating>
      <View style={[styles.card, styles.captureBar]}>
        <Button outlined text={texts.cancel} onPress={() => page.set('form')} />
        <Button text={texts.takeScreenshot} onPress={capture} />
      </View>
    </Floating>
  );
};

const WelcomeCard = () => {
  const { title, reportStep } = welcome.use();
  return (
    <Floating>
      <View style={styles.card} accessibilityLiveRegion="polite">
        <Text style={styles.cardTitle}>{title || texts.title}</Text>
        <Text style={styles.cardText}>{Platform.OS === 'web' ? texts.shortcut : reportStep}</Text>
        <Button text={texts.ok} onPress={() => page.set('closed')} />
      </View>
    </Floating>
  );
};

export default function ReportPages() {
  const shown = page.use();
  if (shown === 'welcome') return <WelcomeCard />;
  if (shown === 'capture') return <CaptureBar />;
  return (
    <Sheet
      visible={shown === 'form'}
      title={texts.title}
      closeLabel={texts.close}
      onClose={() => page.set('closed')}
    >
      <Form />
    </Sheet>
  );
}

const styles = ScaledSheet.create({
  form: { padding: '20@ms', gap: '24@ms' },
  group: { gap: '12@ms' },
  label: {
    marginBottom: '8@ms',
    fontFamily: look.semiBold,
    fontSize: '16@ms',
    lineHeight: '22@ms',
    color: look.text,
  },
  input: {
    minHeight: '120@ms',
    padding: '16@ms',
    borderWidth: 1,
    borderColor: look.line,
    borderRadius: '12@ms',
    fontFamily: look.regular,
    fontSize: '16@ms',
    lineHeight: '22@ms',
    textAlignVertical: 'top',
    color: look.text,
  },
  hint: {
    marginTop: '8@ms',
    fontFamily: look.regular,
    fontSize: '14@ms',
    lineHeight: '20@ms',
    color: look.quietText,
  },
  pictures: { flexDirection: 'row', flexWrap: 'wrap', gap: '12@ms', marginBottom: '4@ms' },
  picture: {
    width: '84@ms',
    height: '150@ms',
    borderWidth: 1,
    borderColor: look.line,
    borderRadius: '12@ms',
    backgroundColor: look.quietGround,
  },
  remove: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: '44@ms',
    height: '44@ms',
    alignItems: 'flex-end',
    padding: '6@ms',
  },
  removeMark: {
    width: '24@ms',
    height: '24@ms',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: '12@ms',
    backgroundColor: look.text,
  },
  removeSign: { fontSize: '16@ms', lineHeight: '20@ms', color: look.ground },
  footer: {
    paddingHorizontal: '20@ms',
    paddingVertical: '12@ms',
    borderTopWidth: 1,
    borderTopColor: look.line,
  },
  failed: {
    marginBottom: '12@ms',
    fontFamily: look.regular,
    fontSize: '14@ms',
    lineHeight: '20@ms',
    color: look.failed,
  },
  done: { flex: 1, justifyContent: 'center', padding: '20@ms', gap: '24@ms' },
  doneText: {
    fontFamily: look.bold,
    fontSize: '22@ms',
    lineHeight: '31@ms',
    textAlign: 'center',
    color: look.text,
  },
  floating: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    bottom: 0,
    justifyContent: 'flex-end',
    pointerEvents: 'box-none',
  },
  floatingContent: { alignItems: 'center', padding: '12@ms', pointerEvents: 'box-none' },
  card: {
    width: '100%',
    maxWidth: COLUMN_WIDTH,
    gap: '12@ms',
    padding: '20@ms',
    borderRadius: '12@ms',
    backgroundColor: look.ground,
    boxShadow: '0 4px 24px rgba(40, 40, 41, 0.18)',
  },
  captureBar: { flexDirection: 'row', justifyContent: 'space-between', padding: '12@ms' },
  cardTitle: {
    fontFamily: look.semiBold,
    fontSize: '18@ms',
    lineHeight: '25@ms',
    color: look.text,
  },
  cardText: {
    fontFamily: look.regular,
    fontSize: '16@ms',
    lineHeight: '22@ms',
    color: look.quietText,
  },
});
