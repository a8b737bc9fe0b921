import { Image, Text, View } from 'react-native';

import { global_images } from '@/core/constants/global_images';
import { translations } from '@/localization/translations';

import { surveyStyles } from './surveyStyles';

export const AllDone = () => (
  <View style={surveyStyles.done}>
    <Text role="heading" style={surveyStyles.heading}>
      {translations.all_done}
    </Text>
    <Image
      source={global_images.check_circle_green_3x}
      resizeMode="contain"
      style={surveyStyles.tick}
    />
    <Text style={surveyStyles.thanks}>{translations.thank_you_for_taking_survey}</Text>
  </View>
);
