import {normalize} from '@/core/scaling';
import type {FormField, ValueMap} from '@/core/types/form';

/** Space for the label below the picture. */
const named = {height: normalize(112)};

/**
 * Rows of tiles for files that were attached long ago, so that each says what it holds. A job can't do without `needed`;
 * other tiles that are empty have no star.
 */
export const attachmentTiles = (
  form: readonly FormField[],
  answers: ValueMap,
  needed: readonly string[],
): FormField[] =>
  form.map((row) => ({
    ...row,
    containerStyle: [row.containerStyle, named],
    rowitems: row.rowitems?.map((tile) => {
      const {ref = '', label} = tile;
      const isRequire = needed.includes(ref);
      const isMarked = isRequire || answers[ref];
      return {...tile, keepsLabel: true, isRequire, label: isMarked ? label : label?.replace(/ \*$/, '')};
    }),
  }));
