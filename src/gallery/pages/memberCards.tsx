/*
 * Renders two kinds of member card with complete, sparse and null data, so that their handling of
 * absent values can be compared on one page. The sample records are constants, and the variants
 * differ in the props set beside them.
 */
import {ContentScrollView} from '@/components/layout';
import {AccorAllMember} from '@/dialogs/cards/sales/AccorAllMember';
import {CardMember} from '@/sales/team/CardMember';

/**
 * The counts add up: 17 + 1,228 = 1,245.
 */
const counts = {
  name: 'อรทัย ศรีสวัสดิ์',
  cuscode: 'KV10001',
  rank_type: '3',
  total_member: 1_245,
  s_member: 17,
  t_member: 1_228,
};

/**
 * The second entry of `members` has no `total_members`, so both forms of a member row appear
 * within one card.
 */
const member = {
  cuscode: 'KV12100',
  name: 'กมลวรรณ อยู่สุขเจริญทรัพย์',
  rank_type: '2',
  color: '#F5B301',
  color_font: '#222222',
  tel: '0831234567',
  user_email: 'kamolwan.yusukcharoen@example.com',
  total_sale: 1_234_567.5,
  total_sale_team: 12_345_678.9,
  total_members: 128,
  members: [
    {cuscode: 'KV12200', name: 'ธนา แก้วมณี', rank_type: '1', total_members: 12, total_sale: 45_200},
    {cuscode: 'KV12201', name: 'นงลักษณ์ ประเสริฐวงศ์ไพศาล', rank_type: '1', total_sale: 1_234_567.5},
  ],
};

/** Cards about the owner of a team and its members. */
export default () => (
  <ContentScrollView contentContainerStyle={{gap: 12}}>
    <CardMember item={counts} />
    <CardMember item={{cuscode: 'KV10001', name: 'กมลวรรณ อยู่สุขเจริญทรัพย์รุ่งเรืองกิจ'}} />
    <AccorAllMember data={member} routeName="MemberL3" />
    <AccorAllMember data={member} value={[1]} level routeName="MemberL3" />
    <AccorAllMember data={{cuscode: 'KV12300', name: 'ธนา แก้วมณี', members: null}} routeName="MemberL3" />
  </ContentScrollView>
);
