/** The holder types. */
export const naturalPerson = 'บุคคลทั่วไป';
export const juristicPerson = 'นิติบุคคล';
