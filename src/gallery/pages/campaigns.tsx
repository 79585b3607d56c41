/*
 * Shows the campaign components with contrasting data: amounts as strings and as numbers, a row
 * without a name, a position that isn't a number, and components without their optional figures.
 * The month figures cover a rise, a fall and no data at all. Part of the input comes from the
 * shared session store, which is filled when the module loads.
 */
import {ScrollView, View} from 'react-native';
import {HeadSelf, HeadSelfRenew} from '@/components/headers/HeadSelf';
import {currentMonthAndYear} from '@/core/lib/dates/monthPeriod';
import {sessionStore} from '@/core/session/sessionStore';
import {CardCampaign} from '@/sales/campaigns/CardCampaign';
import {MonthFigures} from '@/sales/campaigns/MonthFigures';
import {RenderRanking} from '@/sales/campaigns/RenderRanking';
import {picture} from '../picture';

/**
 * Long enough to test narrow rows. It is used for the session's user and for the first ranking
 * row.
 */
const name = 'พิมพ์ลภัสสรณ์ เทพหัสดินทร์ ณ อยุธยาวรวงศ์';

// Runs on import, so the values are there before the first render. The `cuscode` equals that of
// the second ranking row, which makes that row the session user's own; changing one means changing
// both.
sessionStore.set({rank_type: 3, cuscode: 'KVX1234567', fullname: name});

/** Campaign banners and their fallback image, rankings, the user's own rank and renewals, and monthly bonuses. */
export default () => (
  <ScrollView contentContainerStyle={{paddingVertical: 20}}>
    <CardCampaign campaignName="แคมเปญท่องเที่ยว" imguri={picture('#4678B2', 700, 400)} />
    <CardCampaign campaignName="แคมเปญส่งท้ายปีสำหรับตัวแทนใหม่ทั่วประเทศ" imguri="about:blank" />
    <View style={{gap: 12, padding: 14}}>
      <RenderRanking item={{current_posotion: 1, cuscode: 'KV10001', name, total_sale: '12345678.90'}} />
      <RenderRanking item={{position: 1024, cuscode: 'KVX1234567', name: 'สมหญิง ใจดี', total_sale: 1_999_999.99}} />
      <RenderRanking item={{position: 1025, cuscode: 'KV10002', total_sale: 0}} />
    </View>
    <View style={{paddingBottom: 15, backgroundColor: '#EB4E51'}}>
      <HeadSelf currentPosition={12_345} />
      <HeadSelf currentPosition="xx" />
      <HeadSelfRenew percent={100} total_amount="1234567.89" />
      <HeadSelfRenew />
    </View>
    <View style={{gap: 30, padding: 14}}>
      <MonthFigures
        period={currentMonthAndYear()}
        figures={{SumCurData: 123_456_789.5, SumOldData: 98_765_432.25, sumcur: 1204}}
      />
      <MonthFigures period={currentMonthAndYear()} figures={{SumCurData: 600, SumOldData: 900, sumcur: 1}} />
      <MonthFigures period={currentMonthAndYear()} />
    </View>
  </ScrollView>
);
