import {type Ref, useEffect, useImperativeHandle, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {SeparatorComponent} from '@/components/display/LineComponent';
import {CheckboxCustom} from '@/components/inputs/CheckboxCustom';
import {LabelRows} from '@/components/inputs/LabelRow';
import {confirmIns} from '@/constants/payment/paymentCards';
import type {InstalmentConsent} from '@/core/records/payment';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {icon} from '@/core/theme/icons';
import {DialogCard} from '@/dialogs/frame/DialogCard';
import {DialogFrame} from '@/dialogs/frame/DialogFrame';
import {DialogPicture} from '@/dialogs/frame/DialogPicture';
import {LinkButton} from '@/dialogs/frame/LinkButton';
import {type ModalHandle, useDialog} from '@/dialogs/frame/useDialog';
import {Text} from '@/platform/Text';

type Values = [contract: InstalmentConsent];

export type ModalConfirmInsHandle = ModalHandle<Values>;

interface ModalConfirmInsProps {
  ref?: Ref<ModalConfirmInsHandle>;
  openLoading?: () => void;
  /** Called after the user has consented and the dialog has closed, to submit the job. */
  onPress?: () => void;
}

/**
 * Dialog that shows an instalment contract. The user has to agree that the policy is cancelled if an instalment isn't
 * paid.
 */
export function ModalConfirmIns({ref, openLoading, onPress}: ModalConfirmInsProps) {
  const dialog = useDialog<Values>('ModalConfirmIns');
  const [isTicked, setTicked] = useState(false);
  const [contract = {}] = dialog.values;
  const {open, close} = dialog;

  useImperativeHandle(ref, () => ({
    openModal(...values) {
      setTicked(false);
      open(...values);
    },
  }));
  // Closes the dialog only after the ticked checkbox has been rendered, so that the tick is visible while the dialog
  // fades out.
  useEffect(() => {
    if (isTicked) close();
  }, [isTicked, close]);
  const submitIfConsented = () => {
    if (!isTicked) return;
    openLoading?.();
    onPress?.();
  };

  return (
    <DialogFrame dialog={dialog} onHidden={submitIfConsented}>
      <DialogCard
        look="content_success"
        contentStyle={look.content}
        foot={<LinkButton title="ย้อนกลับ" onPress={close} />}
      >
        <DialogPicture source={icon.filesuccess} size={50} />
        <View style={look.rows}>
          <LabelRows rows={confirmIns} item={contract} />
        </View>
        <SeparatorComponent width="100%" />
        <CheckboxCustom
          item={{ref: 'consent', label: 'รับทราบและยินยอม'}}
          value={isTicked}
          onChangeText={() => setTicked(true)}
          style={look.consent}
        />
        <Text style={look.text}>
          ให้ยกเลิกกรมธรรม์ และทำจ่ายคืนเงินคงเหลือค่ายกเลิกให้กับ บจก. คูฟ อินชัวรันส์ โบรคเกอร์
          หากไม่สามารถชำระค่างวดตามเงื่อนไขสัญญาผ่อนของบริษัท
        </Text>
      </DialogCard>
    </DialogFrame>
  );
}

const look = StyleSheet.create({
  content: {gap: normalize(8)},
  rows: {width: '100%', gap: normalize(4)},
  consent: {width: '100%'},
  text: {...fontStyle.Regular16, width: '100%', color: color.gray},
});
