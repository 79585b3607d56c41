/*
 * Renders the notice for a play that is held up at one of three stages, given by `at`. The stage
 * selects the texts and the second button, and the buttons answer through `decide`: true to try
 * again, false to stop. For `unknown` there is no retry and no reason; the user is sent to the
 * reward history instead.
 */
import {StyleSheet, View} from 'react-native';
import {BunttonClear} from '@/components/buttons/BunttonClear';
import {ButtonMain} from '@/components/buttons/ButtonMain';
import {Row} from '@/components/layout';
import {route} from '@/core/navigation/navigate';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {Glyph} from '@/platform/Glyph';
import {Text} from '@/platform/Text';
import type {OpenHitch} from './useGame';

/**
 * The keys have to match the values of `at`. Each `text` is a function, so that the component can
 * call them all alike.
 */
const TEXTS = {
  point: {
    title: 'ยังไม่ทราบผลการใช้สิทธิ์',
    // Ignores the name it is called with, so this notice doesn't reveal the prize.
    text: () => 'กดลองอีกครั้งเพื่อเล่นต่อ สิทธิ์ของคุณจะไม่ถูกใช้ซ้ำ',
  },
  prize: {
    title: 'ยังบันทึกของรางวัลไม่สำเร็จ',
    text: (name: string) => `คุณได้รับ "${name}" กรุณากดลองอีกครั้ง หากยังไม่สำเร็จ กรุณาติดต่อเจ้าหน้าที่`,
  },
  unknown: {
    title: 'ยังไม่ทราบผลการบันทึกของรางวัล',
    text: (name: string) => `กรุณาตรวจสอบ "${name}" ในประวัติการได้รับรางวัล หากไม่พบ กรุณาติดต่อเจ้าหน้าที่`,
  },
};

/** Tells what stands between a play and its result, and asks how to go on. */
export function HitchNotice({hitch: {at, reward, message, decide}}: {hitch: OpenHitch}) {
  const {title, text} = TEXTS[at];
  const seeHistory = () => {
    // Answers the open question before leaving, just as the close button does. Without this, the
    // play would still wait for a decision after the screen has changed.
    decide(false);
    route('RewardsHistory');
  };
  return (
    <View style={styles.column} accessibilityLiveRegion="polite">
      <Glyph set="Feather" name="alert-circle" size={normalize(56)} color={color.red_main} />
      <Text style={styles.title}>{title}</Text>
      <Text style={styles.text}>{text(reward.r_name)}</Text>
      {at !== 'unknown' && <Text style={styles.reason}>{message}</Text>}
      <Row style={styles.buttons}>
        <BunttonClear title="ปิด" touchStyle={styles.button} onPress={() => decide(false)} />
        {at === 'unknown' ? (
          <ButtonMain title="ดูของรางวัล" touchStyle={styles.button} onPress={seeHistory} />
        ) : (
          <ButtonMain title="ลองอีกครั้ง" touchStyle={styles.button} onPress={() => decide(true)} />
        )}
      </Row>
    </View>
  );
}

const styles = StyleSheet.create({
  column: {alignItems: 'center', width: '100%', gap: normalize(6)},
  title: {...fontStyle.Bold20, color: color.black, textAlign: 'center'},
  text: {...fontStyle.Medium18, color: color.gray_input, textAlign: 'center'},
  reason: {...fontStyle.Regular16, color: color.gray, textAlign: 'center'},
  buttons: {alignSelf: 'stretch', gap: normalize(8), marginTop: normalize(10)},
  button: {flex: 1},
});
