import {currentTime} from '@/core/clock';
import {dateText} from '@/core/lib/dates/dates';
import {color} from '@/core/theme/color';
import {fontType} from '@/core/theme/fonts';
import {image} from '@/core/theme/images';
import {stampPicture} from '@/platform/stampPicture';

/** Adds the broker's name, the time and the logo to a copy of a photo, and returns the URI of the copy. */
export function onStampWaterMark(
  path: string,
  {realWidth, take}: {realWidth: number; take?: unknown},
  now: Date = currentTime(),
): Promise<string> {
  return stampPicture(path, {
    text: `Kuv Insurance Broker ${dateText(now, 'DD-MM-YYYY HH:mm:ss')}`,
    fontFamily: fontType.water_mark,
    fontSize: (realWidth < 2048 ? 60 : 70) - (take ? 20 : 40),
    color: color.red_text_coupon,
    logo: image.logo_kuv_ca,
    logoSize: take ? 240 : 120,
  });
}
