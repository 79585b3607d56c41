import {type BottomTabBarProps, createBottomTabNavigator} from '@react-navigation/bottom-tabs';
import {createDrawerNavigator, type DrawerContentComponentProps, useDrawerStatus} from '@react-navigation/drawer';
import {type ParamListBase, type RouteProp, useIsFocused} from '@react-navigation/native';
import {
  createNativeStackNavigator,
  type NativeStackHeaderProps,
  type NativeStackNavigationOptions,
} from '@react-navigation/native-stack';
import {type ComponentType, memo, type ReactNode} from 'react';
import {type LazyScreen, lazyScreen} from '@/components/screen/lazyScreen';
import {isTablet, width} from '@/core/scaling';
import {AppTheme} from '@/core/theme/appTheme';
import {RestoreFocus} from '@/kit/base/RestoreFocus';
import {KuvProvider} from '@/kit/theme/KuvProvider';
import {hasPhysicalKeyboard} from '@/platform/hasPhysicalKeyboard';
import {InertArea} from '@/platform/InertArea';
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

// One component for each route name: a screen keeps its state only while its component stays the same.
const screenComponents: Record<string, ComponentType | LazyScreen<object>> = Object.fromEntries(
  Object.entries(screens).map(([name, load]) => [name, lazyScreen(load)]),
);

// Going back by a swipe would pass over what the header's back button does besides.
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
    // A swipe would lead to the screen below also where the way back leads to another tab, and ask nothing.
    gestureEnabled: gestureEnabled && !getOpening(route)?.from && !needsLeaveConfirmation(screen.name),
    // Each screen says which way it stands: on iOS none takes it over from the stack around its own.
    orientation: screen.isLandscape && isTablet ? 'landscape_right' : 'portrait_up',
  });
}

const screenLayout = ({children}: {children: ReactNode}) => (
  <>
    {hasPhysicalKeyboard() && <RestoreFocus />}
    <LeaveGuard>{children}</LeaveGuard>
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

/** The other tabs stay as they were left, and lie behind the one in view. */
const Tab = ({children}: {children: ReactNode}) => <InertArea active={!useIsFocused()}>{children}</InertArea>;

/** The menu lies over all tabs. */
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

/**
 * A drawer takes nothing from its route, and so isn't drawn again when the root stack moves. The screens in front of the
 * drawers do without the kit, and so without its theme's many icons.
 */
function createDrawer(names: readonly TabName[]) {
  const HomeDrawer = createTabs(names);
  const content = ({navigation}: DrawerContentComponentProps) => <DrawerMenu close={() => navigation.closeDrawer()} />;
  return memo(
    () => (
      <KuvProvider theme={AppTheme}>
        <Drawer.Navigator
          screenOptions={{headerShown: false, swipeEnabled: false, drawerStyle, overlayAccessibilityLabel: 'ปิดเมนู'}}
          drawerContent={content}
          screenLayout={({children}) => <AllTabs>{children}</AllTabs>}
        >
          <Drawer.Screen name="HomeDrawer" component={HomeDrawer} />
        </Drawer.Navigator>
      </KuvProvider>
    ),
    () => true,
  );
}

/** Loads the first screen of a drawer ahead. */
export async function preloadFirstScreen(drawer: DrawerName) {
  const first = screenComponents[stacks[drawerTabs[drawer][0]][0].name];
  if ('preload' in first) await first.preload().catch(() => {});
}

/** The two drawers, each over its tabs, each tab over its stack of screens. */
export const drawers = {
  MainDrawer: createDrawer(drawerTabs.MainDrawer),
  TeamDrawer: createDrawer(drawerTabs.TeamDrawer),
};
