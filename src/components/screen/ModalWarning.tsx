import {useEffect, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {ButtonView} from '@/components/buttons/ButtonView';
import {BORDER_RADIUS} from '@/constants/borderRadius';
import {normalize, width} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontType, size} from '@/core/theme/fonts';
import {ModalFrame} from '@/kit/base/ModalFrame';
import {Text} from '@/platform/Text';

export interface ModalWarningHandle {
  open: (title: string) => void;
  close: () => void;
}

/** A small warning dialog with one button. */
export function ModalWarning({getRef}: {getRef: (handle: ModalWarningHandle) => void}) {
  const [isVisible, setVisible] = useState(false);
  const [title, setTitle] = useState('');

  const close = () => {
    setVisible(false);
    setTitle('');
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: the parent receives the handle only once
  useEffect(() => {
    const open = (text: string) => {
      setTitle(text);
      setVisible(true);
    };
    getRef({open, close});
  }, []);

  return (
    <ModalFrame visible={isVisible} onClose={close}>
      <View style={styles.card}>
        <Text isBalanced style={styles.title}>
          {title}
        </Text>
        <ButtonView title="ตกลง" width="60%" onPress={close} />
      </View>
    </ModalFrame>
  );
}

const styles = StyleSheet.create({
  card: {
    width: width * 0.6,
    padding: normalize(16),
    alignItems: 'center',
    backgroundColor: '#fff',
    borderRadius: BORDER_RADIUS,
  },
  title: {
    marginBottom: normalize(8),
    fontFamily: fontType.bold,
    fontSize: size.hlabel,
    color: color.red_main,
    textAlign: 'center',
  },
});
