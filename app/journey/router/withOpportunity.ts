import { showFailure } from '@/core/messages/showFailure';
import type { Answer } from '@/core/requests/apiCall';
import { fetchLeadDetails } from '@/core/requests/leadRequests';
import { store } from '@/core/store/store';

const heldId = () => store.getState().alignerAcquisition.oppCrmId;

/** A failed request empties the lead in the store: it is loaded again, and without it nothing is sent. */
export const withOpportunity = async <Body>(
  change: (oppCrmId: string) => Promise<Answer<Body>>,
): Promise<Answer<Body>> => {
  if (!heldId()) await fetchLeadDetails();
  const oppCrmId = heldId();
  if (oppCrmId) return change(oppCrmId);
  showFailure();
  return { error: true };
};
