import {type Ref, useImperativeHandle, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {BunttonClear} from '@/components/buttons/BunttonClear';
import {ButtonMain} from '@/components/buttons/ButtonMain';
import {Row} from '@/components/layout';
import {BORDER_RADIUS} from '@/constants/borderRadius';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {FadingScroll} from '@/kit/base/FadingScroll';
import {ModalFrame} from '@/kit/base/ModalFrame';
import {Glyph} from '@/platform/Glyph';
import {Text} from '@/platform/Text';

/** A message that an action, such as a payment, has already succeeded or may have succeeded. */
export interface AlreadyDone {
  title: string;
  /** The consequences for the user, and what to do next. */
  text: string;
  /** Label of the button that calls `openDestination`. */
  destinationLabel: string;
  /** Called when the button `destinationLabel` is pressed, for example to open the waiting list. */
  openDestination: () => void;
}

export interface AlreadyDoneDialogHandle {
  open: (done: AlreadyDone) => void;
}

/** A dialog that shows an `AlreadyDone` message. One button closes the dialog, the other calls `openDestination`. */
export function AlreadyDoneDialog({ref}: {ref: Ref<AlreadyDoneDialogHandle>}) {
  const [isVisible, setVisible] = useState(false);
  const [done, setDone] = useState<AlreadyDone>();
  useImperativeHandle(ref, () => ({
    open(next) {
      setDone(next);
      setVisible(true);
    },
  }));
  const close = () => setVisible(false);
  const follow = () => {
    close();
    done?.openDestination();
  };

  return (
    <ModalFrame visible={isVisible} onClose={close} onBackdropPress={null}>
      <View style={styles.card}>
        <FadingScroll contentContainerStyle={styles.content}>
          <Glyph set="Feather" name="alert-circle" size={normalize(56)} color={color.red_main} />
          <Text isBalanced style={styles.title}>
            {done?.title}
          </Text>
          <Text style={styles.text}>{done?.text}</Text>
        </FadingScroll>
        <Row style={styles.buttons}>
          <BunttonClear title="ปิด" touchStyle={styles.button} onPress={close} />
          <ButtonMain title={done?.destinationLabel} touchStyle={styles.button} onPress={follow} />
        </Row>
      </View>
    </ModalFrame>
  );
}

const styles = StyleSheet.create({
  card: {
    flexShrink: 1,
    width: '100%',
    padding: normalize(16),
    paddingBottom: normalize(8),
    gap: normalize(8),
    borderRadius: BORDER_RADIUS,
    backgroundColor: '#fff',
  },
  content: {alignItems: 'center', gap: normalize(8)},
  title: {...fontStyle.Bold22, color: color.black, textAlign: 'center'},
  text: {...fontStyle.Regular18, color: color.gray_input, textAlign: 'center'},
  buttons: {gap: normalize(8)},
  button: {flex: 1},
});
