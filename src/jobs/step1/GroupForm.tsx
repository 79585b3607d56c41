/*
 * Renders the first step's form for a paid group job. `useJobForm` holds the answers under step 1
 * and the quotation number, and passes each change to `groupJobPatch`. The current values then
 * decide which cards are shown. The next button turns the latest answers into a record and opens
 * `Work2Non` with it.
 */
import {type RefObject, useMemo} from 'react';
import type {ScrollViewInstance} from 'react-native';
import {animationSlide} from '@/core/lib/animationSlide';
import {route} from '@/core/navigation/navigate';
import type {PaidQuotation} from '@/core/navigation/routes';
import {FormCards} from '@/forms/fields/FormCards';
import type {FieldChange} from '@/forms/fields/useFormScreen';
import {useJobForm} from '@/forms/fields/useJobForm';
import type {Step1Answers} from '../formAnswers';
import {shouldAcceptPassport} from '../idNumber';
import {warnOfMissingPostcode} from './addressCard';
import {groupJobCards} from './groupCards';
import {groupJobPatch, groupJobRecord, initialGroupAnswers} from './groupRecord';
import type {PaidJob} from './policyHolder';

interface GroupFormProps extends Pick<PaidQuotation, 'item' | 'flow'> {
  job: PaidJob;
  scrollView: RefObject<ScrollViewInstance | null>;
}

export function GroupForm({job, item, flow, scrollView}: GroupFormProps) {
  const {record} = job;
  const onChange = (change: FieldChange, answers: Step1Answers) => {
    // The cards depend on `sendtype`, so the change of layout that follows is animated.
    if (change.ref === 'sendtype') animationSlide();
    return groupJobPatch(change, job, answers);
  };
  const form = useJobForm(1, record.quo_num, () => initialGroupAnswers(job), {
    onChange,
    onNoOptions: warnOfMissingPostcode,
  });
  const {type_holder, sendtype} = form.values;
  const hasPassport = shouldAcceptPassport(record, form.values);
  // The cards are rebuilt only when one of these three values changes, so typing in another field
  // keeps the same array.
  const cards = useMemo(
    () => groupJobCards({type_holder, sendtype}, hasPassport),
    [type_holder, sendtype, hasPassport],
  );
  return (
    <FormCards
      cards={cards}
      screen={form}
      scrollView={scrollView}
      onNext={() => route('Work2Non', {item, flow, state: groupJobRecord(record, form.getLatest()), formOBJ: {}})}
    />
  );
}
