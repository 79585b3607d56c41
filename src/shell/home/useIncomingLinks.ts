import {useEffect} from 'react';
import {Linking} from 'react-native';
import {openOver} from '@/core/navigation/navigate';
import {isLaunchOver, noteOpening} from '@/platform/restart';
import {linkedRoute} from './homeRules';

const open = (address?: string | null) => {
  const linked = linkedRoute(address);
  if (!linked) return;
  noteOpening();
  openOver(...linked);
};

const openFirst = async () => {
  if (!(await isLaunchOver())) open(await Linking.getInitialURL());
};

// Each way back to the menu builds a new home screen, and the link that started the app must not open again there.
let isLaunched = false;

/** Opens the app's own links once the screen is seen: the one that started the app, and those that come while it runs. */
export function useIncomingLinks(isSeen = true) {
  useEffect(() => {
    if (!isSeen) return;
    const links = Linking.addEventListener('url', ({url}) => open(url));
    if (!isLaunched) void openFirst();
    isLaunched = true;
    return () => links.remove();
  }, [isSeen]);
}
