import {withoutRows} from '@/core/forms/fields';
import {form_work_1} from '@/forms/jobs/job';
import {driverForm} from '@/forms/motor/drivers';
import {copyForm} from './copyForm';
import {holderForm} from './holder';

test('a company has one name in the place of the two, and a person gets them back', () => {
  const refs = (holderType: string) =>
    holderForm(company, holderType).map(({ref, rowitems}) => ref ?? rowitems?.map((item) => item.ref));
  const company = holderForm(copyForm(form_work_1), 'นิติบุคคล', 'lastname');
  expect(company[2]).toMatchObject({id: 6, ref: 'name', label: 'ชื่อบริษัท', isRequire: true, nextRef: 'lastname'});
  expect(refs('บุคคลทั่วไป').slice(1, 4)).toEqual(['title', ['name', 'lastname'], 'tel']);
});

test('each named driver has keys and a list of years of their own, and leads on to their own fields', () => {
  expect(withoutRows(driverForm(1)).flatMap(({nextRef}) => nextRef ?? [])).toEqual(
    ['lastname', 'idcard', 'driverLicense'].map((key) => `driver1_${key}`),
  );
  expect(withoutRows(driverForm(1)).map(({ref}) => ref)).toEqual(
    ['title', 'sex', 'name', 'lastname', 'idcard', 'driverLicense', 'birth_day', 'birth_month', 'birth_year']
      .concat('img_driverLicense')
      .map((key) => `driver1_${key}`),
  );
  expect(driverForm(2)[4].rowitems?.map(({ref, data}) => [ref, data])).toEqual([
    ['driver2_birth_day', 'data_day'],
    ['driver2_birth_month', 'data_month'],
    ['driver2_birth_year', 'data_driver2_year'],
  ]);
});
