import type { ReactNode } from 'react';
import { Platform, StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { ActionButton } from '@/components/buttons/ActionButton';
import { Sheet } from '@/components/dialogs/Sheet';
import { CameraIcon } from '@/components/icons/CameraIcon';
import { GalleryIcon } from '@/components/icons/GalleryIcon';
import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import { Logger } from '@/core/logging/Logger';
import { showFailure } from '@/core/messages/showFailure';
import { useBack } from '@/core/navigation/useBack';
import { askForCamera, askForGallery } from '@/core/permissions/photoPermissions';
import type { ImageDetails } from '@/core/records/PhotoRecords';
import { getImageDetails } from '@/core/requests/photos/ImageFileHelpers';
import { translations } from '@/localization/translations';
import { pickPhoto, resizePhoto, takePhotoWithSystemCamera } from '@/platform/camera/photos';
import type { PickedPhoto } from '@/platform/camera/photos';

import { look } from '../warrantyLook';

type Props = {
  isVisible: boolean;
  cameraOptionText: string;
  galleryOptionText: string;
  /** Several may be on their way, and come in any order. */
  addFile: (file: ImageDetails) => void;
  toggleShowOptionsOverlay: () => void;
  /** Going back does more than close the options. */
  onBack: () => void;
};

/** In the browser a photo's address does not tell its name. */
const detailsOf = ({ uri, fileName }: PickedPhoto): ImageDetails => ({
  uri,
  name: getImageDetails(fileName || uri).name,
  type: 'image/jpeg',
});

/** All photos of a claim go out in one form, and gateways refuse one that is too large. */
const LEGIBLE = { maxWidth: 2048, maxHeight: 2048, quality: 80 };

const Option = ({
  text,
  icon,
  onPress,
}: {
  text: string;
  icon: ReactNode;
  onPress: () => void;
}) => (
  <TouchableOpacity
    accessibilityRole="button"
    activeOpacity={0.7}
    onPress={onPress}
    style={[look.row, styles.option]}
  >
    <Text style={[typography.body, look.fill]}>{text}</Text>
    {icon}
  </TouchableOpacity>
);

/** Drawn inside the sheet, where it is asked before the sheet itself. */
const WayBack = ({ onBack }: Pick<Props, 'onBack'>) => {
  useBack(onBack);
  return null;
};

export const UploadOptionsOverlay = ({
  isVisible,
  cameraOptionText,
  galleryOptionText,
  addFile,
  toggleShowOptionsOverlay: close,
  onBack,
}: Props) => {
  const saveFile = async (getPhoto: () => Promise<PickedPhoto | null>) => {
    try {
      const photo = await getPhoto();
      if (!photo) return;
      const { uri } = await resizePhoto(photo.uri, LEGIBLE);
      addFile(detailsOf({ ...photo, uri }));
    } catch (error) {
      Logger.error(error, 'A proof of purchase could not be read');
      showFailure();
    }
  };
  const takePhoto = () => {
    close();
    const take = () => void saveFile(takePhotoWithSystemCamera);
    // The browser's own camera needs no leave, and Safari opens it only while the tap is being handled.
    if (Platform.OS === 'web') take();
    else void askForCamera(() => void askForGallery(take));
  };
  const choosePhoto = () => {
    close();
    void askForGallery(() => void saveFile(pickPhoto));
  };

  return (
    <Sheet isBare isVisible={isVisible} onClose={close}>
      {isVisible && <WayBack onBack={onBack} />}
      <View style={styles.list}>
        <Option
          text={cameraOptionText}
          icon={<CameraIcon width={24} color={Colors.JAGUAR} />}
          onPress={takePhoto}
        />
        <View style={look.divider} />
        <Option
          text={galleryOptionText}
          icon={<GalleryIcon width={24} color={Colors.JAGUAR} />}
          onPress={choosePhoto}
        />
        <ActionButton
          kind="outlined"
          text={translations.cancel}
          onPress={close}
          style={styles.cancel}
        />
      </View>
    </Sheet>
  );
};

const styles = StyleSheet.create({
  list: { paddingHorizontal: 24, paddingBottom: 40 },
  option: { minHeight: 56 },
  cancel: { marginTop: 12 },
});
