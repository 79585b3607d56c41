import type {Ref} from 'react';
import {StyleSheet} from 'react-native';
import {HeadLineChat_Soon} from '@/components/headers/HeadLineChat';
import {normalize} from '@/core/scaling';
import {icon} from '@/core/theme/icons';
import {DialogCard} from '@/dialogs/frame/DialogCard';
import {DialogFrame} from '@/dialogs/frame/DialogFrame';
import {DialogPicture} from '@/dialogs/frame/DialogPicture';
import {LinkButton} from '@/dialogs/frame/LinkButton';
import {styles} from '@/dialogs/frame/modalStyles';
import {type ModalHandle, useDialog} from '@/dialogs/frame/useDialog';
import {Text} from '@/platform/Text';

export type ModalContactLifeHandle = ModalHandle;

/** Dialog that explains who may use a locked menu item for life insurance. */
export function ModalContactLife({ref}: {ref?: Ref<ModalContactLifeHandle>}) {
  const dialog = useDialog('ModalContactLife', ref);
  return (
    <DialogFrame dialog={dialog}>
      <DialogCard foot={<LinkButton title="ปิด" onPress={dialog.close} />}>
        <DialogPicture source={icon.cardNew} />
        <Text style={styles.text_success}>เมนูนี้สำหรับสมาชิกที่มี</Text>
        <Text style={[styles.text_success_2, look.card]}>บัตรตัวแทน/บัตรนายหน้าประกันชีวิต</Text>
        <Text style={[styles.text, look.staff]}>หรือติดต่อเจ้าหน้าที่</Text>
        <HeadLineChat_Soon shared />
      </DialogCard>
    </DialogFrame>
  );
}

const look = StyleSheet.create({
  card: {textDecorationLine: 'underline'},
  staff: {marginBottom: normalize(16)},
});
