import {GET_CARD_INS, GET_OVER_DATE, SAVE_CHANGE_RANK} from '@/core/net/endpoints';
import {day, stamp} from '../../clock';
import {Refusal} from '../../http/refusal';
import {get, post, type Route} from '../../http/routes';

/**
 * Endpoints for requesting a higher rank. The requests stay pending, as the mock server has no staff to decide on them.
 */
export const rankChanges: Route[] = [
  get(GET_OVER_DATE, ({user: {profile}}) => ({
    // Whether the user has had their current rank for over 30 days. The mock server counts from the registration.
    isOver30: profile.user_registered < day(-30),
    isWait: Boolean(profile.rank_asked_sale),
  })),
  get(GET_CARD_INS, ({user: {profile}}) => ({
    isWait: Boolean(profile.rank_asked_card),
    cardStatus: true,
    checkRank: Number(profile.rank) <= 2,
  })),
  post(
    SAVE_CHANGE_RANK,
    ({body, files, world, user: {profile}}) => {
      const byCard = body.type === 'ขึ้นระดับด้วยมีบัตรนายหน้า';
      const key = byCard ? 'rank_asked_card' : 'rank_asked_sale';
      if (profile[key]) throw new Refusal('คำขอของคุณอยู่ระหว่างตรวจสอบ');
      if (byCard && !(files.length && body.type_card && body.type_insure)) throw new Refusal('กรุณาแนบบัตร');
      profile[key] = stamp();
      for (const file of files) world.files.save(file);
      return {};
    },
    {type: 'ประเภทคำขอ', kwb: 'รหัสนายหน้า', rank_now: 'ตำแหน่งปัจจุบัน'},
  ),
];
