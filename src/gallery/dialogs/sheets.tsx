/*
 * Mounts the bottom sheets, each in a `Sample` whose `values` list holds the data for opening it
 * and whose child receives the ref. The sample data is built once, when the module loads, and
 * several sheets share the same objects, so a change to one constant shows up in more than one
 * sample. Callbacks log to the console or do nothing. Names ending in `(-)` mark the variants with
 * no values at all or with a picture path that is meant to be absent.
 */
import {RBEditPicture} from '@/components/sheets/RBEditPicture';
import {RBFileCovid} from '@/components/sheets/RBFileCovid';
import {RBforgotPassword} from '@/components/sheets/RBforgotPassword';
import {RBInfoCodeDetail} from '@/components/sheets/RBInfoCodeDetail';
import {RBPreviewContract} from '@/components/sheets/RBPreviewContract';
import {RBPreviewFileEdit} from '@/components/sheets/RBPreviewFileEdit';
import {RBPreviewSlipCom} from '@/components/sheets/RBPreviewSlipCom';
import {RBSelectPicker} from '@/components/sheets/RBSelectPicker';
import {SelectForm} from '@/components/sheets/SelectForm';
import {DetailFollowIns} from '@/dialogs/cards/followup/DetailFollowIns';
import {RBPreviewSlip} from '@/dialogs/cards/instalment/RBPreviewSlip';
import {RBSelectInstall} from '@/dialogs/cards/instalment/RBSelectInstall';
import {RBSelectNotiInstallment} from '@/dialogs/cards/instalment/RBSelectNotiInstallment';
import {RBsmsInstallment} from '@/dialogs/cards/instalment/RBsmsInstallment';
import {DetailHistoryReward} from '@/dialogs/cards/sales/DetailHistoryReward';
import {RBShared} from '@/dialogs/share/RBShared';
import {RBInfoFollowMember} from '@/followup/jobs/RBInfoFollowMember';
import {RBlifeDetail} from '@/life/packages/RBlifeDetail';
import {RBsendLink} from '@/payment/channel/RBsendLink';
import {RBInfo} from '@/quoting/cards/RBInfo';
import {RBInfoCovid} from '@/quoting/covid/RBInfoCovid';
import {RBCoupon} from '@/sales/coupons/RBCoupon';
import {RBRewardList} from '@/sales/games/RBRewardList';
import {RBJobsInfo} from '@/unused/components/RBJobsInfo';
import {picture} from '../picture';
import {Sample} from '../Sample';

/**
 * Used by the three `orders` and by the samples of `RBInfo` and `RBInfoCovid`.
 */
const company = 'บริษัท กรุงเทพประกันภัย จำกัด (มหาชน)';
/**
 * Mixes types on purpose of display: `respon3` is a string while the others are numbers, and
 * `deduct` is zero, which is falsy but still a value. The object is used in three shapes: spread
 * into the first order, nested under `data` for `RBInfo`, and passed whole to
 * `RBInfoFollowMember`.
 */
const covers = {
  deduct: 0,
  respon1: 500000,
  respon2: 10000000,
  respon3: '1000000',
  respon4: 100000,
  respon5: 100000,
  respon6: 100000,
  respon7: 200000,
};
/**
 * One `RBInfoCodeDetail` sample is made per entry. The key becomes both the React key and the end
 * of the sample's name, so it must stay unique. The entries differ in shape: only the first
 * carries amounts, and the last has a `defaultLabel` instead of `type_insure`.
 */
const orders = {
  ประกันรถ: {company, type_insure: 'ประกันรถ', ...covers},
  เดินทาง: {company, type_insure: 'ประกันการเดินทาง'},
  อื่นๆ: {company, defaultLabel: 'สามารถตรวจสอบความคุ้มครองได้จากเจ้าหน้าที่หรือใบกรมธรรม์'},
};
/**
 * The long label tests how text wraps. The whole object goes to `RBSelectPicker` and
 * `RBEditPicture`, while both `RBPreviewFileEdit` samples take only the label, as their second
 * value.
 */
