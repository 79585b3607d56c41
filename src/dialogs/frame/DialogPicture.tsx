import {Image} from 'react-native';
import {normalize} from '@/core/scaling';
import type {PictureSource} from '@/core/types/form';

/** An image at the top of a dialog. */
export const DialogPicture = ({source, size = 80}: {source: PictureSource; size?: number}) => (
  <Image source={source} style={{width: normalize(size), height: normalize(size)}} resizeMode="contain" alt="" />
);
