import { EN_COUNTRY_MAP } from '@/core/constants/countries';
import { getLanguage } from '@/localization/translations';

/** A clinic's address in the language that the app is read in. */
export const getClinicAddress = (englishAddress: string, localAddress?: string | null): string =>
  (!Object.values(EN_COUNTRY_MAP).includes(getLanguage()) && localAddress) || englishAddress;
