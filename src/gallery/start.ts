/*
 * Registers the gallery as the root component when `start` is called.
 */
import {registerRootComponent} from 'expo';
import {Gallery} from './Gallery';

export const start = () => registerRootComponent(Gallery);
