/*
 * Follows a beneficiary from the form's answers to a record, back to answers, and into the list
 * that is sent.
 */
import {beneficiaryAnswers, beneficiaryOf, sentBeneficiaries} from './beneficiaries';

test('only beneficiaries with a full name are sent, and none when the answer is that there are none', () => {
  const answers = {inheritTitle: 'นาย', inheritName: 'ก', inheritLastname: 'ข', inherit_percent: '50'};
  const full = beneficiaryOf(answers);
  const slots = [beneficiaryOf({...answers, inheritTitle: ''}), full, beneficiaryOf({})];
  expect(beneficiaryAnswers(full)).toMatchObject({...answers, inherit_moo: ''});
  // The slot without a title is dropped, and the empty `moo` is sent as "-".
  expect(sentBeneficiaries(slots, '1')).toEqual([expect.objectContaining({name: 'ก', percent: '50', moo: '-'})]);
  expect(sentBeneficiaries(slots, '0')).toEqual([]);
});
