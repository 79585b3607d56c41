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
  /** The position of the chosen one; -1 when there is none. */
  selectedIndex: number;
  contentStyle?: StyleProp<ViewStyle>;
  children: readonly ReactElement[];
}

/** Choices in a row from one edge of the screen to the other, which keeps the chosen one in its middle. */
export function ChoiceStrip({label, selectedIndex, contentStyle, children}: ChoiceStripProps) {
  const strip = useRef<ScrollViewInstance>(null);
  const width = useRef(0);
  const places = useRef<LayoutRectangle[]>([]).current;

  const scrollToSelected = () => {
    const place = places[selectedIndex];
    if (!width.current || !place) return;
    strip.current?.scrollTo({x: Math.max(place.x + (place.width - width.current) / 2, 0), animated: true});
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: only a choice moves what the user has scrolled
  useEffect(scrollToSelected, [selectedIndex]);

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
      {children.map((choice, position) => (
        <View
          key={choice.key}
          onLayout={({nativeEvent}) => {
            places[position] = nativeEvent.layout;
            if (position === selectedIndex) scrollToSelected();
          }}
        >
          {choice}
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  // A list below would otherwise take its height.
  strip: {flexGrow: 0, flexShrink: 0},
  content: {paddingHorizontal: PADDING},
});
