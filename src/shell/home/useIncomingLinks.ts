import {useEffect} from 'react';
import {Linking} from 'react-native';
import {openOver} from '@/core/navigation/navigate';
import {recordOpening, wasLaunchHandled} from '@/platform/restart';
import {findLinkedRoute} from './homeRules';

const openLinkedRoute = (address?: string | null) => {
  const linked = findLinkedRoute(address);
  if (!linked) return;
  recordOpening();
  openOver(...linked);
};

const openLaunchLink = async () => {
  if (!(await wasLaunchHandled())) openLinkedRoute(await Linking.getInitialURL());
};

// Each way back to the menu builds a new home screen, and the link that started the app must not open again there.
let hasOpenedLaunchLink = false;

/** Opens the app's own links once the screen is seen: the one that started the app, and those that come while it runs. */
export function useIncomingLinks(isSeen = true) {
  useEffect(() => {
    if (!isSeen) return;
    const links = Linking.addEventListener('url', ({url}) => openLinkedRoute(url));
    if (!hasOpenedLaunchLink) void openLaunchLink();
    hasOpenedLaunchLink = true;
    return () => links.remove();
  }, [isSeen]);
}
