import { Image, Pressable, StyleSheet, Text, View } from 'react-native';

import { ActionButton } from '@/components/buttons/ActionButton';
import { PhotoView } from '@/components/camera/PhotoView';
import { AddIcon } from '@/components/icons/AddIcon';
import { RetakeIcon } from '@/components/icons/RetakeIcon';
import { cardOutline } from '@/components/layout/cardOutline';
import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import { global_images } from '@/core/constants/global_images';
import { translations } from '@/localization/translations';

import { photoLook } from '../shared/photoLook';

export const AddRow = ({ onPress }: { onPress: () => void }) => (
  <Pressable
    role="button"
    onPress={onPress}
    style={({ pressed }) => [styles.card, styles.add, pressed && photoLook.pressed]}
  >
    <Image aria-hidden source={global_images.photo_guide} style={styles.guide} />
    <View style={styles.row}>
      <Text style={[typography.body, styles.wide]}>{translations.just_tap_add_photo}</Text>
      <AddIcon color={Colors.LIGHT_BLUE} width={28} />
    </View>
  </Pressable>
);

type Props = {
  photo: string | undefined;
  isReplacing: boolean;
  alignerText: string | undefined;
  dateText: string;
  canSave: boolean;
  onRetake: () => void;
  onSave: () => void;
};

export const PhotoCard = ({
  photo,
  isReplacing,
  alignerText,
  dateText,
  canSave,
  onRetake,
  onSave,
}: Props) => (
  <>
    <Pressable
      role="button"
      onPress={onRetake}
      style={({ pressed }) => [styles.card, pressed && photoLook.pressed]}
    >
      <PhotoView uri={photo} style={styles.photo} />
      <View style={[styles.row, styles.caption]}>
        {isReplacing && <RetakeIcon width={18} />}
        <Text style={[typography.note, styles.narrow]}>{translations.not_happy_with_photo}</Text>
      </View>
    </Pressable>
    <View style={[styles.row, styles.details]}>
      <View style={styles.wide}>
        {alignerText ? <Text style={typography.strong}>{alignerText}</Text> : null}
        <Text style={typography.note}>{dateText}</Text>
      </View>
      <ActionButton
        text={isReplacing ? translations.save_details : translations.save}
        disabled={!canSave}
        onPress={onSave}
        style={styles.save}
      />
    </View>
  </>
);

const styles = StyleSheet.create({
  card: { ...cardOutline, overflow: 'hidden' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  add: { gap: 16, padding: 20 },
  guide: { width: 200, height: 180, alignSelf: 'center', borderRadius: 12 },
  wide: { flex: 1 },
  narrow: { flexShrink: 1 },
  photo: { width: '100%', aspectRatio: 1, backgroundColor: Colors.GRAY_94 },
  caption: { justifyContent: 'center', gap: 8, padding: 12 },
  details: { marginTop: 24 },
  save: { minWidth: 140 },
});
