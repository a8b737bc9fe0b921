import { useCallback, useState } from 'react';

import { Page } from '@/components/layout/Page';
import { NotLoaded } from '@/components/loading/NotLoaded';
import { Colors } from '@/core/constants/Colors';
import { ROLES } from '@/core/constants/kinds';
import { pressBack } from '@/core/navigation/back';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import type { Id } from '@/core/records/Id';
import type { MediaItem } from '@/core/records/Patient';
import { textOr } from '@/core/records/readRecord';
import { isBody, isRefused } from '@/core/requests/answers';
import { getMedias } from '@/core/requests/CoreApi';
import { useLoad } from '@/core/requests/useLoad';
import { useSend } from '@/core/requests/useSend';
import { useAppSelector } from '@/core/store/hooks';
import { formatDate } from '@/localization/dates';
import { translations } from '@/localization/translations';

import { CustomBigButton } from '../components/CustomBigButton';
import { NavigationHeaderChat } from '../components/NavigationHeaderChat';
import { refreshListFromChat } from '../list/openLists';
import { ACCENT } from '../staffLook';
import { starPatient } from '../staffRequests';
import { MediaListForDoctor } from './MediaListForDoctor';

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
  const [starred, setStarred] = useState(patient?.starred ?? false);
  const { send } = useSend();

  const followList = async () => {
    const row = (await refreshListFromChat()).find((each) => each.patientID === patientID);
    if (row) setStarred(row.starred);
  };

  // A request whose reply was lost may have turned the flag all the same: the list tells.
  const toggleStar = async (patientId: string) => {
    const answer = await starPatient(patientId);
    if (!isRefused(answer)) void followList();
    return answer;
  };

  const onPressStar = () => {
    if (patientID)
      void send(() => toggleStar(patientID), { onSuccess: () => setStarred(!starred) });
  };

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
          starred={starred}
          onPressStar={onPressStar}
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
