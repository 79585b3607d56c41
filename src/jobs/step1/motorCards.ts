import {listOf} from '@/core/forms/given';
import type {NamedDriver} from '@/core/records/job';
import type {ValueMap} from '@/core/types/form';
import type {FormCard} from '@/forms/fields/FormCards';
import {holderForm, juristicPerson} from '@/forms/fields/holder';
import {withFields} from '@/forms/fields/withFields';
import {form_work_1, form_work_1_passport, form_work_3, passport} from '@/forms/jobs/job';
import {driverForm} from '@/forms/motor/drivers';
import {addressCard} from './addressCard';

const foreignerForm = form_work_1.flatMap((entry) => (entry.ref === 'id_card' ? form_work_1_passport : entry));

const driverCard = ({idx}: NamedDriver, isForeigner: boolean): FormCard => ({
  title: `ระบุผู้ขับขี่ ${idx}`,
  form: withFields(driverForm(idx), {[`driver${idx}_idcard`]: isForeigner && passport}),
});

/** What the first step of a motor job asks, as far as the answers call for it. `foreigners` names drivers by number. */
export const motorCards = ({type_holder, sendtype, drivers, id_motor1, hasPassport, foreigners = ''}: ValueMap) => ({
  holder: {
    title: 'กรุณากรอกข้อมูลเพิ่มเติม',
    form: hasPassport && type_holder !== juristicPerson ? foreignerForm : holderForm(form_work_1, type_holder),
  },
  address: addressCard({sendtype}),
  drivers: listOf<NamedDriver>(drivers).map((driver) => driverCard(driver, foreigners.includes(driver.idx))),
  // Nobody is asked for an engine number that the payment record lacks.
  car: {title: 'ข้อมูลรถยนต์', form: withFields(form_work_3, {id_motor1: {isRequire: id_motor1 !== undefined}})},
});
