import {openFlashMessage} from '@/core/alert/dropDownHolder';
import {onPickSinglePDF} from '@/core/device/documents';

/** Lets the user pick one PDF document. Nothing when they cancel, and when it can't be read, which they are told. */
export async function pickDocument() {
  try {
    return await onPickSinglePDF();
  } catch (failure) {
    if (__DEV__) console.warn(failure);
    openFlashMessage({type: 'warn', header: 'เปิดไฟล์ไม่สำเร็จ กรุณาลองใหม่อีกครั้ง'});
  }
}
