import { useCallback, useEffect, useMemo, useState } from 'react';

import { phoneCodeOf } from '@/accounts/authentication/accountForm';
import type { Country } from '@/components/fields/countryPicker/Country';
import { useLoad } from '@/core/requests/useLoad';
import { readStoredDetails } from '@/core/storage/assessmentDetails';
import { useAppSelector } from '@/core/store/hooks';
import { inputValidator } from '@/core/validation/inputValidator';
import { translations } from '@/localization/translations';
import { showSystemAlert } from '@/platform/modals/systemAlert';

import { RESTRICTED_AGE_GROUP } from './ageOptions';
import { findContactProblem, hasJapaneseZero, prefillOf } from './formRules';
import type { Answers, Contact, ContactErrors } from './formRules';

type Entered = Partial<Contact & Answers>;

/** Both stages' fields. What the person enters lies over what is known, however late that comes. */
export const useAssessmentForm = () => {
  const lead = useAppSelector(({ alignerAcquisition }) => alignerAcquisition);
  const user = useAppSelector(({ auth }) => auth.user);
  const connection = useAppSelector(({ auth }) => auth.countryDetails);
  const stored = useLoad(readStoredDetails, []).body;
  const known = useMemo(
    () => prefillOf({ stored: stored ?? {}, lead, user, connection }),
    [stored, lead, user, connection],
  );
  const [entered, setEntered] = useState<Entered>({});
  const [errors, setErrors] = useState<ContactErrors>({});
  const form = { ...known, ...entered };

  const change = useCallback((fields: Entered, newErrors?: ContactErrors) => {
    setEntered((current) => ({ ...current, ...fields }));
    if (newErrors) setErrors((current) => ({ ...current, ...newErrors }));
  }, []);

  const { ageCategory } = form;
  useEffect(() => {
    if (!RESTRICTED_AGE_GROUP.includes(ageCategory)) return;
    const youngest = ageCategory.split(' ').at(-1);
    showSystemAlert({
      title: '',
      message: `${translations.oops_We_are_unable_to_treat_people_under}${youngest}`,
      buttons: [{ text: translations.ok, onPress: () => change({ ageCategory: '' }) }],
    });
  }, [ageCategory, change]);

  const changeNumber = (phone: string) =>
    change(
      { phone },
      hasJapaneseZero(form.countryCode, phone)
        ? { mobileErrorJP: 'japan_invalid_number_error' }
        : { mobileErrorJP: undefined, mobileError: undefined },
    );

  const chooseCountry = (country: Country) =>
    change(
      { countryCode: country.cca2, phoneCode: phoneCodeOf(country) },
      {
        phoneCodeError: undefined,
        ...(inputValidator('MOBILE_NUMBER', form.phone, country.cca2) && {
          mobileError: undefined,
        }),
        ...(!hasJapaneseZero(country.cca2, form.phone) && { mobileErrorJP: undefined }),
      },
    );

  /** Marks the first thing that is wrong, and gives it. */
  const checkContact = () => {
    const problem = findContactProblem(form);
    setErrors({ ...problem });
    return problem;
  };

  return {
    form,
    errors,
    change,
    changeNumber,
    chooseCountry,
    checkContact,
    forgetAnswers: () => change({ ageCategory: '', teethType: [], concerns: [], suggestion: '' }),
  };
};

export type AssessmentForm = ReturnType<typeof useAssessmentForm>;
