import { useIsFocused } from '@react-navigation/native';
import { use, useRef } from 'react';
import type { ComponentType } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { IconButton } from '@/components/buttons/IconButton';
import { PhotoView } from '@/components/camera/PhotoView';
import { CameraIcon } from '@/components/icons/CameraIcon';
import { CloseIcon } from '@/components/icons/CloseIcon';
import { DownloadIcon } from '@/components/icons/DownloadIcon';
import type { IconProps } from '@/components/icons/Icon';
import { OutlineFront } from '@/components/icons/OutlineFront';
import { PencilIcon } from '@/components/icons/PencilIcon';
import { RetakeIcon } from '@/components/icons/RetakeIcon';
import { TickIcon } from '@/components/icons/TickIcon';
import { HeaderBar } from '@/components/layout/HeaderBar';
import { NextStep } from '@/components/layout/NextStep';
import { useAppWindow } from '@/components/layout/useAppWindow';
import { LiveText } from '@/components/text/LiveText';
import { typography } from '@/components/text/typography';
import { UNZOOMED } from '@/components/zoom/zoomRules';
import { ZoomView } from '@/components/zoom/ZoomView';
import type { ZoomHandle } from '@/components/zoom/ZoomView';
import { Colors } from '@/core/constants/Colors';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { useAppSelector } from '@/core/store/hooks';
import { mayChangePhotos, mayRetakeAmongAll } from '@/core/treatment/rights';
import { translations } from '@/localization/translations';
import { ScaledSheet } from '@/platform/screen/scaledSizes';
import { StatusBar } from '@/platform/screen/StatusBar';

import { getFormattedDate } from '../shared/photoTitles';
import { usePhotoFrame } from '../shared/usePhotoFrame';
import { downloadPhoto } from './downloadPhoto';
import { withDate } from './editTitles';
import { PhotoDate } from './PhotoDate';
import { PinchHint } from './PinchHint';
import { RoundButton } from './RoundButton';
import { usePhotoEdit } from './usePhotoEdit';

type HeaderButtonProps = { label: string; icon: ComponentType<IconProps>; onPress: () => void };

const HeaderButton = ({ label, icon: Icon, onPress }: HeaderButtonProps) => (
  <IconButton
    accessible
    accessibilityLabel={label}
    icon={<Icon color={Colors.WHITE} width={24} />}
    onClick={onPress}
  />
);

/** One photo of the journal: to be looked at and downloaded, or lined up under the outline and re-dated. */
export const PhotoEdit = ({ navigation, route: { params } }: ScreenProps<'PhotoEdit'>) => {
  const current = useAppSelector(({ auth }) => auth.treatment);
  const edit = usePhotoEdit(params, navigation.goBack);
  const { uri, isEditing, isSaving } = edit;
  const { frame, onLoad, capture } = usePhotoFrame(`${isEditing ? 'edited' : 'viewed'} ${uri}`);
  const zoomView = useRef<ZoomHandle>(null);
  const insets = use(SafeAreaInsetsContext);
  const isFocused = useIsFocused();
  const { width } = useAppWindow();

  const restore = () => {
    edit.restore();
    zoomView.current?.reset();
  };

  const date = getFormattedDate(edit.date);
  const title = withDate(edit.title, date);
  const idleLine = isEditing
    ? translations.take_photo_position_your_smile_to_match_the_guide
    : title;
  const save = () => {
    const zoom = () => zoomView.current?.current() ?? UNZOOMED;
    if (uri) edit.handleSaveAligned(() => capture({ photo: uri, zoom, quality: 95 }));
  };
  const action = isEditing ? (
    <HeaderButton label={translations.save} icon={TickIcon} onPress={save} />
  ) : (
    <HeaderButton
      label={translations.photo_download}
      icon={DownloadIcon}
      onPress={() => void downloadPhoto(uri)}
    />
  );

  return (
    <View style={[styles.screen, { paddingBottom: insets?.bottom }]}>
      {isFocused && <StatusBar barStyle="light-content" />}
      <HeaderBar
        isOnDark
        isCentred
        {...(isEditing && {
          title: translations.take_photo_edit_photo,
          arrow: (
            <HeaderButton label={translations.cancel} icon={CloseIcon} onPress={edit.cancel} />
          ),
        })}
      >
        {isSaving ? (
          <ActivityIndicator aria-label={translations.loading} color={Colors.WHITE} />
        ) : (
          action
        )}
      </HeaderBar>

      <View style={styles.above}>
        <View>
          {isEditing && (
            <PhotoDate
              date={edit.date}
              text={date}
              bounds={edit.bounds}
              uploadSource={params.image.upload_source}
              disabled={isSaving || !mayChangePhotos(edit.treatment)}
              onConfirm={edit.chooseDate}
            />
          )}
        </View>
        <LiveText style={[typography.body, typography.centred, typography.onDark]}>
          {isSaving && !isEditing ? translations.photo_uploading_image : idleLine}
        </LiveText>
      </View>

      {uri ? (
        <View>
          <View ref={frame} collapsable={false} style={styles.frame}>
            <ZoomView
              key={String(isEditing)}
              ref={zoomView}
              mode={isEditing ? 'align' : 'peek'}
              minScale={isEditing ? 0.5 : 1}
              accessibilityLabel={title}
              style={styles.fill}
            >
              <PhotoView key={uri} uri={uri} maxZoom={4} onLoad={onLoad} style={styles.fill} />
            </ZoomView>
          </View>
          {isEditing && (
            <View style={[StyleSheet.absoluteFill, styles.outline]}>
              <OutlineFront width={Math.min(331, width - 16)} />
            </View>
          )}
        </View>
      ) : null}

      <NextStep step={String(isEditing)} style={styles.below}>
        {isEditing ? (
          <RoundButton
            label={translations.take_photo_restore_original}
            icon={RetakeIcon}
            disabled={isSaving}
            onPress={restore}
          />
        ) : (
          <RoundButton
            label={translations.edit}
            icon={PencilIcon}
            disabled={isSaving}
            onPress={edit.startEditing}
          />
        )}
        {!isEditing && mayRetakeAmongAll(params.image, current) && (
          <RoundButton
            label={translations.retake}
            icon={CameraIcon}
            disabled={isSaving}
            onPress={() =>
              navigation.navigate('TMCameraV2', { retake: true, replaceImageId: params.oldImageId })
            }
          />
        )}
      </NextStep>
      <PinchHint />
    </View>
  );
};

const styles = ScaledSheet.create({
  screen: { flex: 1, backgroundColor: Colors.BLACK },
  above: { flex: 3, justifyContent: 'space-between', paddingHorizontal: 20, paddingBottom: 20 },
  frame: { height: '252@mvs', backgroundColor: Colors.BLACK },
  fill: { flex: 1 },
  outline: { alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
  below: { flex: 4, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 32 },
});
