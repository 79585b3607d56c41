/*
 * Renders the app's navigation tree with React Navigation's own routers, but with navigators that
 * draw nothing except screen content. `openTree` stores the given components in `screens`, mounts
 * the tree in the shared `container` and opens `MainDrawer`. A test then runs navigation steps
 * through `move` and reads the outcome with `place`. `openTree` has to come first, as both the
 * content and the container's state depend on it.
 */
import {
  createNavigatorFactory,
  type DefaultRouterOptions,
  DrawerRouter,
  NavigationContainer,
  type ParamListBase,
  type RouterFactory,
  StackRouter,
  TabRouter,
  useNavigationBuilder,
} from '@react-navigation/native';
import {act, render} from '@testing-library/react-native';
import {type ComponentType, Fragment, type PropsWithChildren, useRef} from 'react';
import {SafeAreaProvider} from 'react-native-safe-area-context';
import type {RouteProps} from '@/components/screen/screenWrapper';
import {navigationStore} from '@/core/navigation/navigationStore';
import {facilities} from '@/core/session/facilities';
import {drawerTabs, stacks, type TabName} from '@/shell/navigation/routes';
import {treeMoves} from '@/shell/navigation/treeMoves';
import {container, rootNavigator, setTreeMoves} from '@/shell/root/rootNavigator';
import {metrics} from './openScreen';

type AnyRouter = RouterFactory<never, never, DefaultRouterOptions>;

interface ScreenProps {
  name: string;
  component: ComponentType<never>;
}

/** Creates a navigator without headers and tab bars. A screen is first rendered when it is opened. */
const bare = (router: unknown) =>
  createNavigatorFactory((props: object) => {
    const {state, descriptors, NavigationContent} = useNavigationBuilder(router as AnyRouter, props as never);
    const {routes, index} = state as {routes: {key: string}[]; index: number};
    // The ref keeps one set for the navigator's lifetime, and `add` returns that set, so the
    // current route is included before the list is rendered. A screen that was opened stays
    // mounted while its route exists: after opening tab A and then B, both are rendered, but a
    // third tab isn't.
    const shown = useRef(new Set<string>()).current.add(routes[index].key);
    return (
      <NavigationContent>
        {routes.map(({key}) => shown.has(key) && <Fragment key={key}>{descriptors[key].render()}</Fragment>)}
      </NavigationContent>
    );
  })() as unknown as {Navigator: ComponentType<PropsWithChildren>; Screen: ComponentType<ScreenProps>};

/** Components by route name. */
type Screens = Readonly<Record<string, ComponentType<Partial<RouteProps>>>>;

/**
 * Looked up by `Shown` at render time, so the navigators below can be built once while each call
 * of `openTree` brings its own content.
 */
let screens: Screens = {};
const Shown = (props: RouteProps) => {
  const Screen = screens[props.route.name];
  return Screen && <Screen {...props} />;
};

const Root = bare(StackRouter);
const Drawer = bare(DrawerRouter);
const Tabs = bare(TabRouter);
const stackOf = (tab: TabName) => {
  const Stack = bare(StackRouter);
  return () => (
    <Stack.Navigator>
      {stacks[tab].map(({name}) => (
        <Stack.Screen key={name} name={name} component={Shown} />
      ))}
    </Stack.Navigator>
  );
};
/**
 * Built once, outside rendering. Calling `stackOf` during a render would create a new component
 * type each time, and React would remount the stack and lose its state.
 */
const tabs = drawerTabs.MainDrawer.map((name) => ({name, component: stackOf(name)}));
const HomeDrawer = () => (
  <Tabs.Navigator>
    {tabs.map((tab) => (
      <Tabs.Screen key={tab.name} {...tab} />
    ))}
  </Tabs.Navigator>
);
const MainDrawer = () => (
  <Drawer.Navigator>
    <Drawer.Screen name="HomeDrawer" component={HomeDrawer} />
  </Drawer.Navigator>
);

interface Level {
  index?: number;
  routes: {name: string; params?: object; state?: Level}[];
}

/** Returns the routes of the root stack, the current tab, and the routes of that tab's stack. */
export function place() {
  const root = container.getRootState() as Level;
  // A state without `index` counts its last route as open: with three routes, that is `routes[2]`.
  // A missing level gives undefined.
  const open = (level?: Level) => level?.routes[level.index ?? level.routes.length - 1];
  // Goes down from the root stack through the drawer to the tabs. While `Splaz` is open there is
  // no nested state, so `tab` and `screens` are undefined.
  const tab = open(open(open(root)?.state)?.state);
  return {root: root.routes.map(({name}) => name), tab: tab?.name, screens: tab?.state?.routes.map(({name}) => name)};
}

export const move = (...steps: (() => void)[]) => {
  // Each step has its own `act`, so its updates are rendered before the next step runs.
  for (const step of steps) act(step);
};

/** Renders the navigation tree of `MainDrawer`, with its first tab open. Only the given routes have content. */
export async function openTree(shown: Screens = {}) {
  screens = shown;
  setTreeMoves(treeMoves);
  render(
    <SafeAreaProvider initialMetrics={metrics}>
      <NavigationContainer<ParamListBase> ref={container}>
        <Root.Navigator>
          <Root.Screen name="Splaz" component={Shown} />
          <Root.Screen name="MainDrawer" component={MainDrawer} />
        </Root.Navigator>
      </NavigationContainer>
    </SafeAreaProvider>,
  );
  // Calls `openFirst` before the navigator is set, as the session store may do when the app starts.
  const chosen = facilities.openFirst('MainDrawer');
  await act(async () => navigationStore.setNavigation(rootNavigator));
  // Awaited only now, because `openFirst` may depend on the navigator set above.
  await act(() => chosen);
}
