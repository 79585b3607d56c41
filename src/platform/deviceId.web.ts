const KEY = 'device_id';

/** Returns a random ID, as browsers have no device ID. It is created by the first call and stored in the browser. */
export async function deviceId(): Promise<string> {
  const storedId = localStorage.getItem(KEY);
  if (storedId) return storedId;
  const newId = Array.from(crypto.getRandomValues(new Uint8Array(16)), (n) => n.toString(16).padStart(2, '0')).join('');
  localStorage.setItem(KEY, newId);
  return newId;
}
