import type {ImageSourcePropType} from 'react-native';

/** Does nothing on phones, as all code and images are on the device. */
export const preload = (_loaders: readonly (() => Promise<unknown>)[], _images: readonly ImageSourcePropType[]) => {};
