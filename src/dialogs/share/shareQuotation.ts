import {shareFile} from '@/platform/shareFile';

const types = {pdf: 'application/pdf', jpg: 'image/jpeg'};

/** Sends a quotation on through the device's share sheet. */
export async function shareQuotation(format: keyof typeof types, path: string, customer = '') {
  try {
    await shareFile({path, type: types[format], message: `📄 ใบเสนอราคา คุณ ${customer}`});
  } catch (failure) {
    if (__DEV__) console.warn(failure);
  }
}
