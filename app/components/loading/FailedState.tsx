import { StyleSheet } from 'react-native';

import { global_images } from '@/core/constants/global_images';
import { translations } from '@/localization/translations';

import { AlertBox } from '../text/AlertBox';
import { EmptyState } from './EmptyState';

/** Fills a page or a list that could not be loaded. For a part of a page there is `LoadFailure`. */
export const FailedState = ({ onTryAgain }: { onTryAgain: () => unknown }) => (
  <AlertBox words={translations.something_went_wrong_title} style={styles.frame}>
    <EmptyState
      picture={global_images.no_internet}
      title={translations.something_went_wrong_title}
      description={translations.something_went_wrong_description}
      action={{ text: translations.try_again, onPress: () => void onTryAgain() }}
    />
  </AlertBox>
);

const styles = StyleSheet.create({ frame: { flexGrow: 1 } });
