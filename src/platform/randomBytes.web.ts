/** Returns random bytes that are suitable for keys and salts. */
export const randomBytes = (length: number): Uint8Array => crypto.getRandomValues(new Uint8Array(length));
