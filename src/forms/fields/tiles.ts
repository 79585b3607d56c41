import {frozen} from '@/core/frozen';
import {normalize} from '@/core/scaling';
import type {FormField} from '@/core/types/form';
import {row} from './fields';

/**
 * The look of a picture tile: the tiles of a row share its width, as far apart as other fields. A long name makes them
 * all higher.
 */
export const file_tile_style = frozen({
  flex: 1,
  minHeight: normalize(90),
  paddingHorizontal: normalize(6),
});

/** A row of picture tiles. */
export const tiles = (id: FormField['id'], items: FormField[], height = 90, more?: FormField): FormField =>
  row(id, items, {...more, containerStyle: {...file_tile_style, minHeight: normalize(height)}});

/** The same; on screens with other fields beside them, a press on these tiles opens the picture sheet. */
export const photos = (id: FormField['id'], items: FormField[], height?: number) =>
  tiles(id, items, height, {photo: true});
