/*
 * Draws one cell of a grid of sales figures and links it to a screen with details. The definition
 * in `item` names the key of `member` that holds the figure and the route to open, so no figure is
 * mentioned by name here.
 */
import {StyleSheet, View} from 'react-native';
import {CardForm, Touchable} from '@/components/layout';
import type {ProfileTile} from '@/constants/menus/profileGrids';
import {openMenuItemScreen} from '@/core/navigation/openMenuItemScreen';
import type {FigureHolder, SellerFigures} from '@/core/records/account';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {Text} from '@/platform/Text';
import {FILLER_ID, FigureTile, formatAmountOrCount} from './FigureTile';

interface RenderProfileGridProps {
  item: ProfileTile<SellerFigures>;
  /** The user's figures, if they are known. */
  member?: SellerFigures | null;
  /** The user to whom the figures belong. */
  profile?: FigureHolder | null;
  /**
   * Has an effect only while `member` is missing, so figures already on the screen stay visible
   * during a reload.
   */
  isLoading: boolean;
}

/** A tile with a figure of the user's sales or team. Pressing it opens a screen with the details. */
export function RenderProfileGrid({item, member, profile, isLoading}: RenderProfileGridProps) {
  // The empty cell keeps its `flex: 1`, so that a neighbour doesn't stretch over its place.
  if (item.id === FILLER_ID) return <View style={styles.cell} />;
  // If both objects have a key, the value from `profile` wins. Spreading `null` or `undefined`
  // adds nothing.
  const item_card = {...member, ...profile};
  // A value of 0 hides the label just as a missing one does; 30 gives "ผ่อน 30%".
  const byInstalments = item.ref_ins && member?.[item.ref_ins];
  return (
    <CardForm padding={0} viewStyle={styles.cell}>
      <Touchable
        role="link"
        onPress={() => openMenuItemScreen({routeName: item.routeName, params: {item_card}})}
        style={styles.area}
      >
        <FigureTile
          item={item}
          isLoading={isLoading && !member}
          figure={formatAmountOrCount(member, item.ref)}
          beside={byInstalments ? <Text style={styles.share}>{`ผ่อน ${byInstalments}%`}</Text> : null}
          note="กดเพื่อดูข้อมูลเพิ่มเติม"
        />
      </Touchable>
    </CardForm>
  );
}

const styles = StyleSheet.create({
  cell: {flex: 1},
  area: {padding: normalize(10), paddingVertical: normalize(10)},
  share: {
    ...fontStyle.Bold12,
    paddingHorizontal: normalize(6),
    paddingVertical: normalize(1),
    borderRadius: normalize(8),
    color: color.red_coupon,
    backgroundColor: '#FFE1E1',
    overflow: 'hidden',
  },
});
