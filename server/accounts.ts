/** A trial account. There is at least one for each kind of user, and all have the same password. */
export interface TrialAccount {
  cuscode: string;
  password: string;
  /** Kind of user, as printed with the account when the mock server starts. */
  kind: string;
}

export const PASSWORD = 'kuv1234';

export const accounts: readonly TrialAccount[] = [
  {cuscode: 'KV10001', password: PASSWORD, kind: 'ตัวแทน (agent)'},
  {cuscode: 'ZR20001', password: PASSWORD, kind: 'ตัวแทน Zorrin (agent of the partner sub-broker)'},
  {cuscode: 'KVX30001', password: PASSWORD, kind: 'Tele-sales'},
  {cuscode: 'KV40001', password: PASSWORD, kind: 'ผู้แนะนำ (referrer)'},
  {cuscode: 'KV50001', password: PASSWORD, kind: 'สมาชิก (member)'},
  {cuscode: 'KV60001', password: PASSWORD, kind: 'ผู้ใช้ทั่วไป (general user)'},
  {cuscode: 'KV70001', password: PASSWORD, kind: 'ตัวแทนใหม่ ยังไม่ยินยอม PDPA (agent who still has to consent)'},
  {
    cuscode: 'KV80001',
    password: PASSWORD,
    kind: 'ตัวแทนที่ข้อมูลไม่ครบ (agent whose licence card and signature are missing)',
  },
];
