/** Encodes a field of a QR payment code: id, length and value. */
const field = (id: string, value: string) => `${id}${String(value.length).padStart(2, '0')}${value}`;

/** Returns the CRC-16 checksum at the end of a QR payment code (polynomial 0x1021, initial value 0xFFFF). */
function checksum(text: string): string {
  let crc = 0xffff;
  for (const sign of Buffer.from(text)) {
    crc ^= sign << 8;
    for (let bit = 0; bit < 8; bit++) crc = ((crc << 1) ^ (crc & 0x8000 ? 0x1021 : 0)) & 0xffff;
  }
  return crc.toString(16).toUpperCase().padStart(4, '0');
}

/**
 * Returns the content of a QR code for a bill payment, in the format that banks read. The biller's number is fictional.
 */
export function thaiQr(reference: string, amount: number): string {
  const biller =
    field('00', 'A000000677010112') + field('01', '000000000000000') + field('02', reference.replace(/\W/g, ''));
  const text = `${field('00', '01')}${field('01', '12')}${field('30', biller)}${field('53', '764')}${field('54', amount.toFixed(2))}${field('58', 'TH')}6304`;
  return text + checksum(text);
}
