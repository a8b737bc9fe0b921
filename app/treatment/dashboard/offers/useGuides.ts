import { useEffect, useState } from 'react';

import { Storage } from '@/core/storage/Storage';

import { GUIDES } from './front';
import type { DashboardFront } from './useFront';

type Guides = { isCampaignRunning: boolean; isTreatmentOver: boolean };

/** Asks for each guide that has not been seen on this phone. Nothing else may show before `areChecked`. */
export const useGuides = (
  front: DashboardFront,
  { isCampaignRunning, isTreatmentOver }: Guides,
) => {
  const { dispatch } = front;
  const [isCampaignUnseen, setIsCampaignUnseen] = useState<boolean>();

  useEffect(() => {
    void Promise.all([
      Storage._retrieveDataItem('tm_home_guided'),
      Storage._retrieveDataItem('referral_campaign_guide_shown'),
    ]).then(([guided, campaignGuided]) => {
      dispatch({ type: 'ask', for: { guide: !guided } });
      setIsCampaignUnseen(!campaignGuided);
    });
  }, [dispatch]);

  const campaignGuide = isCampaignRunning && isCampaignUnseen;
  useEffect(() => dispatch({ type: 'ask', for: { campaignGuide } }), [campaignGuide, dispatch]);

  // The wrap-up has none of the things that they point at.
  const { showing, waiting } = front.state;
  const isAnyDue = GUIDES.some((guide) => showing === guide || waiting[guide]);
  const areOutOfPlace = isTreatmentOver && isAnyDue;
  useEffect(() => {
    if (!areOutOfPlace) return;
    dispatch({ type: 'ask', for: { guide: false, campaignGuide: false } });
    dispatch({ type: 'close', surfaces: GUIDES });
  }, [areOutOfPlace, dispatch]);

  return {
    areChecked: isCampaignUnseen !== undefined && !areOutOfPlace,
    replay: () => dispatch({ type: 'ask', for: { guide: true, campaignGuide: isCampaignRunning } }),
  };
};
