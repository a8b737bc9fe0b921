import { BlogIconNew } from '@/components/icons/BlogIconNew';
import { BlogIconSelected } from '@/components/icons/BlogIconSelected';
import { CameraIcon } from '@/components/icons/CameraIcon';
import { HomeIconNew } from '@/components/icons/HomeIconNew';
import { HomeIconSelected } from '@/components/icons/HomeIconSelected';
import { NewPhotos } from '@/components/icons/NewPhotos';
import { ProfileIconNew } from '@/components/icons/ProfileIconNew';
import { ProfileIconSelected } from '@/components/icons/ProfileIconSelected';
import { ShopIconNew } from '@/components/icons/ShopIconNew';
import { ShopIconSelected } from '@/components/icons/ShopIconSelected';
import { checkShopifyRedirection } from '@/core/skyTrail/shopRedirect';
import { useAppSelector } from '@/core/store/hooks';
import { translations } from '@/localization/translations';
import { useLanguage } from '@/localization/useLanguage';

import { BottomTabBar } from './BottomTabBar';
import { createScreenTabs } from './navigators/createScreenTabs';
import type { TabBarProps } from './navigators/createScreenTabs';
import { CameraStack, HomeStack, ProfileStack, ReadScreen, ShopStack } from './tabStacks';

const Tab = createScreenTabs();

/** The tabs that the person's country, treatment and features give them. */
export const BottomNavigator = () => {
  useLanguage();
  const { visible, theme } = useAppSelector(({ app }) => app.bottomTab);
  const hasTreatment = useAppSelector(({ auth }) => Boolean(auth.user && auth.treatment));
  const skyTrail = useAppSelector(({ featureFlag }) => featureFlag.skyTrail);

  return (
    <Tab.Navigator
      initialRouteName="NewHome"
      backBehavior="initialRoute"
      tabBar={(tabs: TabBarProps) => <BottomTabBar {...tabs} visible={visible} theme={theme} />}
    >
      <Tab.Screen
        name="NewHome"
        component={HomeStack}
        options={{
          tabBarLabel: translations.home,
          tabBarIcon: HomeIconNew,
          tabBarIconSelected: HomeIconSelected,
        }}
      />
      {checkShopifyRedirection() && (
        <Tab.Screen
          name="Shop"
          component={ShopStack}
          options={{
            tabBarLabel: translations.shop_button,
            tabBarIcon: ShopIconNew,
            tabBarIconSelected: ShopIconSelected,
          }}
        />
      )}
      {!skyTrail && (
        <Tab.Screen
          name="Read"
          component={ReadScreen}
          options={{
            tabBarLabel: translations.blog,
            tabBarIcon: BlogIconNew,
            tabBarIconSelected: BlogIconSelected,
          }}
        />
      )}
      {hasTreatment && skyTrail && (
        <Tab.Screen
          name="Camera"
          component={CameraStack}
          options={{
            tabBarLabel: translations.photo,
            tabBarIcon: CameraIcon,
            tabBarIconSelected: NewPhotos,
          }}
        />
      )}
      <Tab.Screen
        name="Profile"
        component={ProfileStack}
        options={{
          tabBarLabel: translations.profile,
          tabBarIcon: ProfileIconNew,
          tabBarIconSelected: ProfileIconSelected,
        }}
      />
    </Tab.Navigator>
  );
};
