import {StyleSheet, View} from 'react-native';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {Text} from '@/platform/Text';

/** Stands in for a screen that the app doesn't have yet. */
export const NotBuiltYet = () => (
  <View style={styles.screen}>
    <Text style={styles.title}>หน้านี้ยังไม่พร้อมใช้งาน</Text>
    <Text style={styles.hint}>กำลังพัฒนา กรุณากลับไปหน้าก่อนหน้า</Text>
  </View>
);

const styles = StyleSheet.create({
  screen: {flex: 1, alignItems: 'center', justifyContent: 'center', gap: normalize(8), padding: normalize(24)},
  title: {...fontStyle.Bold20, color: color.gray_input},
  hint: {...fontStyle.Regular16, color: color.gray, textAlign: 'center'},
});
