import {StyleSheet, View} from 'react-native';
import {dispatch, goBack} from '@/core/navigation/navigate';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontType} from '@/core/theme/fonts';
import {barStyles, useBarSize} from './barStyles';
import {type HeaderTitleProps, TitleBar} from './TitleBar';

/** The light header of the consent screens. With `to`, the back button opens the sign-in screen. */
export function HeaderTitlePolicy({onPress, to, ...props}: HeaderTitleProps & {to?: 'Login'}) {
  const back = onPress ?? (to ? () => dispatch(to) : goBack);
  return (
    <View style={[barStyles.bar, styles.bar, useBarSize()]}>
      <TitleBar {...props} onBack={() => back()} tint={color.red_text_coupon} titleStyle={styles.title} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {paddingRight: normalize(8), backgroundColor: color.bg},
  title: {fontFamily: fontType.medium},
});
