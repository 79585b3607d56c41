import type {ComponentType, ReactNode} from 'react';
import {View} from 'react-native';
import {HeaderTitle} from '@/components/headers/HeaderTitle';
import {HeaderTitlePolicy} from '@/components/headers/HeaderTitlePolicy';
import {UnkeptScreen} from '../root/UnkeptScreen';
import {ChangePassword} from './ChangePassword';
import {ForgotPassword} from './ForgotPassword';
import {Policy} from './Policy';
import {PolicyProfile} from './PolicyProfile';
import {Register} from './Register';

const under = (header: ReactNode, Screen: ComponentType) => () => (
  <UnkeptScreen>
    <View style={{flex: 1}}>
      {header}
      <Screen />
    </View>
  </UnkeptScreen>
);
const TERMS = 'ข้อกำหนดและเงื่อนไข';

/** The screens of the root stack besides the sign-in, each with its header. */
export const accountRoutes = {
  Policy: under(<HeaderTitlePolicy to="Login" title={TERMS} />, Policy),
  PolicyProfile: under(<HeaderTitlePolicy title={TERMS} />, PolicyProfile),
  ForgotPassword: under(<HeaderTitle title="ลืมรหัสผ่าน" />, ForgotPassword),
  ChangePassword: under(<HeaderTitle title="เปลี่ยนรหัสผ่าน" disabledBack />, ChangePassword),
  Register: under(<HeaderTitle title="ลงทะเบียนสำหรับผู้ใช้งานทั่วไป" />, Register),
};
