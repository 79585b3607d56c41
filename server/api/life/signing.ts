/*
 * Takes a life application through signing by means of the job's `status`, `sign_method` and
 * `signs`. Choosing a method, signing and asking for a link all go through `openJobOf`, and the
 * method must be set before the other two. The last step checks the customers' signatures and
 * moves the job to 'wait-key', after which `openJobOf` refuses it.
 */
import {
  GET_LIFE_APPLICANT,
  GET_SIGN_URL,
  SAVE_SIGN_APPLICANT,
  SIGN_APPLICANT,
  UPDATE_SIGN_METHOD,
} from '@/core/net/endpoints';
import type {LifeSigningRecord} from '@/core/records/life';
import {Refusal} from '../../http/refusal';
import {post, type Route, type SignedCall} from '../../http/routes';
import {WEB} from '../../world/files';
import type {Job} from '../../world/job';
import {paper} from '../../world/jobView';
import {
  awaitsCustomers,
  hasPayer,
  isSignedByCustomers,
  type SignaturePart,
  signaturesOf,
} from '../../world/lifeApplication';
import {QUOTATION, requestedJob} from '../requestedJob';

/**
 * A job at 'sign-succ' is still open, so a signature can be added until the last step is taken.
 */
const isOpen = ({status}: Job) => status === 'sign' || status === 'sign-succ';

/** Returns the job if its application can be signed now. Otherwise throws. */
function openJobOf(call: SignedCall) {
  const job = requestedJob(call);
  // Tested on its own because the next check would report an unfilled application as already
  // signed.
  if (job.status === 'wait-info') throw new Refusal('กรุณากรอกใบคำขอก่อนลงลายมือชื่อ');
  if (!isOpen(job)) throw new Refusal('ใบคำขอนี้ลงลายมือชื่อเรียบร้อยแล้ว');
  return job;
}

/**
 * The eight bytes that begin a PNG file. With 'latin1' each character becomes one byte, whereas
 * UTF-8 would encode \x89 as two.
 */
const PNG = Buffer.from('\x89PNG\r\n\x1a\n', 'latin1');

function sign(call: SignedCall<{quo_num: string; location: string; img_sign?: ''}>) {
  const {body, files} = call;
  const job = openJobOf(call);
  const {sign_method} = job;
  if (!sign_method) throw new Refusal('กรุณาเลือกวิธีลงลายมือชื่อ');
  const [signature] = files;
  const {location} = body;
  if (!signature) {
    // An empty `img_sign` field instead of an image means that the customers sign the printed application.
    if (body.img_sign !== '' || sign_method !== 'offline') throw new Refusal('กรุณาลงลายมือชื่อ');
    // Earlier entries in `signs` are kept, and the flag stands in for an uploaded image.
    job.signs = {...job.signs, location, isOnPaper: true};
    return {};
  }
  // The payer's field is accepted only if the application has a payer.
  const isCustomers = ['img_sign', ...(hasPayer(job) ? ['img_sign_payer'] : [])].includes(signature.field);
  // Each call takes one signature, so two files are refused even if both fields are valid.
  if (files.length > 1 || !(isCustomers || signature.field === 'img_sign_agent'))
    throw new Refusal('ไม่พบผู้ลงลายมือชื่อในใบคำขอ');
  // With the 'online' method, only the agent's signature gets past this line.
  if (isCustomers && sign_method === 'online') throw new Refusal('ลูกค้าต้องลงลายมือชื่อผ่านลิงก์');
  // A file shorter than the eight bytes yields a shorter slice, which isn't equal either.
  if (!signature.data.subarray(0, PNG.length).equals(PNG)) throw new Refusal('ไฟล์ลายมือชื่อไม่ถูกต้อง');
  // Stores the image under its field name beside the earlier signatures. An uploaded signature
  // also resets a previous choice to sign on paper.
  job.signs = {...job.signs, location, isOnPaper: false, [signature.field as SignaturePart]: signature.data};
  return {};
}

export const signing: Route[] = [
  post(
    GET_LIFE_APPLICANT,
    (call): LifeSigningRecord => {
      // Reading uses `requestedJob`, so the signing state can be fetched in any status, even after
      // signing has ended.
      const job = requestedJob(call);
      const {img_sign, img_sign_payer, img_sign_agent, location} = signaturesOf(job);
      return {
        applicant: paper('application', job),
        require_payer: hasPayer(job),
        is_sign: isSignedByCustomers(job),
        sign_method: job.sign_method ?? null,
        is_main_sign: Boolean(img_sign),
        is_payer_sign: Boolean(img_sign_payer),
        is_agent_sign: Boolean(img_sign_agent),
        location: location ?? null,
        status: job.status,
      };
    },
    QUOTATION,
  ),
  post(
    UPDATE_SIGN_METHOD,
    (call) => {
      const {sign_method} = call.body;
      const job = openJobOf(call);
      if (!['offline', 'online'].includes(sign_method)) throw new Refusal('ไม่พบวิธีลงลายมือชื่อ');
      // The method is fixed once chosen. Sending the same one again is accepted and changes
      // nothing.
      if (job.sign_method && job.sign_method !== sign_method) throw new Refusal('เลือกวิธีลงลายมือชื่อไปแล้ว');
      job.sign_method = sign_method;
      return {};
    },
    {...QUOTATION, sign_method: 'วิธีลงลายมือชื่อ'},
  ),
  post(SIGN_APPLICANT, sign, {...QUOTATION, location: 'สถานที่ลงลายมือชื่อ'}),
  post(
    GET_SIGN_URL,
    (call) => {
      const job = openJobOf(call);
      // Only customers who sign online need a link, so an 'offline' job or one without a method is
      // refused.
      if (job.sign_method !== 'online') throw new Refusal('ใบคำขอนี้ลงลายมือชื่อบนอุปกรณ์ของนายหน้า');
      return {url: `${WEB}/sign/${job.quo_num}`};
    },
    QUOTATION,
  ),
  post(
    SAVE_SIGN_APPLICANT,
    (call) => {
      const job = requestedJob(call);
      if (awaitsCustomers(job) || !isSignedByCustomers(job)) throw new Refusal('กรุณาลงลายมือชื่อให้ครบ');
      // A job that has already moved on keeps its status, so confirming twice succeeds without
      // setting it back to 'wait-key'.
      if (isOpen(job)) job.status = 'wait-key';
      return {};
    },
    QUOTATION,
  ),
];
