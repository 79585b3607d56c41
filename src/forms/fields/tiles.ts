import {frozen} from '@/core/frozen';
import {normalize} from '@/core/scaling';
import type {FormField} from '@/core/types/form';
import {row} from './fields';

/** The style of the tiles in a row: equally wide, and all as high as the tile with the longest label. */
const file_tile_style = frozen({
  flex: 1,
  minHeight: normalize(90),
  paddingHorizontal: normalize(6),
});

/** Creates a row of tiles for attachments. */
export const tileRow = (id: FormField['id'], items: FormField[], height = 90, settings?: FormField): FormField =>
  row(id, items, {...settings, containerStyle: {...file_tile_style, minHeight: normalize(height)}});

/**
 * Like `tileRow`, but marks the row with `photo`. `remainingParts` ignores such rows, as attachments are added to the
 * request separately.
 */
export const photoTileRow = (id: FormField['id'], items: FormField[], height?: number) =>
  tileRow(id, items, height, {photo: true});
