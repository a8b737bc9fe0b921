import { Text } from 'react-native';

import { ActionButton } from '@/components/buttons/ActionButton';
import { translations } from '@/localization/translations';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

import { LinkLine } from '../LinkLine';

type Props = { text: string; onPress: () => void; disabled: boolean; onJoin: () => void };

/** How both sign-in forms end: the button, and the way to an account for those who have none. */
export const SendCodeButton = ({ text, onPress, disabled, onJoin }: Props) => (
  <>
    <ActionButton text={text} onPress={onPress} disabled={disabled} style={styles.button} />
    <LinkLine text={translations.join_us} onPress={onJoin}>
      <Text>{translations.not_a_member} </Text>
    </LinkLine>
  </>
);

const styles = ScaledSheet.create({ button: { marginTop: 24, marginBottom: 12 } });
