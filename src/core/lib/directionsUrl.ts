import {settings} from '@/core/config';

/** The address that shows the way to a place. */
export const directionsUrl = (place: string) => settings.mapDirections + encodeURIComponent(place);
