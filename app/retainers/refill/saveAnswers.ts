import { logEvent } from '@/core/analytics/analytics';
import { events } from '@/core/analytics/events';
import { isRecord } from '@/core/records/readRecord';
import type { User } from '@/core/records/User';
import { submitOnboardingQuestionnaire } from '@/core/shop/shopRequests';
import { Storage } from '@/core/storage/Storage';
import { englishText } from '@/localization/translations';

import { getFormattedData, ONBOARDING_QUESTIONNAIRE_DATA } from './questions';
import type { OptionQuestionNumber, Selection } from './questions';

/** Into the profile; a guest's wait on the device until there is an account to send them to. */
export const saveAnswers = async (
  number: OptionQuestionNumber,
  selection: Selection,
  { email, firstName }: User,
) => {
  const { questionTag, eventQuesTag, eventName } = ONBOARDING_QUESTIONNAIRE_DATA[number];
  const answers = { [questionTag]: getFormattedData(number, selection) };
  logEvent(events[eventName].id, {
    [eventQuesTag]: selection.options.map(englishText),
    ...(selection.text !== '' && { others: selection.text }),
  });
  if (email) return submitOnboardingQuestionnaire({ ...answers, firstName });

  const earlier = await Storage._retrieveDataItem('rp_onboarding_data');
  const all = { ...(isRecord(earlier) && earlier), ...answers };
  await Storage._storeDataItem('rp_onboarding_data', JSON.stringify(all));
  return all;
};
