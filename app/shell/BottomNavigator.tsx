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
import { useFeatureFlags } from '@/core/featureFlags/useFeatureFlags';
import { useAppSelector } from '@/core/store/hooks';
import { useForegroundReload } from '@/core/treatment/useForegroundReload';
import { checkShopifyRedirection } from '@/core/website/shopRedirect';
import { translations } from '@/localization/translations';
import { useLanguage } from '@/localization/useLanguage';

import { BottomTabBar } from './BottomTabBar';
import { createScreenTabs } from './navigators/createScreenTabs';
import type { TabBarProps } from './navigators/createScreenTabs';
import { CameraStack, HomeStack, ProfileStack, ReadScreen, ShopStack } from './tabStacks';

const Tab = createScreenTabs();

const tabs = {
  NewHome: { component: HomeStack, label: 'home', icon: HomeIconNew, selected: HomeIconSelected },
  Shop: {
    component: ShopStack,
    label: 'shop_button',
    icon: ShopIconNew,
    selected: ShopIconSelected,
  },
  Read: { component: ReadScreen, label: 'blog', icon: BlogIconNew, selected: BlogIconSelected },
  Camera: { component: CameraStack, label: 'photo', icon: CameraIcon, selected: NewPhotos },
  Profile: {
    component: ProfileStack,
    label: 'profile',
    icon: ProfileIconNew,
    selected: ProfileIconSelected,
  },
} as const;

/** The tabs that the person's country, treatment and features give them. */
export const BottomNavigator = () => {
  useLanguage();
  useFeatureFlags();
  useForegroundReload();
  const { visible, theme } = useAppSelector(({ app }) => app.bottomTab);
  const hasTreatment = useAppSelector(({ auth }) => Boolean(auth.user && auth.treatment));
  const skyTrail = useAppSelector(({ featureFlag }) => featureFlag.skyTrail);

  const isShown: Record<string, boolean> = {
    NewHome: true,
    Shop: checkShopifyRedirection(),
    Read: !skyTrail,
    Camera: hasTreatment && skyTrail,
    Profile: true,
  } satisfies Record<keyof typeof tabs, boolean>;

  return (
    <Tab.Navigator
      initialRouteName="NewHome"
      backBehavior="initialRoute"
      tabBar={(bar: TabBarProps) => <BottomTabBar {...bar} visible={visible} theme={theme} />}
    >
      {Object.entries(tabs)
        .filter(([name]) => isShown[name])
        .map(([name, { component, label, icon, selected }]) => (
          <Tab.Screen
            key={name}
            name={name}
            component={component}
            options={{
              title: translations[label],
              tabBarIcon: ({ focused, size, color }) => {
                const TabIcon = focused ? selected : icon;
                return <TabIcon width={size} height={size} {...(theme === 'dark' && { color })} />;
              },
            }}
          />
        ))}
    </Tab.Navigator>
  );
};
