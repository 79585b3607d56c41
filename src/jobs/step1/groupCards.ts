import type {JobRecord} from '@/core/records/job';
import type {FormCard} from '@/forms/fields/FormCards';
import {holderForm, juristicPerson} from '@/forms/fields/holder';
import {
  form_work_1_idcard,
  form_work_1_idcard_company,
  form_work_1_non,
  form_work_1_non2,
  form_work_1_passport,
} from '@/forms/jobs/job';
import {addressCard} from './addressCard';

/** The fields of `form_work_1_non` without the nationality, which groups aren't asked for. */
const holderFields = form_work_1_non.filter(({ref}) => ref !== 'p_region');

/** Returns the cards of the first step of a group job. Their fields depend on the answers so far. */
export const groupJobCards = ({type_holder, sendtype}: Partial<JobRecord>, hasPassport = false): FormCard[] => [
  {
    title: 'กรุณากรอกข้อมูลเพิ่มเติม',
    form: [
      ...holderForm(holderFields, type_holder),
      ...(type_holder === juristicPerson
        ? form_work_1_idcard_company
        : [...(hasPassport ? form_work_1_passport : form_work_1_idcard), ...form_work_1_non2]),
    ],
  },
  addressCard({sendtype}),
];
