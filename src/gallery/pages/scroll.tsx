/*
 * Shows thirty cards under a pull-to-refresh control. Pulling runs `refresh`, which loads nothing:
 * it keeps `isRefreshing` true for 1.5 seconds and then resets it.
 */
import {useState} from 'react';
import {CardForm, ContentScrollView} from '@/components/layout';
import {delay} from '@/core/clock';
import {RefreshControl} from '@/platform/RefreshControl';
import {Text} from '@/platform/Text';

/** A page with pull-to-refresh. */
export default function Scroll() {
  const [isRefreshing, setRefreshing] = useState(false);
  const refresh = async () => {
    // Set before the wait, because the control takes its state from `refreshing` and would
    // otherwise not show that work is going on.
    setRefreshing(true);
    await delay(1500);
    setRefreshing(false);
  };
  return (
    <ContentScrollView refreshControl={<RefreshControl refreshing={isRefreshing} onRefresh={refresh} />}>
      {Array.from({length: 30}, (_, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the list never changes
        <CardForm key={index} index={index}>
          <Text>รายการที่ {index + 1}</Text>
        </CardForm>
      ))}
    </ContentScrollView>
  );
}
