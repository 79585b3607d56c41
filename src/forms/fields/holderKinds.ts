// The holder types, apart from the forms that ask for them: rules that also run outside the app can't load its pictures.

export const naturalPerson = 'บุคคลทั่วไป';
export const juristicPerson = 'นิติบุคคล';
