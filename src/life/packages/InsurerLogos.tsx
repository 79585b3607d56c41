/*
 * Shows a wrapping, scrollable grid of insurers, or a grid of skeleton boxes as long as no list is
 * given. Both kinds of cell share the same cell and logo styles, so the logos keep the size of the
 * boxes they replace. A press hands the whole insurer record to the parent, which decides where to
 * go.
 */
import {StyleSheet, View} from 'react-native';
import {ImageComponent} from '@/components/display/ImageComponent';
import {SkeletonBox} from '@/components/display/SkeletonBox';
import {Touchable} from '@/components/layout';
import type {LifeInsurer} from '@/core/records/life';
import {columnWidth, isTablet, normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {size} from '@/core/theme/fonts';
import {FadingScroll} from '@/kit/base/FadingScroll';
import {Text} from '@/platform/Text';

/**
 * An empty `insurers` array isn't the same as `undefined`: it's truthy, so it gives an empty grid
 * without placeholders.
 */
interface InsurerLogosProps {
  /** The insurers, or `undefined` to show placeholders while they are loading. */
  insurers?: readonly LifeInsurer[];
  /**
   * Not called for inactive insurers, as their cells are disabled.
   */
  onPress: (insurer: LifeInsurer) => void;
}

/**
 * The numbers serve only as React keys.
 */
const placeholders = [0, 1, 2, 3, 4, 5];

/** The logos of the insurers that sell life packages. Inactive insurers are dimmed and can't be pressed. */
export const InsurerLogos = ({insurers, onPress}: InsurerLogosProps) => (
  <FadingScroll nestedScrollEnabled contentContainerStyle={styles.grid}>
    {insurers
      ? insurers.map((insurer) => {
          const {company, logo_path, status} = insurer;
          // Any other status, also a missing one, counts as inactive. The company name is the
          // cell's key, so it has to be unique in the list.
          const isActive = status === 'active';
          return (
            <Touchable
              key={company}
              disabled={!isActive}
              onPress={() => onPress(insurer)}
              style={[styles.cell, !isActive && styles.dimmed]}
            >
              <ImageComponent source={{uri: logo_path}} style={styles.logo} />
              <Text isBalanced style={styles.name}>
                {company}
              </Text>
            </Touchable>
          );
        })
      : placeholders.map((cell) => (
          <View key={cell} style={styles.cell}>
            <SkeletonBox style={styles.logo} />
          </View>
        ))}
  </FadingScroll>
);

const styles = StyleSheet.create({
  grid: {flexDirection: 'row', flexWrap: 'wrap'},
  cell: {
    width: columnWidth(isTablet ? 4 : 3),
    alignItems: 'center',
    gap: normalize(4),
    paddingVertical: normalize(8),
    paddingHorizontal: normalize(4),
  },
  dimmed: {opacity: 0.2},
  logo: {width: normalize(60), height: normalize(60), borderRadius: normalize(7)},
  name: {fontSize: size.s14, color: color.gray, textAlign: 'center'},
});
