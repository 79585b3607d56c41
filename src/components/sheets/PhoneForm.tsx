import {type ReactNode, useState} from 'react';
import {Keyboard, StyleSheet, View} from 'react-native';
import {FormButton} from '@/components/buttons/NextButton';
import {InputLabel} from '@/components/inputs/InputLabel';
import {useBusy} from '@/components/screen/useBusy';
import {extractPhoneNumber} from '@/core/lib/text/digits';
import {PHONE_DIGITS} from '@/core/lib/text/formats';
import {normalize} from '@/core/scaling';
import {animation} from '@/core/theme/animations';
import type {FormField} from '@/core/types/form';
import {AnimationPlayer} from '@/platform/AnimationPlayer';

interface PhoneFormProps {
  /** The initial phone number; an empty string if the customer's number isn't known. */
  tel: string;
  /** Label of the button. */
  title: string;
  animationSize: number;
  /** Sends the customer a text message, and resolves to whether that succeeded. */
  send: (phone: string) => Promise<boolean>;
  /** Shown after the message was sent. */
  successContent: ReactNode;
  /** Shown if `send` has resolved to `false`. */
  failureContent: ReactNode;
}

const field: FormField = {
  ref: 'tel',
  label: 'กรุณาระบุเบอร์โทรลูกค้า',
  format: 'phone_number',
  inputProp: {keyboardType: 'number-pad', returnKeyType: 'done'},
};

/**
 * A form for sending a single text message to a customer's phone. Mounted only while its sheet is open, so it is reset
 * each time the sheet opens.
 */
export function PhoneForm({tel, title, animationSize, send, successContent, failureContent}: PhoneFormProps) {
  const [phone, setPhone] = useState(tel);
  const [step, setStep] = useState<'typing' | 'sent' | 'failed'>('typing');
  const animationStyle = [styles.animation, {width: normalize(animationSize), height: normalize(animationSize)}];

  const change = (text: string) => {
    const digits = extractPhoneNumber(text);
    if (digits.length > PHONE_DIGITS && digits.length >= phone.length) return;
    setPhone(digits);
    setStep('typing');
  };
  const {isBusy, run} = useBusy(async () => {
    Keyboard.dismiss();
    setStep('typing');
    setStep((await send(phone)) ? 'sent' : 'failed');
  });

  return (
    <View style={styles.form}>
      {isBusy && <AnimationPlayer source={animation.load} loop style={animationStyle} />}
      {step === 'sent' && (
        <View accessibilityLiveRegion="polite">
          <AnimationPlayer source={animation.check} style={animationStyle} />
          {successContent}
        </View>
      )}
      {!isBusy && step !== 'sent' && (
        <InputLabel item={field} value={phone} onChangeText={(_, text) => change(String(text))} />
      )}
      {step === 'failed' && (
        <View accessibilityLiveRegion="polite" style={styles.failure}>
          {failureContent}
        </View>
      )}
      <FormButton
        title={title}
        style={styles.button}
        disabledReason={phone.length !== PHONE_DIGITS && `กรอกเบอร์โทร ${PHONE_DIGITS} หลัก`}
        disabled={isBusy || step === 'sent'}
        onNext={run}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  form: {marginTop: normalize(12)},
  animation: {alignSelf: 'center'},
  failure: {marginTop: normalize(12)},
  button: {alignSelf: 'center', width: '60%', marginTop: normalize(24)},
});
