/*
 * Draws one notification and keeps its own read state, so that a press can turn the row white
 * without a reload of the list. The state starts from `item.read`, becomes true when
 * `openNotification` calls back, and follows the server's flag again once that flag changes.
 */
import {memo, useState} from 'react';
import {StyleSheet} from 'react-native';
import {Touchable} from '@/components/layout';
import {openFlashMessage} from '@/core/alert/dropDownHolder';
import {isSet} from '@/core/forms/given';
import {convertStrToFormat} from '@/core/lib/text/formats';
import {CANNOT_OPEN} from '@/core/navigation/notificationParams';
import type {NotificationItem} from '@/core/records/home';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontType, size} from '@/core/theme/fonts';
import {Text} from '@/platform/Text';
import {openNotification} from './openNotification';

/** A row in the list of notifications. Light red until the notification is marked as read. */
export const RenderNotification = memo(({item}: {item: NotificationItem}) => {
  const [isRead, setRead] = useState(isSet(item.read));
  // The `read` flag that the server returned last. If a reload of the list changes it, `isRead` is updated.
  const [loaded, setLoaded] = useState(item.read);
  // Setting state while rendering makes React render again at once, before the outdated colour is
  // shown. The condition ends the loop, as `loaded` then equals `item.read`. If the flag is false,
  // the row is pressed and the list passes false again, nothing is reset and the row stays white.
  if (loaded !== item.read) {
    setLoaded(item.read);
    setRead(isSet(item.read));
  }

  // The warning appears if the notification's data can't be read or its screen can't be opened. A
  // failed request for marking it as read is swallowed by `openNotification`, so the row just
  // stays red.
  const open = () =>
    openNotification(item, () => setRead(true)).catch(() => openFlashMessage({type: 'warn', header: CANNOT_OPEN}));

  return (
    <Touchable onPress={open} style={[styles.row, isRead && styles.read]}>
      <Text style={styles.title}>{item.title}</Text>
      <Text style={styles.date}>
        {item.number_car ? (
          <Text style={styles.car}>
            ({item.number_car}){'  '}
          </Text>
        ) : null}
        {convertStrToFormat(item.datestart, 'datetime')}
      </Text>
      <Text style={styles.text}>{item.description}</Text>
    </Touchable>
  );
});

const styles = StyleSheet.create({
  row: {
    paddingHorizontal: normalize(20),
    paddingVertical: normalize(12),
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: 'rgba(0, 0, 0, 0.12)',
    backgroundColor: color.red_light,
  },
  read: {backgroundColor: '#fff'},
  title: {fontFamily: fontType.bold, fontSize: size.s20, color: color.black},
  date: {fontSize: size.s14, color: color.gray},
  car: {fontSize: size.s16, color: color.red_main},
  text: {marginTop: normalize(4), fontSize: size.s18, color: color.black},
});
