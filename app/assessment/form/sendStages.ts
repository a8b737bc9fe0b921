import { identifyUser, logEvent } from '@/core/analytics/analytics';
import { events } from '@/core/analytics/events';
import { isBody } from '@/core/requests/answers';
import { addToStoredDetails, readStoredDetails } from '@/core/storage/assessmentDetails';
import { Storage } from '@/core/storage/Storage';
import { CLEAR_OBT_PHOTOS, SAVE_OBT_USER } from '@/core/store/ActionTypes';
import { store } from '@/core/store/store';
import { formattedEmail } from '@/core/validation/email';

import { registerOBTAssessment, updateOBTAssessment } from '../requests/assessmentRequests';
import { keepStage } from '../reachedStage';
import { getPossibleCountryCode } from './ageOptions';
import { contactRecordOf, getOBTData, getUserSmileData, hasEmailChanged } from './formRules';
import type { Answers, Contact } from './formRules';

/** Creates the lead. A guest's progress is kept on the device, everybody else's in the lead alone. */
export const sendContactDetails = async (
  contact: Contact,
  obtId: string | undefined,
  forgetAnswers: () => void,
) => {
  const stored = await readStoredDetails();
  const { auth, alignerAcquisition: lead, analytics } = store.getState();
  const details = getOBTData(contact);
  const { name, email } = details;
  const countryCode = getPossibleCountryCode(auth.countryDetails.countryCode);

  void identifyUser(undefined, { name, email: contact.email, countryId: contact.countryCode });
  store.dispatch({ type: SAVE_OBT_USER, payload: { email, countryCode } });
  const isSomebodyElse = hasEmailChanged(email, [stored.email, lead.email, auth.obt_user.email]);
  if (isSomebodyElse) {
    forgetAnswers();
    store.dispatch({ type: CLEAR_OBT_PHOTOS });
  }

  const record = contactRecordOf(contact, analytics.attributes);
  const answer = await registerOBTAssessment(record, countryCode);
  if (!isBody(answer)) return answer;
  // Meanwhile a photo may have arrived whose camera was left, or another address been entered.
  const kept = await readStoredDetails();
  const isOthers = isSomebodyElse || hasEmailChanged(email, [kept.email]);
  if (!auth.token) await Storage.storeOBTDetails({ ...(!isOthers && kept), ...details });
  await keepStage('Zazir questions page');
  logEvent(events.obt_lead_form_submitted.id, {
    OBT_form_id: obtId,
    name,
    phone_number: Number(record.phone),
    email,
    occupation: details.occupation,
    prefecture: details.city_of_residence,
    ...analytics.attributes,
  });
  return answer;
};

export const sendAnswers = async (form: Contact & Answers, obtId: string | undefined) => {
  const { auth, analytics } = store.getState();
  const { ageCategory, teethType, concerns, suggestion, preferredTiming } = form;
  const email = formattedEmail(form.email);
  const countryCode = getPossibleCountryCode(auth.countryDetails.countryCode);

  const answer = await updateOBTAssessment(getUserSmileData(form, email), email, countryCode);
  if (!isBody(answer)) return answer;
  if (!auth.token)
    await addToStoredDetails({ ageCategory, teethType, concerns, suggestion, preferredTiming });
  await keepStage('Photo Upload 1');
  logEvent(events.obt_smile_questions_submitted.id, {
    OBT_form_id: obtId,
    Q1_age: ageCategory,
    Q2_teeth_type: teethType.join(','),
    Q3_concerns: concerns.join(','),
    Q4_what_to_improve: suggestion,
    preferred_call_timings: preferredTiming,
    ...analytics.attributes,
  });
  return answer;
};
