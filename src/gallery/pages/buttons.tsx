/*
 * Lays out the action buttons with fixed props, so that their variants can be compared side by
 * side. There is no state: disabled, loading and status variants are separate elements, and most
 * buttons get no handler. Buttons that share a row either split it evenly with `flex: 1` or take
 * percentage widths that add up to less than 100, such as 30 + 30 + 15 + 15 = 90, which leaves
 * space for the gaps. `ButtonAdd` and the row with `ButtonEdit` come after the `ScrollView`, so
 * they don't scroll with the rest, and the bottom padding of 120 adds space after the last
 * scrolling button.
 */
import {ScrollView, View} from 'react-native';
import {BunttonClear} from '@/components/buttons/BunttonClear';
import {ButtonAdd, ButtonEdit} from '@/components/buttons/ButtonAdd';
import {ButtonAttIns, ButtonFileCovid} from '@/components/buttons/ButtonAttIns';
import {ButtonDelete} from '@/components/buttons/ButtonDelete';
import {AntButton, ButtonDownload} from '@/components/buttons/ButtonDownload';
import {ButtonMain} from '@/components/buttons/ButtonMain';
import {ButtonPage} from '@/components/buttons/ButtonPage';
import {ButtonPrimary} from '@/components/buttons/ButtonPrimary';
import {ButtonQuo} from '@/components/buttons/ButtonQuo';
import {ButtonChangeExp, ButtonRank} from '@/components/buttons/ButtonRank';
import {ButtonReward, ButtonSlip} from '@/components/buttons/ButtonSlip';
import {ButtonFollow, ButtonView} from '@/components/buttons/ButtonView';
import {PADDING, Row} from '@/components/layout';
import {ButtonBorder} from '@/unused/components/ButtonBorder';
import {ButtonConfirm} from '@/unused/components/ButtonConfirm';
import {ButtonViewJobs} from '@/unused/components/ButtonViewJobs';

/**
 * Handler for `ButtonPage`, the one button here that is given a callback. It ignores the requested
 * page, so the `page` prop stays at 1 of 3 whatever is pressed.
 */
const nothing = () => {};

/** The action buttons in their states. */
export default () => (
  <View style={{flex: 1}}>
    <ScrollView contentContainerStyle={{padding: PADDING, paddingBottom: 120}}>
      <ButtonMain title="เข้าสู่ระบบ" />
      <ButtonMain title="ยืนยันการชำระเงินและแจ้งงานประกันภัยรถยนต์ภาคสมัครใจ" />
      <Row style={{gap: 10}}>
        <ButtonMain title="เข้าสู่ระบบ" disabled touchStyle={{flex: 1}} />
        <ButtonMain title="เข้าสู่ระบบ" isLoading touchStyle={{flex: 1}} />
      </Row>
      <Row style={{gap: 10}}>
        <BunttonClear title="ล้าง" touchStyle={{flex: 1}} />
        <ButtonMain title="บันทึก" icon="download" touchStyle={{flex: 1}} />
      </Row>
      <ButtonPrimary title="บันทึกใบเสนอราคา" />
      <ButtonConfirm title="ตกลง" />
      <Row style={{gap: 10}}>
        <ButtonView title="ดูข้อมูล" width="30%" />
        <ButtonFollow title="ตามเบี้ย" width="30%" />
        <ButtonReward title="ดู" width="15%" />
        <ButtonReward title="ดู" width="15%" disabled />
      </Row>
      <Row style={{gap: 10}}>
        <ButtonSlip title="ดูสลิป" active status="success" width="30%" />
        <ButtonSlip title="รอตรวจสอบ" active status="wait" width="30%" />
        <ButtonSlip title="แนบสลิป" width="30%" />
      </Row>
      <Row style={{gap: 6}}>
        <ButtonAttIns title="โหลดสัญญา" active status="load" width="35%" />
        <ButtonAttIns title="ดูสัญญา" active status="preview" width="30%" />
        <ButtonAttIns title="แนบสัญญา" status="file" width="32%" />
      </Row>
      <Row style={{gap: 6}}>
        <ButtonFileCovid title="บัตรประชาชน" active status="idcard" width="49%" />
        <ButtonFileCovid title="สลิปโอนเงิน" width="49%" />
      </Row>
      <Row alignItems="flex-start">
        <ButtonQuo title="บันทึกแผน" type="s_plan" />
        <ButtonQuo title="บันทึกรูป" type="s_img" />
        <ButtonQuo title="แชร์ใบเสนอราคา" type="shared" />
        <ButtonQuo title="แจ้งงาน" type="next" />
      </Row>
      <Row justifyContent="space-between">
        <ButtonRank title="อันดับยอดขาย" />
        <ButtonChangeExp title="เปลี่ยนเป็นเปอร์เซ็นต์ของงานต่ออายุ" />
      </Row>
      <Row>
        <ButtonDelete number="1" />
        <AntButton title="ใบคำขอ" />
      </Row>
      <ButtonDownload />
      <ButtonBorder title="ประกันรถยนต์" index={0} />
      <ButtonViewJobs data={[{label: 'ข้าราชการ'}]} />
      <ButtonPage page={1} maxPage={3} onChangePage={nothing} />
    </ScrollView>
    <ButtonAdd />
    <Row>
      <ButtonEdit title="แก้ไขข้อมูล" icon="pencil" />
    </Row>
  </View>
);
