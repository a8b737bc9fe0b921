import { useEffect } from 'react';

import type { Treatment } from '@/core/records/Treatment';
import type { User } from '@/core/records/User';
import { useAppSelector } from '@/core/store/hooks';
import { streamsOf } from '@/core/treatment/rules/aligners';

import { AppsFlyerDeepLinks } from './AppsFlyerDeepLinks';
import { identifyUser } from './analytics';
import { getTreatmentTypeForTracking } from './getTreatmentTypeForTracking';

type Watched = { user: User; treatment: Treatment };

/** The fields whose change makes somebody another person to the analytics. */
const watchedFields = (user: User, treatment: Treatment | null): Watched => {
  const specification = treatment?.photo_upload_specifications?.[0];
  return {
    user: {
      isdCode: user.isdCode,
      phoneNumber: user.phoneNumber,
      countryId: user.countryId,
      email: user.email,
      firstName: user.firstName,
      lastName: user.lastName,
      roles: user.roles,
      status: user.status,
      isVidivUser: user.isVidivUser,
    },
    treatment: {
      opportunity_type: treatment?.opportunity_type,
      refinement_type: treatment?.refinement_type,
      photo_upload_specifications: [
        {
          number_of_photos_required: specification?.number_of_photos_required,
          instruction_type: specification?.instruction_type,
        },
      ],
    },
  };
};

/** The profile comes anew at every start and is another record then, mostly with the same content. */
const isSame = (one: Watched, other: Watched) => JSON.stringify(one) === JSON.stringify(other);

const traitsOf = ({ user, treatment }: Watched) => ({
  countryId: user.countryId,
  email: user.email,
  firstName: user.firstName,
  lastName: user.lastName,
  role: user.roles,
  status: user.status,
  treatment_type: getTreatmentTypeForTracking(treatment),
  warranty_activated: user.isVidivUser,
  lumsmart_user: streamsOf(treatment).isLumSmartStream2 ? 'Yes' : 'No',
  phone: user.phoneNumber && `${user.isdCode ?? ''}${user.phoneNumber}`,
});

/** Draws nothing: it tells the analytics who uses the app, and follows the links that lead here. */
export const Analytics = () => {
  const watched = useAppSelector(({ auth }) => watchedFields(auth.user, auth.treatment), isSame);

  useEffect(() => {
    void identifyUser();
    // Both listen before the service starts: it delivers what led here at once.
    const removers = [
      AppsFlyerDeepLinks.handleDeferredDeepLinks(),
      AppsFlyerDeepLinks.handleUnifiedDeepLinks(),
    ];
    void AppsFlyerDeepLinks.initAppsFlyer();
    return () => removers.forEach((remove) => remove());
  }, []);

  useEffect(() => {
    void identifyUser(watched.user.email, traitsOf(watched));
  }, [watched]);

  return null;
};
