import {frozen} from '@/core/frozen';
import type {FormField} from '@/core/types/form';

/** Settings for a text input: the return key moves the focus to the field `nextRef`, if there is one. */
export interface AccountInput extends FormField {
  id: number;
  ref: string;
  label: string;
  typeNext: 'next' | 'submit';
  nextRef?: string;
}

// `autoComplete` lets password managers fill in the account, but keeps the old password out of fields for a new one.
const username = {autoComplete: 'username'} as const;
const password = {secureTextEntry: true, autoComplete: 'current-password'} as const;
const newPassword = {secureTextEntry: true, autoComplete: 'new-password'} as const;

export const login_input = frozen<readonly AccountInput[]>([
  {id: 0, ref: 'email', label: 'รหัสผู้ใช้งาน', nextRef: 'password', typeNext: 'next', inputProp: username},
  {id: 1, ref: 'password', label: 'รหัสผ่าน', typeNext: 'submit', inputProp: password},
]);

export const forgot_input = frozen<AccountInput>({
  id: 0,
  ref: 'email',
  label: 'รหัสนายหน้า เช่น (KWB20-XXXX)',
  typeNext: 'submit',
});

/**
 * Returns the field of the "forgot password" screen: for the e-mail address if users can register in the app
 * (`isRegister`), otherwise for the broker code.
 */
export const forgotInput = (isRegister?: boolean): AccountInput =>
  isRegister ? {...forgot_input, label: 'อีเมล'} : forgot_input;

export const change_input = frozen<readonly AccountInput[]>([
  {
    id: 0,
    ref: 'password',
    label: 'กรอกรหัสผ่านใหม่',
    nextRef: 'confirm_password',
    typeNext: 'next',
    inputProp: newPassword,
  },
  {id: 1, ref: 'confirm_password', label: 'กรอกรหัสผ่านใหม่ อีกครั้ง', typeNext: 'submit', inputProp: newPassword},
]);

/** Year and week fields of the commission report. */
export const search_com = frozen<readonly FormField[]>([
  {id: 1, ref: 'select_year', label: 'เลือกปี', data: 'data_years', placeholder: 'เลือกปี'},
  {id: 2, ref: 'select_week', label: 'เลือกสัปดาห์', data: 'data_weeks', placeholder: 'เลือกสัปดาห์'},
]);

/** Year field of the sales and tax certificate reports. */
export const form_search_sales = frozen<readonly FormField[]>([
  {
    id: 1,
    type: 'ROW',
    label: '',
    containerStyle: {marginRight: 0},
    rowitems: [
      {
        id: '1.1',
        ref: 'select_year',
        type: 'DROPDOWN',
        label: 'เลือกปี',
        data: 'data_years',
        placeholder: 'เลือกปี',
      },
    ],
  },
]);
