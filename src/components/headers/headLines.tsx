import {StyleSheet, View} from 'react-native';
import {headTextStyle, headTextStyleSale} from '@/components/display/textStyles';
import {Row, Touchable} from '@/components/layout';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontType, size} from '@/core/theme/fonts';
import {Glyph} from '@/platform/Glyph';
import {openLink} from '@/platform/openLink';
import {Text} from '@/platform/Text';
import {HeadLine, type HeadTypeProps} from './HeadLine';

/** The title of the file preview. */
export const HeadLineFile = (props: HeadTypeProps) => <HeadLine {...props} />;

interface HeadLineSaleProps extends HeadTypeProps {
  total?: number | string;
  unit?: string;
}

/** A title with a total at its end. A total of 0 is left out. */
export const HeadLineSale = ({total, unit = '', ...props}: HeadLineSaleProps) => (
  <HeadLine
    {...props}
    right={<Text style={[headTextStyleSale, props.titleStyle]}>{total === 0 ? '' : `${total ?? ''}${unit}`}</Text>}
  />
);

/** A title with a count of rights at its end. */
export const HeadLinePoint = ({point, titleStyle, ...props}: HeadTypeProps & {point?: number | string}) => (
  <HeadLine
    {...props}
    titleStyle={[headTextStyleSale, styles.plain, titleStyle]}
    lineWidth="100%"
    right={<Text style={headTextStyle}>{point} สิทธิ์ </Text>}
  />
);

interface HeadLineSapceProps extends HeadTypeProps {
  /** The address of the real policy. */
  path?: string;
  width?: `${number}%` | number;
}

/** A title with a link to the real policy. */
export const HeadLineSapce = ({path = '', width = '15%', ...props}: HeadLineSapceProps) => (
  <HeadLine
    {...props}
    lineWidth={width}
    right={
      path !== '' && (
        <Text role="link" style={styles.link} onPress={() => openLink(path)}>
          กดดูกรมธรรม์(ฉบับจริง)
        </Text>
      )
    }
  />
);

interface HeadLineViewDetailProps extends Omit<HeadTypeProps, 'viewStyle'> {
  /** The width of the underline. */
  length?: `${number}%` | number;
  onPress?: () => void;
}

/** A title with a button that shows the coverage. */
export const HeadLineViewDetail = ({length = '50%', onPress, ...props}: HeadLineViewDetailProps) => (
  <Row>
    <HeadLine {...props} lineWidth={length} viewStyle={styles.wide} />
    <View style={styles.narrow}>
      <Touchable onPress={() => onPress?.()} style={styles.detail}>
        <Glyph set="Ionicons" name="document-text-outline" size={normalize(15)} color={color.primary} />
        <Text style={styles.detailText}>ดูความคุ้มครอง</Text>
      </Touchable>
    </View>
  </Row>
);

const styles = StyleSheet.create({
  plain: {color: color.black},
  link: {
    // An area that a finger hits, without making the title's row higher.
    marginVertical: normalize(-12),
    paddingVertical: normalize(12),
    fontFamily: fontType.medium,
    fontSize: size.s18,
    color: color.primary_black,
  },
  wide: {width: '70%'},
  narrow: {width: '30%', alignItems: 'flex-end'},
  detail: {flexDirection: 'row', alignItems: 'center', gap: normalize(4)},
  detailText: {fontSize: size.s12, color: color.primary},
});
