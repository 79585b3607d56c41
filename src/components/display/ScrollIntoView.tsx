import {type ReactNode, useEffect, useRef} from 'react';
import {type StyleProp, View, type ViewInstance, type ViewStyle} from 'react-native';
import {PADDING} from '@/components/layout';
import {scrollViewIntoSight} from '@/platform/intoView';

interface ScrollIntoViewProps {
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/**
 * Content that appears after the user has selected something. On mount, scrolls into view if it extends below the
 * visible area.
 */
export function ScrollIntoView({style, children}: ScrollIntoViewProps) {
  const view = useRef<ViewInstance>(null);
  useEffect(() => scrollViewIntoSight(view.current, PADDING), []);
  return (
    <View ref={view} style={style}>
      {children}
    </View>
  );
}
