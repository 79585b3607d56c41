import {StyleSheet, View} from 'react-native';
import {Touchable} from '@/components/layout';
import {Logo} from '@/components/rows/RenderBrands';
import {BORDER_RADIUS} from '@/constants/borderRadius';
import type {LifeInsurer} from '@/core/records/life';
import {columnWidth, isTablet, normalize} from '@/core/scaling';

interface InsurerGridProps {
  insurers: readonly LifeInsurer[];
  /** Name of the selected insurer. */
  selected: string;
  onSelect: (company: string) => void;
  /** Number of logos per row on a phone. A tablet shows one more. */
  columns: number;
  /** Opacity of the logos that aren't selected. */
  dimmedOpacity: number;
}

/** The logos of the life insurers, one of which is selected. */
export const InsurerGrid = ({insurers, selected, onSelect, columns, dimmedOpacity}: InsurerGridProps) => (
  <View role="radiogroup" aria-label="บริษัทประกันชีวิต" style={styles.grid}>
    {insurers.map(({company, logo_path}) => (
      <Touchable
        key={company}
        role="radio"
        aria-label={company}
        aria-checked={company === selected}
        onPress={() => onSelect(company)}
        style={{width: columnWidth(columns + (isTablet ? 1 : 0))}}
      >
        <View style={[styles.logo, company !== selected && {opacity: dimmedOpacity}]}>
          <Logo icon={logo_path} name={company} />
        </View>
      </Touchable>
    ))}
  </View>
);

const styles = StyleSheet.create({
  grid: {flexDirection: 'row', flexWrap: 'wrap'},
  logo: {
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    width: normalize(65),
    height: normalize(65),
    overflow: 'hidden',
    borderRadius: BORDER_RADIUS,
    backgroundColor: '#fff',
  },
});
