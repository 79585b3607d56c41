import type {ComponentProps} from 'react';
import {StyleSheet, View, type ViewProps} from 'react-native';
import {ContentPinkLight, Row} from '@/components/layout';
import {color} from '@/core/theme/color';

export const RowRight = (props: ComponentProps<typeof Row>) => (
  <Row alignItems="flex-end" justifyContent="flex-end" {...props} />
);

export const ContentRed = ({style, ...props}: ViewProps) => (
  <ContentPinkLight {...props} style={[{backgroundColor: color.red_main}, style]} />
);

/** A page container with rounded top corners. */
export const ContentRaduis = ({style, ...props}: ViewProps) => <View {...props} style={[styles.sheet, style]} />;

const styles = StyleSheet.create({
  sheet: {
    flex: 1,
    marginTop: 10,
    borderTopLeftRadius: 25,
    borderTopRightRadius: 25,
    backgroundColor: color.bg,
    boxShadow: '2px -2px 6px rgba(0, 0, 0, 0.4)',
  },
});
