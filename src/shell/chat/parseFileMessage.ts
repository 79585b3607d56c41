/** Returns the URL and the name of a sent file, which are separated by ";" in the text of its message. */
export function parseFileMessage(text = '') {
  const [url, name = ''] = text.split(';');
  return {url, name};
}
