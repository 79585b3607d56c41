import {objToformData} from '@/core/lib/files';
import {OCR_IDCARD} from '@/core/net/endpoints';
import {POST} from '@/core/net/request';
import {catchFailure} from '@/core/net/response';
import type {PickedFile} from '@/core/types/files';

/** Error codes that replace the `message` of a failed response if the server gave no reason. */
const HTTP_ERRORS = ['SERVER_ERROR', 'CLIENT_ERROR'];

/**
 * Extracts the data from an image of an ID card or of a car's registration book. If the server reports a failure
 * without a reason, the message is `unclearMessage`, as the image is probably unclear.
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
