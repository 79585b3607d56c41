import {memo} from 'react';
import {StyleSheet, View} from 'react-native';
import {CardForm, Touchable} from '@/components/layout';
import {directionsUrl} from '@/core/lib/directionsUrl';
import type {CalendarEventItem} from '@/core/records/home';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {openLink} from '@/platform/openLink';
import {Text} from '@/platform/Text';

interface EventCardProps {
  event: CalendarEventItem;
  /** Pass a stable function, as a new one re-renders the card. */
  onPress: (event: CalendarEventItem) => void;
}

/** An event, with links to its online meeting and its location. Pressing anywhere else calls `onPress`. */
export const EventCard = memo(({event, onPress}: EventCardProps) => {
  const {topic, time, meeting, location, height} = event;
  return (
    <CardForm cornerRadius={normalize(10)} viewStyle={{height: height || undefined}}>
      <Touchable aria-label={`${topic} ${time}`} onPress={() => onPress(event)} style={StyleSheet.absoluteFill} />
      <View style={styles.content}>
        <View style={styles.facts}>
          <Text style={styles.topic}>{topic}</Text>
          <Text style={styles.text}>{time}</Text>
        </View>
        {meeting ? <EventLink label="เข้าร่วมประชุมออนไลน์: " value={meeting} url={meeting} /> : null}
        {location ? <EventLink label="สถานที่จัดงาน: " value={location} url={directionsUrl(location)} /> : null}
      </View>
    </CardForm>
  );
});

const EventLink = ({label, value, url}: {label: string; value: string; url: string}) => (
  <Touchable role="link" onPress={() => openLink(url)} style={styles.linkRow}>
    <Text numberOfLines={1} style={styles.text}>
      {label}
      <Text style={styles.link}>{value}</Text>
    </Text>
  </Touchable>
);

const styles = StyleSheet.create({
  // Presses that don't hit a link go through to the touchable behind the content.
  content: {pointerEvents: 'box-none'},
  // Not set on the texts themselves, as Android ignores `pointerEvents` there.
  facts: {pointerEvents: 'none'},
  topic: {...fontStyle.Bold16, color: color.black},
  text: {...fontStyle.Regular16, color: color.black},
  linkRow: {paddingVertical: normalize(2)},
  link: {color: color.primary},
});
