/*
 * Checks that the picture tables match the files on disk and that the animations can be loaded.
 */
import {existsSync} from 'node:fs';
import {resolve} from 'node:path';
import {animation} from './animations';
import {icon} from './icons';
import {image} from './images';

// In tests, an image is an object with the path of its file, relative to React Native's `jest` folder.
const getFilePath = (picture: unknown) =>
  resolve('node_modules/react-native/jest', (picture as {testUri: string}).testUri).replace(/\.png$/, '');

// The last number is the size of the table, so it has to change whenever a picture is added or
// removed.
test.each([
  ['icon', icon, 196],
  ['image', image, 48],
])('every %s has a file for each screen density', (_, table, count) => {
  // Collects names such as "check@2x", so a failure lists all gaps at once.
  const missing = Object.entries(table).flatMap(([name, picture]) =>
    ['', '@2x', '@3x']
      .filter((density) => !existsSync(`${getFilePath(picture)}${density}.png`))
      .map((density) => name + density),
  );
  expect(missing).toEqual([]);
  expect(Object.keys(table)).toHaveLength(count);
});

test('loads every animation', async () => {
  const animations = await Promise.all(Object.values(animation).map((load) => load()));
  expect(animations.map((film) => film.default.layers.length > 0)).toEqual(Array(5).fill(true));
});
