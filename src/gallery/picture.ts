/** Returns a placeholder image in the given colour, as a data URL. */
export const picture = (fill: string, width = 400, height = 200) =>
  `data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}"><rect width="100%" height="100%" fill="${fill}"/><circle cx="70%" cy="40%" r="20%" fill="#fff6"/></svg>`,
  )}`;
