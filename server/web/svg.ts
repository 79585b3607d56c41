export const svg = (width: number, height: number, content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}">${content}</svg>`;

/** From the upper left to the lower right. */
export const gradient = (id: string, from: string, to: string) =>
  `<linearGradient id="${id}" x2="0.5" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>`;
