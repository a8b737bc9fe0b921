import type { Answer } from '@/core/requests/apiCall';
import { fetchLeadDetails } from '@/core/requests/leadRequests';
import { ShowNotification } from '@/core/requests/ShowNotification';
import { store } from '@/core/store/store';
import { translations } from '@/localization/translations';

const heldId = () => store.getState().alignerAcquisition.oppCrmId;

export const tellOfFailure = () =>
  ShowNotification({
    title: translations.something_went_wrong_title,
    description: translations.something_went_wrong_description,
  });

/** A failed request empties the lead in the store: it is loaded again, and without it nothing is sent. */
export const withOpportunity = async <Body>(
  change: (oppCrmId: string) => Promise<Answer<Body>>,
): Promise<Answer<Body>> => {
  if (!heldId()) await fetchLeadDetails();
  const oppCrmId = heldId();
  if (oppCrmId) return change(oppCrmId);
  tellOfFailure();
  return { error: true };
};
