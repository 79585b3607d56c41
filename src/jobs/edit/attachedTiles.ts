import {normalize} from '@/core/scaling';
import type {FormField} from '@/core/types/form';
import type {RequiredKeys} from '@/forms/fields/requiredKeys';

/** Space for the label below the picture. */
const named = {height: normalize(112)};

/**
 * Rows of tiles for files that were attached long ago, so that each says what it holds. The needed ones are marked: the
 * way to what is missing leads to them.
 */
export const attachedTiles = (form: readonly FormField[], needed: RequiredKeys): FormField[] =>
  form.map((row) => ({
    ...row,
    containerStyle: [row.containerStyle, named],
    rowitems: row.rowitems?.map((tile) => ({...tile, keepsLabel: true, isRequire: needed.includes(tile.ref ?? '')})),
  }));
