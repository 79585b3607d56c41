import {StyleSheet, View} from 'react-native';
import {ImageWithFallback} from '@/components/display/ImageWithFallback';
import {CardForm, Touchable} from '@/components/layout';
import {BORDER_RADIUS} from '@/constants/borderRadius';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import type {ServerFlag} from '@/core/types/records';
import {Text} from '@/platform/Text';
import {memoRow} from './memoRow';

/** A car brand or an insurer that the user selects by its logo. */
export interface LogoRecord {
  no?: number | string;
  icon?: string;
  brand?: string;
  company_name?: string;
  /** Whether only the broker's staff can quote prices for the car brand. */
  type_check?: ServerFlag;
}

interface LogoColumnProps {
  /** One record, or two that are rendered one above the other. */
  item: readonly LogoRecord[];
  index?: number;
  /** Name of the selected car brand or insurer. */
  value?: string;
  onPress?: (record: LogoRecord) => void;
}

/** A logo, or the name if the logo is missing or fails to load. */
export const Logo = ({icon, name}: {icon?: string; name?: string}) => (
  <ImageWithFallback uri={icon} style={styles.logo}>
    <Text numberOfLines={2} style={styles.name}>
      {name}
    </Text>
  </ImageWithFallback>
);

const logoColumn = (nameKey: 'brand' | 'company_name') =>
  memoRow(({item, value, onPress}: LogoColumnProps) => (
    <View>
      {item.map((record, index) => {
        const name = record[nameKey];
        const isChosen = name === value;
        return (
          <Touchable
            key={index === 0 ? 'upper' : 'lower'}
            role="radio"
            aria-label={name}
            aria-checked={isChosen}
            onPress={() => onPress?.(record)}
            style={[styles.frame, isChosen && styles.chosen, index === 1 && styles.last]}
          >
            <CardForm padding={0} viewStyle={styles.card}>
              <Logo icon={record.icon} name={name} />
            </CardForm>
          </Touchable>
        );
      })}
    </View>
  ));

/** One column of a `LogoStrip` with car brands. */
export const RenderBrands = logoColumn('brand');

/** One column of a `LogoStrip` with insurers. */
export const RenderCompanys = logoColumn('company_name');

const styles = StyleSheet.create({
  frame: {
    marginTop: normalize(12),
    paddingVertical: 0,
    borderWidth: normalize(3),
    borderColor: 'transparent',
    borderRadius: BORDER_RADIUS,
  },
  chosen: {borderColor: color.red_main},
  last: {marginBottom: normalize(20)},
  card: {width: normalize(100), height: normalize(80), alignItems: 'center', justifyContent: 'center'},
  name: {...fontStyle.Medium18, paddingHorizontal: normalize(6), color: color.gray_input, textAlign: 'center'},
  logo: {width: normalize(60), height: normalize(60)},
});
