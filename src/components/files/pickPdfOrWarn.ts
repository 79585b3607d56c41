import {openFlashMessage} from '@/core/alert/dropDownHolder';
import {onPickSinglePDF} from '@/core/device/documents';

const warn = (header: string) => openFlashMessage({type: 'warn', header});

/**
 * Lets the user pick a PDF, and shows a warning if the file can't be used. Resolves to `undefined` if there is no
 * usable file.
 */
export async function pickPdfOrWarn(onChosen?: () => void) {
  try {
    const document = await onPickSinglePDF(onChosen);
    if (document !== false) return document;
    warn('กรุณาเลือกไฟล์ PDF');
  } catch (failure) {
    if (__DEV__) console.warn(failure);
    warn('เปิดไฟล์ไม่สำเร็จ กรุณาลองใหม่อีกครั้ง');
  }
}
