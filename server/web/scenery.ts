/**
 * Builds vehicles as pieces of SVG text, to be placed inside a larger drawing. Each exported
 * function wraps its shapes in a group that moves and scales them, so the coordinates inside are
 * relative to the vehicle's own origin. The result has no `svg` element, which the caller must
 * supply.
 */
const WHITE = '#FFFFFF';

/** Draws an aeroplane with its trail, about 280 units long. `x` and `y` set the position of its tail. */
export const plane = (x: number, y: number, scale = 1) => `
  <g transform="translate(${x} ${y}) rotate(-14) scale(${scale})" fill="${WHITE}">
  <path d="M-150 14Q-80 8 -20 8" fill="none" stroke="${WHITE}" stroke-width="3" stroke-dasharray="4 12" stroke-linecap="round" opacity="0.8"/>
  <path d="M0 0H92Q118 0 128 12 118 22 92 22H6Q-4 22 -6 12L-16 -16H-4L10 0Z"/>
  <path d="M40 12 8 56H24L72 14ZM48 4 30 -24H42L74 4Z" fill="#E8EEF8"/></g>`;

/**
 * Uses the coordinates of `car`, so wheels move and scale with it. The tyre ends at y = 104 + 25 =
 * 129, which lies within the shadow around y = 128.
 */
const wheel = (x: number) =>
  `<circle cx="${x}" cy="104" r="25" fill="#1F2430"/><circle cx="${x}" cy="104" r="14" fill="#DDE2EA"/><circle cx="${x}" cy="104" r="5" fill="#1F2430"/>`;

/** Draws a car from the side, 300 × 130 units in size. */
export const car = (x: number, y: number, scale = 1) => `<g transform="translate(${x} ${y}) scale(${scale})">
  <ellipse cx="152" cy="128" rx="146" ry="7" fill="#0B1E4A" opacity="0.35"/>
  <path d="M8 96V78C8 66 16 60 30 57L62 53 98 21C105 15 112 12 122 12H176C188 12 198 16 206 23L240 53 272 59C288 62 296 72 296 84V96C296 102 292 106 286 106H18C12 106 8 102 8 96Z" fill="#EE363A"/>
  <path d="M8 86H296V96C296 102 292 106 286 106H18C12 106 8 102 8 96Z" fill="#B81C2B"/>
  <path d="M80 53 107 29C111 25 116 23 122 23H144V53ZM154 23H174C184 23 191 26 197 31L222 53H154Z" fill="#D9EEFC"/>
  <path d="M112 53 134 23H144V30L127 53ZM176 53 194 29 202 36 190 53Z" fill="${WHITE}" opacity="0.7"/>
  <path d="M149 58V100M163 65H178" stroke="#B81C2B" stroke-width="4" stroke-linecap="round"/>
  <path d="M278 64C288 67 294 73 295 81H274Z" fill="#FFE08A"/><path d="M8 72H24V83H8Z" fill="#FFB3A8"/>
  ${wheel(72)}${wheel(232)}</g>`;
