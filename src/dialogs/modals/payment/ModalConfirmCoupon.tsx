import type {Ref} from 'react';
import type {TransferMethod} from '@/core/records/payment';
import {icon} from '@/core/theme/icons';
import {DialogButton} from '@/dialogs/frame/DialogButton';
import {DialogCard} from '@/dialogs/frame/DialogCard';
import {DialogFrame} from '@/dialogs/frame/DialogFrame';
import {DialogPicture} from '@/dialogs/frame/DialogPicture';
import {LinkButton} from '@/dialogs/frame/LinkButton';
import {styles} from '@/dialogs/frame/modalStyles';
import {type ModalHandle, useDialog} from '@/dialogs/frame/useDialog';
import {FitText} from '@/platform/FitText';

/** `transferMethod` is the payment method that the user has selected. */
export type ModalConfirmCouponHandle = ModalHandle<[transferMethod: TransferMethod]>;

interface ModalConfirmCouponProps {
  ref?: Ref<ModalConfirmCouponHandle>;
  /** Called when the user gives up the coupon in order to use the selected payment method. */
  onClear: (transferMethod: TransferMethod) => void;
}

/**
 * Dialog that warns the user that their coupon is only valid for payments by QR code. The user either keeps the coupon,
 * or gives it up to use another payment method.
 */
export function ModalConfirmCoupon({ref, onClear}: ModalConfirmCouponProps) {
  const dialog = useDialog('ModalConfirmCoupon', ref);
  const [transferMethod] = dialog.values;
  const drop = () => {
    if (transferMethod) onClear(transferMethod);
    dialog.close();
  };

  return (
    <DialogFrame dialog={dialog}>
      <DialogCard
        foot={
          <>
            <DialogButton title="ยืนยัน" onPress={dialog.close} />
            <LinkButton title="ยกเลิก" onPress={drop} />
          </>
        }
      >
        <DialogPicture source={icon.noti} />
        <FitText style={styles.text_success}>คูปองที่คุณเลือกไว้ ไม่เข้าเงื่อนไข</FitText>
        <FitText style={styles.text} numberOfLines={2}>
          {'กดยืนยันคูปอง เพื่อชำระเงินด้วย QRcode \nหรือ กดยกเลิกคูปอง เพื่อชำระเงินด้วยวิธีอื่น'}
        </FitText>
      </DialogCard>
    </DialogFrame>
  );
}
