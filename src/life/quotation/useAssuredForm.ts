import {useEffect} from 'react';
import type {ScreenProps} from '@/components/screen/screenWrapper';
import type {LifePackageChoice} from '@/core/records/life';
import {sessionStore} from '@/core/session/sessionStore';
import type {FieldOption} from '@/core/types/form';
import {useJobForm} from '@/forms/fields/useJobForm';
import {useTypedCustomer} from '@/forms/fields/useTypedCustomer';
import {NEW_PLAN_KEY} from '../application/savedPlans';
import type {Assured} from './quotationBodies';
import {refuseLettersInPhoneNumber, useInsuredLists} from './useInsuredLists';

export interface AssuredAnswers extends Assured {
  /** The titles that the user can select. */
  data_title?: readonly FieldOption[] | null;
}

/** Manages the form for the title, name and phone number of the insured. */
export function useAssuredForm(props: ScreenProps, plan: LifePackageChoice['DetailObj']) {
  const {isMember} = sessionStore;
  const customer = useTypedCustomer();
  const lists = useInsuredLists(({data_title}) => form.set({data_title}));

  const initialAnswers = (): AssuredAnswers => {
    const {title = '', name = '', lastname = '', tel = ''} = {...plan, ...customer.current};
    return {assuredTitle: title, assuredName: name, assuredLastname: lastname, assuredTel: tel};
  };
  // Stores a member's answers, which would otherwise be lost when the member goes back to the package. They are keyed
  // by sex, as a plan for the other sex is for another person.
  const form = useJobForm(plan.sex, isMember ? NEW_PLAN_KEY : '', initialAnswers, {
    storedKey: 'value',
    keepsFormatting: true,
    onChange: refuseLettersInPhoneNumber,
    onNoOptions: () => props.openFlashMessage({type: 'warn', header: lists.emptyMessage}),
  });

  const {assuredTitle: title, assuredName: name, assuredLastname: lastname, assuredTel: tel} = form.values;
  useEffect(() => {
    // Passes corrections back to the package's screen, where all users except members have already entered this data.
    if (!isMember) customer.current = {...customer.current, title, name, lastname, tel};
  }, [customer, title, name, lastname, tel]);

  return {form, notice: lists.notice};
}
