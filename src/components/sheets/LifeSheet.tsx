import {ScrollView, StyleSheet} from 'react-native';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {size} from '@/core/theme/fonts';
import {grown} from '@/kit/base/grown';
import type {SheetFrameProps} from '@/kit/base/SheetFrame';
import {Text} from '@/platform/Text';
import {TitledSheet} from './TitledSheet';

interface LifeSheetProps extends Omit<SheetFrameProps, 'height'> {
  title?: string;
}

/** Tells about a life package or one of its covers. */
export const LifeSheet = ({children, ...props}: LifeSheetProps) => (
  <TitledSheet {...props} height={grown(450)} followText>
    <ScrollView bounces={false} contentContainerStyle={styles.content}>
      {children}
    </ScrollView>
  </TitledSheet>
);

export const Bullets = ({lines = []}: {lines?: readonly string[] | null}) =>
  lines?.map((line) => (
    <Text key={line} style={styles.line}>
      {`∙ ${line}`}
    </Text>
  ));

const styles = StyleSheet.create({
  content: {gap: normalize(8), paddingTop: normalize(12), paddingBottom: 70},
  line: {fontSize: size.label, color: color.gray},
});
