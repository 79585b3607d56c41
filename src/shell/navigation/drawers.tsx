import {type BottomTabBarProps, createBottomTabNavigator} from '@react-navigation/bottom-tabs';
import {createDrawerNavigator, type DrawerContentComponentProps, useDrawerStatus} from '@react-navigation/drawer';
import {type ParamListBase, type RouteProp, useIsFocused} from '@react-navigation/native';
import {
  createNativeStackNavigator,
  type NativeStackHeaderProps,
  type NativeStackNavigationOptions,
} from '@react-navigation/native-stack';
import {memo, type ReactNode, useEffect} from 'react';
import {type LazyScreen, lazyScreen} from '@/components/screen/lazyScreen';
import {isTablet, width} from '@/core/scaling';
import {AppTheme} from '@/core/theme/appTheme';
import {icon} from '@/core/theme/icons';
import {image} from '@/core/theme/images';
import {RestoreFocus} from '@/kit/base/RestoreFocus';
import {KuvProvider} from '@/kit/theme/KuvProvider';
import {hasPhysicalKeyboard} from '@/platform/hasPhysicalKeyboard';
import {InertArea} from '@/platform/InertArea';
import {preloadWhenIdle} from '@/platform/preload';
import {SlideIn} from '@/platform/SlideIn';
import {screens} from '@/screens';
import {LeaveGuard} from '../root/LeaveGuard';
import {setTreeMoves} from '../root/rootNavigator';
import {getOpening, needsLeaveConfirmation} from '../root/stackMoves';
import {DrawerMenu} from './DrawerMenu';
import {Header} from './Header';
import {type DrawerName, drawerTabs, type ScreenRoute, stacks, type TabName} from './routes';
import {TabBar} from './TabBar';
import {treeMoves} from './treeMoves';

setTreeMoves(treeMoves);

// Created once for each route name, as a screen loses its state when its component changes.
const screenComponents: Record<string, LazyScreen<object>> = Object.fromEntries(
  Object.entries(screens).map(([name, load]) => [name, lazyScreen(load)]),
);

// Disables swiping back on most screens with a header, as the header's back button may do more than go back.
const getHeaderOptions = (screen: ScreenRoute) =>
  screen.header === 'none'
    ? {headerShown: false, gestureEnabled: true}
    : {
        gestureEnabled: screen.header === 'policy',
        header: (props: NativeStackHeaderProps) => <Header {...props} screen={screen} />,
      };

function getScreenOptions(screen: ScreenRoute) {
  const {gestureEnabled, ...options} = getHeaderOptions(screen);
  return ({route}: {route: RouteProp<ParamListBase>}): NativeStackNavigationOptions => ({
    ...options,
    // Disables swiping back where going back asks for confirmation or leads to another tab, as a swipe can do neither.
    gestureEnabled: gestureEnabled && !getOpening(route)?.from && !needsLeaveConfirmation(screen.name),
    // Only allows swiping back from the edge. From iOS 26, the default is a swipe from anywhere, which would close the
    // event calendar instead of turning its pages.
    fullScreenGestureEnabled: false,
    orientation: screen.isLandscape && isTablet ? 'landscape_right' : 'portrait_up',
  });
}

const screenLayout = ({children}: {children: ReactNode}) => (
  <>
    {hasPhysicalKeyboard() && <RestoreFocus />}
    <SlideIn>
      <LeaveGuard>{children}</LeaveGuard>
    </SlideIn>
  </>
);

function createTabStack(tab: TabName) {
  const Stack = createNativeStackNavigator();
  return () => (
    <Stack.Navigator screenLayout={screenLayout}>
      {stacks[tab].map((screen) => (
        <Stack.Screen
          key={screen.name}
          name={screen.name}
          component={screenComponents[screen.name]}
          options={getScreenOptions(screen)}
        />
      ))}
    </Stack.Navigator>
  );
}

const tabStacks = {
  HomeTab: createTabStack('HomeTab'),
  NotificationTab: createTabStack('NotificationTab'),
  ProfileTab: createTabStack('ProfileTab'),
};

const Tabs = createBottomTabNavigator();
const Drawer = createDrawerNavigator();
const drawerStyle = {width: width * 0.8};

const options = {headerShown: false, lazy: true};
const tabBar = (props: BottomTabBarProps) => <TabBar {...props} />;

/** Makes a tab inert while it is out of view, as tabs stay mounted in the background. */
const Tab = ({children}: {children: ReactNode}) => <InertArea active={!useIsFocused()}>{children}</InertArea>;

/** Makes the tabs inert while the open menu covers them. */
const AllTabs = ({children}: {children: ReactNode}) => (
  <InertArea active={useDrawerStatus() === 'open'}>{children}</InertArea>
);

const createTabs = (names: readonly TabName[]) => () => (
  <Tabs.Navigator screenOptions={options} tabBar={tabBar} screenLayout={({children}) => <Tab>{children}</Tab>}>
    {names.map((tab) => (
      <Tabs.Screen key={tab} name={tab} component={tabStacks[tab]} />
    ))}
  </Tabs.Navigator>
);

const {img_navbar, img_navbar2, img_navbar3, wave_bg} = image;
/** The icons of menus, and the backgrounds that many screens share. */
const menuImages = [img_navbar, img_navbar2, img_navbar3, wave_bg, ...Object.values(icon)];

const screenLoaders = Object.values(screenComponents).map(({preload}) => preload);
/** Preloads all screens once the home screen has loaded, so that they open without a spinner. */
const usePreloadedScreens = () => useEffect(() => preloadWhenIdle(screenLoaders, menuImages), []);

/**
 * Creates a drawer navigator. It ignores its props, so that it doesn't re-render when the root stack changes.
 * `KuvProvider` isn't in the root component, as its theme loads many icons that the sign-in screen doesn't need.
 */
function createDrawer(names: readonly TabName[]) {
  const HomeDrawer = createTabs(names);
  const content = ({navigation}: DrawerContentComponentProps) => <DrawerMenu close={() => navigation.closeDrawer()} />;
  return memo(
    () => {
      usePreloadedScreens();
      return (
        <KuvProvider theme={AppTheme}>
          <Drawer.Navigator
            screenOptions={{headerShown: false, swipeEnabled: false, drawerStyle, overlayAccessibilityLabel: 'ปิดเมนู'}}
            drawerContent={content}
            screenLayout={({children}) => <AllTabs>{children}</AllTabs>}
          >
            <Drawer.Screen name="HomeDrawer" component={HomeDrawer} />
          </Drawer.Navigator>
        </KuvProvider>
      );
    },
    () => true,
  );
}

/** Preloads the first screen of a drawer navigator. */
export async function preloadFirstScreen(drawer: DrawerName) {
  const first = screenComponents[stacks[drawerTabs[drawer][0]][0].name];
  await first.preload().catch(() => {});
}

/** The drawer navigators. Each one contains tabs, and each tab a stack of screens. */
export const drawers = {
  MainDrawer: createDrawer(drawerTabs.MainDrawer),
  TeamDrawer: createDrawer(drawerTabs.TeamDrawer),
};
