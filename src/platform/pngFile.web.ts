/** Returns a `data:` URL that contains the PNG image, as browsers don't need a file. */
export const writePng = async (_name: string, base64: string) => `data:image/png;base64,${base64}`;
