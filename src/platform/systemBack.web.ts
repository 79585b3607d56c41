import {openWindows} from './openWindows';

const EDGE = 'edge';
const INSIDE = 'inside';

/**
 * Makes the browser's back button work like a phone's back key: it closes the topmost visible dialog or sheet, or else
 * calls `goBack`. If `goBack` returns `false`, the user leaves the page. Returns a function that removes the listeners.
 */
export function onSystemBack(goBack: () => boolean) {
  const listening = new AbortController();
  const {signal} = listening;
  // Adds a history entry, so that the back button doesn't leave the page. Browsers skip entries that were added without
  // a touch or key press, so this is done in response to one.
  const goInside = () => {
    if (history.state === INSIDE) return;
    history.replaceState(EDGE, '');
    history.pushState(INSIDE, '');
  };
  for (const event of ['pointerup', 'keydown']) document.addEventListener(event, goInside, {capture: true, signal});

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
