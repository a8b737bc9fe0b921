import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import { ActionButton } from '@/components/buttons/ActionButton';
import { Page } from '@/components/layout/Page';
import { translations } from '@/localization/translations';
import type { TextKey } from '@/localization/translations';
import { bugReports } from '@/platform/outside/bugReports/bugReports';

import { PhotoStrip } from './PhotoStrip';

type Props = {
  data: readonly { savedImage?: string; caption: TextKey }[];
  handleSubmit: () => void;
  handleRetake: () => void;
  isLoading: boolean;
  canRetake: boolean;
};

/** The last look at the switch photos before they are sent. */
export const PhotoSummary = ({ data, handleSubmit, handleRetake, isLoading, canRetake }: Props) => {
  useFocusEffect(
    useCallback(() => {
      if (!isLoading) bugReports.setScreen('Photo Summary');
    }, [isLoading]),
  );
  return (
    <Page
      title={translations.your_photo_summary}
      footer={
        <>
          <ActionButton
            text={translations.submit_photo_now}
            isLoading={isLoading}
            onPress={handleSubmit}
          />
          <ActionButton
            kind="plain"
            text={translations.retake_photos}
            disabled={!canRetake}
            onPress={handleRetake}
          />
        </>
      }
    >
      <PhotoStrip
        photos={data.map(({ savedImage, caption }) => ({
          uri: savedImage,
          caption: translations[caption],
        }))}
      />
    </Page>
  );
};
