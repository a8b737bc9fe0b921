export const LEAD_STATUS = {
  QUALIFIED: 'Qualified',
  OPPORTUNITY: 'OPPORTUNITY',
  CLOSED_LOST: 'Closed Lost',
} as const;

/** What the dentists made of the assessment. */
export const CASE_STATUS = {
  COUNCIL_REJECTED: 'Council Rejected',
  COUNCIL_ACCEPTED: 'Council Accepted',
  PENDING_SALES: 'Pending_Sales',
  OTHERS: 'Others',
} as const;
