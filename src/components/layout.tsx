import type {ReactNode, Ref} from 'react';
import {
  type GestureResponderEvent,
  Pressable,
  type PressableProps,
  ScrollView,
  type ScrollViewInstance,
  type ScrollViewProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import {BORDER_RADIUS} from '@/constants/borderRadius';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {useLowerInset} from '@/platform/useLowerInset';

/** The page padding. */
export const PADDING = normalize(14);
/** Height that a floating button covers at the bottom of a page. */
export const FLOATING_BUTTON_SPACE = normalize(56);

/** The press handler of the app's buttons. */
export type OnPress = (event: GestureResponderEvent) => void;

export interface TouchableProps extends Omit<PressableProps, 'style' | 'children'> {
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** An area that can be pressed. Screen readers use the text inside as its label, unless `aria-label` is set. */
export const Touchable = ({style, ...props}: TouchableProps) => (
  <Pressable role="button" {...props} style={({pressed}) => [look.touchable, pressed && look.pressed, style]} />
);

/** A page body that doesn't scroll. */
export const Content = ({style, ...props}: ViewProps) => <View {...props} style={[look.content, style]} />;

export const ContentNoScroll = ({padding = false, style, ...props}: ViewProps & {padding?: boolean}) => (
  <View {...props} style={[look.content, padding && look.padded, style]} />
);

/**
 * Returns the padding for the content of a scrolling page, so that its end isn't covered by the system's buttons or
 * gesture bar.
 */
export const usePagePadding = () => [look.padded, {paddingBottom: PADDING + useLowerInset()}];

/** A page body that scrolls. */
export const ContentScrollView = ({
  style,
  contentContainerStyle,
  ...props
}: ScrollViewProps & {ref?: Ref<ScrollViewInstance>}) => (
  <ScrollView
    showsVerticalScrollIndicator={false}
    keyboardShouldPersistTaps="handled"
    {...props}
    style={[look.scroll, style]}
    contentContainerStyle={[usePagePadding(), contentContainerStyle]}
  />
);

/** A footer that stays visible below a scrolling page. */
export const ContentFoot = ({style, ...props}: ViewProps) => (
  <View {...props} style={[look.foot, {paddingBottom: normalize(10) + useLowerInset()}, style]} />
);

type Alignment = Pick<ViewStyle, 'alignItems' | 'justifyContent'>;

/** Renders its children side by side. */
export const Row = ({alignItems = 'center', justifyContent = 'center', style, ...props}: ViewProps & Alignment) => (
  <View {...props} style={[look.row, {alignItems, justifyContent}, style]} />
);

/** A pink box, for example for notices, amounts or attachments. */
export const ContentPinkLight = ({style, ...props}: ViewProps) => <View {...props} style={[look.notice, style]} />;

/** A red page background. */
export const ContentRedRaduis = ({style, ...props}: ViewProps) => <View {...props} style={[look.red, style]} />;

export interface CardFormProps extends Omit<ViewProps, 'style'> {
  /** Index in a list of cards. Every card except the first has space above it. */
  index?: number;
  padding?: number;
  /** Overrides the card's own style. */
  viewStyle?: StyleProp<ViewStyle>;
  /** 0 for a card without a shadow. Other values have no effect. */
  elevation?: number;
  cornerRadius?: number;
  bgColor?: string;
}

/** A white card with a light shadow. */
export const CardForm = ({
  index = 0,
  padding = 12,
  viewStyle,
  elevation,
  cornerRadius = BORDER_RADIUS,
  bgColor = '#fff',
  ...props
}: CardFormProps) => (
  <View
    {...props}
    style={[
      look.card,
      {padding: normalize(padding), borderRadius: cornerRadius, backgroundColor: bgColor},
      index > 0 && look.nextCard,
      elevation !== 0 && look.raised,
      viewStyle,
    ]}
  />
);

export const styles = StyleSheet.create({container: {paddingHorizontal: normalize(10)}});

const look = StyleSheet.create({
  touchable: {paddingVertical: normalize(8)},
  pressed: {opacity: 0.8},
  content: {flex: 1, backgroundColor: color.bg},
  padded: {padding: PADDING},
  scroll: {backgroundColor: color.bg},
  foot: {
    paddingTop: normalize(10),
    paddingHorizontal: PADDING,
    borderTopWidth: 1,
    borderTopColor: color.bg,
    backgroundColor: '#fff',
  },
  row: {flexDirection: 'row'},
  notice: {
    padding: normalize(12),
    borderWidth: 1,
    borderColor: color.border_light,
    borderRadius: BORDER_RADIUS,
    backgroundColor: color.red_light,
  },
  red: {flex: 1, zIndex: 1, backgroundColor: color.bg_red},
  card: {zIndex: 1},
  nextCard: {marginTop: normalize(12)},
  raised: {boxShadow: '0 1px 4px rgba(0, 0, 0, 0.12)'},
});
