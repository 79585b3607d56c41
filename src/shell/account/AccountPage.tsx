import type {ReactNode} from 'react';
import {Image, StyleSheet, View} from 'react-native';
import {KeyboardComponent} from '@/components/display/KeyboardComponent';

/** The layout of the sign-in, registration and password screens: a white page with a pale wave behind the form. */
export const AccountPage = ({children}: {children: ReactNode}) => (
  <View style={styles.page}>
    <Image source={require('@/resource/images/wave.png')} resizeMode="stretch" style={styles.wave} />
    <KeyboardComponent>{children}</KeyboardComponent>
  </View>
);

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: '#fff'},
  wave: {position: 'absolute', bottom: 0, width: '100%', height: '20%', opacity: 0.2},
});
