import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {ImageComponent} from '@/components/display/ImageComponent';
import {Row} from '@/components/layout';
import type {ProfileTile} from '@/constants/menus/profileGrids';
import {convertStrToFormat} from '@/core/lib/text/formats';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {icon} from '@/core/theme/icons';
import {FitText} from '@/platform/FitText';
import {Text} from '@/platform/Text';

/** Id of an empty tile that completes a row. */
export const FILLER_ID = 99;

/** Shown instead of an unknown figure. */
export const UNKNOWN = '-';

/** Formats an amount or a count from a record. Returns "0" if the key is missing, and `UNKNOWN` without a record. */
export const formatAmountOrCount = <Item,>(record: Item | null | undefined, key: keyof Item) =>
  record ? convertStrToFormat(record[key], 'money') || '0' : UNKNOWN;

interface FigureTileProps {
  item: Pick<ProfileTile, 'label' | 'sub_label' | 'icon' | 'type'>;
  title?: string;
  subtitle?: string;
  isLoading: boolean;
  /** The formatted figure. */
  figure: string;
  /** Rendered next to the figure's unit. */
  beside?: ReactNode;
  /** Text of the last line. */
  note: string;
}

/** The content of a tile that shows a figure. */
export const FigureTile = ({
  item,
  title = item.label,
  subtitle = item.sub_label,
  isLoading,
  figure,
  beside,
  note,
}: FigureTileProps) => (
  <>
    <Row justifyContent="space-between" alignItems="flex-start">
      <View style={styles.captions}>
        <Text style={styles.title}>{title}</Text>
        <Text style={styles.subtitle}>{subtitle}</Text>
      </View>
      <ImageComponent source={icon[item.icon]} style={styles.icon} />
    </Row>
    {isLoading ? <Text style={styles.loading}>กำลังโหลด...</Text> : <FitText style={styles.figure}>{figure}</FitText>}
    <Row justifyContent="space-between" style={styles.units}>
      <Text style={styles.unit}>{item.type}</Text>
      {beside}
    </Row>
    <Text style={styles.note}>{note}</Text>
  </>
);

const FIGURE = {height: normalize(38), lineHeight: normalize(38)};

const styles = StyleSheet.create({
  captions: {flex: 1},
  title: {...fontStyle.Bold18, color: color.gray_input},
  subtitle: {...fontStyle.Regular14, color: color.gray},
  icon: {width: normalize(50), height: normalize(50)},
  figure: {...fontStyle.Black28, ...FIGURE, color: color.red_coupon},
  loading: {...fontStyle.Medium16, ...FIGURE, color: color.gray_2},
  units: {minHeight: normalize(24)},
  unit: {...fontStyle.Medium14, color: color.gray},
  note: {...fontStyle.Regular14, marginTop: normalize(2), color: color.gray, textAlign: 'right'},
});
