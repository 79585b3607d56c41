/*
 * Checks the labels of the policyholder form for each holder type and the answer keys of the form
 * for a named driver. `flattenRows` replaces rows by their fields first, so the expected lists are
 * in display order, whether or not a field sits in a row.
 */
import {flattenRows} from '@/core/forms/fields';
import {form_work_1} from '@/forms/jobs/job';
import {driverForm} from '@/forms/motor/drivers';
import {holderForm} from './holder';

test('the form for a company has a single name, a tax number and no date of birth', () => {
  const labels = (holderType: string) => flattenRows(holderForm(form_work_1, holderType)).map(({label}) => label);
  const kind = 'ประเภทผู้ถือประกัน';
  const title = 'คำนำหน้าชื่อ';
  const phone = 'เบอร์โทรศัพท์ 10 หลัก';
  expect(labels('นิติบุคคล')).toEqual([kind, title, 'ชื่อบริษัท', phone, 'เลขประจำตัวผู้เสียภาษี']);
  const birthday = ['วันเกิด', 'เดือนเกิด', 'ปีเกิด'];
  expect(labels('บุคคลทั่วไป')).toEqual([kind, title, 'ชื่อ', 'นามสกุล', phone, 'เลขบัตรประชาชน', ...birthday]);
});

test('all answer keys in the form of a named driver contain the number of the driver', () => {
  // The empty list makes `flatMap` skip fields without a `nextRef`, which leaves the targets of
  // the return key in order.
  expect(flattenRows(driverForm(1)).flatMap(({nextRef}) => nextRef ?? [])).toEqual(
    ['lastname', 'idcard', 'driverLicense'].map((key) => `driver1_${key}`),
  );
  expect(flattenRows(driverForm(1)).map(({ref}) => ref)).toEqual(
    ['title', 'sex', 'name', 'lastname', 'idcard', 'driverLicense', 'birth_day', 'birth_month', 'birth_year']
      .concat('img_driverLicense')
      .map((key) => `driver1_${key}`),
  );
  // Only the list of years is specific to the driver. Days and months come from lists with shared
  // keys.
  expect(driverForm(2)[4].rowitems?.map(({ref, data}) => [ref, data])).toEqual([
    ['driver2_birth_day', 'data_day'],
    ['driver2_birth_month', 'data_month'],
    ['driver2_birth_year', 'data_driver2_year'],
  ]);
});
