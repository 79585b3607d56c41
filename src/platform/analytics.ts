import {getAnalytics, logEvent, setUserId, setUserProperty} from '@react-native-firebase/analytics';

/** Functions that send usage statistics. They do nothing in browsers. */
export const analytics = {
  screen: (name: string) =>
    logEvent(getAnalytics(), 'screen_view' as string, {screen_name: name, screen_class: name} as object),
  user: (id: string) => setUserId(getAnalytics(), id),
  userProperty: (name: string, value: string) => setUserProperty(getAnalytics(), name, value),
};
