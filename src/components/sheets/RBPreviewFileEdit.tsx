/*
 * Shows the image of the file passed to `open`, in a frame that fills the height left in the
 * sheet.
 */
import type {Ref} from 'react';
import {normalize} from '@/core/scaling';
import type {PickedFile} from '@/core/types/files';
import type {SheetHandle} from '@/core/types/sheets';
import {normalizeUp} from '@/kit/base/normalizeUp';
import {PictureSheet} from './PictureSheet';
import {useSheet} from './useSheet';

/**
 * An empty field can be passed as it is: `''`, `null` and `undefined` are falsy, which keeps the
 * sheet hidden even after `open`.
 */
export type RBPreviewFileEditHandle = SheetHandle<
  [file: Pick<PickedFile, 'uri'> | '' | null | undefined, title?: string]
>;

/** A sheet that shows the image of a file field. Stays closed if the field has none. */
export function RBPreviewFileEdit({ref}: {ref?: Ref<RBPreviewFileEditHandle>}) {
  const {visible, values, close} = useSheet(ref);
  const [file, title] = values;
  return (
    <PictureSheet
      visible={visible && !!file}
      onClose={close}
      height={normalizeUp(560)}
      title={title}
      uri={file ? file.uri : undefined}
      pictureStyle={{width: '100%', flex: 1, marginVertical: normalize(16)}}
    />
  );
}
