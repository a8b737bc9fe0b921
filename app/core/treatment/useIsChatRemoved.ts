import { useAppSelector } from '@/core/store/hooks';

import { getIsChatRemoved } from './rights';

export const useIsChatRemoved = () =>
  useAppSelector(({ auth }) => getIsChatRemoved(auth.allTreatment, auth.user));
