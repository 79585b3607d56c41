/*
 * Opens two kinds of sheet from buttons: one that asks for a code and one that gives details of an
 * insurance. Both sheets are mounted once at the end of the page and opened through refs, with the
 * content passed as arguments of `open`. Three buttons share the details sheet and differ only in
 * the object they pass.
 */
import {useRef} from 'react';
import {ButtonMain} from '@/components/buttons/ButtonMain';
import {ContentScrollView} from '@/components/layout';
import {RBforgotPassword, type RBforgotPasswordHandle} from '@/components/sheets/RBforgotPassword';
import {RBInfoCodeDetail, type RBInfoCodeDetailHandle} from '@/components/sheets/RBInfoCodeDetail';
import {ButtonViewJobs} from '@/unused/components/ButtonViewJobs';

const company = 'บริษัท กรุงเทพประกันภัย จำกัด (มหาชน)';
/**
 * Mixes numbers with one amount given as text, respon3, and includes a deductible of 0, so the
 * sheet has to cope with all three.
 */
const motor = {
  company,
  type_insure: 'ประกันรถ',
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
 * Carries no amounts at all, unlike the motor sample.
 */
const travel = {company, type_insure: 'ประกันการเดินทาง'};
/**
 * Has no type_insure, but a text in defaultLabel instead.
 */
const other = {company, defaultLabel: 'สามารถตรวจสอบความคุ้มครองได้จากเจ้าหน้าที่หรือใบกรมธรรม์'};
const jobs = ['พนักงานบริษัทเอกชนที่ปฏิบัติงานภายในสำนักงานเป็นประจำและไม่ใช้เครื่องจักร', 'ข้าราชการ', 'ครู อาจารย์', 'เจ้าของกิจการ'].map(
  (label) => ({label}),
);

/** The sheets that inform, and the one that asks for a code. */
export default function InfoSheets() {
  const code = useRef<RBforgotPasswordHandle>(null);
  const info = useRef<RBInfoCodeDetailHandle>(null);
  // Serves both the button on the page and the sheet's own onPress, so asking for a code again
  // calls `open` with the same two texts. Before the sheet is mounted the ref is null, and the
  // call does nothing.
  const sendCode = () => code.current?.open('agent@kuv.co.th', 'xxxxxx5678');

  return (
    <ContentScrollView>
      <ButtonMain title="รหัส OTP" onPress={sendCode} />
      <ButtonMain title="ประกันรถ" onPress={() => info.current?.open(motor)} />
      <ButtonMain title="เดินทาง" onPress={() => info.current?.open(travel)} />
      <ButtonMain title="อื่นๆ" onPress={() => info.current?.open(other)} />
      <ButtonViewJobs data={jobs} />
      <RBforgotPassword ref={code} onPress={sendCode} fnCallback={() => {}} />
      <RBInfoCodeDetail ref={info} />
    </ContentScrollView>
  );
}
