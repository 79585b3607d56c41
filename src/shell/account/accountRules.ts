/** The first six characters of a phone number give way to "x". */
export const maskedPhone = (tel: string) => 'x'.repeat(Math.min(6, tel.length)) + tel.slice(6);

export const PASSWORDS_DIFFER = 'กรุณากรอกรหัสผ่านให้ตรงกันทั้ง 2 ช่อง';

/** Whether a new password was typed twice the same. */
export const hasEqualPasswords = ({password, confirm_password}: {password: string; confirm_password: string}) =>
  password !== '' && password === confirm_password;

/** How far a notice was read, from a scroll event. */
export function getReadingProgress(offset: number, visible: number, whole: number) {
  const isAtEnd = offset + visible >= whole - 20;
  return {isAtEnd, showsHint: !isAtEnd && offset > 120};
}
