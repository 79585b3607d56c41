import {useState} from 'react';
import {RefreshControl as PlatformRefreshControl, type RefreshControlProps} from 'react-native';

/** Height of the reload button above a scroll view. Only browsers have this button. */
export const RELOAD_BUTTON_HEIGHT = 0;

/**
 * The refresh indicator of a scroll view that can be pulled down. Hidden during the first load, as iOS would push the
 * screen down to make room for the indicator. Show placeholders in the screen instead, for example with `LoadState`.
 */
export function RefreshControl({refreshing, ...props}: RefreshControlProps) {
  const [hasLoaded, setLoaded] = useState(!refreshing);
  if (!refreshing && !hasLoaded) setLoaded(true);
  return <PlatformRefreshControl refreshing={refreshing && hasLoaded} {...props} />;
}
