import type {ReactNode} from 'react';
import {ScrollView, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {normalize} from '@/core/scaling';
import {styles} from './modalStyles';

interface DialogCardProps {
  look?: 'content_warning' | 'content_success' | 'content_getReward';
  style?: StyleProp<ViewStyle>;
  /** Lies over the style of the content, which is centred both ways. */
  contentStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** The white card of a dialog. What doesn't fit into it scrolls. */
export const DialogCard = ({look = 'content_warning', style, contentStyle, children}: DialogCardProps) => (
  <View style={[styles[look], style]}>
    <ScrollView
      alwaysBounceVertical={false}
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={[content.centred, contentStyle]}
    >
      {children}
    </ScrollView>
  </View>
);

const content = StyleSheet.create({
  centred: {flexGrow: 1, alignItems: 'center', justifyContent: 'center', paddingVertical: normalize(10)},
});
