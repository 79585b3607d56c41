import {StyleSheet} from 'react-native';
import {headTextStyleSale} from '@/components/display/textStyles';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontType, size} from '@/core/theme/fonts';
import {openLink} from '@/platform/openLink';
import {Text} from '@/platform/Text';
import {HeadLine, type HeadTypeProps} from './HeadLine';

/** The title of the file preview. */
export const HeadLineFile = (props: HeadTypeProps) => <HeadLine {...props} />;

interface HeadLineSaleProps extends HeadTypeProps {
  total?: number | string;
  unit?: string;
}

/** A title with a value at the right end, for example a total. The number 0 is hidden. */
export const HeadLineSale = ({total, unit = '', ...props}: HeadLineSaleProps) => (
  <HeadLine
    {...props}
    right={<Text style={[headTextStyleSale, props.titleStyle]}>{total === 0 ? '' : `${total ?? ''}${unit}`}</Text>}
  />
);

interface HeadLineSapceProps extends HeadTypeProps {
  /** URL of the policy document. */
  path?: string;
  width?: `${number}%` | number;
}

/** A title with a link to the policy document. */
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

const styles = StyleSheet.create({
  link: {
    // Enlarges the touch area without making the title row higher.
    marginVertical: normalize(-12),
    paddingVertical: normalize(12),
    fontFamily: fontType.medium,
    fontSize: size.s18,
    color: color.primary_black,
  },
});
