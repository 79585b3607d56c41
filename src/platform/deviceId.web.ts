const KEY = 'device_id';

/** A browser has no id of its own: the first call makes one, and the browser keeps it. */
export async function deviceId(): Promise<string> {
  const kept = localStorage.getItem(KEY);
  if (kept) return kept;
  const made = Array.from(crypto.getRandomValues(new Uint8Array(16)), (n) => n.toString(16).padStart(2, '0')).join('');
  localStorage.setItem(KEY, made);
  return made;
}
