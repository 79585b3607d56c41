/** The address and the name of a sent file, out of its message's text. */
export function parseFileMessage(text = '') {
  const [address, name = ''] = text.split(';');
  return {address, name};
}
