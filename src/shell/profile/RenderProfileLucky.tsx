/*
 * Shows one figure from the user's game points, followed by its unit from `item.type`, beside a
 * button that opens the route in the same definition. `lucky` may be missing or `null`: the figure
 * is then a dash, as in "- สิทธิ์", so that unknown points aren't mistaken for 0. The button works
 * in that case too, since it needs nothing from `lucky`.
 */
import {StyleSheet, View} from 'react-native';
import {ImageComponent} from '@/components/display/ImageComponent';
import {CardForm, Row, Touchable} from '@/components/layout';
import {BORDER_RADIUS} from '@/constants/borderRadius';
import type {ProfileTile} from '@/constants/menus/profileGrids';
import {openMenuItemScreen} from '@/core/navigation/openMenuItemScreen';
import type {GamePoints} from '@/core/records/account';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {icon} from '@/core/theme/icons';
import {FitText} from '@/platform/FitText';
import {Text} from '@/platform/Text';
import {FILLER_ID, formatAmountOrCount} from './FigureTile';

/** A tile with the user's unused or used points for the reward games, and a link to a game or to past rewards. */
export function RenderProfileLucky({item, lucky}: {item: ProfileTile<GamePoints>; lucky?: GamePoints | null}) {
  // The filler has the same `flex: 1` as a real tile, so a tile beside it keeps its normal width.
  if (item.id === FILLER_ID) return <View style={styles.cell} />;
  return (
    <CardForm padding={8} viewStyle={styles.cell}>
      <Row justifyContent="space-between" style={styles.row}>
        <View style={styles.texts}>
          <FitText style={styles.figure}>{`${formatAmountOrCount(lucky, item.ref)} ${item.type}`}</FitText>
          <Text style={styles.label}>{item.label}</Text>
        </View>
        <Touchable role="link" onPress={() => openMenuItemScreen({routeName: item.routeName})} style={styles.button}>
          <ImageComponent source={icon[item.icon]} style={styles.icon} />
          <Text style={styles.buttonText}>{item.btn}</Text>
        </Touchable>
      </Row>
    </CardForm>
  );
}

/**
 * The button is at least 76 units wide and grows with its text; `texts` takes the width that
 * remains, so a long figure can't push the button out of the card.
 */
const styles = StyleSheet.create({
  cell: {flex: 1},
  row: {gap: normalize(6)},
  texts: {flex: 1},
  figure: {...fontStyle.Black20, color: color.red_coupon},
  label: {...fontStyle.Medium14, color: color.gray},
  button: {
    alignItems: 'center',
    minWidth: normalize(76),
    paddingHorizontal: normalize(6),
    borderRadius: BORDER_RADIUS,
    backgroundColor: '#FFE1E1',
  },
  icon: {width: normalize(30), height: normalize(30)},
  buttonText: {...fontStyle.Bold12, color: color.gray_input},
});