const field = {label: 'สำเนาบัตรประจำตัวประชาชนของผู้เอาประกันภัยพร้อมลายเซ็นรับรองสำเนาถูกต้อง', ref: 'img_idcard'};
/**
 * Same colour as `landscape` with the two sizes swapped, so the previews get both a tall and a
 * wide picture. It has to be defined before `instalment`, which reads it while the module loads.
 */
const portrait = picture('#7aa2d6', 600, 900);
const landscape = picture('#7aa2d6', 900, 600);
/**
 * Shared by four samples. The one for `RBsmsInstallment` needs a message as well and adds `msg` to
 * a spread copy, which leaves this object unchanged for the other three.
 */
const instalment = {
  index: 3,
  amount: 19_264.46,
  date: '2026-12-15',
  status: 'success',
  sms_status: true,
  date_pay: '2026-12-15 10:15:00',
  bill_url: portrait,
};
/**
 * The conditions are written as plain strings and wrapped by `map`, so the three texts become
 * three `{detail}` objects.
 */
const coupon = {
  status: 'active',
  name_campaign: 'ส่วนลดประกันรถชั้น 1 ต้อนรับสมาชิกใหม่',
  detail_campaign: 'ส่วนลด 300 บาท เมื่อแจ้งงานประกันภัยรถยนต์ชั้น 1 ผ่านแอปพลิเคชัน',
  date_start: '2026-12-01',
  date_exp: '2026-12-31',
  start_use_date: '2026-12-01',
  end_use_date: '2027-01-31',
  condition: ['เบี้ยประกันตั้งแต่ 10,000 บาท', 'ชำระเต็มจำนวน', 'ใช้ร่วมกับส่วนลดอื่นไม่ได้'].map((detail) => ({detail})),
};
/**
 * Opens `DetailHistoryReward`, and also lends its `r_name` to `rewardsList`. It must therefore
 * stay above that list, since reading a `const` before its definition throws.
 */
const reward = {
  date_time: '2026-12-20 14:05:00',
  date_get_reward: '2026-12-20 14:05:00',
  r_name: 'บัตรกำนัลห้างสรรพสินค้า 1,000 บาท',
  r_img: picture('#F08A24', 200, 300),
  quo_num: 'KV6912-00012',
  shipping_status: 'sending',
  date_shipping: '2026-12-30',
  ems_track: 'EN582621151TH',
  status_work: 'active',
};
/**
 * Twelve rewards that differ only in id and name. Ids count from 0 and names from 1: index 0 gives
 * `id_reward` 0 and a name ending in 1, index 11 gives id 11 and a name ending in 12.
 */
const rewardsList = Array.from({length: 12}, (_, index) => ({
  id_reward: index,
  type: 'reward',
  r_priority: 1,
  r_name: `${reward.r_name} แบบที่ ${index + 1}`,
  uri: picture('#698FF2', 300, 200),
}));
/**
 * Each name serves as both label and value. The list is the second value of `SelectForm`, after
 * the description of the field.
 */
const banks = ['ธนาคารกรุงเทพ', 'ธนาคารกสิกรไทย', 'ธนาคารเพื่อการเกษตรและสหกรณ์การเกษตร'].map((label) => ({
  label,
  value: label,
}));
/**
 * Twelve numbered sentences, used in four forms: as the plain array for `RBlifeDetail`, as
 * `{label}` objects for `RBJobsInfo`, joined by spaces into one long remark for `DetailFollowIns`,
 * and the first one alone as the text message of `RBsmsInstallment`.
 */
const lines = Array.from({length: 12}, (_, index) => `ความคุ้มครองที่ ${index + 1} จ่ายตามจริงไม่เกินวงเงินที่ระบุในกรมธรรม์`);

