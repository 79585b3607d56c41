import {
  createNavigatorFactory,
  type DefaultRouterOptions,
  DrawerActions,
  DrawerRouter,
  NavigationContainer,
  type ParamListBase,
  type RouterFactory,
  StackRouter,
  TabRouter,
  useNavigationBuilder,
} from '@react-navigation/native';
import {act, render} from '@testing-library/react-native';
import {Fragment} from 'react';
import {dispatch, getParams, giveBack, goBack, openOver, route, routePush} from '@/core/navigation/navigate';
import {navigationStore} from '@/core/navigation/navigationStore';
import {facilities} from '@/core/session/facilities';
import {sessionStore} from '@/core/session/sessionStore';
import {container, rootNavigator, setTreeMoves} from '../root/rootNavigator';
import {drawerTabs, stacks, type TabName} from './routes';
import {treeMoves} from './treeMoves';

jest.mock('@/platform/pushMessaging', () => ({pushMessaging: {}}));

type AnyRouter = RouterFactory<never, never, DefaultRouterOptions>;

interface ScreenProps {
  name: string;
  component: React.FC;
}

/** A navigator that draws the screens that were shown and nothing around them. */
const bare = (router: unknown) =>
  createNavigatorFactory((props: object) => {
    const {state, descriptors, NavigationContent} = useNavigationBuilder(router as AnyRouter, props as never);
    const {routes, index} = state as {routes: {key: string; state?: object}[]; index: number};
    const drawn = routes.filter((shown, i) => i === index || shown.state);
    return (
      <NavigationContent>
        {drawn.map(({key}) => (
          <Fragment key={key}>{descriptors[key].render()}</Fragment>
        ))}
      </NavigationContent>
    );
  })() as unknown as {Navigator: React.FC<React.PropsWithChildren>; Screen: React.FC<ScreenProps>};

const Root = bare(StackRouter);
const Drawer = bare(DrawerRouter);
const Tabs = bare(TabRouter);
const Nothing = () => null;
const stackOf = (tab: TabName) => {
  const Stack = bare(StackRouter);
  const names = stacks[tab].map(({name}) => name);
  return () => (
    <Stack.Navigator>
      {names.map((name) => (
        <Stack.Screen key={name} name={name} component={Nothing} />
      ))}
    </Stack.Navigator>
  );
};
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

/** The root stack, the current tab and the screens on it. */
function place() {
  const root = container.getRootState() as Level;
  const open = (level?: Level) => level?.routes[level.index ?? level.routes.length - 1];
  const tab = open(open(open(root)?.state)?.state);
  return {root: root.routes.map(({name}) => name), tab: tab?.name, screens: tab?.state?.routes.map(({name}) => name)};
}

const move = (...steps: (() => void)[]) => {
  for (const step of steps) act(step);
};

beforeEach(async () => {
  setTreeMoves(treeMoves);
  render(
    <NavigationContainer<ParamListBase> ref={container}>
      <Root.Navigator>
        <Root.Screen name="Splaz" component={Nothing} />
        <Root.Screen name="MainDrawer" component={MainDrawer} />
      </Root.Navigator>
    </NavigationContainer>,
  );
  // The session store may have chosen before there is anything to move through.
  const chosen = facilities.openFirst('MainDrawer');
  await act(async () => navigationStore.setNavigation(rootNavigator));
  await act(() => chosen);
});

test('the start waits for the navigator, and shows the first tab', () => {
  expect(place()).toMatchObject({root: ['MainDrawer'], tab: 'HomeTab'});
});

test('a screen opens on the first tab that knows it, also on one that was never shown', () => {
  move(() => route('ChangeMem'));
  expect(place()).toMatchObject({tab: 'ProfileTab', screens: ['Profile', 'ChangeMem']});
  move(() => route('DetailFollow', {item: {quo_num: '1'}}));
  expect(place()).toMatchObject({tab: 'HomeTab', screens: ['Home', 'DetailFollow']});
});

test('an open screen is returned to as it was, with other parameters, or with a choice; a pushed one stands on top', () => {
  const shown = () => container.getCurrentRoute()?.params;
  move(
    () => route('Wait', {filter: 'ก'}),
    () => route('CarIns'),
    () => route('Wait'),
  );
  expect(place().screens).toEqual(['Home', 'Wait']);
  expect(shown()).toEqual({filter: 'ก'});
  move(() => giveBack('Wait', {header: 'ข'}));
  expect(shown()).toEqual({filter: 'ก', header: 'ข'});
  move(() => route('Wait', {flow: 'ค'}));
  expect(shown()).toEqual({flow: 'ค'});
  move(() => routePush('Wait'));
  expect(place().screens).toEqual(['Home', 'Wait', 'Wait']);
  expect(shown()).toEqual({});
});

const form = () =>
  move(...['Wait', 'Payment', 'Work1'].map((name) => () => route<string>(name, {item: {quo_num: '1'}})));

