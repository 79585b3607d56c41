import {normalize} from '@/core/scaling';
import type {FormField, ValueMap} from '@/core/types/form';

/** Leaves space for the label below the image. */
const labelledTile = {height: normalize(112)};

/**
 * Returns the tile rows of a form for files that were attached earlier. Each tile keeps its label, which says what the
 * file shows. Only the tiles in `needed` are required.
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
