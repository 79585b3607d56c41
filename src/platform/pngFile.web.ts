/** A browser keeps the picture in its address. */
export const writePng = async (_name: string, base64: string) => `data:image/png;base64,${base64}`;
