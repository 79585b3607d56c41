import {Asset} from 'expo-asset';
import {image} from '@/core/theme/images';
import {ModalBiometrics} from '@/dialogs/modals/account/ModalBiometrics';
import {ModalBoardcast} from '@/dialogs/modals/account/ModalBoardcast';
import {ModalCloseApp} from '@/dialogs/modals/account/ModalCloseApp';
import {ModalCoupon} from '@/dialogs/modals/account/ModalCoupon';
import {ModalForceLogin} from '@/dialogs/modals/account/ModalForceLogin';
import {ModalFormAgent} from '@/dialogs/modals/account/ModalFormAgent';
import {ModalPolicy} from '@/dialogs/modals/account/ModalPolicy';
import {ModalUpdate} from '@/dialogs/modals/account/ModalUpdate';
import {ModalWelcome} from '@/dialogs/modals/account/ModalWelcome';
import {ModalContactLife} from '@/dialogs/modals/ModalContactLife';
import {ModalContactStaff} from '@/dialogs/modals/ModalContactStaff';
import {ModalLineContact} from '@/dialogs/modals/ModalLineContact';
import {ModalListContact} from '@/dialogs/modals/ModalListContact';
import {ModalPreview} from '@/dialogs/modals/ModalPreview';
import {ModalSharedLink} from '@/dialogs/modals/ModalSharedLink';
import {ModalViewImage} from '@/dialogs/modals/ModalViewImage';
import {ModalwarningSubMit} from '@/dialogs/modals/ModalwarningSubMit';
import {ModalB2C} from '@/dialogs/modals/motor/ModalB2C';
import {ModalConfirmCoupon} from '@/dialogs/modals/payment/ModalConfirmCoupon';
import {ModalWarnPayment} from '@/dialogs/modals/payment/ModalWarnPayment';
import {ModalwarningIns} from '@/dialogs/modals/payment/ModalwarningIns';
import {ModalCommission} from '@/dialogs/modals/sales/ModalCommission';
import {ModalInvite} from '@/dialogs/modals/sales/ModalInvite';
import {ModalAgent} from '@/unused/dialogs/ModalAgent';
import {ModalAlert} from '@/unused/dialogs/ModalAlert';
import {ModalBacklist} from '@/unused/dialogs/ModalBacklist';
import {ModalContact} from '@/unused/dialogs/ModalContact';
import {ModalGuideline} from '@/unused/dialogs/ModalGuideline';
import {ModalPromotionCarInfo} from '@/unused/dialogs/ModalPromotionCarInfo';
import {ModalVerifyIdentify} from '@/unused/dialogs/ModalVerifyIdentify';
import {Sample} from '../Sample';

const NAME = 'ประภาพรรณ เลิศวิริยะประเสริฐกุล ณ อยุธยา';
const PICTURE = Asset.fromModule(image.promotion_car).uri;
const NEWS = ['แก้ไขการแจ้งงานประกันภัยรถยนต์ภาคสมัครใจให้รวดเร็วยิ่งขึ้น', 'เพิ่มเมนูประกันชีวิต', 'ปรับปรุงหน้าแชท'];
const AGENT = {
  province_data: ['กรุงเทพมหานคร', 'เชียงใหม่', 'ขอนแก่น'].map((province) => ({province})),
  amphoe_data: ['บางกะปิ', 'ป้อมปราบศัตรูพ่าย'].map((amphoe) => ({amphoe})),
  need_form_agent: true,
};
const STAFF = [
  {contacts: {tel: '0812345678', name: 'คุณสุธาสินี', line: 'https://example.com/1', line_name: '@kuvlife'}},
  {contacts: {tel: '0898765432', name: 'คุณณัฐวุฒิ', line: 'https://example.com/2', line_name: 'ประกันชีวิตคูฟ ทีม 2'}},
  {contacts: {tel: '021234567', name: 'สำนักงานใหญ่', line: 'https://example.com/3', line_name: '@kuv'}},
];

