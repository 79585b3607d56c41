/*
 * Passes the URL given to `open` on to `PictureSheet`, under a fixed title and in a frame of fixed
 * proportions, 200 to 300.
 */
import type {Ref} from 'react';
import type {SheetHandle} from '@/core/types/sheets';
import {normalizeUp} from '@/kit/base/normalizeUp';
import {PictureSheet} from './PictureSheet';
import {useSheet} from './useSheet';

/**
 * The URL is optional, and the sheet opens without one too.
 */
export type RBPreviewSlipComHandle = SheetHandle<[uri?: string]>;

/** A sheet that shows the receipt for a week's commission. */
export function RBPreviewSlipCom({ref}: {ref?: Ref<RBPreviewSlipComHandle>}) {
  const {visible, values, close} = useSheet(ref);
  return (
    <PictureSheet
      visible={visible}
      onClose={close}
      height={normalizeUp(520)}
      title="หลักฐานจ่ายค่าคอม"
      uri={values[0]}
      pictureStyle={{width: normalizeUp(200), height: normalizeUp(300)}}
    />
  );
}
