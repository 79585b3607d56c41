/*
 * Returns a fragment of SVG markup without an `<svg>` element around it. The body, windows and
 * lamps share the stroke settings of one group, and `wheel` adds the two wheels behind its closing
 * tag, so they don't inherit that stroke and cover the body's lower edge.
 */
import {INK, type Tone, tone} from './paint';

/**
 * With its centre at 164 and a radius of 33, the tyre ends at 197, just inside the height of 200.
 */
const wheel = (x: number) =>
  `<circle cx="${x}" cy="164" r="33" fill="${INK}"/><circle cx="${x}" cy="164" r="17" fill="#e9e9ef"/><circle cx="${x}" cy="164" r="6" fill="${INK}"/>`;

/** Draws a small family car from the side, 400 by 200 units, driving to the right. */
export const sideCar = (
  body: Tone = 'red',
) => `<g stroke="${INK}" stroke-width="7" stroke-linejoin="round" stroke-linecap="round">
<path d="M18 158V118C18 100 26 92 42 88L76 44C84 34 94 30 106 30H216C230 30 240 34 250 43L294 84 346 94C370 99 382 110 382 132V150C382 158 378 162 370 162H28C22 162 18 162 18 158Z" fill="${tone(body)}"/>
<path d="M70 84 92 54C96 49 101 47 107 47H158V84Z" fill="#e4f1ff"/><path d="M176 47H212C222 47 229 49 236 55L266 84H176Z" fill="#e4f1ff"/>
<path d="M168 92V150M184 106H204" fill="none"/><path d="M362 112H380" stroke="#ffd35c" stroke-width="13"/><path d="M20 112H32" stroke="#ff9aa0" stroke-width="12"/>
</g>${wheel(92)}${wheel(306)}`;
