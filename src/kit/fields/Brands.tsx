/*
 * Draws one radio-like tile for each brand and reports a press with the whole entry. It keeps no
 * selection of its own: the tile whose `brand` equals `value` gets the red border.
 */
import {Image, Pressable, View} from 'react-native';
import {normalize} from '@/core/scaling';
import {CardForm} from '../pieces/layout';
import {useStyles, useTheme} from '../theme/KuvProvider';
import {fieldStyles} from './styles';

export interface Brand {
  /** URL of the logo. */
  icon?: string;
  /**
   * Serves as React key, accessible name and the value compared with the answer, so it should be
   * unique in the list.
   */
  brand?: string;
}

interface BrandsProps {
  data?: Brand | readonly (Brand | null)[];
  value?: unknown;
  onPress?(brand: Brand): void;
}

/** Brand logos, one of which can be selected. */
export function Brands({data, value, onPress}: BrandsProps) {
  const styles = useStyles(fieldStyles);
  const {color} = useTheme();
  // Accepts a single brand, a list or nothing: one brand becomes a list of one, and `undefined` an
  // empty list.
  const brands = [data ?? []].flat() as readonly (Brand | null)[];
  // Null entries draw nothing but still count towards `index`.
  return brands.map(
    (entry, index) =>
      entry && (
        <Pressable
          key={entry.brand ?? index}
          role="radio"
          aria-checked={value === entry.brand}
          aria-label={entry.brand}
          onPress={() => onPress?.(entry)}
          style={{
            marginBottom: index === 1 ? normalize(20) : 0,
            borderWidth: 3,
            borderColor: value === entry.brand ? color.red_main : 'transparent',
          }}
        >
          <CardForm style={styles.card_company}>
            {entry.icon ? (
              <Image
                source={{uri: entry.icon}}
                resizeMode="contain"
                style={{width: normalize(60), height: normalize(60)}}
              />
            ) : (
              <View />
            )}
          </CardForm>
        </Pressable>
      ),
  );
}
