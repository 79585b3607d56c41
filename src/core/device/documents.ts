import {chooseDocument} from '@/platform/documents';

/** Lets the user pick one PDF document. Nothing when he cancels. */
export const onPickSinglePDF = async () => (await chooseDocument('application/pdf')) ?? undefined;
