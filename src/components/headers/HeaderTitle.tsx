import {StyleSheet} from 'react-native';
import {goBack} from '@/core/navigation/navigate';
import {normalize} from '@/core/scaling';
import {barStyles, useBarSize} from './barStyles';
import {ImageBar} from './ImageBar';
import {type HeaderTitleProps, TitleBar} from './TitleBar';

/** The header of most screens. */
export const HeaderTitle = ({onPress = goBack, ...props}: HeaderTitleProps) => (
  <ImageBar style={[barStyles.bar, styles.bar, useBarSize()]}>
    <TitleBar {...props} onBack={() => onPress()} />
  </ImageBar>
);

const styles = StyleSheet.create({bar: {paddingRight: normalize(8)}});
