import {
  CommonActions,
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
  StackActions,
  useRoute,
} from '@react-navigation/native';
import {createNativeStackNavigator} from '@react-navigation/native-stack';
import {comes, socket} from '@test/socket';
import {act, render} from '@testing-library/react-native';
import {socketManager} from '@/core/net/socketManager';
import {openPaymentSocket, usePaymentSocket} from './usePaymentSocket';
import {useSocketEventsEvenIfCovered, useSocketEventsWhileFocused} from './useSocketEvents';

jest.mock('socket.io-client', () => require('@test/socket').sockets);

/** Log of what each screen has done. */
const notes: string[] = [];
const noted = () => notes.splice(0);

const Payment = () => {
  const {name} = useRoute().params as {name: string};
  usePaymentSocket(() => notes.push(`${name} reads`), {Paid: () => notes.push(`${name} hears`)});
  return null;
};
/** A screen that listens as long as it is open, with a part that listens only while it is rendered. */
const Whole = () => {
  const {part} = useRoute().params as {part?: string};
  useSocketEventsEvenIfCovered({Paid: () => notes.push('whole hears')}, openPaymentSocket);
  return part ? <Payment /> : null;
};
const Chat = () => {
  useSocketEventsWhileFocused({Said: () => notes.push('chat hears')}, () => socketManager.ensureSocket('/groupChat'));
  return null;
};
const Plain = () => null;

const Stack = createNativeStackNavigator<ParamListBase>();
const container = createNavigationContainerRef<ParamListBase>();

const open = () =>
  render(
    <NavigationContainer ref={container}>
      <Stack.Navigator>
        <Stack.Screen name="Plain" component={Plain} />
        <Stack.Screen name="Payment" component={Payment} />
        <Stack.Screen name="Whole" component={Whole} />
        <Stack.Screen name="Chat" component={Chat} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
const push = (name: string, params?: object) => act(async () => container.dispatch(StackActions.push(name, params)));
const goBack = () => act(async () => container.goBack());

test('fetches the payment when the user returns to a screen, as events may have been missed', async () => {
  open();
  await push('Payment', {name: 'first'});
  await comes('Paid');
  expect(noted()).toEqual(['first hears']);

  await push('Payment', {name: 'second'});
  await comes('Paid');
  expect(noted()).toEqual(['second hears']);
  await push('Chat');
  expect(socket().namespace).toBe('/groupChat');
  await comes('Said');
  await comes('Paid');
  expect(noted()).toEqual(['chat hears']);

  for (const name of ['second', 'first']) {
    await goBack();
    expect([socket().namespace, noted()]).toEqual(['/payment', [`${name} reads`]]);
    await comes('connect');
    await comes('Paid');
    expect(noted()).toEqual([`${name} reads`, `${name} hears`]);
  }
  await push('Plain');
  expect(socket()).toBeNull();
});

test('a persistent listener stays active while another screen is open', async () => {
  open();
  await push('Whole', {name: 'part', part: 'open'});
  const first = socket();
  await comes('Paid');
  expect(noted().sort()).toEqual(['part hears', 'whole hears']);
  await act(async () => container.dispatch(CommonActions.setParams({part: undefined})));
  await comes('Paid');
  await push('Plain');
  await comes('Paid');
  expect([noted(), socket()]).toEqual([['whole hears', 'whole hears'], first]);

  await goBack();
  await push('Chat');
  await comes('Paid');
  await goBack();
  await comes('Paid');
  expect([noted(), socket().namespace]).toEqual([['whole hears'], '/payment']);
  await goBack();
  expect(socket()).toBeNull();
});
