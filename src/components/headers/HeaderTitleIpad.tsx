import {StyleSheet} from 'react-native';
import {goBack} from '@/core/navigation/navigate';
import {normalize} from '@/core/scaling';
import {size} from '@/core/theme/fonts';
import {barStyles, useBarSize} from './barStyles';
import {HeaderBlankIpad} from './HeaderBlank';
import {ImageBar} from './ImageBar';
import {type HeaderTitleProps, TitleBar} from './TitleBar';

const HEIGHT = normalize(40);
const CHEVRON = normalize(14);

/** A `HeaderTitle` with smaller sizes for tablets, where all sizes are scaled up. */
export const HeaderTitleIpad = ({onPress = goBack, ...props}: HeaderTitleProps) => (
  <ImageBar style={[barStyles.bar, styles.bar, useBarSize(HEIGHT)]}>
    <TitleBar
      {...props}
      onBack={() => onPress()}
      iconSize={CHEVRON}
      sideWidth={normalize(48)}
      titleStyle={styles.title}
      rightSpacer={<HeaderBlankIpad />}
    />
  </ImageBar>
);

const styles = StyleSheet.create({
  bar: {paddingRight: normalize(8), paddingBottom: normalize(5)},
  title: {fontSize: size.s14},
});
