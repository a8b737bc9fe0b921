import { Pressable, StyleSheet, Text } from 'react-native';

import { global_images } from '@/core/constants/global_images';
import { ROLES } from '@/core/constants/kinds';
import { translations } from '@/localization/translations';

import { staffLook } from '../staffLook';
import { HeaderRow } from './HeaderRow';
import { PictureButton } from './PictureButton';

type Props = {
  text: string;
  leftIcon?: boolean;
  onPress: () => void;
  showStar?: boolean;
  starred?: boolean;
  onPressStar: () => void;
  showChat?: boolean;
  showSettings?: boolean;
  /** Anybody but a doctor gets a link to the plan. */
  roles: readonly string[] | undefined;
  onPressPlan?: () => void;
};

export const NavigationHeaderChat = ({
  text,
  leftIcon = false,
  onPress,
  showStar = false,
  starred = false,
  onPressStar,
  showChat = false,
  showSettings = false,
  roles,
  onPressPlan = () => {},
}: Props) => (
  <HeaderRow onBack={leftIcon ? onPress : undefined}>
    {/* It only widens the arrow's touch area. */}
    <Pressable
      accessible={false}
      tabIndex={-1}
      onPress={onPress}
      style={[styles.target, staffLook.fill]}
    >
      {text ? (
        <Text role="heading" numberOfLines={1} style={staffLook.title}>
          {text}
        </Text>
      ) : null}
    </Pressable>
    {showStar && (
      <PictureButton
        source={starred ? global_images.star : global_images.star_unfilled}
        label={translations.flagged_patients}
        isOn={starred}
        onPress={onPressStar}
      />
    )}
    {showChat && <PictureButton source={global_images.chat} label="Chat" onPress={onPressPlan} />}
    {showSettings && (
      <PictureButton source={global_images.settings} label="Settings" onPress={onPressPlan} />
    )}
    {!roles?.includes(ROLES.DOCTOR) && (
      <Pressable role="button" onPress={onPressPlan} style={styles.target}>
        <Text style={staffLook.note}>{translations.treatment_plan_header_right}</Text>
      </Pressable>
    )}
  </HeaderRow>
);

const styles = StyleSheet.create({
  target: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 4 },
});
