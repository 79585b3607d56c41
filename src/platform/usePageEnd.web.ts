import {useEffectEvent, useLayoutEffect} from 'react';
import {wasLinkJustOpened} from './openLink';

let isReloading = false;

/** Has the browser ask whoever closes the page or loads it anew, as long as that loses what they have typed. */
export function useLeaveWarning(losesTyped: () => boolean) {
  const onEnd = useEffectEvent((event: BeforeUnloadEvent) => {
    // Chromium takes a phone number that is called for the end of the page, too.
    if (isReloading || wasLinkJustOpened() || !losesTyped()) return;
    event.preventDefault();
    // Older versions of Chrome, such as the last one for Windows 7, ask only for this.
    event.returnValue = true;
  });
  // From the moment in which the form shows.
  useLayoutEffect(() => {
    const listening = new AbortController();
    window.addEventListener('beforeunload', onEnd, {signal: listening.signal});
    return () => listening.abort();
  }, []);
}

/** Loads the page anew for a user who has been told what that loses. */
export function reloadPage() {
  isReloading = true;
  window.location.reload();
}
