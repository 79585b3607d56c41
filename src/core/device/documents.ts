import {chooseDocument} from '@/platform/documents';

/** Lets the user pick one PDF document. Nothing when they cancel. */
export const onPickSinglePDF = async () => (await chooseDocument('application/pdf')) ?? undefined;
