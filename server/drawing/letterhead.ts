import {readFileSync} from 'node:fs';
import {join} from 'node:path';
import {PAGE, type Page} from './page';

export const RED = '#EE363A';

/** Height of the band with the broker's logo at the top of a page. */
export const BAND = 80;

const logo = readFileSync(join(__dirname, '../../src/resource/images/logo_kuv_full@3x.png'));

export const letterhead: Pick<Page, 'bars' | 'pictures'> = {
  bars: [{x: 0, y: 0, width: PAGE.width, height: BAND, colour: RED}],
  pictures: [{x: PAGE.margin, y: 16, width: 120, height: 48, data: logo}],
};
