import {normalize} from '@/core/scaling';
import type {FormField, ValueMap} from '@/core/types/form';

/** Style for a row of tiles, with space for the labels below the images. */
const labelledTile = {height: normalize(112)};

/**
 * Returns the tiles for correcting a job's attachments. Their labels stay visible below the images, and only the files
 * in `requiredRefs` are required.
 */
export const requireOnlyListedTiles = (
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
