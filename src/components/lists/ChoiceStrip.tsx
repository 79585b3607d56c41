import {type ReactNode, useEffect, useRef} from 'react';
import {type LayoutRectangle, ScrollView, type ScrollViewInstance, StyleSheet, View} from 'react-native';
import {PADDING} from '@/components/layout';
import type {FilterChip} from '@/core/types/tables';

interface ChoiceStripProps {
  label: string;
  chips: readonly FilterChip[];
  gap?: number;
  renderChip: (chip: FilterChip, position: number) => ReactNode;
}

/** Chips in a row from one edge of the screen to the other, which keeps the chosen one in its middle. */
export function ChoiceStrip({label, chips, gap, renderChip}: ChoiceStripProps) {
  const strip = useRef<ScrollViewInstance>(null);
  const width = useRef(0);
  const places = useRef<LayoutRectangle[]>([]).current;
  const chosen = chips.findIndex(({active}) => active);

  const show = () => {
    const place = places[chosen];
    if (!width.current || !place) return;
    strip.current?.scrollTo({x: Math.max(place.x + (place.width - width.current) / 2, 0), animated: true});
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: only a choice moves what the user has scrolled
  useEffect(show, [chosen]);

  return (
    <ScrollView
      ref={strip}
      horizontal
      role="radiogroup"
      aria-label={label}
      bounces={false}
      onLayout={({nativeEvent}) => {
        width.current = nativeEvent.layout.width;
        show();
      }}
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      style={styles.strip}
      contentContainerStyle={[styles.content, {gap}]}
    >
      {chips.map((chip, position) => (
        <View
          key={chip.id}
          onLayout={({nativeEvent}) => {
            places[position] = nativeEvent.layout;
            if (position === chosen) show();
          }}
        >
          {renderChip(chip, position)}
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
