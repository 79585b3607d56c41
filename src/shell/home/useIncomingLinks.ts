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

// Kept outside of the hook, as returning to the menu can mount a new home screen, which must not open the link again.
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
