import {withoutRows} from '@/core/forms/fields';
import {checkStateWork1Non, default_state, form_address_1, form_work_2} from './addressForms';

test('the address forms ask for what the rules of job addresses fill', () => {
  const refs = withoutRows([...form_work_2, ...form_address_1]).map(({ref}) => ref);
  expect(refs).toEqual(expect.arrayContaining(['house_no', 'amphoe', 'sendtype', 'mooban_new', 'province_new']));
  expect(checkStateWork1Non).toHaveLength(16);
  expect(default_state).toMatchObject({ratio_personal_4: 0, data_carreer: [], type_holder: 'บุคคลทั่วไป'});
});
