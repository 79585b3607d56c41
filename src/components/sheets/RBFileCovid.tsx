/*
 * Connects a sheet handle to `PictureSheet`: a parent calls `open` through the ref, `useSheet`
 * keeps the arguments as `values`, and these become the image and its title.
 */
import type {Ref} from 'react';
import {normalize} from '@/core/scaling';
import type {SheetHandle} from '@/core/types/sheets';
import {PictureSheet} from './PictureSheet';
import {useSheet} from './useSheet';

export type RBFileCovidHandle = SheetHandle<[uri: string, title: string]>;

/** A sheet that shows a document of a COVID sale. */
export function RBFileCovid({ref}: {ref?: Ref<RBFileCovidHandle>}) {
  const {visible, values, close} = useSheet(ref);
  // Same order as the arguments of `open`.
  const [uri, title] = values;
  return (
    <PictureSheet
      visible={visible}
      onClose={close}
      height={normalize(510)}
      title={title}
      uri={uri}
      pictureStyle={{width: '100%', height: '80%'}}
    />
  );
}
