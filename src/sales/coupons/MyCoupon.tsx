import {useState} from 'react';
import {TabCouponBar} from '@/components/headers/Tabbar';
import {Content} from '@/components/layout';
import {WorkList} from '@/components/lists/WorkList';
import {Pager} from '@/components/pickers/Pager';
import {screenWrapper} from '@/components/screen/screenWrapper';
import {useLoad} from '@/components/screen/useLoad';
import {tab_coupon} from '@/constants/menus/tabLists';
import {MY_COUPONS} from '@/core/net/endpoints';
import {POST} from '@/core/net/request';
import {width} from '@/core/scaling';
import {CouponSection} from './CouponSection';

interface CouponPageProps {
  status: string;
  emptyLabel: string;
}

/** The pages, in the order of the tabs. */
const pages: readonly CouponPageProps[] = [
  {status: 'receive', emptyLabel: 'ไม่มีคูปองพร้อมใช้'},
  {status: 'use', emptyLabel: 'ไม่มีคูปองที่ใช้แล้ว'},
  {status: 'exp', emptyLabel: 'ไม่มีคูปองหมดอายุ'},
];

function CouponPage({status, emptyLabel}: CouponPageProps) {
  // Reloads on focus, as coupons are collected and used on other screens.
  const {result, load, isLoading, hasFailed, message} = useLoad(() => POST(MY_COUPONS, {status}), {
    reloadOnFocus: true,
  });
  return (
    <WorkList
      rows={result ?? []}
      getKey={({type_campaign}) => String(type_campaign)}
      renderRow={({type_campaign, coupons}) => <CouponSection title={type_campaign} coupons={coupons} />}
      emptyLabel={emptyLabel}
      isLoading={isLoading}
      hasFailed={hasFailed}
      message={message}
      onRefresh={load}
    />
  );
}

/** Tabs with the user's available, used and expired coupons. */
const MyCoupon = () => {
  const [tab, setTab] = useState(0);
  const [openedTabs, setOpenedTabs] = useState<readonly number[]>([tab]);
  const selectTab = (next: number) => {
    setTab(next);
    setOpenedTabs((before) => (before.includes(next) ? before : [...before, next]));
  };
  return (
    <Content>
      <TabCouponBar index={tab} item={tab_coupon} onPress={selectTab} />
      <Pager
        count={pages.length}
        page={tab}
        width={width}
        fills
        onChange={selectTab}
        renderPage={(page) => openedTabs.includes(page) && <CouponPage {...pages[page]} />}
      />
    </Content>
  );
};

export default screenWrapper()(MyCoupon);
