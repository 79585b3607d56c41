/*
 * Runs the guard in real nested stack navigators, because whether an action is blocked depends on
 * how React Navigation passes it on. The game screen is pushed above the home screen in the inner
 * stack, while the login screen belongs to the outer one. The tests then dispatch actions through
 * the container, and compare the focused route and the number of blocked attempts.
 */
import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
  StackActions,
} from '@react-navigation/native';
import {createNativeStackNavigator} from '@react-navigation/native-stack';
import {shownOf} from '@test/shownOf';
import {act, render} from '@testing-library/react-native';
import {useState} from 'react';
import {Text} from '@/platform/Text';
import {useBackGuard} from './useBackGuard';

const container = createNavigationContainerRef<ParamListBase>();
const onBlocked = jest.fn();
/**
 * Set whenever `Game` renders, so that a test can switch the guard from outside the component.
 */
let toggle: (isOn: boolean) => void;

const Game = () => {
  const [isOn, setOn] = useState(true);
  toggle = setOn;
  useBackGuard(isOn, onBlocked);
  return <Text>game</Text>;
};
const Home = () => null;
const Login = () => null;
const Inner = createNativeStackNavigator();
const Main = () => (
  <Inner.Navigator>
    <Inner.Screen name="Home" component={Home} />
    <Inner.Screen name="Game" component={Game} />
  </Inner.Navigator>
);
const Root = createNativeStackNavigator();

const open = () => {
  render(
    <NavigationContainer ref={container}>
      <Root.Navigator>
        <Root.Screen name="Main" component={Main} />
        <Root.Screen name="Login" component={Login} />
      </Root.Navigator>
    </NavigationContainer>,
  );
  // The outer stack has no "Game" route, so the inner one handles this. "Home" stays below it as
  // the target for going back.
  act(() => container.dispatch(StackActions.push('Game')));
};
/**
 * Name of the innermost focused route, such as "Game" rather than "Main".
 */
const shown = () => container.getCurrentRoute()?.name;

test('blocks back navigation while the guard is on', () => {
  open();
  act(() => container.goBack());
  // The action of a swipe back on iOS.
  act(() => container.dispatch(StackActions.pop()));
  expect([shown(), onBlocked.mock.calls.length]).toEqual(['Game', 2]);
  act(() => toggle(false));
  act(() => container.goBack());
  // The count is still 2, as a guard that is off doesn't call `onBlocked`.
  expect([shown(), onBlocked.mock.calls.length]).toEqual(['Home', 2]);
});

test('leaves a guarded screen when the user is signed out', () => {
  open();
  // Replaces the outer stack's state, which removes the guarded screen. The guard intercepts this
  // too, but has to dispatch it again because it isn't a back action.
  act(() => container.reset({index: 0, routes: [{name: 'Login'}]}));
  expect([shown(), shownOf('game')]).toEqual(['Login', []]);
});
