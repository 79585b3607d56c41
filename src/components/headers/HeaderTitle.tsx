import {StyleSheet} from 'react-native';
import {goBack} from '@/core/navigation/navigate';
import {normalize} from '@/core/scaling';
import {barLook, useBarSize} from './barLook';
import {PictureBar} from './PictureBar';
import {type HeaderTitleProps, TitleBar} from './TitleBar';

/** The bar of most screens. */
export const HeaderTitle = ({onPress = goBack, ...props}: HeaderTitleProps) => (
  <PictureBar style={[barLook.bar, styles.bar, useBarSize()]}>
    <TitleBar {...props} onBack={() => onPress()} />
  </PictureBar>
);

const styles = StyleSheet.create({bar: {paddingRight: normalize(8)}});
