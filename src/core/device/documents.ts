import {chooseDocument} from '@/platform/documents';

/** Lets the user pick one PDF document. Nothing when they cancel, false when it is none. */
export const onPickSinglePDF = async () => (await chooseDocument('application/pdf')) ?? undefined;
