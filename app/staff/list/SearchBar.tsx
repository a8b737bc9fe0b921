import { StyleSheet, View } from 'react-native';

import { TextField } from '@/components/fields/TextField';
import { Colors } from '@/core/constants/Colors';
import { global_images } from '@/core/constants/global_images';
import { ROLES } from '@/core/constants/kinds';
import { navigateToProfileStack } from '@/core/navigation/navigateToProfileStack';
import { resetRoot } from '@/core/navigation/navigationService';
import { getUnreadNotificationCount } from '@/core/notifications/inboxRequests';
import { useLoad } from '@/core/requests/useLoad';
import { useReloadOnReturn } from '@/core/requests/useReloadOnReturn';
import { useAppSelector } from '@/core/store/hooks';
import { translations } from '@/localization/translations';

import { PictureButton } from '../components/PictureButton';
import { isFiltering } from '../filter/filterForm';
import { ACCENT } from '../staffLook';
import { CountBadge } from './CountBadge';
import type { PatientLists } from './patientLists';
import { useListsState } from './usePatientLists';

const openInbox = () => {
  resetRoot([{ name: 'NewHome' }]);
  navigateToProfileStack('Notifications', { comefrom: 'patients' });
};

const Bell = () => {
  const roles = useAppSelector(({ auth }) => auth.user.roles);
  const unread = useLoad(getUnreadNotificationCount, roles?.includes(ROLES.EMPLOYEE) ? [] : null);
  // At a desk the list stays open for days.
  useReloadOnReturn(unread.reload);
  const count = unread.body?.count ?? 0;
  if (roles?.includes(ROLES.DOCTOR)) return null;
  return (
    <PictureButton
      source={global_images.notification}
      label={count > 0 ? `${translations.notifications}, ${count}` : translations.notifications}
      onPress={openInbox}
    >
      {count > 0 && <CountBadge count={count} color="#FF2246" style={styles.badge} />}
    </PictureButton>
  );
};

type Props = { lists: PatientLists; page: number; onPressFilter: () => void };

export const SearchBar = ({ lists, page, onPressFilter }: Props) => {
  const keyword = useListsState(lists, ({ keywords }) => keywords[page]);
  const isNarrowed = useListsState(lists, ({ filter }) => isFiltering(filter));

  return (
    <View style={styles.bar}>
      <TextField
        value={keyword}
        placeholder={translations.search}
        placeholderTextColor={Colors.COMET}
        returnKeyType="search"
        onChangeValue={(text) => lists.setKeyword(page, text)}
        onSubmitEditing={() => void lists.search(page)}
        boxStyle={styles.field}
        focusedStyle={styles.focused}
        after={
          keyword ? (
            <PictureButton
              source={global_images.cancel}
              label={translations.clear_search}
              onPress={() => void lists.search(page, '')}
            />
          ) : null
        }
      />
      <PictureButton
        source={global_images.filter}
        label={translations.filter}
        onPress={onPressFilter}
      >
        {isNarrowed && <View style={styles.dot} />}
      </PictureButton>
      <Bell />
    </View>
  );
};

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: 20,
    paddingRight: 10,
    paddingBottom: 8,
  },
  field: {
    flex: 1,
    minHeight: 45,
    gap: 0,
    marginRight: 6,
    paddingHorizontal: 0,
    paddingLeft: 14,
    borderWidth: 0,
    borderRadius: 12,
    backgroundColor: Colors.WHITE_SMOKE_1,
  },
  focused: { boxShadow: `inset 0 0 0 1px ${ACCENT}` },
  badge: { position: 'absolute', top: 1, right: 1 },
  dot: {
    position: 'absolute',
    top: 5,
    right: 5,
    width: 9,
    height: 9,
    borderRadius: 5,
    backgroundColor: ACCENT,
  },
});
