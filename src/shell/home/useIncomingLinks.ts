import {useEffect} from 'react';
import {Linking} from 'react-native';
import {openOver} from '@/core/navigation/navigate';
import {recordOpening, wasLaunchHandled} from '@/platform/restart';
import {findLinkedRoute} from './homeRules';

const openLinkedRoute = (url?: string | null) => {
  const linked = findLinkedRoute(url);
  if (!linked) return;
  recordOpening();
  openOver(...linked);
};

const openLaunchLink = async () => {
  if (!(await wasLaunchHandled())) openLinkedRoute(await Linking.getInitialURL());
};

// Stored outside the hook, as the home screen may be mounted again and must not open the same link twice.
let hasOpenedLaunchLink = false;

/** Opens the link that started the app, and links that arrive while the app runs. */
export function useIncomingLinks() {
  useEffect(() => {
    const links = Linking.addEventListener('url', ({url}) => openLinkedRoute(url));
    if (!hasOpenedLaunchLink) void openLaunchLink();
    hasOpenedLaunchLink = true;
    return () => links.remove();
  }, []);
}
