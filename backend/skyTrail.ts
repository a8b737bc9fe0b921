import { perPerson } from './service';

/** Whether the web application takes the place of the treatment screens, and of the wear timer. */
const statuses = perPerson(({ id }) => ({ enabled: id === 'yuting', wearTime: false }));

export const skyTrailOf = statuses.of;
export const setSkyTrail = statuses.set;
