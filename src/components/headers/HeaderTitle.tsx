import {ImageBackground, StyleSheet} from 'react-native';
import {goBack} from '@/core/navigation/navigate';
import {normalize} from '@/core/scaling';
import {barLook, useBarSize} from './barLook';
import {type HeaderTitleProps, TitleBar} from './TitleBar';

/** The bar of most screens. */
export const HeaderTitle = ({onPress = goBack, ...props}: HeaderTitleProps) => (
  <ImageBackground
    source={require('@/resource/images/img_navbar.png')}
    resizeMode="cover"
    style={[barLook.bar, barLook.picture, styles.bar, useBarSize()]}
  >
    <TitleBar {...props} onBack={() => onPress()} />
  </ImageBackground>
);

const styles = StyleSheet.create({bar: {paddingRight: normalize(8)}});
