import {Image} from 'react-native';
import marker, {ImageFormat, Position} from 'react-native-image-marker';
import {moveOutOfCacheOnAndroid} from './moveOutOfCacheOnAndroid';
import {MARGIN, type Stamp} from './stampTypes';
import {toFileUrl} from './toFileUrl';

/** Adds a stamp to a copy of an image and returns the URI of the copy. */
export async function stampPicture(uri: string, stamp: Stamp): Promise<string> {
  const {text, fontFamily, fontSize, color, logo, logoSize} = stamp;
  // Without the dimensions, the library would enlarge a small image.
  const {width, height} = await marker.getImageInfo({uri});
  const copy = await marker.mark({
    backgroundImage: {src: {uri, width, height}},
    watermarks: [
      {
        type: 'text',
        text,
        position: {position: Position.bottomRight, edgeInset: MARGIN},
        style: {fontName: fontFamily, fontSize, color},
      },
      {
        type: 'image',
        src: {uri: Image.resolveAssetSource(logo)!.uri, width: logoSize, height: logoSize},
        position: {position: Position.topLeft, edgeInset: MARGIN},
      },
    ],
    saveFormat: /\.png$/i.test(uri) ? ImageFormat.png : ImageFormat.jpg,
    quality: 100,
  });
  return moveOutOfCacheOnAndroid(toFileUrl(copy.uri));
}
