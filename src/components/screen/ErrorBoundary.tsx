import {Component, type ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {ButtonView} from '@/components/buttons/ButtonView';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {Text} from '@/platform/Text';
import {HomeButton} from './HomeButton';

/**
 * Catches errors while a screen renders, so that they don't crash the app. Shows a message instead, with buttons to
 * retry and to go to the home screen. React supports this only in class components.
 */
export class ErrorBoundary extends Component<{children: ReactNode}, {hasFailed: boolean}> {
  override state = {hasFailed: false};

  static getDerivedStateFromError = () => ({hasFailed: true});

  override render() {
    if (!this.state.hasFailed) return this.props.children;
    return (
      <View style={styles.page} accessibilityLiveRegion="polite">
        <Text style={styles.title}>หน้านี้แสดงผลไม่ได้</Text>
        <Text style={styles.hint}>กรุณาลองใหม่อีกครั้ง หรือกลับไปที่หน้าหลัก</Text>
        <ButtonView title="ลองอีกครั้ง" width={normalize(140)} onPress={() => this.setState({hasFailed: false})} />
        <HomeButton />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: {flex: 1, alignItems: 'center', justifyContent: 'center', gap: normalize(8), padding: normalize(24)},
  title: {...fontStyle.Bold20, color: color.gray_input},
  hint: {...fontStyle.Regular16, marginBottom: normalize(8), color: color.gray, textAlign: 'center'},
});
