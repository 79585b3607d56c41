import {useEffectEvent, useLayoutEffect} from 'react';
import {wasLinkJustOpened} from './openLink';

let isReloading = false;

/** Makes the browser ask for confirmation before the user closes or reloads the page, if typed data would be lost. */
export function usePageCloseWarning(wouldLoseInput: () => boolean) {
  const onEnd = useEffectEvent((event: BeforeUnloadEvent) => {
    // Ignored right after a link was opened, as Chromium also sends this event for links that call a phone number.
    if (isReloading || wasLinkJustOpened() || !wouldLoseInput()) return;
    event.preventDefault();
    // Older versions of Chrome, such as the last one for Windows 7, only react to this property.
    event.returnValue = true;
  });
  // A layout effect, so that the warning is active before the user can type anything.
  useLayoutEffect(() => {
    const listening = new AbortController();
    window.addEventListener('beforeunload', onEnd, {signal: listening.signal});
    return () => listening.abort();
  }, []);
}

/** Reloads the page without a warning, for a user who has already been told what will be lost. */
export function reloadWithoutWarning() {
  isReloading = true;
  window.location.reload();
}
