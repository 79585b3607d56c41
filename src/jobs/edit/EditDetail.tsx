import {flattenRows} from '@/core/forms/fields';
import {EDIT_WORK, GET_DETAIL_EDIT} from '@/core/net/endpoints';
import type {FormField, ValueMap} from '@/core/types/form';
import {form_edit_work2, form_eidit_work_file, form_work_5} from '@/forms/jobs/job';
import {addressCard} from '../step1/addressCard';
import {requiredDocuments} from '../step2/documents';
import {correctionScreen} from './correctionScreen';
import {requireOnlyListedTiles} from './requireOnlyListedTiles';

const namesIn = (tiles: readonly FormField[]) => flattenRows(tiles).map(({ref = ''}) => ref);

const car = {title: 'ข้อมูลรถยนต์', form: form_edit_work2};
const photos = {title: 'รูปถ่ายรถยนต์', form: requireOnlyListedTiles(form_work_5, {}, [])};

/**
 * Returns the card for the documents. Only requires those that all submitted jobs of this type have, even if other
 * tiles are marked as required.
 */
const documents = (answers: ValueMap) => ({
  title: 'รูปถ่ายเอกสาร',
  form: requireOnlyListedTiles(form_eidit_work_file, answers, requiredDocuments(answers.type_work, answers)),
});

/** The screen for correcting a submitted motor job. */
export default correctionScreen({
  getJobPath: GET_DETAIL_EDIT,
  savePath: EDIT_WORK,
  defaultAnswers: {sendtype: 'ที่อยู่ตามกรมธรรม์'},
  cards: (answers) => [car, addressCard(answers), documents(answers), photos],
  files: {
    documents: namesIn(form_eidit_work_file),
    photos: namesIn(form_work_5),
  },
  isMotor: true,
});
