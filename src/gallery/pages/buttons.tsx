import {ScrollView} from 'react-native';
import {BunttonClear} from '@/components/buttons/BunttonClear';
import {ButtonMain} from '@/components/buttons/ButtonMain';
import {ButtonView} from '@/components/buttons/ButtonView';
import {PADDING} from '@/components/layout';

/** The action buttons in their states. */
export default () => (
  <ScrollView contentContainerStyle={{padding: PADDING}}>
    <ButtonMain title="เข้าสู่ระบบ" />
    <ButtonMain title="ยืนยันการชำระเงินและแจ้งงานประกันภัยรถยนต์ภาคสมัครใจ" />
    <ButtonMain title="เข้าสู่ระบบ" disabled />
    <ButtonMain title="เข้าสู่ระบบ" isLoading />
    <ButtonMain title="บันทึก" icon="save" />
    <BunttonClear title="ล้าง" />
    <ButtonView title="ดูข้อมูล" width="30%" />
  </ScrollView>
);
