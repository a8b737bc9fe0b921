import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { navigateTo } from '@/core/navigation/navigationService';
import { isBody } from '@/core/requests/answers';
import { useAskAgain } from '@/core/requests/failedLoads';
import { fetchLeadDetails } from '@/core/requests/leadRequests';
import { useAppSelector } from '@/core/store/hooks';
import type { AlignerAcquisitionState } from '@/core/store/slices/alignerAcquisition';
import { store } from '@/core/store/store';
import type { Dayjs } from '@/localization/dayjs';

import { useLeadOnFrom, useLeadOnReturn } from '../router/useLeadOnReturn';

export type LeadWithVisit = AlignerAcquisitionState & { readonly appointmentDate: Dayjs };

const hasVisit = (lead: AlignerAcquisitionState): lead is LeadWithVisit =>
  Boolean(lead.appointmentDate);

const heldLead = () => store.getState().alignerAcquisition;

/**
 * The lead with its first visit. A failed change empties it in the store until it is loaded again;
 * for that while, what was there stays on the screen.
 */
export const useVisit = (isBeingChanged = false) => {
  const navigation = useNavigation();
  const lead = useAppSelector(({ alignerAcquisition }) => alignerAcquisition);
  const [visit, setVisit] = useState<LeadWithVisit>();
  const current = hasVisit(lead) ? lead : lead.isLoading || isBeingChanged ? visit : undefined;
  if (current !== visit) setVisit(current);
  useLeadOnReturn(isBeingChanged);

  useEffect(() => {
    if (!heldLead().status) void fetchLeadDetails();
  }, []);

  const status = lead.isLoading ? 'loading' : current ? 'loaded' : 'failed';
  // The clinic has called it off.
  useLeadOnFrom(status === 'loading' ? undefined : status === 'failed');

  const askAgain = useAskAgain(status === 'failed', fetchLeadDetails);
  /** Who asks is led on wherever the router thinks fit. */
  const reload = async () => {
    const answer = await askAgain();
    if (isBody(answer) && !hasVisit(heldLead()) && navigation.isFocused())
      navigateTo('AlignerAcquisition');
    return undefined;
  };
  return { visit: current, load: { status, reload } } as const;
};
