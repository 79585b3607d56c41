/*
 * Provides the building blocks of the kit's pages: rows, lines, cards, notices and two kinds of
 * page body. Fixed styles are in `look`, while colours that depend on the theme are added during
 * rendering. The caller's `style` comes last on the outer view of each block and can override
 * both.
 */
import type {ReactNode, Ref} from 'react';
import {
  FlatList,
  type FlatListProps,
  Image,
  StatusBar,
  type StyleProp,
  StyleSheet,
  View,
  type ViewInstance,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import {normalize} from '@/core/scaling';
import {useStyles, useTheme} from '../theme/KuvProvider';
import type {KitTheme} from '../theme/theme';

interface BlockProps {
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/**
 * Centres its children on both axes. Pass `justifyContent` in `style` to spread them out.
 */
export const Row = ({style, children}: BlockProps) => <View style={[look.row, style]}>{children}</View>;

/** A horizontal line. */
export const LineComponent = ({style}: Pick<BlockProps, 'style'>) => (
  <View style={[look.line, {backgroundColor: useTheme().color.red_main}, style]} />
);

/** A white card. */
export const CardForm = ({
  style,
  ...props
}: BlockProps & Pick<ViewProps, 'collapsable'> & {ref?: Ref<ViewInstance>}) => (
  <View {...props} style={[look.card, style]} />
);

/** A box with a border and a light red background. */
export const ContentPinkLight = ({style, children}: BlockProps) => (
  <View style={[useStyles(noticeStyles).notice, style]}>{children}</View>
);

/**
 * `bgShow` and `bgStyle` have no effect without `wave`, as they apply to the layers behind the
 * children.
 */
interface ContentProps extends BlockProps {
  /** Whether the page has rounded upper corners, in front of a red background. */
  wave?: boolean;
  /** Whether a page with `wave` shows the wave image at the bottom. */
  bgShow?: boolean;
  bgStyle?: StyleProp<ViewStyle>;
}

/** A page body that doesn't scroll. */
export function Content({wave = false, bgShow = true, bgStyle, style, children}: ContentProps) {
  // With `wave`, later siblings are drawn over earlier ones: first the sheet, then the image, then
  // the children. The children get a wrapper that starts lower; without `wave` they are laid out
  // directly in the page.
  const {color, image} = useTheme();
  const background = {backgroundColor: color.bg_gray};
  return (
    <View style={[look.page, wave ? look.red : background, style]}>
      <StatusBar barStyle="dark-content" />
      {wave && <View style={[look.sheet, !bgShow && look.tall, background, bgStyle]} />}
      {wave && bgShow && <Image source={image.wave} resizeMode="stretch" style={look.wave} />}
      {wave ? <View style={look.raised}>{children}</View> : children}
    </View>
  );
}

/**
 * The item type is `never`, because the list has no items: the children are its header.
 */
type ListProps = FlatListProps<never>;

interface ContentScrollViewProps extends BlockProps {
  /**
   * `keyboardShouldPersistTaps` can be overridden here. The scroll indicators can't, as they are
   * set after these props.
   */
  ScrollViewProps?: Partial<Omit<ListProps, 'data' | 'renderItem' | 'ListHeaderComponent'>>;
}

/** A scrollable page body. It is implemented as a list, so that lists inside it scroll with the page. */
export const ContentScrollView = ({ScrollViewProps, style, children}: ContentScrollViewProps) => (
  <View style={[look.page, {backgroundColor: useTheme().color.bg_gray}, style]}>
    <StatusBar barStyle="dark-content" />
    <FlatList
      keyboardShouldPersistTaps="handled"
      {...ScrollViewProps}
      data={[]}
      renderItem={() => null}
      ListHeaderComponent={<View>{children}</View>}
      showsVerticalScrollIndicator={false}
      showsHorizontalScrollIndicator={false}
    />
  </View>
);

/**
 * Defined once for the module, so notices under the same theme share one cached sheet.
 */
const noticeStyles = ({color}: KitTheme) =>
  StyleSheet.create({
    notice: {
      padding: normalize(12),
      borderWidth: 1,
      borderColor: color.border_light,
      borderRadius: 5,
      backgroundColor: color.red_light,
    },
  });

/**
 * `sheet` starts 8 scaled points below the top, which leaves a strip of `red` visible. `tall`
 * removes the bottom edge that `absoluteFill` sets and uses a height of 110%, so the sheet runs
 * past the end of the page.
 */
const look = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', justifyContent: 'center'},
  line: {width: '80%', height: normalize(3)},
  card: {
    zIndex: 1,
    padding: normalize(12),
    borderRadius: normalize(5),
    backgroundColor: '#fff',
    boxShadow: '0 1px 2px rgba(23, 23, 23, 0.25)',
  },
  page: {flex: 1},
  red: {backgroundColor: '#EA2E35'},
  sheet: {
    ...StyleSheet.absoluteFill,
    top: normalize(8),
    borderTopLeftRadius: normalize(30),
    borderTopRightRadius: normalize(30),
  },
  tall: {bottom: undefined, height: '110%'},
  wave: {position: 'absolute', bottom: 0, width: '100%', height: '20%'},
  raised: {flex: 1, marginTop: normalize(30)},
});
