import {useEffect, useRef, useState} from 'react';
import {ScrollView, StyleSheet} from 'react-native';
import {PADDING} from '@/components/layout';
import {CHIP_WIDTH, RenderFilterNonmotor} from '@/components/rows/RenderFilterNonmotor';
import type {FilterChip} from '@/core/types/tables';

interface ChipStripProps {
  label: string;
  chips: readonly FilterChip[];
  /** Gets the chip's position. */
  onPress: (position: number) => void;
}

/** The insurance types above a list, in a row that keeps the chosen one in its middle. */
export function ChipStrip({label, chips, onPress}: ChipStripProps) {
  const strip = useRef<ScrollView>(null);
  const [width, setWidth] = useState(0);
  const chosen = chips.findIndex(({active}) => active);

  useEffect(() => {
    const middle = PADDING + (chosen + 0.5) * CHIP_WIDTH;
    if (width) strip.current?.scrollTo({x: Math.max(middle - width / 2, 0), animated: true});
  }, [chosen, width]);

  return (
    <ScrollView
      ref={strip}
      horizontal
      role="radiogroup"
      aria-label={label}
      onLayout={({nativeEvent}) => setWidth(nativeEvent.layout.width)}
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      style={styles.strip}
      contentContainerStyle={styles.content}
    >
      {chips.map((chip, position) => (
        <RenderFilterNonmotor key={chip.id} item={chip} index={position} onPress={onPress} />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  // A list below would otherwise take its height.
  strip: {flexGrow: 0, flexShrink: 0},
  content: {paddingHorizontal: PADDING},
});
