import {day} from '../clock';

/** Returns the quotation number with this serial number in the current month, such as "KV2701-00008". */
export const quotationNumber = (serial: number) =>
  `KV${day().slice(2, 4)}${day().slice(5, 7)}-${String(serial).padStart(5, '0')}`;
