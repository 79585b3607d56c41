/*
 * Renders the question that is put to the user when a play is stuck, either at using the point or
 * at saving the prize. `step` selects the title and the text, while `message` gives the reason.
 * Both buttons answer through `decide`, so the component keeps no state, and the code that made
 * the prompt carries on with the play.
 */
import {StyleSheet, View} from 'react-native';
import {BunttonClear} from '@/components/buttons/BunttonClear';
import {ButtonMain} from '@/components/buttons/ButtonMain';
import {Row} from '@/components/layout';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {Glyph} from '@/platform/Glyph';
import {Text} from '@/platform/Text';
import type {RetryPrompt} from './useGame';

/**
 * The keys have to match the values of `step`, which is used to look up the texts without a
 * fallback.
 */
const TEXTS = {
  point: {
    title: 'ยังไม่ทราบผลการใช้สิทธิ์',
    // Promises that a retry doesn't use a second point, and that a prize is saved later if the
    // user closes the notice. Keep this in line with what `useGame` does after each decision.
    text: () => 'กด "ลองอีกครั้ง" เพื่อเล่นต่อ ระบบจะไม่หักสิทธิ์ซ้ำ หากปิดหน้านี้แล้วได้รับรางวัล ระบบจะบันทึกรางวัลให้ภายหลัง',
  },
  prize: {
    title: 'ยังบันทึกของรางวัลไม่สำเร็จ',
    text: (name: string) => `คุณได้รับ "${name}" กรุณากดลองอีกครั้ง หากปิดหน้านี้ ระบบจะบันทึกให้ภายหลัง`,
  },
};

/** Explains why a play can't be completed, and asks the user whether to try again. */
export function RetryNotice({retryPrompt: {step, reward, message, decide}}: {retryPrompt: RetryPrompt}) {
  const {title, text} = TEXTS[step];
  // The live region makes Android screen readers announce the notice without moving the focus.
  // True means try again, and false means close.
  return (
    <View style={styles.column} accessibilityLiveRegion="polite">
      <Glyph set="Feather" name="alert-circle" size={normalize(56)} color={color.red_main} />
      <Text style={styles.title}>{title}</Text>
      <Text style={styles.text}>{text(reward.r_name)}</Text>
      <Text isBalanced style={styles.reason}>
        {message}
      </Text>
      <Text style={styles.reason}>การตรวจสอบอาจใช้เวลา 1 นาที</Text>
      <Row style={styles.buttons}>
        <BunttonClear title="ปิด" touchStyle={styles.button} onPress={() => decide(false)} />
        <ButtonMain title="ลองอีกครั้ง" touchStyle={styles.button} onPress={() => decide(true)} />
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
