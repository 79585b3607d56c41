import type {Ref} from 'react';
import {phoneText} from '@/core/lib/text/formats';
import {getFailureMessage} from '@/core/net/request';
import {icon} from '@/core/theme/icons';
import {DialogButton} from '@/dialogs/frame/DialogButton';
import {DialogCard} from '@/dialogs/frame/DialogCard';
import {DialogFrame} from '@/dialogs/frame/DialogFrame';
import {DialogPicture} from '@/dialogs/frame/DialogPicture';
import {LinkButton} from '@/dialogs/frame/LinkButton';
import {styles} from '@/dialogs/frame/modalStyles';
import {type ModalHandle, useDialog} from '@/dialogs/frame/useDialog';
import {openLink} from '@/platform/openLink';
import {Text} from '@/platform/Text';

/** `message` is the error message of the request that submitted the payment slip. */
export type ModalWarnPaymentHandle = ModalHandle<[message: string]>;

const USED = 'สลิปซ้ำ';

/**
 * Returns the texts of the dialog and the staff's contact URL. If the server rejects a slip, `message` has up to four
 * values, separated by semicolons: the reason, and the name, phone number and contact URL of a staff member who can
 * help. Any other message is shown unchanged.
 */
function explainFailure(message: string) {
  const [reason, name = '', tel = '', link = ''] = message.split(';');
  const isRefusal = message.includes(';');
  const isUsed = reason === USED;
  let text = isRefusal ? 'กรุณาแนบใหม่อีกครั้ง ' : message;
  if (isUsed) text = 'เนื่องจากระบบพบว่าสลิปนี้เคยใช้กับรายการอื่นแล้ว ';
  if (name) text += `หรือติดต่อเจ้าหน้าที่ ${name}`;
  // On its own line, as browsers could break the phone number at its hyphens.
  if (name && tel) text += `\n(${phoneText(tel)})`;
  return {title: isUsed ? 'กรุณาตรวจสอบสลิปใหม่อีกครั้ง' : 'ระบบไม่สามารถอ่านสลิปได้', text, link};
}

/** Dialog that explains why the server didn't accept a payment slip, and who can help. */
export function ModalWarnPayment({ref}: {ref?: Ref<ModalWarnPaymentHandle>}) {
  const dialog = useDialog('ModalWarnPayment', ref);
  const {title, text, link} = explainFailure(getFailureMessage({message: dialog.values[0]}));
  const retryButton = {title: 'แนบอีกครั้ง', onPress: dialog.close};

  return (
    <DialogFrame dialog={dialog}>
      <DialogCard
        foot={
          link ? (
            <>
              <DialogButton title="ติดต่อเจ้าหน้าที่" onPress={() => openLink(link)} />
              <LinkButton {...retryButton} />
            </>
          ) : (
            <DialogButton {...retryButton} />
          )
        }
      >
        <DialogPicture source={icon.noti} />
        <Text style={styles.text_success}>{title}</Text>
        <Text style={styles.text}>{text}</Text>
      </DialogCard>
    </DialogFrame>
  );
}
