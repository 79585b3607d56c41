/** The payment record of a motor job that hasn't been submitted yet. */
export const paidRecord = {
  title: 'นางสาว',
  name: 'มานี มีนา',
  lastname: 'มีนา',
  birthDate: '1990-05-07',
  tel: '0812345678',
  idcard: '1234567890123',
  carprovince: 'ก',
  id_motor1: 'EN1',
  id_motor2: 'CH1',
  address: '9',
  province: 'ก',
  amphoe: 'เมือง',
  district: 'บางนา',
  zipcode: '10002',
};

/** The server's data on this job. Together with `paidRecord`, it completes the first step of the job form. */
export const jobDetail = {idcar: '1กข1234'};
