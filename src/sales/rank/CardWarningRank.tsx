import {StyleSheet} from 'react-native';
import {ContentPinkLight} from '@/components/layout';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {Text} from '@/platform/Text';
import {getRankWarnings, type RankState} from './rankRequest';

/** Warnings that explain why the user can't send the selected kind of rank request. */
export const CardWarningRank = ({state}: {state: RankState}) =>
  getRankWarnings(state).map((warning) => (
    <ContentPinkLight key={warning} accessibilityLiveRegion="polite">
      <Text style={styles.text}>{warning}</Text>
    </ContentPinkLight>
  ));

const styles = StyleSheet.create({text: {...fontStyle.Bold18, color: color.red_main, textAlign: 'center'}});
