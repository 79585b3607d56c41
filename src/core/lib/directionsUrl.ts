import {settings} from '@/core/config';

/** Returns the URL of a map with directions to a place. */
export const directionsUrl = (place: string) => settings.mapDirections + encodeURIComponent(place);
