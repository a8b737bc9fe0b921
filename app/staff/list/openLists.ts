import type { PatientFilter, PatientRow } from '@/core/records/Patient';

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

/** After a star was turned. */
export const refreshListFromChat = (id: PatientRow['patientID'], isOn: boolean) =>
  void open?.showStar(id, isOn);
