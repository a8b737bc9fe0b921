import { PENDING } from '@/core/constants/statuses';
import { sameId } from '@/core/records/Id';
import type { Id } from '@/core/records/Id';
import { isBody } from '@/core/requests/answers';
import { lookFirst } from '@/core/requests/lookFirst';
import { sendingInOrder } from '@/core/requests/sendingInOrder';
import { treatmentShows } from '@/core/treatment/keeper';
import { isInTreatment } from '@/core/treatment/stage';

import { setOnboardingStatus, setTreatmentStartDate } from './startRequests';

const sendInOrder = sendingInOrder('start');

/** Asks the server: another device may have made the start while a page of it stayed in view here. */
export const hasStartedMeanwhile = (treatmentId: Id) =>
  lookFirst(() =>
    treatmentShows((treatment) => sameId(treatment.id, treatmentId) && isInTreatment(treatment)),
  );

/** Every switch is counted from this moment: one that was chosen earlier must not arrive after it. */
export const sendStart = (treatmentId: Id, start: string) =>
  sendInOrder({
    name: `start ${treatmentId}`,
    what: start,
    // Where it may not, the page gives way by itself.
    mayGo: async () => !(await hasStartedMeanwhile(treatmentId)),
    isMade: (chosen) =>
      treatmentShows((treatment) =>
        [treatment, treatment.upcoming_treatment].some(
          (each) =>
            sameId(each?.id, treatmentId) &&
            Date.parse(each?.start_date ?? '') === Date.parse(chosen) &&
            // The second request saves it.
            (each?.app_on_boarding_status ?? PENDING) !== PENDING,
        ),
      ),
    send: async () => {
      const query = `treatment_id=${encodeURIComponent(treatmentId)}`;
      const accepted = await setTreatmentStartDate(start, query);
      return isBody(accepted) ? setOnboardingStatus(treatmentId, start) : accepted;
    },
    isHarmlessTwice: true,
  });
