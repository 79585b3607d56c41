/** Returns the URL and the name of a sent file, which are separated by ";" in the text of its message. */
export function parseFileMessage(text = '') {
  const [address, name = ''] = text.split(';');
  return {address, name};
}
