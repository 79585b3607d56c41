import {ImageBackground, StyleSheet} from 'react-native';
import {goBack} from '@/core/navigation/navigate';
import {normalize} from '@/core/scaling';
import {barLook, useBarSize} from './barLook';
import {HeaderBlankIpad} from './HeaderBlank';
import {type HeaderTitleProps, TitleBar} from './TitleBar';

const HEIGHT = normalize(40);
const CHEVRON = normalize(14);

/** The flat bar of tablets, whose sizes grow with the window. */
export const HeaderTitleIpad = ({onPress = goBack, ...props}: HeaderTitleProps) => (
  <ImageBackground
    source={require('@/resource/images/img_navbar.png')}
    resizeMode="cover"
    style={[barLook.bar, barLook.picture, styles.bar, useBarSize(HEIGHT)]}
  >
    <TitleBar {...props} onBack={() => onPress()} iconSize={CHEVRON} blank={<HeaderBlankIpad />} />
  </ImageBackground>
);

const styles = StyleSheet.create({bar: {paddingRight: normalize(8), paddingBottom: normalize(5)}});
