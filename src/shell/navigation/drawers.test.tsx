import {NavigationContainer, type ParamListBase} from '@react-navigation/native';
import {createNativeStackNavigator} from '@react-navigation/native-stack';
import {act, render, screen} from '@testing-library/react-native';
import {ScreenStackItem} from 'react-native-screens';
import {goBack, openOver, route} from '@/core/navigation/navigate';
import {navigationStore} from '@/core/navigation/navigationStore';
import {container, rootNavigator} from '../root/rootNavigator';
import {drawers} from './drawers';

jest.mock('@/screens', () => {
  const {stacks}: typeof import('./routes') = require('./routes');
  const blank = async () => ({default: () => null});
  return {screens: Object.fromEntries(Object.values(stacks).flatMap((tab) => tab.map(({name}) => [name, blank])))};
});

const Stack = createNativeStackNavigator();
const move = (step: () => void) => act(async () => step());
const currentScreenProps = () =>
  screen.UNSAFE_getAllByType(ScreenStackItem).find(({props}) => props.screenId === container.getCurrentRoute()?.key)
    ?.props;
const canSwipe = () => currentScreenProps()?.gestureEnabled;

function renderDrawer() {
  navigationStore.setNavigation(rootNavigator);
  render(
    <NavigationContainer<ParamListBase> ref={container}>
      <Stack.Navigator>
        <Stack.Screen name="MainDrawer" component={drawers.MainDrawer} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
}

test('allows swiping back only if it leads to the same screen as the back button', async () => {
  renderDrawer();
  await move(() => route('Ranking'));
  expect(canSwipe()).toBe(true);
  await move(() => goBack());

  await move(() => route('NotificationTab'));
  await move(() => openOver('ChatRoom', {}));
  expect(canSwipe()).toBe(true);
  await move(() => goBack());
  await move(() => openOver('Ranking', {}));
  expect(canSwipe()).toBe(false);
  await move(() => goBack());
  expect(container.getCurrentRoute()?.name).toBe('Noti');
});

test('only goes back from the event calendar on swipes from the edge, as other swipes turn its pages', async () => {
  renderDrawer();
  await move(() => route('CalendarEvent'));
  expect(currentScreenProps()).toMatchObject({gestureEnabled: true, fullScreenSwipeEnabled: false});
});
