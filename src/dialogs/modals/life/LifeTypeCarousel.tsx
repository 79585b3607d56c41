/*
 * Shows a horizontally scrolling strip of types between two arrows, plus a pink hint box that a
 * dialog can place below it. The selection belongs to the caller: a press on a tile or an arrow
 * reports an index through `onSelect`, and the highlight moves once the caller passes a new
 * `selectedIndex`. The component itself holds nothing but a ref to the strip, which the arrows use
 * to scroll.
 */
import {useRef} from 'react';
import {Image, ScrollView, type ScrollViewInstance, StyleSheet} from 'react-native';
import {HeadLine} from '@/components/headers/HeadLine';
import {ContentPinkLight, Row, Touchable} from '@/components/layout';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontType, size} from '@/core/theme/fonts';
import {icon} from '@/core/theme/icons';
import type {FilterChip} from '@/core/types/tables';
import {Text} from '@/platform/Text';
import {CloseMark} from './CloseMark';

interface LifeTypeCarouselProps {
  /**
   * The order matters, because `onSelect` and `selectedIndex` refer to positions in this list. It
   * needs at least one entry, as the arrows calculate their targets from its length.
   */
  types: readonly FilterChip[];
  /** Index of the selected type; -1 for none. */
  selectedIndex: number;
  /**
   * Also called when the selected tile is pressed again, so the caller decides whether that
   * deselects the type.
   */
  onSelect: (index: number) => void;
  onClose: () => void;
}

const TITLE = 'เลือกประเภทแบบประกันหลัก';

/** A row of life insurance types. Its arrows select the previous or next type, and wrap around at the ends. */
export function LifeTypeCarousel({types, selectedIndex, onSelect, onClose}: LifeTypeCarouselProps) {
  const strip = useRef<ScrollViewInstance>(null);
  // Used by the arrows. A press on a tile calls `onSelect` directly and leaves the scroll position
  // alone, as the tile is already under the finger.
  const step = (index: number) => {
    onSelect(index);
    // Scrolls to the type before the selected one, so that the selected type is fully visible.
    strip.current?.scrollTo({x: Math.max(index - 1, 0) * TILE, animated: true});
  };
  // A plain function that returns an element, with `index` as the target that was worked out
  // during rendering.
  const arrow = (label: string, source: number, index: number) => (
    <Touchable aria-label={label} onPress={() => step(index)} style={styles.arrow}>
      <Image source={source} style={styles.arrowIcon} resizeMode="contain" />
    </Touchable>
  );

  // With 5 types, the previous arrow leads from 3 to 2, and from 0 to 5 - 1 = 4; the next arrow
  // leads from 4 to 5 % 5 = 0. With no selection (-1), they lead to the last type (4) and the
  // first one (0).
  return (
    <>
      <HeadLine title={TITLE} lineWidth="45%" viewStyle={styles.head} right={<CloseMark onPress={onClose} />} />
      <Row style={styles.row}>
        {arrow('ประเภทก่อนหน้า', icon.leftVector, (selectedIndex > 0 ? selectedIndex : types.length) - 1)}
        <ScrollView
          ref={strip}
          horizontal
          role="radiogroup"
          aria-label={TITLE}
          showsHorizontalScrollIndicator={false}
          style={styles.strip}
        >
          {types.map(({id, label, icon: name}, index) => (
            <Touchable
              key={id}
              role="radio"
              aria-checked={index === selectedIndex}
              onPress={() => onSelect(index)}
              style={styles.tile}
            >
              {name && <Image source={icon[name]} style={[styles.icon, index !== selectedIndex && styles.dimmed]} />}
              <Text style={[styles.label, index === selectedIndex && styles.chosen]}>{label}</Text>
            </Touchable>
          ))}
        </ScrollView>
        {arrow('ประเภทถัดไป', icon.rightVector, (selectedIndex + 1) % types.length)}
      </Row>
    </>
  );
}

/** A hint in a pink box. `start` is highlighted, and `text` follows it. */
export const PinkHint = ({start, text}: {start: string; text: string}) => (
  <ContentPinkLight style={styles.hint}>
    <Text style={styles.hintText}>
      <Text style={styles.hintStart}>{start}</Text>
      {text}
    </Text>
  </ContentPinkLight>
);

/**
 * Both the width of a tile and the unit of the scroll offset: index 3 scrolls to 2 * TILE. A gap
 * or margin between the tiles would have to be added to that calculation too.
 */
const TILE = normalize(84);

const styles = StyleSheet.create({
  head: {alignSelf: 'stretch', marginBottom: normalize(12)},
  row: {alignSelf: 'stretch'},
  strip: {flex: 1},
  arrow: {padding: normalize(6)},
  arrowIcon: {width: normalize(20), height: normalize(20)},
  tile: {width: TILE, alignItems: 'center', gap: normalize(4)},
  icon: {width: normalize(60), height: normalize(60)},
  dimmed: {opacity: 0.5},
  label: {fontSize: size.s16, color: color.gray, textAlign: 'center'},
  chosen: {fontFamily: fontType.bold, color: color.black},
  hint: {alignSelf: 'stretch', marginTop: normalize(12), paddingVertical: normalize(6)},
  hintText: {fontSize: size.s18, color: color.gray, textAlign: 'center'},
  hintStart: {color: color.red_main},
});
