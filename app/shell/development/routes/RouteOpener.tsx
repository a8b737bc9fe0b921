import { useEffect, useState } from 'react';
import { DevSettings, Linking, Platform, StyleSheet, View } from 'react-native';

import { PhoneColumn } from '../../PhoneColumn';
import { faultOf, openByName, wishIn } from './openByName';
import type { Wish } from './openByName';
import { RouteList } from './RouteList';

let hasFollowedLaunch = false;

/** A phone gets its addresses as links, and has the list in its developer menu. */
const followPhone = (follow: (address?: string | null) => void) => {
  DevSettings.addMenuItem('Open a route', () => follow('/development/routes'));
  // Android can draw the whole app anew, which is no other launch.
  if (!hasFollowedLaunch) void Linking.getInitialURL().then(follow);
  hasFollowedLaunch = true;
  return Linking.addEventListener('url', ({ url }) => follow(url));
};

/** Opens the route that an address names. Where it names none that opens, the list covers the app. */
const RouteOpener = ({ pageAddress }: { pageAddress: string }) => {
  const [listed, setListed] = useState<Wish>();

  useEffect(() => {
    const follow = (address?: string | null) => {
      const wish = wishIn(address);
      if (!wish) return;
      const opens = !faultOf(wish);
      setListed(opens ? undefined : wish);
      if (opens) void openByName(wish);
    };
    if (Platform.OS === 'web') return follow(pageAddress);
    const links = followPhone(follow);
    return () => links.remove();
  }, [pageAddress]);

  if (!listed) return null;
  const close = () => setListed(undefined);
  return (
    <View style={StyleSheet.absoluteFill}>
      <PhoneColumn>
        <RouteList
          key={listed.name + listed.params}
          asked={listed}
          onChoose={(wish) => void openByName(wish).then(close)}
          onClose={close}
        />
      </PhoneColumn>
    </View>
  );
};

export default RouteOpener;
