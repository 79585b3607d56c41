/*
 * Fills a `FigureTile` from a tile definition: `ref` names the main figure, `ref_per` a percentage
 * for the title and `ref_list` a count for the subtitle. The card as a whole can't be pressed;
 * only the link beside the figure opens a screen, and it passes no parameters.
 */
import {StyleSheet, View} from 'react-native';
import {CardForm, Touchable} from '@/components/layout';
import type {ProfileTile} from '@/constants/menus/profileGrids';
import {openMenuItemScreen} from '@/core/navigation/openMenuItemScreen';
import type {TeleFigures} from '@/core/records/account';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {Glyph} from '@/platform/Glyph';
import {Text} from '@/platform/Text';
import {FILLER_ID, FigureTile, formatAmountOrCount} from './FigureTile';

interface RenderProfileKvxGridProps {
  item: ProfileTile<TeleFigures>;
  /** The user's figures, if they are known. */
  member?: TeleFigures | null;
  /**
   * Ignored once `member` is there, so a reload doesn't hide known figures.
   */
  isLoading: boolean;
}

/**
 * A tile with a figure of a tele-sales user. If `ref_list` is set, the tile also shows how many items the figure
 * includes, and a link to them.
 */
export function RenderProfileKvxGrid({item, member, isLoading}: RenderProfileKvxGridProps) {
  // A percentage of 2.5 turns the label "ค่าคอม" into "ค่าคอม (2.5%)". If the figures have loaded
  // without it, the title shows 0%; while they are missing, it is the plain label.
  const {id, label, sub_label, ref, ref_per, ref_list, route_to} = item;
  // Unlike the filler in `RenderProfileGrid`, this one has no `flex` and so no height of its own.
  if (id === FILLER_ID) return <View />;
  return (
    <CardForm>
      <FigureTile
        item={item}
        title={member && ref_per ? `${label} (${member[ref_per] ?? 0}%)` : label}
        subtitle={ref_list ? `${sub_label} ${formatAmountOrCount(member, ref_list)} รายการ` : sub_label}
        isLoading={isLoading && !member}
        figure={formatAmountOrCount(member, ref)}
        beside={
          ref_list && member ? (
            <Touchable
              role="link"
              hitSlop={8}
              onPress={() => openMenuItemScreen({routeName: route_to})}
              style={styles.link}
            >
              <Text style={styles.linkText}>กดดูข้อมูลเพิ่มเติม</Text>
              <Glyph set="Feather" name="chevron-right" size={normalize(16)} color={color.red_solf} />
            </Touchable>
          ) : null
        }
        note="ตัดยอดทุกวันที่ 21 ของเดือน"
      />
    </CardForm>
  );
}

const styles = StyleSheet.create({
  link: {flexDirection: 'row', alignItems: 'center', paddingVertical: 0},
  linkText: {...fontStyle.Bold16, color: color.red_solf},
});
