import {Image} from 'react-native';
import {fileAddress} from './fileAddress';
import {MARGIN, type Stamp} from './stampTypes';

interface Layer {
  position: {position: 'bottomRight' | 'topLeft'; edgeInset: number};
}

interface Size {
  width: number;
  height: number;
}

interface ImageMarker {
  /** The size as the picture is seen, after the turn that its file asks for. */
  getImageInfo(source: {uri: string}): Promise<Size>;
  mark(options: {
    backgroundImage: {src: {uri: string} & Size};
    watermarks: (Layer &
      (
        | {type: 'text'; text: string; style: {fontName: string; fontSize: number; color: string}}
        | {type: 'image'; src: {uri: string} & Size}
      ))[];
    saveFormat: 'png' | 'jpg';
    quality: number;
  }): Promise<{uri: string}>;
}

// An import would have the package's own sources checked by the rules of this project, which they break.
const marker: ImageMarker = require('react-native-image-marker').default;

/** Writes a stamp onto a copy of a picture and gives the copy's address. */
export async function stampPicture(uri: string, stamp: Stamp): Promise<string> {
  const {text, fontFamily, fontSize, color, logo, logoSize} = stamp;
  // Without its size a small picture would be enlarged first.
  const {width, height} = await marker.getImageInfo({uri});
  const copy = await marker.mark({
    backgroundImage: {src: {uri, width, height}},
    watermarks: [
      {
        type: 'text',
        text,
        position: {position: 'bottomRight', edgeInset: MARGIN},
        style: {fontName: fontFamily, fontSize, color},
      },
      {
        type: 'image',
        src: {uri: Image.resolveAssetSource(logo)!.uri, width: logoSize, height: logoSize},
        position: {position: 'topLeft', edgeInset: MARGIN},
      },
    ],
    saveFormat: /\.png$/i.test(uri) ? 'png' : 'jpg',
    quality: 100,
  });
  return fileAddress(copy.uri);
}
