// Life screens show the sex in words, and the server knows it by a letter.

export const sexCode = (name: unknown) => (name === 'ชาย' ? 'M' : 'F');
export const sexName = (code: unknown) => (code === 'M' ? 'ชาย' : 'หญิง');
