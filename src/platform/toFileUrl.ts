/** The address of a local file that is given by its path. What is an address already stays as it is. */
export const toFileUrl = (path: string) => (/^[a-z]+:/i.test(path) ? path : `file://${path}`);
