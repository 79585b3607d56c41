/*
 * Renders the sales cards with fixed data, from complete records down to an item with a single key
 * or no item at all. This puts the handling of absent values next to the normal and loading
 * states.
 */
import {ContentScrollView} from '@/components/layout';
import {picture} from '@/gallery/picture';
import {CardSaleDetail} from '@/sales/team/CardSaleDetail';
import {CardSales} from '@/sales/team/CardSales';
import {RenderSales} from '@/sales/team/RenderSales';
import {RenderSalesDetail} from '@/sales/team/RenderSalesDetail';

const member = {id_cus: 'KV10201', name: 'ชนกนันท์รดา ศรีสุวรรณประเสริฐวงศ์ไพศาล', position: 10, total_sale: 21_284_500.5};
const opened = {filter: '3เดือน', date_filter: {startOf: '', endOf: '', filter: ''}};
/**
 * The numbers agree with each other: `com_rank` is 13,328 × (1 + 2.5) / 100 = 466.48. Spreading
 * this record with another `total` doesn't recalculate it.
 */
const job = {
  quo_num: 'KV6912-00012',
  type_insure: 'ประกันรถ',
  date_add: '2026-05-09 08:07:06',
  total: 13_328,
  per_invite: 1,
  per_rank: 2.5,
  com_rank: 466.48,
};

/** Sales of a team, by member and by job. */
export default () => (
  <ContentScrollView contentContainerStyle={{gap: 12}}>
    <CardSales item={{sale_s: 392_716.68, sale_t: 121_953_050.5}} />
    <CardSales isLoading />
    <CardSales />
    <RenderSales item={{...member, profile_img: picture('#698FF2')}} {...opened} />
    <RenderSales item={{id_cus: 'KV10202'}} {...opened} />
    <CardSaleDetail item={member} />
    <RenderSalesDetail item={job} />
    <RenderSalesDetail item={{...job, quo_num: 'KV6912-00013/2', isGovernmentOfficer: 1, total: 2_113_328.5}} />
    <RenderSalesDetail item={{quo_num: 'KV6912-00014'}} />
  </ContentScrollView>
);
