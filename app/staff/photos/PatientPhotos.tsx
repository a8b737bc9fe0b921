import { useCallback } from 'react';

import { Page } from '@/components/layout/Page';
import { NotLoaded } from '@/components/loading/NotLoaded';
import { Colors } from '@/core/constants/Colors';
import { ROLES } from '@/core/constants/kinds';
import { pressBack } from '@/core/navigation/back';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import type { Id } from '@/core/records/Id';
import type { MediaItem } from '@/core/records/Patient';
import { textOr } from '@/core/records/readRecord';
import { isBody } from '@/core/requests/answers';
import { getMedias } from '@/core/requests/CoreApi';
import { useLoad } from '@/core/requests/useLoad';
import { useReloadOnReturn } from '@/core/requests/useReloadOnReturn';
import { useAppSelector } from '@/core/store/hooks';
import { formatDate } from '@/localization/dates';
import { translations } from '@/localization/translations';

import { CustomBigButton } from '../components/CustomBigButton';
import { NavigationHeaderChat } from '../components/NavigationHeaderChat';
import { ACCENT } from '../staffLook';
import { MediaListForDoctor } from './MediaListForDoctor';
import { useStar } from './useStar';

const loadPhotos = async (treatmentId: Id): Promise<readonly MediaItem[] | undefined> => {
  const reply = await getMedias(treatmentId);
  if (!isBody(reply)) return undefined;
  return reply.list.map(({ created_date, media }) => ({
    id: textOr(created_date, ''),
    date: formatDate(textOr(created_date, ''), 'DD MMM'),
    image: textOr(media, ''),
  }));
};

export const PatientPhotos = ({ navigation }: ScreenProps<'PatientPhotos'>) => {
  const patient = useAppSelector(({ auth }) => auth.treatment);
  const { name = '', treatmentID, patientID } = patient ?? {};
  const photos = useLoad(loadPhotos, treatmentID === undefined ? null : [treatmentID]);
  // The patient may have sent others, and the photos' addresses hold for a while only.
  useReloadOnReturn(photos.reload);
  const star = useStar(patientID, patient?.starred);

  const images = photos.body;
  const openPhoto = useCallback(
    (_: MediaItem, selectedImageIndex: number) =>
      images && navigation.navigate('PictureViewer', { images, selectedImageIndex }),
    [images, navigation],
  );

  return (
    <Page
      scrolls={false}
      header={
        <NavigationHeaderChat
          text={name}
          leftIcon
          onPress={pressBack}
          roles={[ROLES.DOCTOR]}
          showStar
          starred={star.isOn}
          isStarWaiting={star.isWaiting}
          onPressStar={star.press}
        />
      }
      footer={
        <CustomBigButton
          text={translations.treatment_plan}
          backgroundColor={ACCENT}
          textColor={Colors.WHITE}
          activeOpacity={0.8}
          onPress={() => navigation.navigate('TreatmentDetails')}
        />
      }
    >
      {images ? (
        <MediaListForDoctor media={images} onPressImage={openPhoto} />
      ) : (
        <NotLoaded load={photos} />
      )}
    </Page>
  );
};
