/** Masks the first six characters of a phone number with "x". */
export const maskedPhone = (tel: string) => 'x'.repeat(Math.min(6, tel.length)) + tel.slice(6);

export const PASSWORDS_DIFFER = 'กรุณากรอกรหัสผ่านให้ตรงกันทั้ง 2 ช่อง';

/** Whether both entries of a new password are identical and not empty. */
export const hasEqualPasswords = ({password, confirm_password}: {password: string; confirm_password: string}) =>
  password !== '' && password === confirm_password;

/** Returns whether the user has reached the end of a notice, and whether to show the hint to scroll on. */
export function getReadingProgress(offset: number, visibleHeight: number, contentHeight: number) {
  const isAtEnd = offset + visibleHeight >= contentHeight - 20;
  return {isAtEnd, showsHint: !isAtEnd && offset > 120};
}