test('what a notice opens lies over a begun form, and its own moves take nothing below it away', () => {
  form();
  move(() => openOver('Payment', {item: {quo_num: '2'}}));
  move(() => openOver('Payment', {item: {quo_num: '2'}}));
  expect(place().screens).toEqual(['Home', 'Wait', 'Payment', 'Work1', 'Payment']);
  move(
    () => route('Wait'),
    () => route('Payment', {item: {quo_num: '3'}}),
  );
  expect(place().screens).toEqual(['Home', 'Wait', 'Payment', 'Work1', 'Payment']);
  move(goBack);
  expect(place().screens).toEqual(['Home', 'Wait', 'Payment', 'Work1']);
  // Nobody asked for more than to leave what the notice had opened.
  move(
    () => openOver('Payment', {item: {quo_num: '2'}}),
    () => route('Home'),
  );
  expect(place().screens).toEqual(['Home', 'Wait', 'Payment', 'Work1']);
  move(() => route('Wait'));
  expect(place().screens).toEqual(['Home', 'Wait']);
});

test('who comes from another tab finds a begun form again', () => {
  form();
  move(
    () => route('NotificationTab'),
    () => openOver('Wait', {}),
  );
  expect(place()).toMatchObject({tab: 'HomeTab', screens: ['Home', 'Wait', 'Payment', 'Work1', 'Wait']});
  move(goBack);
  expect(place()).toMatchObject({tab: 'NotificationTab', screens: ['Noti']});
  move(() => route('CarIns'));
  expect(place()).toMatchObject({tab: 'HomeTab', screens: ['Home', 'Wait', 'Payment', 'Work1', 'CarIns']});
});

test('functions and pictures reach a screen as they are, without a warning', () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  const [onRefreshing, item] = [jest.fn(), {quo_num: '1', icon: <Nothing />}];
  move(
    () => route('DetailFollow', {item, onRefreshing}),
    () => route('CarIns'),
    () => giveBack('DetailFollow', {item}),
  );
  const params = getParams({route: container.getCurrentRoute()});
  expect([params.onRefreshing, params.item]).toEqual([onRefreshing, item]);
  expect(params.item).toBe(item);
  expect(warn).not.toHaveBeenCalled();
  warn.mockRestore();
});

test('a nested reset leaves one root entry, with the way back to the home screen', () => {
  move(
    () => route('ProfileTab'),
    () => dispatch('Wait', {}, true),
  );
  expect(place()).toEqual({root: ['MainDrawer'], tab: 'HomeTab', screens: ['Home', 'Wait']});
  move(goBack);
  expect(place().screens).toEqual(['Home']);
});

test('a nested reset leaves referrers in their own drawer, unless only the main one knows the screen', () => {
  const drawerOf = (name: string) => treeMoves.drawerShowing(name, {}).name;
  expect(drawerOf('Profile')).toBe('MainDrawer');
  sessionStore.isTeam = true;
  expect([drawerOf('Profile'), drawerOf('Wait')]).toEqual(['TeamDrawer', 'MainDrawer']);
  sessionStore.isTeam = false;
});

test('back leads to the tab from which a screen was opened, and on that tab by one screen', () => {
  move(
    () => route('NotificationTab'),
    () => route('WaitCom'),
  );
  expect(place()).toMatchObject({tab: 'ProfileTab', screens: ['Profile', 'WaitCom']});
  move(() => route('ComInfo', {item: {quo_num: '1'}}), goBack);
  expect(place()).toMatchObject({tab: 'ProfileTab', screens: ['Profile', 'WaitCom']});
  move(goBack);
  expect(place()).toMatchObject({tab: 'NotificationTab', screens: ['Noti']});

  move(
    () => route('ProfileTab'),
    () => route('Member'),
    goBack,
  );
  expect(place()).toMatchObject({tab: 'ProfileTab', screens: ['Profile']});

  move(
    () => route('NotificationTab'),
    () => route('Wait'),
    () => dispatch('Wait', {}, true),
    goBack,
  );
  expect(place()).toMatchObject({tab: 'HomeTab', screens: ['Home']});
});

test('back leads on to the tab after a choice, and through the tabs of two visits', () => {
  move(
    () => route('NotificationTab'),
    () => route('CarIns'),
    () => route('MenuCheck'),
    () => route('CarIns'),
    () => route('EditProfile'),
    goBack,
  );
  expect(place()).toMatchObject({tab: 'HomeTab', screens: ['Home', 'CarIns']});
  move(goBack);
  expect(place()).toMatchObject({tab: 'NotificationTab', screens: ['Noti']});
});

test('back closes the open menu and leaves the tab', () => {
  move(
    () => route('NotificationTab'),
    () => container.dispatch(DrawerActions.openDrawer()),
    goBack,
  );
  expect(place().tab).toBe('NotificationTab');
  move(goBack);
  expect(place().tab).toBe('HomeTab');
});
