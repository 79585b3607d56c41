import {readFileSync} from 'node:fs';
import {createRequire} from 'node:module';

const require = createRequire(__filename);

type Weight = 'light' | 'regular' | 'bold' | 'fill' | 'duotone';

const outlines = (name: string, weight: Weight) =>
  [
    ...readFileSync(
      require.resolve(`@phosphor-icons/core/${weight}/${name}${weight === 'regular' ? '' : `-${weight}`}.svg`),
      'utf8',
    ).matchAll(/<path d="([^"]+)"( opacity)?/g),
  ].map(([, path, opacity]) => ({path, soft: Boolean(opacity)}));

const joined = (paths: {path: string}[]) => paths.map(({path}) => path).join('');

/** Returns the path of a Phosphor icon, on a square of 256 units. */
export const lines = (name: string, weight: Weight = 'light') => joined(outlines(name, weight));

/** Returns the path of the translucent area in the duotone version of an icon. */
export const area = (name: string) => joined(outlines(name, 'duotone').filter(({soft}) => soft));

/** Returns each subpath of an icon as a separate path, so that filling them leaves no holes. */
export const inside = (name: string) => {
  let start = [0, 0];
  return lines(name)
    .split(/z/i)
    .filter((line) => line.trim())
    .map((line) => {
      const [, move, x, y, rest] = line.match(/^\s*([Mm])\s*(-?[\d.]+)[\s,]*(-?(?:\d*\.)?\d+)(.*)$/s)!;
      start = move === 'm' ? [start[0] + Number(x), start[1] + Number(y)] : [Number(x), Number(y)];
      return `M${start[0]} ${start[1]}${move === 'm' && /^[\s,]*-?[\d.]/.test(rest) ? 'l' : ''}${rest}Z`;
    });
};
