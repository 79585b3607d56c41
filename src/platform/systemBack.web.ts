import {openWindows} from './openWindows';

const EDGE = 'edge';
const INSIDE = 'inside';

/**
 * Lets the browser's back button do what a phone's back key does: it closes a dialog or calls `goBack`, and leaves the
 * page only when that has nowhere to go, until the returned function is called.
 */
export function onSystemBack(goBack: () => boolean) {
  const listening = new AbortController();
  const {signal} = listening;
  // The app stands one entry behind the edge of its page. A browser passes over entries that were made without a touch.
  const goInside = () => {
    if (history.state === INSIDE) return;
    history.replaceState(EDGE, '');
    history.pushState(INSIDE, '');
  };
  for (const touch of ['pointerup', 'keydown']) document.addEventListener(touch, goInside, {capture: true, signal});

  const onPopState = ({state}: PopStateEvent) => {
    if (state !== EDGE) return;
    const top = openWindows.findLast(({current}) => !current.isHiddenWithScreen);
    if (top) top.current.close();
    else if (!goBack()) return history.back();
    history.forward();
  };
  window.addEventListener('popstate', onPopState, {signal});
  return () => listening.abort();
}
