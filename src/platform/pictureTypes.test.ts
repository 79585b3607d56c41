/*
 * Checks when `planConversion` changes an image's format, size and quality, and when it leaves the
 * image alone.
 */
import {planConversion} from './pictureTypes';

const heic = {type: 'image/heic', name: 'IMG_1.HEIC', width: 4032, height: 3024};

// In the first row, 2048 / 4032 scales the height from 3024 to 1536. Quality only drops to 0.9 if
// the size stays.
test.each([
  [heic, 2048, {type: 'image/jpeg', name: 'IMG_1.jpeg', width: 2048, height: 1536, quality: 1}],
  [heic, undefined, {type: 'image/jpeg', name: 'IMG_1.jpeg', width: 4032, height: 3024, quality: 0.9}],
  [
    {type: '', name: 'a.heif', width: 10, height: 10},
    800,
    {type: 'image/jpeg', name: 'a.jpeg', width: 10, height: 10, quality: 0.9},
  ],
  [{type: 'image/png', width: 500, height: 1000}, 800, {type: 'image/png', width: 400, height: 800, quality: 1}],
  [{type: 'image/jpeg', width: 800, height: 600}, 800, null],
])('for the image %p and the size limit %p, returns the conversion %p', (picture, longest, target) => {
  expect(planConversion(picture, longest)).toEqual(target);
});
