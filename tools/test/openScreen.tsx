import {NavigationContext, NavigationRouteContext, PreventRemoveContext} from '@react-navigation/native';
import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {type ComponentType, useState} from 'react';
import {AppState} from 'react-native';
import {SafeAreaProvider} from 'react-native-safe-area-context';
import {dropDownHolder} from '@/core/alert/dropDownHolder';
import {navigationStore} from '@/core/navigation/navigationStore';
import type {OpenRecord} from '@/core/types/records';
import {GestureRoot} from '@/platform/GestureRoot';
import {type Answers, mockApiResponses} from './mockApiResponses';

interface Opening {
  /** Route name of the screen, for tests that depend on it. */
  name?: string;
  params?: object;
  answers?: Answers;
  /** Time at which the screen opens, for tests that depend on it. */
  now?: Date;
}

const PRESSABLE = /^(button|link|tab|radio|checkbox|menuitem|switch)$/;
const insets = {top: 0, left: 0, right: 0, bottom: 0};
export const metrics = {frame: {x: 0, y: 0, width: 375, height: 812}, insets};
/** An empty context for `usePreventRemove`, as tests have no swipe-back gesture. */
const swipes = {preventedRoutes: {}, setPreventRemove() {}, notifyPreventRemove() {}};

/**
 * Renders a screen with route parameters, and mocks the servers with responses by path. Uses fake timers, which
 * `settle` advances. Records the screen's requests, navigation calls and messages.
 */
export async function openScreen(Screen: ComponentType, {name = 'Screen', params, answers = {}, now}: Opening = {}) {
  jest.useFakeTimers({now});
  const listen = jest.mocked(AppState.addEventListener).mockClear();
  const requests = mockApiResponses(answers);
  const moves: [
    type: 'route' | 'giveBack' | 'push' | 'over' | 'dispatch' | 'goBack',
    routeName?: string,
    params?: OpenRecord,
  ][] = [];
  const messages: string[] = [];

  navigationStore.setNavigation({
    navigate: (...move) => moves.push(['route', ...move]),
    returnChoice: (...move) => moves.push(['giveBack', ...move]),
    push: (...move) => moves.push(['push', ...move]),
    openOver: (...move) => moves.push(['over', ...move]),
    reset: (name, given) => moves.push(['dispatch', name, given]),
    goBack: () => moves.push(['goBack']),
  });
  dropDownHolder.setDropDown(({header}) => messages.push(header));

  const listeners: [event: string, listener: (event?: object) => void][] = [];
  let setParams: (changes: object) => void = () => {};
  let isInView = true;
  const navigation = {
    isFocused: () => isInView,
    addListener(...entry: (typeof listeners)[number]) {
      listeners.push(entry);
      return () => listeners.splice(listeners.indexOf(entry), 1);
    },
    setParams: (changes: object) => setParams(changes),
  } as never;
  /** The screen with its route parameters. The screen and the test can both change the parameters. */
  const Opened = () => {
    const [given, setGiven] = useState(params);
    setParams = (changes) => setGiven((before) => ({...before, ...changes}));
    return (
      <NavigationContext.Provider value={navigation}>
        <NavigationRouteContext.Provider value={{key: 'screen', name, params: given}}>
          <PreventRemoveContext.Provider value={swipes}>
            <Screen />
          </PreventRemoveContext.Provider>
        </NavigationRouteContext.Provider>
      </NavigationContext.Provider>
    );
  };
  const view = render(
    <GestureRoot>
      <SafeAreaProvider initialMetrics={metrics}>
        <Opened />
      </SafeAreaProvider>
    </GestureRoot>,
  );
  const settle = (time = 1000) => act(() => jest.advanceTimersByTimeAsync(time));
  const press = async (name: string | RegExp) => {
    fireEvent.press(screen.getAllByRole(PRESSABLE, {name}).at(-1)!);
    await settle();
  };
  const type = async (label: string, text: string) => {
    fireEvent.changeText(screen.getByLabelText(label), text);
    await settle();
  };
  /** Notifies the screen that it has regained the focus (`toView`), or that another screen covers it. */
  const turn = (toView: boolean) => {
    isInView = toView;
    for (const [event, listener] of [...listeners]) if (event === (toView ? 'focus' : 'blur')) act(listener);
  };
  await settle();
  return {
    ...view,
    answers,
    requests,
    moves,
    messages,
    settle,
    /** Covers the screen with another one, as may happen when the user opens a notification. */
    async cover() {
      turn(false);
      await settle();
    },
    /** Returns to this screen from another one, which may pass back parameters. */
    comeBack(changes?: object) {
      if (isInView) turn(false);
      if (changes) act(() => setParams(changes));
      turn(true);
    },
    /** Returns to the app 24 hours later. The app stayed open in the meantime. */
    async comeBackTomorrow() {
      jest.setSystemTime(Date.now() + 86_400_000);
      for (const [, handler] of [...listen.mock.calls]) act(() => handler('active'));
      await settle();
    },
    /** Opens a notification that leads to this screen, which is already visible. */
    async hearNews() {
      act(() => navigationStore.notifyScreen('screen'));
      await settle();
    },
    /** Presses a phone's back key. This closes the screen, unless the screen prevents it. */
    pressBack() {
      let isKept = false;
      const goBack = {data: {action: {type: 'GO_BACK'}}, preventDefault: () => (isKept = true)};
      for (const [event, listener] of [...listeners]) if (event === 'beforeRemove') act(() => listener(goBack));
      if (!isKept) moves.push(['goBack']);
    },
    press,
    /** Presses a dropdown, and then one of its options. */
    async pick(field: string | RegExp, option: string) {
      await press(field);
      await press(option);
    },
    type,
    /** Types into a search bar, and starts the search with the keyboard's search key. */
    async search(label: string, text: string) {
      await type(label, text);
      fireEvent(screen.getByLabelText(label), 'submitEditing');
      await settle();
    },
    /** Scrolls to the end of the list that contains the given text. */
    async scrollToEnd(text: string) {
      const height = 400;
      const width = 375;
      fireEvent.scroll(screen.getByText(text), {
        nativeEvent: {
          contentSize: {height: 900, width},
          contentOffset: {y: 900 - height, x: 0},
          layoutMeasurement: {height, width},
        },
      });
      await settle();
    },
  };
}
