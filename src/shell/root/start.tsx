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
import {SplashPicture} from './SplashPicture';

// Known warnings of the platform and of older libraries, by their beginnings.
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
  // Lists give the screens above them a way to refresh them. The state is never stored.
  'Non-serializable values were found in the navigation state',
];

/** The picture comes first, and the navigation when the picture has been drawn. */
function App() {
  const hasFonts = useAppFonts();
  const [Root, setRoot] = useState<ComponentType>();
  useEffect(() => setRoot(() => require('./Root').Root), []);
  return <GestureRoot style={{flex: 1}}>{Root && hasFonts ? <Root /> : <SplashPicture />}</GestureRoot>;
}

/** Starts the app: the session store looks for a signed-in user while the first screen is drawn. */
export function start() {
  LogBox.ignoreLogs(KNOWN_WARNINGS);
  sessionStore.facilities = facilities;
  void sessionStore.initial();
  syncSessionAcrossWindows();
  persistJobsWhenAway();
  registerRootComponent(App);
  // A phone build whose native part starts the app under a name of its own.
  AppRegistry.registerComponent(settings.appName, () => App);
}
