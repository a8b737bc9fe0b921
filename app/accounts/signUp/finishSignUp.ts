import { loadSignedInPerson } from '@/accounts/authentication/afterSignIn/finishSignIn';
import { isAtSignIn } from '@/accounts/authentication/afterSignIn/isAtSignIn';
import {
  inTab,
  land,
  navigateToAlignerAcquisitionScreen,
  navigateToEDScreen,
} from '@/core/navigation/landings';
import { getUnreadNotificationCount } from '@/core/notifications/inboxRequests';
import { isPatient, isStaff } from '@/core/records/User';
import { fetchAllIds } from '@/core/treatment/mediaRequests';

export const landOnProfileMenu = () => land(inTab('Profile', { name: 'MyProfile' }));

const startOfTreatment = (source?: string) => {
  const params = { type: 'start_treatment', openedBy: 'signUp', source } as const;
  return inTab('NewHome', { name: 'NewHome' }, { name: 'AlignerStatusScreen', params });
};

type SignUp = { isNew: boolean; source?: string };

/** From an accepted code to where the person stands in their journey, unless they have gone on themselves. */
export const finishSignUp = async ({ isNew, source }: SignUp) => {
  const user = await loadSignedInPerson(isNew);
  if (user && isPatient(user)) void fetchAllIds();
  else if (user && isStaff(user)) void getUnreadNotificationCount();

  if (!isAtSignIn()) return;
  if (!user) landOnProfileMenu();
  else if (isPatient(user)) land(startOfTreatment(source));
  else land(isStaff(user) ? navigateToEDScreen() : navigateToAlignerAcquisitionScreen());
};