/** The bottom sheets. */
export const Sheets = () => (
  <>
    <Sample name="RBforgotPassword" values={['agent@kuv.co.th', 'xxxxxx5678']}>
      {(ref) => <RBforgotPassword ref={ref} onPress={() => {}} fnCallback={console.info} />}
    </Sample>
    {Object.entries(orders).map(([line, order]) => (
      <Sample key={line} name={`RBInfoCodeDetail ${line}`} values={[order]}>
        {(ref) => <RBInfoCodeDetail ref={ref} />}
      </Sample>
    ))}
    <Sample name="RBInfo" values={[{company, data: covers}]}>
      {(ref) => <RBInfo ref={ref} />}
    </Sample>
    <Sample name="RBInfoCovid" values={[{company, typecovid: 'ประกันโควิด'}]}>
      {(ref) => <RBInfoCovid ref={ref} />}
    </Sample>
    <Sample name="RBInfoFollowMember" values={[covers]}>
      {(ref) => <RBInfoFollowMember ref={ref} flow="AUTO" />}
    </Sample>
    <Sample name="RBlifeDetail" values={[{set_package_name: 'แพ็กเกจคุ้มครองครบ', detail: lines}]}>
      {(ref) => <RBlifeDetail ref={ref} />}
    </Sample>
    <Sample name="RBJobsInfo" values={[lines.map((label) => ({label}))]}>
      {(ref) => <RBJobsInfo ref={ref} />}
    </Sample>
    <Sample name="DetailFollowIns" values={[{date_return: '2026-12-20 14:05:00', remarks: lines.join(' ')}]}>
      {(ref) => <DetailFollowIns ref={ref} />}
    </Sample>
    <Sample name="SelectForm" values={[{ref: 'bank', placeholder: 'เลือกธนาคารที่โอนเงิน'}, banks]}>
      {(ref) => <SelectForm ref={ref} fnCallback={console.info} />}
    </Sample>
    <Sample name="RBSelectPicker" values={[field]}>
      {(ref) => <RBSelectPicker ref={ref} fnCallback={console.info} />}
    </Sample>
    <Sample name="RBEditPicture" values={[field]}>
      {(ref) => <RBEditPicture ref={ref} fnCallback={console.info} />}
    </Sample>
    <Sample name="RBShared">{(ref) => <RBShared ref={ref} fnCallback={async () => undefined} />}</Sample>
    <Sample name="RBPreviewContract" values={[{title: 'หน้าสมุดบัญชีธนาคาร', file_bookbank: portrait}]}>
      {(ref) => <RBPreviewContract ref={ref} />}
    </Sample>
    <Sample name="RBFileCovid" values={[landscape, 'กรมธรรม์']}>
      {(ref) => <RBFileCovid ref={ref} />}
    </Sample>
    <Sample name="RBPreviewSlipCom" values={[portrait]}>
      {(ref) => <RBPreviewSlipCom ref={ref} />}
    </Sample>
    <Sample name="RBPreviewSlipCom (-)">{(ref) => <RBPreviewSlipCom ref={ref} />}</Sample>
    <Sample name="RBPreviewFileEdit" values={[{uri: landscape}, field.label]}>
      {(ref) => <RBPreviewFileEdit ref={ref} />}
    </Sample>
    <Sample name="RBPreviewFileEdit (-)" values={[{uri: '/missing.png'}, field.label]}>
      {(ref) => <RBPreviewFileEdit ref={ref} />}
    </Sample>
    <Sample name="RBPreviewSlip" values={[instalment]}>
      {(ref) => <RBPreviewSlip ref={ref} />}
    </Sample>
    <Sample name="RBSelectInstall" values={[instalment]}>
      {(ref) => <RBSelectInstall ref={ref} onChange={console.info} />}
    </Sample>
    <Sample name="RBSelectNotiInstallment" values={[instalment]}>
      {(ref) => <RBSelectNotiInstallment ref={ref} invoice onChange={console.info} />}
    </Sample>
    <Sample name="RBsmsInstallment" values={[{...instalment, msg: lines[0]}, '0812345678']}>
      {(ref) => <RBsmsInstallment ref={ref} />}
    </Sample>
    <Sample name="RBsendLink" values={[{}, '0812345678']}>
      {(ref) => <RBsendLink ref={ref} />}
    </Sample>
    <Sample name="RBCoupon" values={[coupon]}>
      {(ref) => <RBCoupon ref={ref} />}
    </Sample>
    <Sample name="RBRewardList" values={[{rewardsList}]}>
      {(ref) => <RBRewardList ref={ref} />}
    </Sample>
    <Sample name="DetailHistoryReward" values={[reward]}>
      {(ref) => <DetailHistoryReward ref={ref} />}
    </Sample>
  </>
);
