import { getIsChatRemoved } from '@/core/skyTrail/getIsChatRemoved';
import { useAppSelector } from '@/core/store/hooks';

export const useIsChatRemoved = () =>
  useAppSelector(({ auth }) => getIsChatRemoved(auth.allTreatment, auth.user));
