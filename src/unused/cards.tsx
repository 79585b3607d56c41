import {HeaderIcon} from '@/components/headers/HeaderIcon';
import {LabelRows} from '@/components/inputs/LabelRow';
import {CardForm, Touchable} from '@/components/layout';
import {moneyText} from '@/core/lib/text/formats';
import {route} from '@/core/navigation/navigate';
import type {ReferralCommissionRow} from '@/core/records/commission';
import {type IconName, icon as icons} from '@/core/theme/icons';
import {AccorCard, type AccorCardProps} from '@/dialogs/cards/frame/AccorCard';
import {DecoratedRows, DetailRows} from '@/dialogs/cards/frame/DetailRows';
import {FeeHead} from '@/dialogs/cards/sales/FeeHead';
import {referralRatesText, weekTag} from '@/dialogs/cards/sales/feeTexts';
import {acc_car_2, acc_life_detail, arr_code, reward_list} from './tables';

export const AccorLifeDetail = ({item, value}: AccorCardProps) => (
  <AccorCard icon="life" title="รายละเอียดเบื้องต้น" value={value}>
    <DecoratedRows rows={acc_life_detail} item={item} />
  </AccorCard>
);

export const AccorCode = ({item, value}: AccorCardProps) => (
  <AccorCard icon="document" title="ข้อมูลใบคำขอ" value={value}>
    <LabelRows rows={arr_code} item={item} />
  </AccorCard>
);

export const AccorCar2 = ({item, value}: AccorCardProps) => (
  <AccorCard icon="icon_car" title="ข้อมูลรถยนต์" value={value} index={1}>
    <DetailRows rows={acc_car_2} item={item} />
  </AccorCard>
);

export const RenderComPosWait = ({item}: {item: ReferralCommissionRow}) => (
  <CardForm>
    <FeeHead
      data={item}
      tags={[weekTag(item.week_wait, item.year_wait)]}
      captions={[referralRatesText(item)]}
      amount={moneyText(item.com_total)}
    />
  </CardForm>
);

interface LinkCardProps extends AccorCardProps {
  icon: IconName;
  title: string;
  routeName: 'RewardsHistory' | 'Lucky';
}

/** A card whose header links to a screen. */
const LinkCard = ({item, value = [0], icon, title, routeName}: LinkCardProps) => (
  <CardForm>
    <Touchable role="link" onPress={() => route(routeName)}>
      <HeaderIcon image={icons[icon]} title={title} />
    </Touchable>
    {value.includes(0) &&
      reward_list.map((row, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the rows never change, and some are identical
        <DetailRows key={index} rows={[row]} item={item} />
      ))}
  </CardForm>
);

export const RewardHistory = (props: AccorCardProps) => (
  <LinkCard {...props} icon="reward" title="ประวัติการได้รับของรางวัล" routeName="RewardsHistory" />
);

export const PlayLucky = (props: AccorCardProps) => (
  <LinkCard {...props} icon="wheel" title="ลุ้นรางวัล" routeName="Lucky" />
);
