import {registerRootComponent} from 'expo';

if (process.env.EXPO_PUBLIC_GALLERY === '1') registerRootComponent(require('@/gallery/Gallery').Gallery);
