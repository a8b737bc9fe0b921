import { Colors } from '@/core/constants/Colors';

import { getColor } from './surveyRules';

/** The colours of a chosen rating. */
export const ratingColors = (rating: string, isNewLook: boolean) =>
  isNewLook
    ? { fill: getColor(rating, 'background'), label: getColor(rating, 'text') }
    : { fill: Colors.LIGHT_BLUE, label: Colors.WHITE };
