/*
 * Requests the news, the latest notice and the card checks together, and merges the answers into
 * one `HomeData` object. That object is kept in state for drawing and in a ref, from which `load`
 * also reads the current callback and whether the screen is still mounted. `load` therefore keeps
 * the same identity across renders. The hook doesn't start it; the caller does.
 */
import {useCallback, useEffect, useRef, useState} from 'react';
import {CHECK_CARD, GET_NEWS_ALL, GET_NOTI} from '@/core/net/endpoints';
import {GET} from '@/core/net/request';
import {sessionStore} from '@/core/session/sessionStore';
import type {CouponOffer} from '@/dialogs/modals/account/ModalCoupon';
import type {StaffContacts} from '@/dialogs/modals/ModalListContact';

interface News {
  type: string;
  title: string;
  description: string;
  image: string;
}

export interface HomeData {
  /** The first answer has come. */
  isLoaded: boolean;
  /**
   * Items of type "news". Items of type "pin" go to `news_pin`, and other types appear in neither
   * list.
   */
  news: News[];
  news_pin: News[];
  mycontact: StaffContacts;
  coupons: CouponOffer;
  /** The latest notice. */
  title?: string;
  description?: string;
  checkCard: boolean;
  checkMember: boolean;
}

const nothingYet: HomeData = {
  isLoaded: false,
  news: [],
  news_pin: [],
  mycontact: {},
  coupons: {},
  checkCard: false,
  checkMember: false,
};

/** Loads what the home screen shows. `onLoaded` gets the data whenever all requests were answered. */
export function useHomeLoad(onLoaded: (data: HomeData, hasNews: boolean) => void) {
  const [data, setData] = useState(nothingYet);
  const [refreshing, setRefreshing] = useState(true);
  // Mutable, so that a `load` that began in an earlier render still sees the current values after
  // its waits.
  const latest = useRef({data, isShown: true, onLoaded});
  latest.current.onLoaded = onLoaded;
  useEffect(() => {
    // Set again here because React may run the cleanup and then this effect once more for the same
    // component, as Strict Mode does in development.
    latest.current.isShown = true;
    return () => {
      latest.current.isShown = false;
    };
  }, []);

  const load = useCallback(async () => {
    try {
      // If one request rejects, none of the answers are used and `onLoaded` isn't called.
      const [news, notice, card] = await Promise.all([
        GET<{news: News[]; coupons: CouponOffer; mycontact: StaffContacts}>(GET_NEWS_ALL),
        GET<{title: string; description: string}>(GET_NOTI),
        GET<{checkCard: boolean; checkMember: boolean}>(CHECK_CARD),
      ]);
      if (news.success) await sessionStore.updateProfile();
      // Checked after both waits, as the screen may be unmounted during either.
      if (!latest.current.isShown) return;
      if (news.success) {
        // The defaults only replace `undefined`, so a `null` in `coupons` is handled separately
        // below.
        const {news: items = [], mycontact = {}, coupons = {}} = news.result;
        latest.current.data = {
          ...latest.current.data,
          ...notice.result,
          ...card.result,
          isLoaded: true,
          news: items.filter(({type}) => type === 'news'),
          news_pin: items.filter(({type}) => type === 'pin'),
          mycontact,
          coupons: coupons ?? {},
        };
        setData(latest.current.data);
        setRefreshing(false);
      }
      // Passes the ref's data, as the `data` state of this render is still the old one. If the
      // news failed, this is the data from before the call.
      latest.current.onLoaded(latest.current.data, news.success);
    } catch {
      // The menu works without news; pulling down asks again.
    }
  }, []);

  return {data, refreshing, setRefreshing, load};
}
