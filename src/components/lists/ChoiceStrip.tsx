import {type ReactElement, useEffect, useRef} from 'react';
import {
  type LayoutRectangle,
  ScrollView,
  type ScrollViewInstance,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import {PADDING} from '@/components/layout';

interface ChoiceStripProps {
  label: string;
  /** Index of the selected option; -1 for none. */
  selectedIndex: number;
  contentStyle?: StyleProp<ViewStyle>;
  children: readonly ReactElement[];
}

/** A full-width, horizontally scrolling row of options. Scrolls the selected option to the centre. */
export function ChoiceStrip({label, selectedIndex, contentStyle, children}: ChoiceStripProps) {
  const strip = useRef<ScrollViewInstance>(null);
  const width = useRef(0);
  const layouts = useRef<LayoutRectangle[]>([]).current;
  const lastX = useRef<number>(undefined);

  const scrollToSelected = () => {
    const layout = layouts[selectedIndex];
    if (!width.current || !layout?.width) return;
    const x = Math.max(layout.x + (layout.width - width.current) / 2, 0);
    // Browsers report the layout again when the user returns to the screen. If it hasn't changed, the strip has to stay
    // where the user has scrolled it.
    if (x === lastX.current) return;
    lastX.current = x;
    strip.current?.scrollTo({x, animated: true});
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: a re-render must not override the user's scrolling
  useEffect(() => {
    lastX.current = undefined;
    scrollToSelected();
  }, [selectedIndex]);

  return (
    <ScrollView
      ref={strip}
      horizontal
      role="radiogroup"
      aria-label={label}
      bounces={false}
      onLayout={({nativeEvent}) => {
        width.current = nativeEvent.layout.width;
        scrollToSelected();
      }}
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      style={styles.strip}
      contentContainerStyle={[styles.content, contentStyle]}
    >
      {children.map((choice, index) => (
        <View
          key={choice.key}
          onLayout={({nativeEvent}) => {
            layouts[index] = nativeEvent.layout;
            if (index === selectedIndex) scrollToSelected();
          }}
        >
          {choice}
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  // Keeps a list below the strip from shrinking it.
  strip: {flexGrow: 0, flexShrink: 0},
  content: {paddingHorizontal: PADDING},
});
