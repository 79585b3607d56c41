import {useLoad} from '@/components/screen/useLoad';
import {openFlashMessage} from '@/core/alert/dropDownHolder';
import {toList} from '@/core/forms/given';
import {GET_COVID_DEFAULT, GET_DETAIL_HISTORY} from '@/core/net/endpoints';
import {getShared} from '@/core/net/getShared';
import {GET} from '@/core/net/request';
import {catchFailure} from '@/core/net/response';
import type {JobHistoryRecord} from '@/core/records/job';
import type {ValueMap} from '@/core/types/form';
import type {ResponseEnvelope} from '@/core/types/records';
import {addressLists, addressPatch, type PostalTable} from '@/forms/fields/address';
import {useAnswers, useFormFields} from '@/forms/fields/useFormScreen';
import {emptyRecipient, initialRecipientAnswers} from './recipientForm';

interface KnownAddress {
  table: PostalTable;
  /** The job from the job history; missing if it couldn't be loaded. */
  job?: JobHistoryRecord;
}

const NO_TABLE = 'โหลดรายการรหัสไปรษณีย์ไม่สำเร็จ';

/**
 * Fetches the postcode table and the address of a job. Fails if the address is incomplete and the table is missing, as
 * the user couldn't complete the address without it.
 * @param before the job as it was loaded earlier, in case its history can't be reloaded
 */
async function fetchAddress(quo_num: string, before?: JobHistoryRecord): Promise<ResponseEnvelope<KnownAddress>> {
  const [lists, history] = await Promise.all([
    catchFailure(getShared(GET_COVID_DEFAULT)),
    GET(GET_DETAIL_HISTORY(quo_num)).catch(() => undefined),
  ]);
  const table = toList(lists.success ? lists.result?.address : []);
  const [job = before] = toList(history?.success ? history.result : []);
  const hasPlaces = job?.zipcode_new && job.amphoe_new && job.district_new && job.province_new;
  return {success: table.length > 0 || Boolean(hasPlaces), message: lists.message, result: {table, job}};
}

/**
 * Returns the form for the recipient of a sold policy. Loads and fills in the recipient from the job history once
 * `shouldLoad` is true.
 */
export function useRecipient(quo_num: string, shouldLoad: boolean) {
  const answers = useAnswers(emptyRecipient);
  const {result, isLoading, hasFailed, message, load} = useLoad(
    (): Promise<ResponseEnvelope<KnownAddress>> => fetchAddress(quo_num, result?.job),
    {
      isEnabled: shouldLoad,
      // Makes `isLoading` true in the first render with `shouldLoad`, before the request has started.
      subject: shouldLoad,
      onLoaded({job, table}) {
        const typed: ValueMap = answers.getLatest();
        const isTyped = Object.keys(emptyRecipient).some((key) => typed[key]);
        answers.set(job && !isTyped ? initialRecipientAnswers(job, table) : addressLists(table, typed));
      },
    },
  );
  const table = result?.table ?? [];
  const hasTable = table.length > 0;

  const form = useFormFields(answers, {
    onChange: (change, values) => addressPatch(table, change, values),
    onNoOptions: () => openFlashMessage({type: 'warn', header: hasTable ? 'กรุณากรอกรหัสไปรษณีย์ให้ถูกต้องก่อน' : NO_TABLE}),
  });

  const missingPart = hasTable ? 'โหลดที่อยู่เดิมไม่สำเร็จ' : NO_TABLE;
  return {
    form,
    job: result?.job,
    isLoaded: result !== undefined,
    isLoading,
    hasFailed,
    message,
    /** Error message about a missing delivery address or postcode table; `undefined` if both have been loaded. */
    incompleteMessage: result?.job && hasTable ? undefined : missingPart,
    load,
  };
}
