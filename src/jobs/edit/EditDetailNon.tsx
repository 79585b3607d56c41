import {EDIT_WORK_NON, GET_DETAIL_EDIT_NON} from '@/core/net/endpoints';
import type {ValueMap} from '@/core/types/form';
import {form_work_2non, form_work_non_file, form_work_non_home} from '@/forms/nonmotor/nonMotor';
import {addressCard} from '../step1/addressCard';
import {isBuildingInsured} from './correctionRules';
import {correctionScreen} from './correctionScreen';
import {requireOnlyListedTiles} from './requireOnlyListedTiles';

const property = {title: 'สถานที่ตั้ง ที่ทำประกัน', form: form_work_2non};

/** Returns the card for the documents. None are required, as the submitted job may lack any of them. */
const documents = (answers: ValueMap) => ({
  title: 'รูปถ่ายเอกสาร',
  form: requireOnlyListedTiles(isBuildingInsured(answers) ? form_work_non_home : form_work_non_file, answers, []),
});

/** The screen for correcting a submitted non-motor job. */
export default correctionScreen({
  getJobPath: GET_DETAIL_EDIT_NON,
  savePath: EDIT_WORK_NON,
  cards: (answers) => [addressCard(answers, isBuildingInsured(answers) ? property : undefined), documents(answers)],
  files: {
    documents: ['img_home_regis', 'img_idcard', 'img_other'],
    photos: [1, 2, 3, 4].map((page) => `img_request${page}`),
  },
  isMotor: false,
});
