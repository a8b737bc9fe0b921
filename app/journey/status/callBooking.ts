import { marketsWhere } from '@/core/constants/countries';
import type { StatusPageParams } from '@/core/navigation/params/journey';

export const lumcalSourceByType = {
  contact_us: 'AppAcceptedLumCal',
  pending_sales: 'AppPendingLumCalPendingSales',
  others: 'AppPendingLumCalOthers',
} as const;

export const lumcalEventByType = {
  contact_us: 'zuz_council_accepted_lumcal_clicked',
  pending_sales: 'zuz_council_deferred_pending_sales_lumcal_clicked',
  others: 'zuz_council_deferred_others_lumcal_clicked',
} as const;

/** Here an accepted prospect names times for the visit while booking the call. */
const consultSlotCountries = marketsWhere(({ asksForVisitTimes }) => asksForVisitTimes);

/** How a status page asks for a call. Without `page` it is the usual one. */
export const callBookingOf = ({ type, subType }: StatusPageParams, countryCode: string) => {
  const isAccepted = type === 'contact_us';
  const reason = subType ?? (isAccepted ? 'contact_us' : 'others');
  const asksForSlots = isAccepted && consultSlotCountries.includes(countryCode);
  return {
    source: lumcalSourceByType[reason],
    event: lumcalEventByType[reason],
    page: asksForSlots ? 'collect-consult-slots' : undefined,
  };
};
