/*
 * Asks how the fine of a late instalment is to be transferred and reports the answer together with
 * that instalment. The row arrives through the sheet's ref as its only value. It supplies the fine
 * shown in `Question`, where a row without a fine of its own shows the default of 200 baht, and it
 * goes back to `onChange` beside the selected option. The option itself is held in `Question`,
 * while `RBSelectInstall` keeps hold of the row.
 */
import {type Ref, useState} from 'react';
import {Image, StyleSheet, View} from 'react-native';
import {CardTypeInstall} from '@/components/cards/CardTypeInstall';
import {StatusModal} from '@/components/display/StatusModal';
import {useDelayedChoice} from '@/components/sheets/useDelayedChoice';
import {useSheet} from '@/components/sheets/useSheet';
import {bahtText} from '@/core/lib/text/formats';
import type {FineTransfer, InstallmentRow} from '@/core/records/installment';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {icon} from '@/core/theme/icons';
import type {SheetHandle} from '@/core/types/sheets';
import {SheetFrame} from '@/kit/base/SheetFrame';
import {Text} from '@/platform/Text';
import {fineOrDefault} from './instalmentRules';

export type RBSelectInstallHandle = SheetHandle<[row: InstallmentRow]>;

interface RBSelectInstallProps {
  ref?: Ref<RBSelectInstallHandle>;
  onChange: (fineTransfer: FineTransfer, row: InstallmentRow) => void;
}

/** Sheet in which the user chooses whether a late instalment and its fine are transferred together or separately. */
export function RBSelectInstall({ref, onChange}: RBSelectInstallProps) {
  const {visible, values, close} = useSheet(ref);
  const [row] = values;
  // `row` can be undefined, so the callback checks it again: without a row the choice is dropped
  // and `onChange` is not called.
  const choose = useDelayedChoice(close, 200, (fineTransfer: FineTransfer) => row && onChange(fineTransfer, row));
  return (
    <SheetFrame visible={visible} onClose={close} onCovered={close}>
      <StatusModal />
      {row && <Question fine={bahtText(fineOrDefault(row))} onChange={choose} />}
    </SheetFrame>
  );
}

/** The content of the sheet. It is unmounted when the sheet closes, which resets the selected option. */
function Question({fine, onChange}: {fine: string; onChange: (fineTransfer: FineTransfer) => void}) {
  const [type, setType] = useState('');
  const choose = (fineTransfer: string) => {
    // The option goes back into `CardTypeInstall` as `type`, so the card knows the selection while
    // the sheet is still mounted.
    setType(fineTransfer);
    // The card reports a plain string and the cast checks nothing at run time. The strings it
    // reports must therefore be the exact `FineTransfer` values, such as "แยกโอน".
    onChange(fineTransfer as FineTransfer);
  };
  return (
    <View style={styles.sheet}>
      <Image source={icon.noti} style={styles.picture} resizeMode="contain" />
      <Text style={styles.late}>เลยกำหนดชำระ 4-7 วัน</Text>
      <Text style={styles.late}>{`ท่านต้องชำระค่าปรับเพิ่ม ${fine}`}</Text>
      <Text style={styles.question}>กรุณากดเลือกรูปแบบการชำระ</Text>
      <CardTypeInstall type={type} onChange={choose} />
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: {paddingBottom: normalize(40)},
  picture: {alignSelf: 'center', width: '30%', height: normalize(100)},
  late: {...fontStyle.Bold20, color: color.red_main, textAlign: 'center'},
  question: {...fontStyle.Medium18, marginVertical: normalize(8), color: color.gray, textAlign: 'center'},
});
