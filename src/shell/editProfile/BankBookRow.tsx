import {StyleSheet, View} from 'react-native';
import {FaceButton} from '@/components/buttons/FaceButton';
import {face} from '@/components/buttons/face';
import {ReadingMark} from '@/components/files/ReadingMark';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {Glyph} from '@/platform/Glyph';
import {SettingTitle, settingRow} from './SettingRow';

interface BankBookRowProps {
  hasPicture: boolean;
  /** The field under which it is chosen. */
  field: string;
  onView: () => void;
  onChoose: () => void;
}

/** Whether the broker has the first page of the user's bank book. Once it is there, it can only be viewed. */
export function BankBookRow({hasPicture, field, onView, onChoose}: BankBookRowProps) {
  const tint = hasPicture ? color.green : color.red_main;
  return (
    <View style={settingRow.row}>
      <SettingTitle
        glyph={
          <Glyph
            set="Ionicons"
            name={hasPicture ? 'checkmark-circle' : 'close-circle'}
            size={normalize(24)}
            color={tint}
          />
        }
        title={hasPicture ? 'คุณได้อัพโหลดหน้าบัญชีแล้ว' : 'คุณยังไม่ได้อัพโหลดหน้าบัญชี'}
      />
      <FaceButton
        title={hasPicture ? 'ดูบัญชี' : 'เลือกไฟล์'}
        colors={[tint, tint]}
        width={normalize(84)}
        btnStyle={face.small}
        textStyle={styles.label}
        onPress={hasPicture ? onView : onChoose}
      />
      <ReadingMark field={field} />
    </View>
  );
}

const styles = StyleSheet.create({label: fontStyle.Bold16});
