import {StyleSheet} from 'react-native';
import {Bullet} from '@/components/display/Bullet';
import {color} from '@/core/theme/color';
import {size} from '@/core/theme/fonts';
import {InfoSheet} from './InfoSheet';
import type {TitledSheetProps} from './TitledSheet';

/** A sheet with information about a life insurance package or one of its covers. */
export const LifeSheet = (props: TitledSheetProps) => <InfoSheet followText {...props} />;

export const Bullets = ({lines = []}: {lines?: readonly string[] | null}) =>
  lines?.map((line) => <Bullet key={line} text={line} style={styles.line} />);

const styles = StyleSheet.create({line: {fontSize: size.label, color: color.gray}});
