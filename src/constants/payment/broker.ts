/** Account holder of the broker's bank accounts. */
export const BROKER = 'บริษัท คูฟ อินชัวรันส์ โบรคเกอร์ จำกัด';
