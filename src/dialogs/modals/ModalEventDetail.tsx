import type {Ref} from 'react';
import {StyleSheet, View} from 'react-native';
import {LinkedText} from '@/components/display/LinkedText';
import {Touchable} from '@/components/layout';
import {dateText, toDate} from '@/core/lib/dates/dates';
import {getFullMonthInEnglish} from '@/core/lib/dates/monthNames';
import {directionsUrl} from '@/core/lib/directionsUrl';
import type {CalendarEventItem} from '@/core/records/home';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {DialogCard} from '@/dialogs/frame/DialogCard';
import {DialogFrame} from '@/dialogs/frame/DialogFrame';
import {LinkButton} from '@/dialogs/frame/LinkButton';
import {type ModalHandle, useDialog} from '@/dialogs/frame/useDialog';
import {openLink} from '@/platform/openLink';
import {Text} from '@/platform/Text';

export type ModalEventDetailHandle = ModalHandle<[event: CalendarEventItem]>;

function formatDateTime(value?: string) {
  const date = toDate(value);
  return date ? dateText(date, `DD ${getFullMonthInEnglish(date.getMonth())} YYYY HH:mm`) : '';
}

/** Dialog with the details of a calendar event. */
export function ModalEventDetail({ref}: {ref?: Ref<ModalEventDetailHandle>}) {
  const dialog = useDialog<[CalendarEventItem]>('ModalEventDetail', ref);
  const {topic, date_start, date_end, meeting, location, detail}: Partial<CalendarEventItem> = dialog.values[0] ?? {};
  return (
    <DialogFrame dialog={dialog}>
      <DialogCard contentStyle={look.content} foot={<LinkButton title="ปิด" onPress={dialog.close} />}>
        <Text role="heading" style={look.topic}>
          {topic}
        </Text>
        <Line label="วันเริ่มกิจกรรม" value={formatDateTime(date_start)} />
        <Line label="วันสิ้นสุดกิจกรรม" value={formatDateTime(date_end)} />
        {meeting ? <Line label="เข้าร่วมประชุมออนไลน์" value={meeting} url={meeting} /> : null}
        {location ? <Line label="สถานที่จัดงาน" value={location} url={directionsUrl(location)} /> : null}
        <Text style={look.heading}>รายละเอียดเพิ่มเติม</Text>
        <LinkedText text={detail ?? ''} linkStyle={look.link} style={look.label} />
      </DialogCard>
    </DialogFrame>
  );
}

function Line({label, value, url}: {label: string; value: string; url?: string}) {
  const text = (
    <Text numberOfLines={1} style={[look.value, url && look.link]}>
      {value}
    </Text>
  );
  return (
    <View style={look.line}>
      <Text style={[look.label, look.whole]}>{label}</Text>
      {url ? (
        <Touchable role="link" onPress={() => openLink(url)} style={look.target}>
          {text}
        </Touchable>
      ) : (
        text
      )}
    </View>
  );
}

const look = StyleSheet.create({
  content: {alignItems: 'stretch', justifyContent: 'flex-start', gap: normalize(6), paddingVertical: normalize(16)},
  topic: {...fontStyle.Bold18, marginBottom: normalize(8), color: color.gray_input},
  line: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: normalize(12)},
  label: {...fontStyle.Regular16, color: color.gray_input},
  whole: {flexShrink: 0},
  value: {...fontStyle.Bold16, flexShrink: 1, color: color.gray_input, textAlign: 'right'},
  target: {flexShrink: 1, paddingVertical: 0},
  link: {color: color.primary},
  heading: {...fontStyle.Bold16, marginTop: normalize(10), color: color.gray_input},
});
