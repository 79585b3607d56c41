import type {JobRecord, NamedDriver} from '@/core/records/job';
import type {ValueMap} from '@/core/types/form';
import type {FormCard} from '@/forms/fields/FormCards';
import {holderForm, juristicPerson} from '@/forms/fields/holder';
import {overrideFields} from '@/forms/fields/overrideFields';
import {form_work_1, form_work_1_passport, form_work_3, passportSettings} from '@/forms/jobs/job';
import {driverForm} from '@/forms/motor/drivers';
import {isLatin} from '../idNumber';
import {addressCard} from './addressCard';
import {parseNamedDrivers} from './namedDrivers';

const foreignerForm = form_work_1.flatMap((entry) => (entry.ref === 'id_card' ? form_work_1_passport : entry));

const driverCard = ({idx}: NamedDriver, answers: ValueMap): FormCard => ({
  title: `ระบุผู้ขับขี่ ${idx}`,
  // Also accepts a passport number if the driver's name is in Latin letters.
  form: overrideFields(driverForm(idx), {
    [`driver${idx}_idcard`]: isLatin(answers[`driver${idx}_name`]) && passportSettings,
  }),
});

/** Returns the cards of the first step of a motor job. Their fields depend on the answers so far. */
export function motorCards(answers: Partial<JobRecord>, hasPassport = false) {
  const {type_holder, drivers, id_motor1} = answers;
  return {
    holder: {
      title: 'กรุณากรอกข้อมูลเพิ่มเติม',
      form: hasPassport && type_holder !== juristicPerson ? foreignerForm : holderForm(form_work_1, type_holder),
    },
    address: addressCard(answers),
    drivers: parseNamedDrivers(drivers).map((driver) => driverCard(driver, answers)),
    // The engine number is optional if the payment record contains none (`undefined`) and the user hasn't entered one.
    car: {title: 'ข้อมูลรถยนต์', form: overrideFields(form_work_3, {id_motor1: {isRequire: id_motor1 !== undefined}})},
  };
}
