import {objToformData} from '@/core/lib/files';
import {OCR_IDCARD} from '@/core/net/endpoints';
import {POST} from '@/core/net/request';
import {catchFailure} from '@/core/net/response';
import type {PickedFile} from '@/core/types/files';

/** HTTP errors for which the server has no words of its own. */
const HTTP_ERRORS = ['SERVER_ERROR', 'CLIENT_ERROR'];

/**
 * Reads what stands on an ID card, or in a car's registration book, off its picture. Where the server gives no reason why
 * it couldn't, the picture is `unclear`; a dropped line isn't its fault.
 */
export async function scanDocument(
  quo_num: string,
  ref: string,
  image: PickedFile,
  unclearMessage = 'ความละเอียดภาพไม่ชัดเจน!',
) {
  const ocr_type = ref === 'img_idcard' ? 'idcard' : 'bookcar';
  const body = objToformData({quo_num, [ref]: image, ocr_type});
  const response = await catchFailure(POST(OCR_IDCARD, body));
  const isUnexplained = !response.message || HTTP_ERRORS.includes(response.message);
  return isUnexplained ? {...response, message: unclearMessage} : response;
}
