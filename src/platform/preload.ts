import type {ImageSourcePropType} from 'react-native';

type Preload<Result> = (loaders: readonly (() => Promise<unknown>)[], images: readonly ImageSourcePropType[]) => Result;

// Both functions do nothing on phones, as all code and images are on the device.
export const preload: Preload<void> = () => {};
export const preloadWhenIdle: Preload<() => void> = () => () => {};
