import {type Ref, useState} from 'react';
import {Keyboard, StyleSheet, View} from 'react-native';
import {ButtonMain} from '@/components/buttons/ButtonMain';
import {InputLabel} from '@/components/inputs/InputLabel';
import {useBusy} from '@/components/screen/useBusy';
import {useRequest} from '@/components/screen/useRequest';
import {TitledSheet} from '@/components/sheets/TitledSheet';
import {useSheet} from '@/components/sheets/useSheet';
import {PHONE_DIGITS} from '@/core/lib/text/formats';
import {GET_LINK_CREDIT_CARD} from '@/core/net/endpoints';
import {POST} from '@/core/net/request';
import type {CardLinkRequest} from '@/core/records/payment';
import {normalize} from '@/core/scaling';
import {animation} from '@/core/theme/animations';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import type {FormField} from '@/core/types/form';
import type {SheetHandle} from '@/core/types/sheets';
import {grown} from '@/kit/base/grown';
import {AnimationPlayer} from '@/platform/AnimationPlayer';
import {Text} from '@/platform/Text';

/** Opens with the payment to ask for, and the customer's phone number as far as it is known. */
export type RBsendLinkHandle = SheetHandle<[request: CardLinkRequest, tel?: string]>;

const phoneField: FormField = {
  ref: 'tel',
  label: 'กรุณาระบุเบอร์โทรลูกค้า',
  inputProp: {keyboardType: 'number-pad', maxLength: PHONE_DIGITS, returnKeyType: 'done'},
};

/** Sends the customer the address of the payment page as a text message. */
export function RBsendLink({ref}: {ref?: Ref<RBsendLinkHandle>}) {
  const {visible, values, close} = useSheet(ref);
  const [request, tel] = values;
  return (
    <TitledSheet visible={visible} onClose={close} height={grown(500)} title="ส่งลิงค์ชำระเงิน (บัตรเครดิต)">
      {request && <LinkForm request={request} tel={tel ?? ''} />}
    </TitledSheet>
  );
}

/** Lives as long as the sheet is open, so that it always opens anew. */
function LinkForm({request, tel}: {request: CardLinkRequest; tel: string}) {
  const [phone, setPhone] = useState(tel);
  const [step, setStep] = useState<'typing' | 'sent' | 'failed'>('typing');
  const ask = useRequest();

  const changePhone = (text: string) => {
    setPhone(text);
    setStep('typing');
  };
  const {isBusy: isSending, run: send} = useBusy(async () => {
    Keyboard.dismiss();
    setStep('typing');
    const isSent = await ask(() => POST(GET_LINK_CREDIT_CARD, {...request, tel: phone}));
    setStep(isSent ? 'sent' : 'failed');
  });

  return (
    <View style={styles.form}>
      {isSending && <AnimationPlayer source={animation.load} loop style={styles.film} />}
      {step === 'sent' && (
        <View accessibilityLiveRegion="polite">
          <AnimationPlayer source={animation.check} style={styles.film} />
          <Text style={styles.done}>ระบบส่งลิงค์ชำระเงินให้ลูกค้าเรียบร้อยแล้ว</Text>
          <Text style={styles.note}>หากมีการชำระเงินจากลูกค้า ระบบจะส่งแจ้งเตือนมายัง แอปพลิเคชัน</Text>
        </View>
      )}
      {!isSending && step !== 'sent' && (
        <InputLabel item={phoneField} value={phone} onChangeText={(_, text) => changePhone(String(text))} />
      )}
      {step === 'failed' && (
        <View accessibilityLiveRegion="polite" style={styles.failure}>
          <Text style={styles.warning}>เลขรายการนี้อาจมีการชำระเข้ามาแล้ว</Text>
          <Text style={styles.warning}>กรุณาส่งเลขรายการให้เจ้าหน้าที่ เพื่อตรวจสอบ</Text>
        </View>
      )}
      <ButtonMain
        title="ส่งลิ้งค์"
        width="60%"
        touchStyle={styles.button}
        disabled={phone.length !== PHONE_DIGITS || isSending || step === 'sent'}
        onPress={send}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  form: {marginTop: normalize(12)},
  film: {alignSelf: 'center', width: normalize(150), height: normalize(150)},
  done: {...fontStyle.Bold20, color: color.black, textAlign: 'center'},
  note: {...fontStyle.Regular18, marginTop: normalize(4), color: color.gray, textAlign: 'center'},
  failure: {marginTop: normalize(12)},
  warning: {...fontStyle.Medium18, color: color.red_main, textAlign: 'center'},
  button: {alignSelf: 'center', marginTop: normalize(24)},
});
