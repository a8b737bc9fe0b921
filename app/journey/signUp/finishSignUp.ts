import { callMyTreatmentAPI } from '@/accounts/authentication/callMyTreatmentAPI';
import { loadSignedInPerson } from '@/accounts/authentication/finishSignIn';
import { ROLES } from '@/core/constants/kinds';
import { getUnreadNotificationCount } from '@/core/notifications/inboxRequests';
import type { User } from '@/core/records/User';
import { fetchAllIds } from '@/core/treatment/mediaRequests';
import {
  inTab,
  land,
  navigateToAlignerAcquisitionScreen,
  navigateToEDScreen,
} from '@/shell/shared/navigationFunctions';

export const landOnProfileMenu = () => land(inTab('Profile', { name: 'MyProfile' }));

const leadPatient = (user: User, source?: string) => {
  void fetchAllIds();
  const primaryButtonHandler = () => {
    void getUnreadNotificationCount();
    // The code's screen is gone by then: there is no code left to clear.
    return callMyTreatmentAPI(user, () => {}, { source });
  };
  const params = { type: 'start_treatment', primaryButtonHandler } as const;
  land(inTab('NewHome', { name: 'NewHome' }, { name: 'AlignerStatusScreen', params }));
};

/** From an accepted code to where the person stands in their journey. */
export const finishSignUp = async ({ isNew, source }: { isNew: boolean; source?: string }) => {
  const user = await loadSignedInPerson(isNew);
  if (!user) return landOnProfileMenu();

  const { roles = [] } = user;
  if (roles.includes(ROLES.PATIENT)) return leadPatient(user, source);
  if (roles.includes(ROLES.DOCTOR) || roles.includes(ROLES.EMPLOYEE)) {
    void getUnreadNotificationCount();
    return land(navigateToEDScreen());
  }
  land(navigateToAlignerAcquisitionScreen());
};
