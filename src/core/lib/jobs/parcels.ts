import {currentTime} from '@/core/clock';
import {settings} from '@/core/config';
import {dateText} from '@/core/lib/dates/dates';

/**
 * Returns when a parcel can be found on the parcel service's tracking page: now, after 18:00 today, or after 18:00
 * tomorrow. `sentAt` is the time at which the tracking number was sent ("YYYY-MM-DD HH:mm:ss").
 */
export function openEMS(sentAt: string, now: Date = currentTime()): 'OpenAfter18' | 'OpenTomorrow18' | 'OpenNow' {
  const today = dateText(now);
  const pickUp = `${today} 15:00:00`;
  const isListed = dateText(now, 'YYYY-MM-DD HH:mm:ss') >= `${today} 18:00:00`;
  if (sentAt < pickUp && !isListed && sentAt.slice(0, today.length) >= today) return 'OpenAfter18';
  return sentAt > pickUp ? 'OpenTomorrow18' : 'OpenNow';
}

/** Returns the URL of the parcel service's tracking page. The parcel number has to be appended. */
export const openEmsTracking = () => `${settings.parcelTracking}?trackNumber=`;
