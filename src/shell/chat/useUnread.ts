import {useRef} from 'react';
import type {ScreenProps} from '@/components/screen/screenWrapper';
import {useLatestRequest} from '@/components/screen/useLatestRequest';
import {useLatestState} from '@/components/screen/useLatestState';
import {useRequest} from '@/components/screen/useRequest';
import {getFailureMessage} from '@/core/net/request';
import type {Id, Unread} from '@/core/records/chat';
import {fetchUnreadCountAndIds, notifyRead, type ReadMessages, storeRead} from './readMarks';

const NOTHING: Unread = {count: 0, messageIds: []};

/** Returns functions that count the unread messages of chat groups and mark them as read. */
export function useUnread(screen: ScreenProps) {
  const [unread, setUnread, getUnread] = useLatestState<Readonly<Record<string, Unread>>>({});
  const request = useRequest(screen);
  const startCount = useLatestRequest();
  /** The latest call of `fetchCounts`, for which `markOpened` waits. */
  const counting = useRef<Promise<void>>(undefined);

  const warn = (failure: unknown) => screen.openFlashMessage({type: 'warn', header: getFailureMessage(failure)});

  const fetchCounts = async (roomIds: readonly Id[]) => {
    const isLatest = startCount();
    const responses = await Promise.allSettled(roomIds.map((roomId) => fetchUnreadCountAndIds(roomId)));
    if (!isLatest()) return;

    const counts: Record<string, Unread> = {};
    responses.forEach((response, index) => {
      if (response.status === 'fulfilled' && response.value) counts[String(roomIds[index])] = response.value;
    });
    setUnread({...getUnread(), ...counts});

    const failed = responses.find((response) => response.status === 'rejected');
    if (failed) warn(failed.reason);
  };

  const listUnread = (roomId: Id): ReadMessages => ({
    roomId,
    messageIds: getUnread()[String(roomId)]?.messageIds ?? [],
  });
  const handleStored = (read: readonly ReadMessages[]) => {
    read.forEach(notifyRead);
    const cleared = Object.fromEntries(read.map(({roomId}) => [String(roomId), NOTHING]));
    setUnread({...getUnread(), ...cleared});
  };

  return {
    getCount: (roomId: Id) => (unread[String(roomId)] ?? NOTHING).count,

    /** Fetches the unread messages of the given groups. */
    refresh(roomIds: readonly Id[]) {
      counting.current = fetchCounts(roomIds);
      return counting.current;
    },

    /** Marks the fetched messages of the given groups as read. */
    markRead(roomIds: readonly Id[]) {
      const read = roomIds.map(listUnread);
      return request(() => storeRead(read), undefined, {onAccepted: () => handleStored(read)});
    },

    /** Marks the messages of an opened group as read, without showing a loading card. */
    async markOpened(roomId: Id) {
      // Waits, as the user may open a group before its unread messages have been fetched.
      await counting.current;
      const read = [listUnread(roomId)];
      try {
        const {success} = await storeRead(read);
        if (success) handleStored(read);
      } catch (failure) {
        warn(failure);
      }
    },
  };
}
