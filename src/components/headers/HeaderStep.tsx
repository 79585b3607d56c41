import {StyleSheet, View} from 'react-native';
import {type Step, step1} from '@/constants/life/steps';
import {goBack, route} from '@/core/navigation/navigate';
import type {RouteName} from '@/core/navigation/routes';
import {normalize} from '@/core/scaling';
import {barStyles, useBarSize} from './barStyles';
import {ImageBar} from './ImageBar';
import {StepComponent} from './StepComponent';
import {TitleBar} from './TitleBar';

interface HeaderStepProps {
  title?: string;
  step?: number;
  flow?: readonly Step[];
  /** The route that the back button opens instead of the previous screen. */
  backTo?: RouteName;
  onPress?: () => void;
}

/** The header of a sale's screens, with the steps of the sale. */
export function HeaderStep({title, step, flow = step1, backTo, onPress}: HeaderStepProps) {
  const back = onPress ?? (backTo ? () => route(backTo) : goBack);
  return (
    <ImageBar style={styles.bar}>
      <View style={[barStyles.bar, useBarSize()]}>
        <TitleBar title={title} onBack={() => back()} />
      </View>
      <View style={styles.steps}>
        <StepComponent step={step} flow={flow} />
      </View>
    </ImageBar>
  );
}

const styles = StyleSheet.create({
  bar: {paddingRight: normalize(8)},
  steps: {marginTop: normalize(-10), paddingBottom: normalize(20)},
});
