/*
 * Hands a quotation file to the platform's share function with a fitting MIME type and message.
 * Errors end here, so callers can't tell a failed share from a successful one.
 */
import {openFlashMessage} from '@/core/alert/dropDownHolder';
import {shareFile} from '@/platform/shareFile';

const types = {pdf: 'application/pdf', jpg: 'image/jpeg', png: 'image/png'};

/** Shares the file of a quotation. Shows a warning if that fails. */
export async function shareQuotation(format: keyof typeof types, path: string | undefined, customer?: string | null) {
  try {
    // Thrown inside the `try`, so a missing path leads to the same warning.
    if (!path) throw new Error('The file could not be created.');
    await shareFile({path, type: types[format], message: `📄 ใบเสนอราคา${customer ? ` คุณ ${customer}` : ''}`});
  } catch (failure) {
    if (__DEV__) console.warn(failure);
    openFlashMessage({type: 'warn', header: 'แชร์ไฟล์ไม่สำเร็จ กรุณาลองใหม่อีกครั้ง'});
  }
}
