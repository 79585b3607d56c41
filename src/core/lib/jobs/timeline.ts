import {
  timeline_ins_only_credit,
  timeline_ins_only_installment,
  timeline_ins_prb,
  timeline_only_member,
  timeline_prb_only,
} from '@/constants/jobs/timelines';
import {isByInstalments, isChannel} from '@/core/lib/payment/channels';
import type {JobDocuments} from '@/core/records/job';
import {sessionStore} from '@/core/session/sessionStore';
import {color} from '@/core/theme/color';
import type {TimelineItem} from '@/core/types/tables';

interface TimelineKind {
  template: readonly TimelineItem[];
  /** The titles that the server uses for the stages of `template`, in the same order. */
  titles: readonly string[];
  /** Whether a tap on the first stage opens the cover note. */
  hasCoverNote: boolean;
  /** The stage at which the policy is sent: its title, and what a tap on it opens (`press`). */
  policySentStage?: Pick<TimelineItem, 'title' | 'press'>;
}

const received = 'รับงานเข้าระบบ';
const requested = 'แจ้งเปิดกรมธรรม์';
const prbRequested = 'แจ้งเปิดพรบ';
const prbCopy = 'ส่งสำเนาพรบ';
const policyCopy = 'ส่งสำเนากรมธรรม์';
const parcelSent = 'ส่ง EMS พัสดุ';
const policySent = 'ส่ง EMS กรมธรรม์';
const done = 'ทำรายการเสร็จสิ้น';

const credit: TimelineKind = {
  template: timeline_ins_only_credit,
  titles: [received, requested, policyCopy, policySent, done],
  hasCoverNote: true,
  policySentStage: {title: 'ส่งเลขติดตาม กรมธรรม์ ', press: 'EMS'},
};
const member: TimelineKind = {...credit, template: timeline_only_member};
const instalments: TimelineKind = {
  template: timeline_ins_only_installment,
  titles: [received, requested, policyCopy, parcelSent, policySent, done],
  hasCoverNote: true,
  policySentStage: {title: 'ส่งเลขติดตาม กรมธรรม์ '},
};
const withPrb: TimelineKind = {
  template: timeline_ins_prb,
  titles: [received, requested, prbCopy, policyCopy, parcelSent, policySent, done],
  hasCoverNote: true,
  policySentStage: {title: 'ส่งเลขติดตาม กรมธรรม์'},
};
const prbOnly: TimelineKind = {
  template: timeline_prb_only,
  titles: [received, prbRequested, prbCopy, parcelSent, done],
  hasCoverNote: false,
};

function findTimelineKind({prb, chanel_main}: JobDocuments, isMember: boolean): TimelineKind | undefined {
  if (prb === 'yes') return withPrb;
  if (prb === 'yeson') return prbOnly;
  if (prb !== 'no') return undefined;
  if (isByInstalments(chanel_main)) return instalments;
  if (!isChannel(chanel_main)) return undefined;
  return isMember ? member : credit;
}

/** Returns the fields that the app adds or replaces in the server's data for a reached stage, such as its title. */
function getStageDetails(title: string, job: JobDocuments, kind: TimelineKind, isMember: boolean): TimelineItem {
  switch (title) {
    case received:
      return {
        title: isMember ? 'ยืนยันคำสั่งซื้อ' : received,
        ...(kind.hasCoverNote && {type: 'cover', press: 'cover', quo_num: job.quo_num}),
      };
    case requested:
    case prbRequested:
      return {
        title: isMember ? 'บริษัทประกันรับเรื่อง' : requested,
        sub_title: 'เลขรับแจ้งงาน ',
        code_id: job.reply_name,
        press: 'insurance',
        files: [job.bill_receipt, job.bill_covernote, job.bill_doc_installment_small],
      };
    case prbCopy:
      return {press: 'copy_prb', files: [job.bill_prb]};
    case policyCopy:
      return {press: 'copy_insurance', files: [job.bill_copyinsurance]};
    case parcelSent:
      return {title: 'ส่งเลขติดตาม พัสดุ', sub_title: 'เลข EMS ', code_id: job.ems_gift, press: 'EMS'};
    case policySent:
      return {...kind.policySentStage, sub_title: 'เลข EMS ', code_id: job.ems_insurance};
    default:
      return {};
  }
}

/**
 * Returns the timeline of a tracked job, with the reached stages in red. Returns an empty array if the stages can't be
 * derived from `prb` (compulsory cover) and the payment method.
 */
export function setFormatTimeline(job: JobDocuments, reached?: readonly TimelineItem[] | null): TimelineItem[] {
  const {isMember} = sessionStore;
  const kind = findTimelineKind(job, isMember);
  if (!kind) return [];
  const stages = [...kind.template];
  for (const entry of reached ?? []) {
    const {title = ''} = entry;
    const index = kind.titles.indexOf(title);
    if (index < 0) continue;
    stages[index] = {
      ...entry,
      circleColor: color.red_main,
      lineColor: color.red_main,
      ...getStageDetails(title, job, kind, isMember),
      icon: kind.template[index].icon,
    };
  }
  return stages;
}
