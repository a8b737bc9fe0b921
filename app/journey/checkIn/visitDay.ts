import type { AlignerDetails } from '@/core/records/alignerDetails';
import type { Dayjs } from '@/localization/dayjs';

export const checkInOpens = (visit: Dayjs) => visit.subtract(15, 'minute');

/** From then on, somebody who has not checked in is asked whether they came. */
export const eveningOf = (visit: Dayjs) => visit.startOf('day').hour(20);

type VisitView = 'checkIn' | 'didYouShowUp' | 'reschedule';

type Visit = Pick<AlignerDetails, 'appointmentStatus' | 'checkedIn'> & { appointmentDate: Dayjs };

export const visitViewOf = (
  { appointmentDate, appointmentStatus, checkedIn }: Visit,
  now: Dayjs,
): VisitView => {
  if (appointmentStatus === 'No Show') return 'reschedule';
  const isUnanswered = appointmentStatus === 'Booked' && !checkedIn;
  return isUnanswered && !now.isBefore(eveningOf(appointmentDate)) ? 'didYouShowUp' : 'checkIn';
};
