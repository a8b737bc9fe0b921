import type { ReactNode } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';

import { CustomButton } from '@/components/buttons/CustomButton';
import { IconButton } from '@/components/buttons/IconButton';
import { fieldLook } from '@/components/fields/formFieldLook';
import { DeleteIcon } from '@/components/icons/DeleteIcon';
import { PlusIconBlack } from '@/components/icons/PlusIconBlack';
import { UploadIcon } from '@/components/icons/UploadIcon';
import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import type { ImageDetails } from '@/core/records/PhotoRecords';
import { translations } from '@/localization/translations';
import { usePhotoSource } from '@/platform/camera/photoStore';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

import { look } from '../warrantyLook';

export const MOST_FILES = 2;

type Props = {
  title: string;
  buttonLabel: string;
  files: readonly ImageDetails[];
  setFiles: (files: readonly ImageDetails[]) => void;
  toggleShowOptionsOverlay: () => void;
  maxFileUploadCount?: number;
  subText?: string;
  deleteIcon?: ReactNode;
  deleteContainerStyle?: StyleProp<ViewStyle>;
};

const Preview = ({ file }: { file: ImageDetails }) => {
  const uri = usePhotoSource(file.uri);
  return uri ? (
    <Image accessibilityLabel={file.name} source={{ uri }} style={StyleSheet.absoluteFill} />
  ) : null;
};

/** The photos picked so far, and the way to add one. */
export const UploadFile = ({
  title,
  buttonLabel,
  files,
  setFiles,
  toggleShowOptionsOverlay,
  maxFileUploadCount = MOST_FILES,
  subText = '',
  deleteIcon = <DeleteIcon width={16} color={Colors.JAGUAR} />,
  deleteContainerStyle,
}: Props) => (
  <View>
    <Text style={fieldLook.label}>{title}</Text>
    {files.length === 0 ? (
      <View style={[styles.outline, styles.empty]}>
        <CustomButton
          text={buttonLabel}
          startIcon={<UploadIcon width={20} />}
          handleButtonClick={toggleShowOptionsOverlay}
          containerStyle={look.buttonFrame}
          buttonStyle={styles.button}
          textStyle={typography.smallStrong}
        />
      </View>
    ) : (
      <View style={look.row}>
        {files.map((file, index) => (
          <View key={`${index} ${file.uri}`} style={[styles.tile, styles.photo]}>
            <Preview file={file} />
            <IconButton
              accessible
              accessibilityLabel={`${translations.delete} ${file.name}`}
              icon={deleteIcon}
              onClick={() => setFiles(files.filter((_, position) => position !== index))}
              containerStyle={[styles.delete, deleteContainerStyle]}
            />
          </View>
        ))}
        {files.length < maxFileUploadCount && (
          <IconButton
            accessible
            accessibilityLabel={translations.add_a_photo}
            icon={<PlusIconBlack />}
            onClick={toggleShowOptionsOverlay}
            containerStyle={[styles.tile, styles.outline]}
          />
        )}
      </View>
    )}
    {subText ? <Text style={[typography.caption, styles.subText]}>{subText}</Text> : null}
  </View>
);

const styles = ScaledSheet.create({
  outline: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: Colors.GRAY_76,
    borderRadius: 8,
  },
  empty: { minHeight: '112@ms' },
  button: { gap: 8, paddingHorizontal: 24, backgroundColor: Colors.ALICE_BLUE_7 },
  tile: { width: '112@ms', height: '112@ms', borderRadius: 8 },
  photo: { overflow: 'hidden', backgroundColor: Colors.GRAY_94 },
  delete: {
    position: 'absolute',
    top: 6,
    right: 6,
    padding: 6,
    borderRadius: 999,
    backgroundColor: Colors.WHITE,
  },
  subText: { marginTop: 8 },
});
