/*
 * Shows notifications, a followed job and date filters with fixed sample data. The filter button
 * stands outside the scroll view, so it stays in place while the rows move, and the padding of 100
 * at the bottom leaves room after the last row.
 */
import {ScrollView, View} from 'react-native';
import {ButtonFilterDate} from '@/components/buttons/ButtonFilterDate';
import {HeadLineDate} from '@/components/headers/HeadLineDate';
import {PADDING} from '@/components/layout';
import {RenderFollow} from '@/components/rows/RenderFollow';
import {RenderNotification} from '@/components/rows/RenderNotification';
import type {NotificationItem} from '@/core/records/home';

const nothing = () => {};

/**
 * Used twice: as it stands, and as a copy that is marked read and has no car number. `data` is
 * JSON text, not an object, here with no entries.
 */
const notice: NotificationItem = {
  no: 1,
  title: 'ประกันตอบกลับแล้ว',
  description: 'งานเช็คเบี้ยโอนโค้ดของท่านได้รับการตอบกลับจากบริษัทประกันภัยเรียบร้อยแล้ว',
  datestart: '2026-03-14 09:26:53',
  number_car: '1กข 1234',
  type: 'CODE',
  data: '{}',
};

/**
 * The name is long on purpose of layout, to show how a row handles text that may not fit.
 */
const job = {
  quo_num: 'QU6901234',
  type_insure: 'ประกันรถ',
  name: 'สมหญิง ใจดีมีสุขสันต์วัฒนา',
  number_car: '1กข 1234 กรุงเทพมหานคร',
  tel: '0812345678',
  status: 'wait-pay',
  event: 'รอชำระเงินงวดที่ 1',
};

/** Jobs, notifications and date filters. */
export default () => (
  <>
    <ScrollView contentContainerStyle={{paddingBottom: 100}}>
      <RenderNotification item={notice} />
      <RenderNotification item={{...notice, read: true, number_car: ''}} />
      <View style={{padding: PADDING, gap: 12}}>
        <HeadLineDate title="ประเภทประกัน" titleDate="ดูตามวันชำระ" />
        <HeadLineDate title="ประเภทประกัน" titleDate="ดูตามวันชำระ" value="2026-03-14" />
        <RenderFollow item={job} index={0} onPress={nothing} />
      </View>
    </ScrollView>
    <ButtonFilterDate titleDate="ดูตามวันที่" />
  </>
);
