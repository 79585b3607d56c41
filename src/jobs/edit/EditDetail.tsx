import {EDIT_WORK, GET_DETAIL_EDIT} from '@/core/net/endpoints';
import type {ValueMap} from '@/core/types/form';
import {form_edit_work2, form_eidit_work_file, form_work_5} from '@/forms/jobs/job';
import {addressCard} from '../step1/addressCard';
import {neededDocuments} from '../step2/documents';
import {attachedTiles} from './attachedTiles';
import {editScreen} from './editScreen';

const car = {title: 'ข้อมูลรถยนต์', form: form_edit_work2};
const photos = {title: 'รูปถ่ายรถยนต์', form: attachedTiles(form_work_5, {}, [])};

/** It needs no more than when it was handed in. */
const documents = (answers: ValueMap) => ({
  title: 'รูปถ่ายเอกสาร',
  form: attachedTiles(form_eidit_work_file, answers, neededDocuments(answers.type_work, answers)),
});

/** Corrects a motor job. */
export default editScreen({
  detail: GET_DETAIL_EDIT,
  save: EDIT_WORK,
  start: {sendtype: 'ที่อยู่ตามกรมธรรม์'},
  cards: (answers) => [car, addressCard(answers), documents(answers), photos],
  files: {
    documents: ['img_idcard', 'img_copy_car', 'img_old_ins', 'img_camera', 'img_other'],
    photos: Array.from({length: 12}, (_, index) => `img_car${index + 1}`),
  },
  isMotor: true,
});
