/*
 * Shows one reply in a sheet that its parent opens through a ref. The entry passed to `open`
 * arrives in `values`, and the title and text are taken from whichever fields its kind of record
 * has.
 */
import type {Ref} from 'react';
import {StyleSheet} from 'react-native';
import {InfoSheet} from '@/components/sheets/InfoSheet';
import {useSheet} from '@/components/sheets/useSheet';
import {thaiTime} from '@/core/lib/dates/thaiTime';
import type {ChaseEntry, EndorseEntry} from '@/core/records/followup';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import type {SheetHandle} from '@/core/types/sheets';
import {normalizeUp} from '@/kit/base/normalizeUp';
import {Text} from '@/platform/Text';

/**
 * The tuple lists the arguments of `open`: a single entry of either kind.
 */
export type DetailFollowInsHandle = SheetHandle<[entry: ChaseEntry | EndorseEntry]>;

/** Sheet with the reply to a reminder or to a problem with a job. */
export function DetailFollowIns({ref}: {ref?: Ref<DetailFollowInsHandle>}) {
  const {visible, values, close} = useSheet(ref);
  // `undefined` until the sheet is first opened, hence the `?.` below. `||` also skips empty
  // strings, so a problem without `date_return` and `remarks` shows its `datetime` and
  // `reply_reject`.
  const [entry] = values;
  return (
    <InfoSheet
      visible={visible}
      onClose={close}
      height={normalizeUp(400)}
      contentStyle={styles.body}
      title={`ข้อความตอบกลับ  วันที่ ${thaiTime(entry?.date_return || entry?.datetime)}`}
    >
      <Text style={styles.text}>{entry?.remarks || entry?.reply_reject}</Text>
    </InfoSheet>
  );
}

const styles = StyleSheet.create({
  body: {width: '90%', alignSelf: 'center', paddingTop: normalize(16)},
  text: {...fontStyle.Regular20, color: color.black},
});
