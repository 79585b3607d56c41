import {type ReactNode, useEffect, useRef} from 'react';
import {type StyleProp, View, type ViewInstance, type ViewStyle} from 'react-native';
import {PADDING} from '@/components/layout';
import {scrollViewIntoSight} from '@/platform/intoView';

interface ScrollIntoViewProps {
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** What a choice adds to a page. Where it would lie below the edge it comes into sight by itself. */
export function ScrollIntoView({style, children}: ScrollIntoViewProps) {
  const added = useRef<ViewInstance>(null);
  useEffect(() => scrollViewIntoSight(added.current, PADDING), []);
  return (
    <View ref={added} style={style}>
      {children}
    </View>
  );
}
