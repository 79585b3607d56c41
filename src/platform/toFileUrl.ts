/** Converts the path of a local file to a `file:` URL. Returns URLs as they are. */
export const toFileUrl = (path: string) => (/^[a-z]+:/i.test(path) ? path : `file://${path}`);
