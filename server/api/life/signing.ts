import {
  GET_LIFE_APPLICANT,
  GET_SIGN_URL,
  SAVE_SIGN_APPLICANT,
  SIGN_APPLICANT,
  UPDATE_SIGN_METHOD,
} from '@/core/net/endpoints';
import type {OpenRecord} from '@/core/types/records';
import {Refusal} from '../../http/refusal';
import {post, type Route, type SignedCall} from '../../http/routes';
import {WEB} from '../../world/files';
import {paper} from '../../world/jobView';
import {QUOTATION} from '../system/waiting';

const jobOf = ({body, query, world, user}: SignedCall) => world.jobOf(body.quo_num ?? query.quo_num, user);

const isSigned = ({signs = {}}: OpenRecord) => Boolean(signs.img_sign && signs.img_sign_agent);

export const signing: Route[] = [
  post(
    GET_LIFE_APPLICANT,
    (call) => {
      const job = jobOf(call);
      const {signs = {}} = job;
      return {
        applicant: paper('application', job),
        require_payer: false,
        is_sign: isSigned(job),
        sign_method: job.sign_method ?? '',
        is_main_sign: Boolean(signs.img_sign),
        is_payer_sign: Boolean(signs.img_sign_payer),
        is_agent_sign: Boolean(signs.img_sign_agent),
        location: signs.location ?? '',
        status: job.status,
      };
    },
    QUOTATION,
  ),
  post(
    UPDATE_SIGN_METHOD,
    (call) => {
      jobOf(call).sign_method = call.body.sign_method;
      return {};
    },
    {...QUOTATION, sign_method: 'วิธีลงลายมือชื่อ'},
  ),
  post(
    SIGN_APPLICANT,
    (call) => {
      const [signature] = call.files;
      if (!signature) throw new Refusal('กรุณาลงลายมือชื่อ');
      const job = jobOf(call);
      job.signs = {...job.signs, location: call.body.location, [signature.field]: call.world.files.save(signature)};
      return {};
    },
    QUOTATION,
  ),
  post(GET_SIGN_URL, (call) => ({url: `${WEB}/sign/${jobOf(call).quo_num}`}), QUOTATION),
  post(
    SAVE_SIGN_APPLICANT,
    (call) => {
      const job = jobOf(call);
      if (job.status !== 'sign-succ' && !isSigned(job)) throw new Refusal('กรุณาลงลายมือชื่อให้ครบ');
      job.status = 'wait-key';
      return {};
    },
    QUOTATION,
  ),
];
