import {now} from '../clock';

/** Returns the current age of a person. The date of birth is a "YYYY-MM-DD" date of the common era. */
export const ageOf = (birthDate: string) => {
  const [year, month, dayOfMonth] = birthDate.split('-').map(Number);
  const today = now();
  const hadBirthday = today.getMonth() + 1 > month || (today.getMonth() + 1 === month && today.getDate() >= dayOfMonth);
  return today.getFullYear() - year - (hadBirthday ? 0 : 1);
};
