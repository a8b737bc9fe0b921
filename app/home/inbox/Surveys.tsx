import { translations } from '@/localization/translations';

import { Inbox } from './Inbox';

export const Surveys = () => (
  <Inbox title={translations.my_surveys} filter={{ type: 'SURVEY' }} source="Surveys" />
);
