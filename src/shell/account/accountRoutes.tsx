/*
 * Builds the account screens that appear under a header. Each entry wraps a screen in `LeaveGuard`
 * and places its header above it.
 */
import type {ComponentType, ReactNode} from 'react';
import {View} from 'react-native';
import {HeaderTitle} from '@/components/headers/HeaderTitle';
import {HeaderTitlePolicy} from '@/components/headers/HeaderTitlePolicy';
import {LeaveGuard} from '../root/LeaveGuard';
import {ChangePassword} from './ChangePassword';
import {ForgotPassword} from './ForgotPassword';
import {Policy} from './Policy';
import {PolicyProfile} from './PolicyProfile';
import {Register} from './Register';

/**
 * Returns a new component on each call, so call it once per route outside of rendering. A call
 * during rendering would make React remount the screen and lose its state.
 */
const withHeader = (header: ReactNode, Screen: ComponentType) => () => (
  <LeaveGuard>
    <View style={{flex: 1}}>
      {header}
      <Screen />
    </View>
  </LeaveGuard>
);
/**
 * Shared by both consent routes, which differ in that only `Policy` gives its header a target,
 * `Login`.
 */
const TERMS = 'ข้อกำหนดและเงื่อนไข';

/** The account screens that have a header, by route name. */
export const accountRoutes = {
  Policy: withHeader(<HeaderTitlePolicy to="Login" title={TERMS} />, Policy),
  PolicyProfile: withHeader(<HeaderTitlePolicy title={TERMS} />, PolicyProfile),
  ForgotPassword: withHeader(<HeaderTitle title="ลืมรหัสผ่าน" />, ForgotPassword),
  ChangePassword: withHeader(<HeaderTitle title="เปลี่ยนรหัสผ่าน" disabledBack />, ChangePassword),
  Register: withHeader(<HeaderTitle title="ลงทะเบียนสำหรับผู้ใช้งานทั่วไป" />, Register),
};
