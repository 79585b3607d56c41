import {StyleSheet} from 'react-native';
import {ContentPinkLight} from '@/components/layout';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {Text} from '@/platform/Text';
import {getRankWarnings, type RankState} from './rankRequest';

/** Explains why the user can't request a higher rank. */
export const CardWarningRank = ({state}: {state: RankState}) =>
  getRankWarnings(state).map((warning) => (
    <ContentPinkLight key={warning} accessibilityLiveRegion="polite">
      <Text style={styles.text}>{warning}</Text>
    </ContentPinkLight>
  ));

const styles = StyleSheet.create({text: {...fontStyle.Bold18, color: color.red_main, textAlign: 'center'}});
