import type {Ref} from 'react';
import {DialogFrame} from '@/dialogs/frame/DialogFrame';
import {type ModalHandle, useDialog} from '@/dialogs/frame/useDialog';
import {CarDraw, EntryCount} from './CarDraw';

export type ModalPromotionCarInfoHandle = ModalHandle<[rights: {point?: number | null}]>;

/** A dialog with the conditions of the car prize draw and the number of the user's entries. */
export function ModalPromotionCarInfo({ref}: {ref?: Ref<ModalPromotionCarInfoHandle>}) {
  const dialog = useDialog('ModalPromotionCarInfo', ref);
  const [rights] = dialog.values;
  return (
    <DialogFrame dialog={dialog}>
      <CarDraw head={<EntryCount prefix="คุณมี " point={rights?.point ?? 0} />} />
    </DialogFrame>
  );
}
