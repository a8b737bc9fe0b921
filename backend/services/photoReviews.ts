import { personById } from '../people';
import { giveVerdict } from '../photoReviews';
import { refuse } from '../service';
import type { Service } from '../service';
import { currentCourse } from '../treatments';
import { command } from './outside/html';

export const service: Service = {
  routes: {
    /** { person, verdict, reasons?: "One; another", days? }: the dentist's word on the photos that wait. */
    'POST /dev/photo-review': command(({ person = '', verdict = '', reasons, days = '5' }) => {
      const patient = personById(person) ?? refuse(404, `Nobody is called ${person}`);
      const lines = reasons?.split(';').map((line) => line.trim());
      giveVerdict(currentCourse(patient).treatment, verdict, Number(days), lines);
    }),
  },
};
