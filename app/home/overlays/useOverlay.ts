import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';

import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { Storage } from '@/core/storage/Storage';
import { useAppSelector } from '@/core/store/hooks';
import { useIsWebPageOpen } from '@/core/website/useIsWebPageOpen';

import type { HomeFacts } from '../screen/homeLayout';
import { ONCE_FLAGS, dueOverlay, onceKinds } from './overlayRules';
import type { Overlay } from './overlayRules';

type Visit = { past: readonly Overlay['kind'][]; overlay?: Overlay };

const shownBefore = async () => {
  const flags = await Promise.all(
    onceKinds.map((kind) => Storage._retrieveDataItem(ONCE_FLAGS[kind])),
  );
  return onceKinds.filter((_, index) => flags[index]);
};

/** One overlay at a time. It stays until it is closed or the screen is left, whatever comes meanwhile. */
export const useOverlay = (
  { navigation, route }: ScreenProps<'NewHome'>,
  facts: HomeFacts,
  hasCampaignCard: boolean,
) => {
  const activities = useAppSelector(({ auth }) => auth.user_activities) ?? [];
  const isUnderWebPage = useIsWebPageOpen();
  const [visit, setVisit] = useState<Visit>();

  useFocusEffect(
    useCallback(() => {
      let isHere = true;
      void shownBefore().then((past) => isHere && setVisit({ past }));
      return () => {
        isHere = false;
        setVisit(undefined);
      };
    }, []),
  );

  const { notificationSurveyId: id, notificationType } = route.params ?? {};
  if (visit && !visit.overlay && !isUnderWebPage) {
    const askedSurvey = id ? { id, type: notificationType ?? undefined } : undefined;
    const { past } = visit;
    const overlay = dueOverlay({ ...facts, hasCampaignCard, askedSurvey, activities, past });
    if (overlay) setVisit({ past, overlay });
  }

  const overlay = visit?.overlay;
  const isAskedTaken = overlay?.kind === 'survey' && Boolean(id) && overlay.surveyDetails.id === id;
  useEffect(() => {
    if (isAskedTaken)
      navigation.setParams({
        notificationSurveyId: undefined,
        notificationType: undefined,
        source: undefined,
      });
  }, [isAskedTaken, navigation]);

  const close = () =>
    setVisit((current) =>
      overlay && current?.overlay === overlay ? { past: [...current.past, overlay.kind] } : current,
    );
  return { overlay, close };
};
