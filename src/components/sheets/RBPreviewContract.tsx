import type {Ref} from 'react';
import type {OpenRecord} from '@/core/types/records';
import type {SheetHandle} from '@/core/types/sheets';
import {normalizeUp} from '@/kit/base/normalizeUp';
import {PictureSheet} from './PictureSheet';
import {useSheet} from './useSheet';

/** `open` shows the image with the URL `record[key]` (default: `record.file_bookbank`) and the title `record.title`. */
export type RBPreviewContractHandle = SheetHandle<[record: OpenRecord, key?: string]>;

/** A sheet that shows the image of a bank book or a document of an instalment contract. */
export function RBPreviewContract({ref}: {ref?: Ref<RBPreviewContractHandle>}) {
  const {visible, values, close} = useSheet(ref);
  const [record = {}, key = ''] = values;
  return (
    <PictureSheet
      visible={visible}
      onClose={close}
      height={normalizeUp(600)}
      title={record.title}
      uri={record[key] || record.file_bookbank}
      pictureStyle={{width: '80%', height: '80%'}}
    />
  );
}
