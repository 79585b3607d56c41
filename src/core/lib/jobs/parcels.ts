import {currentTime} from '@/core/clock';
import {settings} from '@/core/config';
import {dateText} from '@/core/lib/dates/dates';

/**
 * When the tracking page knows a parcel whose number was sent at a time ("YYYY-MM-DD HH:mm:ss"): now, today
 * after 18:00, or tomorrow after 18:00.
 */
export function openEMS(sent: string, now: Date = currentTime()): 'OpenAfter18' | 'OpenTomorrow18' | 'OpenNow' {
  const today = dateText(now);
  const pickUp = `${today} 15:00:00`;
  const isListed = dateText(now, 'YYYY-MM-DD HH:mm:ss') >= `${today} 18:00:00`;
  if (sent < pickUp && !isListed && sent.slice(0, today.length) >= today) return 'OpenAfter18';
  return sent > pickUp ? 'OpenTomorrow18' : 'OpenNow';
}

/** The address of the tracking page, up to the parcel's number. */
export const openEmsTracking = () => `${settings.parcelTracking}?trackNumber=`;
