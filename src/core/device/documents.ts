import {chooseDocument} from '@/platform/documents';

/**
 * Lets the user pick a PDF. Resolves to `undefined` if they cancel, and to `false` for a file of another type.
 * `onChosen` is called when the file has been picked, before it is read.
 */
export const onPickSinglePDF = async (onChosen?: () => void) =>
  (await chooseDocument('application/pdf', onChosen)) ?? undefined;
