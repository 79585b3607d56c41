import type {ReactNode, Ref} from 'react';
import {type ScrollViewInstance, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {normalize} from '@/core/scaling';
import {FadingScroll} from '@/kit/base/FadingScroll';
import {styles} from './modalStyles';

interface DialogCardProps {
  look?: 'content_warning' | 'content_success' | 'content_getReward';
  style?: StyleProp<ViewStyle>;
  /** Lies over the style of the content, which is centred both ways. */
  contentStyle?: StyleProp<ViewStyle>;
  /** The buttons. They stay in sight, however much there is above them. */
  foot?: ReactNode;
  /** The part that scrolls. */
  ref?: Ref<ScrollViewInstance>;
  children: ReactNode;
}

/** The white card of a dialog. It grows with its content as far as the window allows; the rest scrolls. */
export const DialogCard = ({look = 'content_warning', style, contentStyle, foot, ref, children}: DialogCardProps) => (
  <View style={[styles[look], style]}>
    <FadingScroll ref={ref} contentContainerStyle={[content.centred, contentStyle]}>
      {children}
    </FadingScroll>
    {foot}
  </View>
);

const content = StyleSheet.create({
  centred: {flexGrow: 1, alignItems: 'center', justifyContent: 'center', paddingVertical: normalize(10)},
});
