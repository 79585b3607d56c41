import type {Ref} from 'react';
import {StyleSheet, View} from 'react-native';
import {Row} from '@/components/layout';
import {useBusy} from '@/components/screen/useBusy';
import {useRequest} from '@/components/screen/useRequest';
import {BIOMETRIC_REFUSED, biometricRecord} from '@/core/device/biometricRecord';
import {UPDATE_DEVICE} from '@/core/net/endpoints';
import {POST} from '@/core/net/request';
import {normalize} from '@/core/scaling';
import {sessionStore} from '@/core/session/sessionStore';
import {color} from '@/core/theme/color';
import {icon} from '@/core/theme/icons';
import {DialogButton} from '@/dialogs/frame/DialogButton';
import {DialogCard} from '@/dialogs/frame/DialogCard';
import {DialogFrame} from '@/dialogs/frame/DialogFrame';
import {DialogPicture} from '@/dialogs/frame/DialogPicture';
import {LinkButton} from '@/dialogs/frame/LinkButton';
import {styles} from '@/dialogs/frame/modalStyles';
import {type ModalHandle, useDialog} from '@/dialogs/frame/useDialog';
import {biometrics} from '@/platform/biometrics';
import {Text} from '@/platform/Text';

export type ModalBiometricsHandle = ModalHandle;

interface ModalBiometricsProps {
  ref?: Ref<ModalBiometricsHandle>;
  /** Where the setting is changed; without it the dialog makes its first offer. */
  page?: 'EditProfile';
  /** The present setting: the mark of a refusal, or any other text when sign-in by fingerprint or face is on. */
  biometric?: string | null;
  onChange?: (biometric: string) => void;
}

const SENSORS = '"ลายนิ้วมือ/ใบหน้า"';

const texts = {
  offer: ['เปิดการเข้าใช้งานแอปด้วย', `เปิดเพื่ออนุญาตให้สามารถใช้ ${SENSORS} ในการเข้าสู่ระบบแอปพลิเคชันในครั้งถัดไป`],
  turnOn: ['เปิดการเข้าใช้งานแอปด้วย', 'ต้องการเปิดการใช้งานลายนิ้วมือ/ใบหน้า ใช่หรือไม่'],
  turnOff: ['ปิดการเข้าใช้งานแอปด้วย', 'ต้องการปิดการใช้งานลายนิ้วมือ/ใบหน้า ใช่หรือไม่'],
};

/** Turns sign-in by fingerprint or face on or off for this user on this device. */
export function ModalBiometrics({ref, page, biometric, onChange}: ModalBiometricsProps) {
  const dialog = useDialog('ModalBiometrics', ref);
  const mode = !page ? 'offer' : biometric === BIOMETRIC_REFUSED ? 'turnOn' : 'turnOff';
  const [title, text] = texts[mode];

  const request = useRequest();
  const confirm = useBusy(async () => {
    const {device_id, cuscode} = sessionStore;
    const turnsOff = mode === 'turnOff';
    const entry = {device_id, cuscode: cuscode ?? '', publicKey: ''};
    // After a failure the dialog stays, to try again.
    await request(
      async () => {
        entry.publicKey = await biometrics.createKeys();
        return POST(UPDATE_DEVICE, turnsOff ? {...entry, publicKey: ''} : entry);
      },
      async () => {
        await (turnsOff ? biometricRecord.refuse(entry) : biometricRecord.add(entry));
        if (page) onChange?.(turnsOff ? BIOMETRIC_REFUSED : 'NEED BIOMETRIC');
        dialog.close();
      },
    );
  });
  const cancel = async () => {
    dialog.close();
    if (mode === 'offer') await biometricRecord.refuse(sessionStore);
  };

  return (
    <DialogFrame dialog={dialog}>
      <DialogCard
        foot={
          <>
            <DialogButton title="ตกลง" onPress={confirm.run} isLoading={confirm.isBusy} />
            <LinkButton title="ยกเลิก" onPress={cancel} />
          </>
        }
      >
        <Row style={look.pictures}>
          <DialogPicture source={icon.touch_id} size={60} />
          <View style={look.line} />
          <DialogPicture source={icon.face_id} size={60} />
        </Row>
        <Text style={styles.text_success}>{`${title}\n${SENSORS}`}</Text>
        <Text style={styles.text}>{text}</Text>
      </DialogCard>
    </DialogFrame>
  );
}

const look = StyleSheet.create({
  pictures: {gap: normalize(16)},
  line: {width: 1, height: normalize(50), backgroundColor: color.place},
});
