import { useRef, useState } from 'react';
import { Pressable, Text, View } from 'react-native';
import type { ScrollViewInstance } from 'react-native';

import { ActionButton } from '@/components/buttons/ActionButton';
import { PhotoView } from '@/components/camera/PhotoView';
import { PoseThumbnails } from '@/components/camera/PoseThumbnails';
import { Confusing } from '@/components/icons/Confusing';
import { Sadness } from '@/components/icons/Sadness';
import { Zazir } from '@/components/icons/Zazir';
import { cardOutline } from '@/components/layout/cardOutline';
import { Page } from '@/components/layout/Page';
import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import { translations } from '@/localization/translations';
import type { TextKey } from '@/localization/translations';
import { ScaledSheet } from '@/platform/screen/scaledSizes';
import { TextInput } from '@/platform/input/TextInput';

import { photoLook } from '../shared/photoLook';
import { reviewComment } from './reviewComment';
import type { Feeling } from './reviewComment';

type Poses = {
  data: readonly { savedImage?: string; caption: TextKey }[];
  /** The pose whose photo carries side marks. */
  marked?: number;
  handleRetake: (pose: number) => void;
  isLoading: boolean;
  onPhotoError: () => void;
};

export type Opinion = { feeling?: Feeling; typed: string };

type Props = Poses & {
  /** The camera holds it, so that it outlasts a retake. */
  opinion: Opinion;
  setOpinion: (opinion: Opinion) => void;
  handleSubmit: (comment: string) => void;
};

const LONGEST_COMMENT = 240;

const faces = [
  { title: 'not satisfied', Face: Sadness },
  { title: 'neutral', Face: Confusing },
  { title: 'satisfied', Face: Zazir },
] as const;

const Photos = ({ data, marked, handleRetake, isLoading, onPhotoError }: Poses) => {
  const [selected, setSelected] = useState(0);
  const poses = data.map(({ caption, savedImage }) => ({
    label: translations[caption],
    photo: savedImage,
  }));
  const { label, photo } = poses[selected] ?? {};
  return (
    <View style={styles.group}>
      <PhotoView
        uri={photo}
        label={label}
        hasSideMarks={selected === marked}
        style={styles.photo}
      />
      <Text aria-hidden style={[typography.strong, typography.centred]}>
        {label}
      </Text>
      <PoseThumbnails
        poses={poses}
        selected={selected}
        marked={marked}
        onSelect={setSelected}
        borderColor={Colors.WHITE}
        onPhotoError={onPhotoError}
      />
      <Pressable
        role="button"
        disabled={isLoading}
        onPress={() => handleRetake(selected)}
        style={({ pressed }) => [styles.retake, pressed && photoLook.pressed]}
      >
        <Text style={[typography.strong, typography.underlined]}>{translations.retake}</Text>
      </Pressable>
    </View>
  );
};

/** The five photos, how the patient feels about the result, and the way to send both. */
export const SubmitPhotos = ({
  opinion: { feeling, typed },
  setOpinion,
  handleSubmit,
  ...poses
}: Props) => {
  const scrollView = useRef<ScrollViewInstance>(null);
  const comment = reviewComment(feeling, typed);

  return (
    <Page title={translations.dentist_review} scrollView={scrollView}>
      <View style={styles.body}>
        <Text style={typography.body}>{translations.we_will_review}</Text>
        <Photos {...poses} />
        <View style={styles.group}>
          <Text style={typography.strong}>{translations.any_concerns}</Text>
          <View role="radiogroup" aria-label={translations.any_concerns} style={styles.faces}>
            {faces.map(({ title, Face }) => (
              <Pressable
                key={title}
                role="radio"
                aria-label={title}
                aria-checked={title === feeling}
                onPress={() => setOpinion({ feeling: title, typed })}
                style={({ pressed }) => [
                  styles.face,
                  title === feeling && styles.chosen,
                  pressed && photoLook.pressed,
                ]}
              >
                <Face color={title === feeling ? Colors.LIGHT_BLUE : Colors.GRAY_40} />
              </Pressable>
            ))}
          </View>
          <TextInput
            multiline
            aria-label={translations.tell_us_more}
            placeholder={translations.tell_us_more}
            placeholderTextColor={Colors.COMET}
            maxLength={LONGEST_COMMENT}
            readOnly={!feeling}
            value={typed}
            onChangeText={(text) => setOpinion({ feeling, typed: text })}
            onFocus={() => scrollView.current?.scrollToEnd({ animated: true })}
            style={[typography.body, styles.comment, !feeling && styles.locked]}
          />
          <Text style={[typography.note, styles.limit]}>{translations.limit_character}</Text>
        </View>
        <ActionButton
          text={translations.submit}
          disabled={!comment}
          isLoading={poses.isLoading}
          onPress={() => comment && handleSubmit(comment)}
        />
      </View>
    </Page>
  );
};

const styles = ScaledSheet.create({
  body: { gap: 20, paddingHorizontal: 20 },
  group: { gap: 12 },
  photo: { width: '100%', aspectRatio: 1, borderRadius: 12, backgroundColor: Colors.GRAY_94 },
  retake: { minHeight: 44, alignSelf: 'center', justifyContent: 'center', paddingHorizontal: 20 },
  faces: { flexDirection: 'row', gap: 12 },
  face: { ...cardOutline, flex: 1, alignItems: 'center', paddingVertical: 12 },
  chosen: { borderColor: Colors.LIGHT_BLUE, backgroundColor: Colors.WIZARD_WHITE },
  comment: {
    minHeight: '104@ms',
    padding: 12,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: Colors.GRAY_80,
    textAlignVertical: 'top',
  },
  locked: { borderColor: Colors.GRAY_92, backgroundColor: Colors.SNOW },
  limit: { marginTop: -4, textAlign: 'right' },
});
