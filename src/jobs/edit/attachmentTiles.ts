import {normalize} from '@/core/scaling';
import type {FormField, ValueMap} from '@/core/types/form';

/** Leaves space for the label below the image. */
const labelledTile = {height: normalize(112)};

/**
 * Adapts the tiles of a form to files that were attached earlier: the labels stay visible below the images, and only
 * the tiles in `requiredRefs` are required.
 */
export const attachmentTiles = (
  form: readonly FormField[],
  answers: ValueMap,
  requiredRefs: readonly string[],
): FormField[] =>
  form.map((row) => ({
    ...row,
    containerStyle: [row.containerStyle, labelledTile],
    rowitems: row.rowitems?.map((tile) => {
      const {ref = '', label} = tile;
      const isRequire = requiredRefs.includes(ref);
      const isMarked = isRequire || answers[ref];
      return {...tile, keepsLabel: true, isRequire, label: isMarked ? label : label?.replace(/ \*$/, '')};
    }),
  }));
