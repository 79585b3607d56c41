import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {Icon} from '@/components/glyph';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {size} from '@/core/theme/fonts';
import {Text} from '@/platform/Text';
import {type CheckboxProps, CheckLine} from './CheckboxCustom';

interface CheckboxCustomKpiProps extends CheckboxProps {
  style?: StyleProp<ViewStyle>;
  boxStyle?: StyleProp<ViewStyle>;
  disabled?: boolean;
  iconSize?: number;
}

/** An outlined checkbox with the price of its option, if there is one. */
export const CheckboxCustomKpi = ({boxStyle, iconSize = 16, ...props}: CheckboxCustomKpiProps) => {
  const price = props.item.label_price;
  return (
    <CheckLine
      {...props}
      labelStyle={styles.label}
      mark={
        <View style={[styles.box, boxStyle]}>
          {props.value ? (
            <Icon iconType="AntDesign" iconName="check" iconSize={normalize(iconSize)} iconColor={color.red_main} />
          ) : null}
        </View>
      }
    >
      {price ? <Text style={styles.price}>{`+ ${price} บาท`}</Text> : null}
    </CheckLine>
  );
};

const styles = StyleSheet.create({
  box: {
    width: normalize(22),
    height: normalize(22),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: color.red_main,
    borderRadius: 3,
  },
  label: {flex: 1, marginLeft: normalize(5), fontSize: size.s18, color: color.gray_input},
  price: {fontSize: size.s16, color: color.green},
});
