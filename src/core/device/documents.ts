import {chooseDocument} from '@/platform/documents';

/** Lets the user pick one PDF document. Nothing when they cancel, false when it is none. `onChosen`: it has to be read. */
export const onPickSinglePDF = async (onChosen?: () => void) =>
  (await chooseDocument('application/pdf', onChosen)) ?? undefined;
