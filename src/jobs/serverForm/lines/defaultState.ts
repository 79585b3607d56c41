/*
 * Combines a few preselected answers with an empty array for each name in `emptyLists`, and passes
 * the result through `frozen`.
 */
import {frozen} from '@/core/frozen';
import {naturalPerson} from '@/forms/fields/holder';

/**
 * Each name gets an array of its own. Keys written after the spread in `default_state` would
 * override a list of the same name.
 */
const emptyLists = [
  'data_companies',
  'data_career',
  'data_provinces',
  'data_amphoes',
  'data_districts',
  'data_provinces_new',
  'data_amphoes_new',
  'data_districts_new',
  'data_day',
  'data_month',
  'data_year',
  'data_title',
  'data_carreer',
  'data_title_default',
  'default_more_detail',
  'default_question',
  'default_question_tax',
  'default_question_event',
];

/** Initial answers of the forms for health, critical illness and miscellaneous insurance. */
export const default_state = frozen({
  sendtype: 'ที่อยู่ตามกรมธรรม์',
  quetions1: 'ไม่เคยทำประกัน',
  ...Object.fromEntries(emptyLists.map((key) => [key, []])),
  profile: {},
  disabled: true,
  region: 'ไทย',
  type_holder: naturalPerson,
  different_form: false,
});
