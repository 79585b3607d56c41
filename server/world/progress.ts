import {isByInstalments} from '@/core/lib/payment/channels';
import {now, stamp} from '../clock';
import {assignFields} from './assignFields';
import type {Job} from './job';

const received = 'รับงานเข้าระบบ';
const prbCopy = 'ส่งสำเนาพรบ';
const parcel = 'ส่ง EMS พัสดุ';
const policy = 'ส่ง EMS กรมธรรม์';
const done = 'ทำรายการเสร็จสิ้น';

/** The stages of a job with both voluntary and compulsory cover, in order. */
export const stages = [received, 'แจ้งเปิดกรมธรรม์', prbCopy, 'ส่งสำเนากรมธรรม์', parcel, policy, done];

function stagesOf({prb, chanel_main}: Job) {
  if (prb === 'yeson') return [received, 'แจ้งเปิดพรบ', prbCopy, parcel, done];
  if (prb === 'yes') return stages;
  const hasParcel = isByInstalments(chanel_main);
  return stages.filter((title) => title !== prbCopy && (title !== parcel || hasParcel));
}

/** Minutes until the staff check a submitted job. Until then, the user can correct it. */
const MINUTES_UNTIL_CHECK = 10;
const MINUTES_PER_STAGE = 2;

export function submitJob(job: Job) {
  assignFields(job, {submitted: true, status: 'verify', submittedAt: now().getTime()});
  updateProgress(job);
}

/** Updates a submitted job to the stage that it has reached by now. */
export function updateProgress(job: Job) {
  const {submittedAt} = job;
  if (!submittedAt) return;
  job.timeline = stagesOf(job)
    .map((title, at) => ({
      title,
      time: new Date(submittedAt + (at && MINUTES_UNTIL_CHECK + (at - 1) * MINUTES_PER_STAGE) * 60_000),
    }))
    .filter(({time}) => time <= now())
    .map(({title, time}) => ({title, description: stamp(time)}));
  const number = job.quo_num.slice(-5);
  const has = (title: string) => job.timeline.some((stage) => stage.title === title);
  if (job.timeline.length > 1) {
    job.reply_name = `RP${number}`;
    if (job.status === 'verify') job.status = 'success';
  }
  if (has(parcel)) job.ems_gift = `EG1000${number}TH`;
  if (has(policy)) job.ems_insurance = `EK1000${number}TH`;
}
