/*
 * Renders a radio group that keeps no state of its own: the parent passes the selected `ref` as
 * `type` and receives the tapped one through `onChange`. Comparing the two for each tile decides
 * its icon, its colours and its checked state for screen readers. Stacking changes the direction
 * of the group and also that of the content inside each tile.
 */
import {StyleSheet} from 'react-native';
import {Row, Touchable} from '@/components/layout';
import {BORDER_RADIUS} from '@/constants/borderRadius';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {Glyph} from '@/platform/Glyph';
import {Text} from '@/platform/Text';

export interface RadioTile {
  /**
   * Serves as both the React key and the selection value, so it must be unique among the tiles.
   * Two tiles with the same `ref` would appear selected together.
   */
  ref: string;
  label: string;
  sub_label?: string;
}

export interface RadioTilesProps {
  /** The `ref` of the selected tile. */
  type?: string;
  /** Called with the `ref` of the tapped tile, even if it is already selected. */
  onChange: (ref: string) => void;
}

interface RadioTilesFrameProps extends RadioTilesProps {
  tiles: readonly RadioTile[];
  /** Stacks the tiles, each at full width. */
  isStacked?: boolean;
}

/** Radio options as tiles, side by side or stacked. */
export const RadioTiles = ({tiles, isStacked = false, type, onChange}: RadioTilesFrameProps) => (
  <Row role="radiogroup" alignItems="stretch" style={[styles.row, isStacked && styles.column]}>
    {tiles.map(({ref, label, sub_label}) => {
      // If `type` is undefined or matches no `ref`, no tile is chosen.
      const isChosen = ref === type;
      const text = {color: isChosen ? color.red_solf : color.gray};
      return (
        <Touchable
          key={ref}
          role="radio"
          aria-checked={isChosen}
          onPress={() => onChange(ref)}
          style={[styles.tile, isStacked ? styles.line : styles.part, isChosen && styles.chosen]}
        >
          <Glyph
            set="Ionicons"
            name={isChosen ? 'checkmark-circle' : 'ellipse-outline'}
            size={normalize(24)}
            color={isChosen ? color.red_solf : color.border}
          />
          <Text style={[styles.label, text]}>{label}</Text>
          {sub_label ? <Text style={[styles.subLabel, text]}>{sub_label}</Text> : null}
        </Touchable>
      );
    })}
  </Row>
);

/**
 * The order in the tile's style array matters: `line` replaces the gap of `tile`, and `chosen`
 * replaces its border colour. Side by side, `part` gives the tiles equal widths.
 */
const styles = StyleSheet.create({
  row: {gap: normalize(10)},
  column: {flexDirection: 'column'},
  part: {flex: 1},
  line: {flexDirection: 'row', justifyContent: 'center', gap: normalize(8)},
  tile: {
    alignItems: 'center',
    gap: normalize(2),
    paddingVertical: normalize(12),
    borderWidth: 1,
    borderColor: color.border,
    borderRadius: BORDER_RADIUS,
  },
  chosen: {borderColor: color.red_solf},
  label: {...fontStyle.Bold18, textAlign: 'center'},
  subLabel: {...fontStyle.Regular16, textAlign: 'center'},
});
