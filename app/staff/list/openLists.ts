import type { PatientFilter } from '@/core/records/Patient';

import type { PatientLists } from './patientLists';

// A route's params hold no functions: the screens above the list reach it through here.
let open: PatientLists | undefined;

/** Gives the function that ends it. */
export const offerLists = (lists: PatientLists) => {
  open = lists;
  return () => {
    if (open === lists) open = undefined;
  };
};

export const applyFilters = (filter: PatientFilter) => void open?.applyFilters(filter);

/** Gives the rows of all patients as they are now; none where they could not be loaded. */
export const refreshListFromChat = async () => {
  await open?.reload();
  const all = open?.getState().pages[0];
  return all?.first === 'done' ? all.rows : [];
};
