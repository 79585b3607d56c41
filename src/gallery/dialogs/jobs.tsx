import {useState} from 'react';
import {Image} from 'react-native';
import {ModalConfirmIns} from '@/dialogs/modals/jobs/ModalConfirmIns';
import {ModalNonSign} from '@/dialogs/modals/jobs/ModalNonSign';
import {ModalPromotion} from '@/dialogs/modals/jobs/ModalPromotion';
import {ModalSuccess} from '@/dialogs/modals/jobs/ModalSuccess';
import {ModalPromotionCar} from '@/unused/dialogs/ModalPromotionCar';
import {picture} from '../picture';
import {Sample} from '../Sample';

const JOB = ['AUTO', 'FollowScene', 'ติดตามงาน', 'KV6903-00012'];
const CONTRACT = {
  fullname: 'ประภาพรรณ เลิศวิริยะประเสริฐกุล ณ อยุธยา',
  tel: '0812345678',
  brandplan: 'SIAMA',
  seriesplan: 'ARUNA CROSS',
  number_car: '1กข-1234 กรุงเทพมหานคร',
  fulltype: 'ชั้น 1 ซ่อมอู่',
  company: 'ไทยศรีประกันภัย',
  type_pay: 6,
};
const HAND_OFF = {luckyPoint: true, flow: 'AUTO', route: 'FollowScene', route_name: 'ติดตามงาน', quo_num: JOB[3]};
const COUPON = {Coupon_image: picture('#698FF2', 750, 1100)};
const STAFF = [{contacts: {line: 'https://example.com/1', line_name: '@kuvlife'}}];

const success = [
  ['แจ้งงานสำเร็จ', [false, ...JOB]],
  ['ลุ้นของรางวัล', [true, ...JOB]],
  ['ส่งเช็คเบี้ยสำเร็จ', [false, '', 'Code', 'โอนโค้ด/งานใหม่', 'OR00012']],
  ['ประกันชีวิต', [false, 'LIFE', ...JOB.slice(1), STAFF]],
] as const;

const promotions = [
  ['ยืนยัน', COUPON],
  ['ดูอย่างเดียว', {...COUPON, detail: true}],
  ['ไม่มีรูป', {Coupon_image: ''}],
] as const;

/** Dialogs shown before and after submitting a job or a price check. */
export function JobDialogs() {
  const [{uri, name}, setSignature] = useState({uri: '', name: ''});
  return (
    <>
      <Sample name="ModalConfirmIns" values={[CONTRACT]}>
        {(ref) => <ModalConfirmIns ref={ref} onPress={() => console.info('consent')} />}
      </Sample>
      <Sample name="ModalNonSign" values={['beneficiary']}>
        {(ref) => <ModalNonSign ref={ref} setSign={(_, signature) => setSignature(signature)} />}
      </Sample>
      {uri ? <Image source={{uri}} aria-label={name} resizeMode="contain" style={{height: 100}} /> : null}
      {success.map(([state, values]) => (
        <Sample key={state} name={`ModalSuccess ${state}`} values={values}>
          {(ref) => <ModalSuccess ref={ref} />}
        </Sample>
      ))}
      {promotions.map(([state, coupon]) => (
        <Sample key={state} name={`ModalPromotion ${state}`} values={[coupon, HAND_OFF]}>
          {(ref) => <ModalPromotion ref={ref} onSuccess={(handOff) => console.info(JSON.stringify(handOff))} />}
        </Sample>
      ))}
      <Sample name="ModalPromotionCar" values={[{point: 3}, HAND_OFF]}>
        {(ref) => <ModalPromotionCar ref={ref} />}
      </Sample>
    </>
  );
}
