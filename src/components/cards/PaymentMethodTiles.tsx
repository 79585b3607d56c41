import {Image, StyleSheet} from 'react-native';
import {Row, Touchable} from '@/components/layout';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontType, size} from '@/core/theme/fonts';
import {Text} from '@/platform/Text';

export interface PaymentMethodTile {
  label: string;
  value: string;
  plain: number;
  active: number;
}

export interface PaymentMethodTilesProps {
  /** The `value` of the selected payment method. */
  type?: string;
  /** Called with the `value` of the tapped payment method, even if it is already selected. */
  onChange: (type: string) => void;
}

/** Tiles for selecting a payment method. */
export const PaymentMethodTiles = ({
  methods,
  type,
  onChange,
}: PaymentMethodTilesProps & {methods: readonly PaymentMethodTile[]}) => (
  <Row role="radiogroup">
    {methods.map(({label, value, plain, active}) => (
      <Touchable
        key={value}
        role="radio"
        aria-checked={type === value}
        onPress={() => onChange(value)}
        style={styles.tile}
      >
        <Image source={type === value ? active : plain} style={styles.icon} />
        <Text style={styles.label}>{label}</Text>
      </Touchable>
    ))}
  </Row>
);

const styles = StyleSheet.create({
  tile: {flex: 1, alignItems: 'center', gap: normalize(4)},
  icon: {width: normalize(40), height: normalize(40), borderRadius: normalize(20)},
  label: {fontFamily: fontType.medium, fontSize: size.s18, color: color.gray},
});
