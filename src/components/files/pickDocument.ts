import {openFlashMessage} from '@/core/alert/dropDownHolder';
import {onPickSinglePDF} from '@/core/device/documents';

const warn = (header: string) => openFlashMessage({type: 'warn', header});

/** Lets the user pick one PDF document. Nothing when they cancel, and when it can't be used, which they are told. */
export async function pickDocument(onChosen?: () => void) {
  try {
    const document = await onPickSinglePDF(onChosen);
    if (document !== false) return document;
    warn('กรุณาเลือกไฟล์ PDF');
  } catch (failure) {
    if (__DEV__) console.warn(failure);
    warn('เปิดไฟล์ไม่สำเร็จ กรุณาลองใหม่อีกครั้ง');
  }
}
