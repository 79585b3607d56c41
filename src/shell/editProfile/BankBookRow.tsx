import {StyleSheet, View} from 'react-native';
import {BaseButton} from '@/components/buttons/BaseButton';
import {buttonStyles} from '@/components/buttons/buttonStyles';
import {ReadingOverlay} from '@/components/files/ReadingOverlay';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {Glyph} from '@/platform/Glyph';
import {SettingTitle, settingRowStyles} from './SettingRow';

interface BankBookRowProps {
  hasPicture: boolean;
  /** Name of the image field. `ReadingOverlay` shows a spinner while the image of this field is loading. */
  field: string;
  onView: () => void;
  onPick: () => void;
}

/** A row for uploading the first page of the user's bank book, or for viewing it once it is uploaded. */
export function BankBookRow({hasPicture, field, onView, onPick}: BankBookRowProps) {
  const tint = hasPicture ? color.green : color.red_main;
  return (
    <View style={settingRowStyles.row}>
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
      <BaseButton
        title={hasPicture ? 'ดูบัญชี' : 'เลือกไฟล์'}
        colors={[tint, tint]}
        width={normalize(84)}
        btnStyle={buttonStyles.small}
        textStyle={styles.label}
        onPress={hasPicture ? onView : onPick}
      />
      <ReadingOverlay field={field} />
    </View>
  );
}

const styles = StyleSheet.create({label: fontStyle.Bold16});
