import type {Ref} from 'react';
import type {SheetHandle} from '@/core/types/sheets';
import {grown} from '@/kit/base/grown';
import {PictureSheet} from './PictureSheet';
import {useSheet} from './useSheet';

export type RBPreviewSlipComHandle = SheetHandle<[uri?: string]>;

/** Shows the receipt of a week's commission. */
export function RBPreviewSlipCom({ref}: {ref?: Ref<RBPreviewSlipComHandle>}) {
  const {visible, values, close} = useSheet(ref);
  return (
    <PictureSheet
      visible={visible}
      onClose={close}
      height={grown(520)}
      title="หลักฐานจ่ายค่าคอม"
      uri={values[0]}
      pictureStyle={{width: grown(200), height: grown(300)}}
    />
  );
}
