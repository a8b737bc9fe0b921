import { Pressable, StyleSheet, Text, View } from 'react-native';

import { HeaderBar } from '@/components/layout/HeaderBar';
import { PictureArrow } from '@/components/layout/PictureArrow';
import { typography } from '@/components/text/typography';
import { global_images } from '@/core/constants/global_images';
import { ROLES } from '@/core/constants/kinds';
import { translations } from '@/localization/translations';

import { staffLook } from '../staffLook';
import { PictureButton } from './PictureButton';

type Props = {
  text: string;
  leftIcon?: boolean;
  onPress: () => void;
  showStar?: boolean;
  starred?: boolean;
  /** What was pressed is on its way. */
  isStarWaiting?: boolean;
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
  isStarWaiting = false,
  onPressStar,
  showChat = false,
  showSettings = false,
  roles,
  onPressPlan = () => {},
}: Props) => (
  <HeaderBar arrow={leftIcon ? <PictureArrow onPress={onPress} /> : null}>
    <View style={styles.line}>
      {/* It only widens the arrow's touch area. */}
      <Pressable
        accessible={false}
        tabIndex={-1}
        onPress={onPress}
        style={[styles.target, styles.title]}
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
          isWaiting={isStarWaiting}
          onPress={onPressStar}
        />
      )}
      {showChat && <PictureButton source={global_images.chat} label="Chat" onPress={onPressPlan} />}
      {showSettings && (
        <PictureButton source={global_images.settings} label="Settings" onPress={onPressPlan} />
      )}
      {!roles?.includes(ROLES.DOCTOR) && (
        <Pressable role="button" onPress={onPressPlan} style={styles.target}>
          <Text style={typography.note}>{translations.treatment_plan_header_right}</Text>
        </Pressable>
      )}
    </View>
  </HeaderBar>
);

const styles = StyleSheet.create({
  // The icons have a margin of their own.
  line: { flex: 1, flexDirection: 'row', alignItems: 'center', marginRight: -10 },
  title: { flex: 1, cursor: 'auto' },
  target: { minHeight: 44, justifyContent: 'center', paddingRight: 10 },
});
