import {StyleSheet} from 'react-native';
import {color} from '@/core/theme/color';
import {size} from '@/core/theme/fonts';
import {Text} from './Text';

/** Error message with a retry button, for a document that can't be displayed. */
export const PdfError = ({onRetry}: {onRetry: () => void}) => (
  <>
    <Text style={styles.note}>ไม่สามารถเปิดเอกสารได้</Text>
    <Text role="button" style={styles.retry} onPress={onRetry}>
      ลองอีกครั้ง
    </Text>
  </>
);

const styles = StyleSheet.create({
  note: {fontSize: size.s18, color: color.gray, textAlign: 'center'},
  retry: {padding: 12, fontSize: size.s18, color: color.red_main, textAlign: 'center', textDecorationLine: 'underline'},
});
