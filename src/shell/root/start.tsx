import {registerRootComponent} from 'expo';
import {type ComponentType, useEffect, useState} from 'react';
import {AppRegistry, LogBox} from 'react-native';
import {settings} from '@/core/config';
import {facilities} from '@/core/session/facilities';
import {syncSessionAcrossWindows} from '@/core/session/otherWindows';
import {persistJobsWhenAway} from '@/core/session/persistedJobs';
import {sessionStore} from '@/core/session/sessionStore';
import {useAppFonts} from '@/platform/fonts';
import {GestureRoot} from '@/platform/GestureRoot';
import {preload} from '@/platform/preload';
import {SplashPicture} from './SplashPicture';

// Warnings of React Native and other libraries are hidden if they contain one of these texts.
const KNOWN_WARNINGS = [
  'Battery state',
  'componentWillMount',
  'componentWillUpdate',
  'componentWillReceiveProps',
  '[location] ERROR - 0',
  'Warning: DatePickerAndroid',
  'RCTRootView cancelTouches',
  'VirtualizedLists should never be nested',
  'currentlyFocusedField is deprecated',
  'Setting a timer',
];

/** Renders the splash screen first, and loads the navigation after that. */
function App() {
  const hasFonts = useAppFonts();
  const [Root, setRoot] = useState<ComponentType>();
  useEffect(() => setRoot(() => require('./Root').Root), []);
  return (
    <GestureRoot style={{flex: 1}}>{Root && hasFonts ? <Root /> : <SplashPicture hasFonts={hasFonts} />}</GestureRoot>
  );
}

/** Starts the app. The session store restores the session while the first screen renders. */
export function start() {
  LogBox.ignoreLogs(KNOWN_WARNINGS);
  sessionStore.facilities = facilities;
  void sessionStore.initial();
  syncSessionAcrossWindows();
  persistJobsWhenAway();
  // The images of the sign-in screen. Otherwise, they would appear later than its text.
  preload([], [require('@/resource/images/logo_kuv.png'), require('@/resource/images/wave.png')]);
  registerRootComponent(App);
  // For phone builds whose native code starts the app by this name.
  AppRegistry.registerComponent(settings.appName, () => App);
}
