import {useMemo} from 'react';
import {animationSlide} from '@/core/lib/animationSlide';
import {route} from '@/core/navigation/navigate';
import type {PaidQuotation} from '@/core/navigation/routes';
import type {ValueMap} from '@/core/types/form';
import {FormCards} from '@/forms/fields/FormCards';
import {holderForm, juristicPerson} from '@/forms/fields/holder';
import type {FieldChange} from '@/forms/fields/useFormScreen';
import {useJobForm} from '@/forms/fields/useJobForm';
import {form_work_1_idcard, form_work_1_idcard_company, form_work_1_non, form_work_1_non2} from '@/forms/jobs/job';
import {addressCard, onNoDistricts} from './addressCard';
import {groupChange, groupRecord, isGroupComplete, startGroup} from './groupRecord';
import type {PaidJob} from './policyHolder';

/** Nobody asks a group for its nationality. */
const holderFields = form_work_1_non.slice(0, 4);

interface GroupFormProps extends Pick<PaidQuotation, 'item' | 'flow'> {
  job: PaidJob;
  /** Scrolls to a height of the page. */
  reveal: (y: number) => void;
}

export function GroupForm({job, item, flow, reveal}: GroupFormProps) {
  const {record} = job;
  const onChange = (change: FieldChange, answers: ValueMap) => {
    if (change.ref === 'sendtype') animationSlide();
    return groupChange(change, job, answers);
  };
  const form = useJobForm(1, record.quo_num, () => startGroup(job), {onChange, onNoOptions: onNoDistricts});
  const {type_holder} = form.values;
  const holder = useMemo(
    () => [
      ...holderForm(holderFields, type_holder),
      ...(type_holder === juristicPerson ? form_work_1_idcard_company : form_work_1_idcard),
      ...form_work_1_non2,
    ],
    [type_holder],
  );
  return (
    <FormCards
      cards={[{title: 'กรุณากรอกข้อมูลเพิ่มเติม', form: holder}, addressCard(form.values)]}
      screen={form}
      isComplete={isGroupComplete(form.values)}
      reveal={reveal}
      onNext={() => route('Work2Non', {item, flow, state: groupRecord(record, form.newest()), formOBJ: {}})}
    />
  );
}
