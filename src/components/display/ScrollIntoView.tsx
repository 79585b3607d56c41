import {type ReactNode, useEffect, useRef} from 'react';
import {type StyleProp, View, type ViewInstance, type ViewStyle} from 'react-native';
import {PADDING} from '@/components/layout';
import {scrollDownToShowView} from '@/platform/intoView';

interface ScrollIntoViewProps {
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/**
 * Scrolls its children into view on mount if they extend below the visible area. For content that appears when the user
 * selects something.
 */
export function ScrollIntoView({style, children}: ScrollIntoViewProps) {
  const view = useRef<ViewInstance>(null);
  useEffect(() => scrollDownToShowView(view.current, PADDING), []);
  return (
    <View ref={view} style={style}>
      {children}
    </View>
  );
}