/** Dialogs shown at start-up, dialogs for contacting the staff, and others. */
export const Notices = () => (
  <>
    <Sample name="ModalPolicy">{(ref) => <ModalPolicy ref={ref} />}</Sample>
    <Sample name="ModalUpdate" values={[NEWS]}>
      {(ref) => <ModalUpdate ref={ref} />}
    </Sample>
    <Sample name="ModalWelcome">{(ref) => <ModalWelcome ref={ref} name={NAME} />}</Sample>
    <Sample name="ModalGuideline">{(ref) => <ModalGuideline ref={ref} />}</Sample>
    <Sample name="ModalB2C">{(ref) => <ModalB2C ref={ref} />}</Sample>
    <Sample
      name="ModalBoardcast"
      values={[
        {
          title: 'แจ้งวันหยุดทำการเทศกาลสงกรานต์ ประจำปี 2569',
          body: 'บริษัทหยุดทำการวันที่ 13-16 เมษายน 2569 งานที่แจ้งหลังเวลา 15.00 น. ของวันที่ 12 เมษายน จะดำเนินการในวันที่ 17 เมษายน',
        },
      ]}
    >
      {(ref) => <ModalBoardcast ref={ref} />}
    </Sample>
    <Sample name="ModalCoupon" values={[{detail_coupon: 'ส่วนลด 300 บาท สำหรับประกันรถชั้น 1', cal: '300'}]}>
      {(ref) => <ModalCoupon ref={ref} name={NAME} />}
    </Sample>
    <Sample name="ModalwarningIns" values={[2, 3, 14]}>
      {(ref) => <ModalwarningIns ref={ref} />}
    </Sample>
    <Sample name="ModalConfirmCoupon" values={['โอนเงิน']}>
      {(ref) => <ModalConfirmCoupon ref={ref} onClear={console.info} />}
    </Sample>
    <Sample name="ModalWarnPayment" values={['สลิปซ้ำ;คุณสุธาสินี;0812345678;https://example.com/1']}>
      {(ref) => <ModalWarnPayment ref={ref} />}
    </Sample>
    <Sample name="ModalWarnPayment (NETWORK_ERROR)" values={['NETWORK_ERROR']}>
      {(ref) => <ModalWarnPayment ref={ref} />}
    </Sample>
    <Sample name="ModalVerifyIdentify" values={['wait-check']}>
      {(ref) => <ModalVerifyIdentify ref={ref} />}
    </Sample>
    <Sample name="ModalForceLogin">{(ref) => <ModalForceLogin ref={ref} />}</Sample>
    <Sample name="ModalBacklist">{(ref) => <ModalBacklist ref={ref} />}</Sample>
    <Sample name="ModalBiometrics">{(ref) => <ModalBiometrics ref={ref} />}</Sample>
    <Sample name="ModalContactStaff" values={[{contact: 'เช็คเบี้ยนอกแพ็คเกจกรุณาติดต่อเจ้าหน้าที่'}, STAFF]}>
      {(ref) => <ModalContactStaff ref={ref} />}
    </Sample>
    <Sample
      name="ModalListContact"
      values={[
        {
          non_tel: STAFF.map(({contacts}) => contacts),
          non_line: [{line: 'https://example.com/4', line_name: '@kuvnonmotor'}],
        },
      ]}
    >
      {(ref) => <ModalListContact ref={ref} />}
    </Sample>
    <Sample name="ModalContact">{(ref) => <ModalContact ref={ref} />}</Sample>
    <Sample name="ModalLineContact">{(ref) => <ModalLineContact ref={ref} />}</Sample>
    <Sample name="ModalContactLife">{(ref) => <ModalContactLife ref={ref} />}</Sample>
    <Sample name="ModalFormAgent" values={[AGENT]}>
      {(ref) => <ModalFormAgent ref={ref} openFlashMessage={({header}) => console.info(header)} />}
    </Sample>
    <Sample name="ModalAlert">{(ref) => <ModalAlert ref={ref} />}</Sample>
    <Sample name="ModalwarningSubMit" values={[{name: 'กรมธรรม์ประกันภัยรถยนต์_กข1234_2569.pdf'}]}>
      {(ref) => <ModalwarningSubMit ref={ref} focus="submit" title_confirm="ตกลง" renderFlow="sendFile" />}
    </Sample>
    <Sample name="ModalPreview" values={[PICTURE]}>
      {(ref) => <ModalPreview ref={ref} />}
    </Sample>
    <Sample name="ModalViewImage" values={[{uri: PICTURE, flow: 'addImage'}]}>
      {(ref) => <ModalViewImage ref={ref} />}
    </Sample>
    <Sample name="ModalAgent">{(ref) => <ModalAgent ref={ref} />}</Sample>
    <Sample
      name="ModalInvite"
      values={[{name: NAME, cuscode: 'KV10000', rank_type: '4', n_rank: 'platinum', tel: '0830000099'}]}
    >
      {(ref) => <ModalInvite ref={ref} />}
    </Sample>
    <Sample name="ModalInvite (-)">{(ref) => <ModalInvite ref={ref} />}</Sample>
    <Sample name="ModalCommission" values={['1,234,980.06', '14,980.06']}>
      {(ref) => <ModalCommission ref={ref} />}
    </Sample>
    <Sample name="ModalSharedLink" values={[{cuscode: 'KV10001'}]}>
      {(ref) => <ModalSharedLink ref={ref} onShared={console.info} />}
    </Sample>
    <Sample name="ModalPromotionCarInfo" values={[{point: 3}]}>
      {(ref) => <ModalPromotionCarInfo ref={ref} />}
    </Sample>
    <Sample name="ModalCloseApp">{(ref) => <ModalCloseApp ref={ref} />}</Sample>
  </>
);
