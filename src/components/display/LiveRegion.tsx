import {View, type ViewProps} from 'react-native';

/**
 * A view whose content is announced whenever it changes, by TalkBack and by screen readers in browsers. Without
 * `collapsable={false}`, React Native could omit the view on Android, and TalkBack would announce nothing.
 */
export const LiveRegion = (props: ViewProps) => (
  <View accessibilityLiveRegion="polite" collapsable={false} {...props} />
);
