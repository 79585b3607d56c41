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
import {ReturnFocus} from '@/kit/base/ReturnFocus';
import {KuvProvider} from '@/kit/theme/KuvProvider';
import {hasKeyboard} from '@/platform/hasKeyboard';
import {OutOfReach} from '@/platform/OutOfReach';
import {screens} from '@/screens';
import {setTreeMoves} from '../root/rootNavigator';
import {asksBeforeBack, openingOf} from '../root/stackMoves';
import {UnkeptScreen} from '../root/UnkeptScreen';
import {DrawerMenu} from './DrawerMenu';
import {Header} from './Header';
import {type DrawerName, drawerTabs, type ScreenRoute, stacks, type TabName} from './routes';
import {TabBar} from './TabBar';
import {treeMoves} from './treeMoves';

setTreeMoves(treeMoves);

// One component for each route name: a screen keeps its state only while its component stays the same.
const components: Record<string, ComponentType | LazyScreen<object>> = Object.fromEntries(
  Object.entries(screens).map(([name, load]) => [name, lazyScreen(load)]),
);

// Going back by a swipe would pass over what the header's back button does besides.
const headerOptions = (screen: ScreenRoute) =>
  screen.header === 'none'
    ? {headerShown: false, gestureEnabled: true}
    : {
        gestureEnabled: screen.header === 'policy',
        header: (props: NativeStackHeaderProps) => <Header {...props} screen={screen} />,
      };

function optionsOf(screen: ScreenRoute) {
  const {gestureEnabled, ...options} = headerOptions(screen);
  return ({route}: {route: RouteProp<ParamListBase>}): NativeStackNavigationOptions => ({
    ...options,
    // A swipe would lead to the screen below also where the way back leads to another tab, and ask nothing.
    gestureEnabled: gestureEnabled && !openingOf(route)?.from && !asksBeforeBack(screen.name),
    // Each screen says which way it stands: on iOS none takes it over from the stack around its own.
    orientation: screen.landscape && isTablet ? 'landscape_right' : 'portrait_up',
  });
}

const screenLayout = ({children}: {children: ReactNode}) => (
  <>
    {hasKeyboard() && <ReturnFocus />}
    <UnkeptScreen>{children}</UnkeptScreen>
  </>
);

function stackOf(tab: TabName) {
  const Stack = createNativeStackNavigator();
  return () => (
    <Stack.Navigator screenLayout={screenLayout}>
      {stacks[tab].map((screen) => (
        <Stack.Screen
          key={screen.name}
          name={screen.name}
          component={components[screen.name]}
          options={optionsOf(screen)}
        />
      ))}
    </Stack.Navigator>
  );
}

const tabStacks = {
  HomeTab: stackOf('HomeTab'),
  NotificationTab: stackOf('NotificationTab'),
  ProfileTab: stackOf('ProfileTab'),
};

const Tabs = createBottomTabNavigator();
const Drawer = createDrawerNavigator();
const drawerStyle = {width: width * 0.8};

const options = {headerShown: false, lazy: true};
const tabBar = (props: BottomTabBarProps) => <TabBar {...props} />;

/** The other tabs stay as they were left, and lie behind the one in view. */
const Tab = ({children}: {children: ReactNode}) => <OutOfReach active={!useIsFocused()}>{children}</OutOfReach>;

/** The menu lies over all tabs. */
const AllTabs = ({children}: {children: ReactNode}) => (
  <OutOfReach active={useDrawerStatus() === 'open'}>{children}</OutOfReach>
);

const tabsOf = (names: readonly TabName[]) => () => (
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
function drawerOf(names: readonly TabName[]) {
  const HomeDrawer = tabsOf(names);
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
export async function preloadFirst(drawer: DrawerName) {
  const first = components[stacks[drawerTabs[drawer][0]][0].name];
  if ('preload' in first) await first.preload().catch(() => {});
}

/** The two drawers, each over its tabs, each tab over its stack of screens. */
export const drawers = {
  MainDrawer: drawerOf(drawerTabs.MainDrawer),
  TeamDrawer: drawerOf(drawerTabs.TeamDrawer),
};
