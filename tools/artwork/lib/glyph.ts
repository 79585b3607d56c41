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

/** The lines of an icon of the icon family, on a square of 256 units. */
export const lines = (name: string, weight: Weight = 'light') => joined(outlines(name, weight));

/** The area that the family's two-tone icons fill behind their lines. */
export const area = (name: string) => joined(outlines(name, 'duotone').filter(({soft}) => soft));
