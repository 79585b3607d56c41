import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {HeadLine} from '@/components/headers/HeadLine';
import {normalize} from '@/core/scaling';

/** A section of a profile, with an optional heading. */
export const Section = ({title, children}: {title?: string; children: ReactNode}) => (
  <View style={styles.section}>
    {title && <HeadLine title={title} />}
    {children}
  </View>
);

const styles = StyleSheet.create({section: {gap: normalize(8)}});
