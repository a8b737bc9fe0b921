import { loadSignedInPerson } from '@/accounts/authentication/afterSignIn/finishSignIn';
import { ROLES } from '@/core/constants/kinds';
import { getUnreadNotificationCount } from '@/core/notifications/inboxRequests';
import { fetchAllIds } from '@/core/treatment/mediaRequests';
import {
  inTab,
  land,
  navigateToAlignerAcquisitionScreen,
  navigateToEDScreen,
} from '@/shell/shared/navigationFunctions';

export const landOnProfileMenu = () => land(inTab('Profile', { name: 'MyProfile' }));

const leadPatient = (source?: string) => {
  void fetchAllIds();
  const params = { type: 'start_treatment', openedBy: 'signUp', source } as const;
  land(inTab('NewHome', { name: 'NewHome' }, { name: 'AlignerStatusScreen', params }));
};

/** From an accepted code to where the person stands in their journey. */
export const finishSignUp = async ({ isNew, source }: { isNew: boolean; source?: string }) => {
  const user = await loadSignedInPerson(isNew);
  if (!user) return landOnProfileMenu();

  const { roles = [] } = user;
  if (roles.includes(ROLES.PATIENT)) return leadPatient(source);
  if (roles.includes(ROLES.DOCTOR) || roles.includes(ROLES.EMPLOYEE)) {
    void getUnreadNotificationCount();
    return land(navigateToEDScreen());
  }
  land(navigateToAlignerAcquisitionScreen());
};
