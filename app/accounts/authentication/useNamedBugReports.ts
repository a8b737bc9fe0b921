import { useEffect } from 'react';

import { useAppSelector } from '@/core/store/hooks';
import { bugReports } from '@/platform/outside/bugReports/bugReports';

/** Reports about problems name the person who has them. */
export const useNamedBugReports = () => {
  const { email = '', firstName = '' } = useAppSelector(({ auth }) => auth.user);
  useEffect(() => {
    if (firstName) bugReports.identify(email, firstName);
    else bugReports.logout();
  }, [email, firstName]);
};
