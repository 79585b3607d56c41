import {type Ref, useImperativeHandle, useRef, useState} from 'react';
import {
  Platform,
  ScrollView,
  type ScrollViewInstance,
  type ScrollViewProps,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {scrollToFocusedFieldInBrowsers} from '@/platform/fieldVisibility';
import {Glyph} from '@/platform/Glyph';
import {Gradient} from '@/platform/Gradient';
import {useKeyboardTop} from '@/platform/useKeyboardTop';

const FADE = ['rgba(255, 255, 255, 0)', '#fff'];
/** Height of the content that may be cut off before the lower edge fades out. */
const IGNORED_OVERLAP = normalize(4);

/** Returns the padding below the content. The edge doesn't fade out if only this padding is cut off. */
function bottomPadding(style: ScrollViewProps['contentContainerStyle']) {
  const {paddingBottom, paddingVertical, padding} = StyleSheet.flatten(style) ?? {};
  return Number(paddingBottom ?? paddingVertical ?? padding ?? 0);
}

/** A scroll view whose lower edge fades out and shows an arrow while there is more content below. */
export function FadingScroll({
  ref,
  onContentSizeChange,
  onLayout,
  onScroll,
  ...props
}: ScrollViewProps & {ref?: Ref<ScrollViewInstance>}) {
  const scrollView = useRef<ScrollViewInstance>(null);
  useImperativeHandle(ref, () => scrollView.current as ScrollViewInstance);
  const [hasMoreBelow, setHasMoreBelow] = useState(false);
  // Hides the faded edge while the keyboard is open, as the edge could cover the focused field.
  const isKeyboardClosed = useKeyboardTop() === Number.POSITIVE_INFINITY;
  const layout = useRef({contentHeight: 0, height: 0, offset: 0});
  const updateLayout = (changes: Partial<typeof layout.current>) => {
    layout.current = {...layout.current, ...changes};
    const {contentHeight, height, offset} = layout.current;
    setHasMoreBelow(contentHeight - height - offset - bottomPadding(props.contentContainerStyle) > IGNORED_OVERLAP);
  };
  return (
    <View style={styles.part}>
      <ScrollView
        alwaysBounceVertical={false}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        {...props}
        style={[props.style, keepFocusAboveEdge]}
        ref={scrollView}
        // With a longer interval, phones may not report the final scroll position.
        scrollEventThrottle={16}
        onContentSizeChange={(width, contentHeight) => {
          updateLayout({contentHeight});
          onContentSizeChange?.(width, contentHeight);
        }}
        onLayout={(event) => {
          const {height} = event.nativeEvent.layout;
          // Keeps the focused field visible when the keyboard makes the scroll view smaller.
          if (height < layout.current.height && scrollView.current) scrollToFocusedFieldInBrowsers(scrollView.current);
          updateLayout({height});
          onLayout?.(event);
        }}
        onScroll={(event) => {
          updateLayout({offset: event.nativeEvent.contentOffset.y});
          onScroll?.(event);
        }}
      />
      {hasMoreBelow && isKeyboardClosed && (
        <Gradient testID="more-below" colors={FADE} locations={[0, 0.6]} to="bottom" style={styles.edge}>
          <Glyph set="Feather" name="chevron-down" size={normalize(20)} color={color.red_main} />
        </Gradient>
      )}
    </View>
  );
}

/** Makes the lower edge of a list fade out. Pass it to the list as `renderScrollComponent`. */
export const renderFadingScroll = (props: ScrollViewProps) => <FadingScroll {...props} />;

const EDGE = normalize(40);
/** Keeps a focused field above the faded edge when the browser scrolls to it. */
const keepFocusAboveEdge = Platform.OS === 'web' && ({scrollPaddingBottom: EDGE} as ViewStyle);

const styles = StyleSheet.create({
  part: {flexGrow: 1, flexShrink: 1, alignSelf: 'stretch'},
  edge: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: EDGE,
    alignItems: 'center',
    justifyContent: 'flex-end',
    pointerEvents: 'none',
  },
});
