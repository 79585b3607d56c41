import {settings} from '@/core/config';

/** Whether a user code belongs to tele-sales staff. */
export const checkTeleSale = (code: string | null = ''): boolean => code?.startsWith('KVX') ?? false;

/** Returns the URL of the printable instalment contract for a quotation. */
export const getLinkContractIns = (quotation: string, code: string): string =>
  `${settings.webSite}/gen_exam.php?orn=${quotation}&dn=${code}&nl=${code}&`;
