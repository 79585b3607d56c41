/*
 * Draws one suggested package as a card that can be pressed as a whole. The left column shows the
 * insurer, the right one the plan with its sum insured and riders, and a last line gives the
 * sales. The component holds no state: a press goes straight to the caller.
 */
import {StyleSheet, View} from 'react-native';
import {Bullet} from '@/components/display/Bullet';
import {ImageComponent} from '@/components/display/ImageComponent';
import {CardForm, Touchable} from '@/components/layout';
import {toList} from '@/core/forms/given';
import {moneyText} from '@/core/lib/text/formats';
import type {LifePackageSet} from '@/core/records/life';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {Text} from '@/platform/Text';
import {needsSumInsured} from '../packages/sumInsured';

interface SuggestedPackageProps {
  item: LifePackageSet;
  onPress: () => void;
}

/** Card with a package, its insurer, its riders and, if known, the number of sales. */
export function SuggestedPackage({item, onPress}: SuggestedPackageProps) {
  const {set_package_name, main, additional, count} = item;
  // Gives the array that the length check and the map below rely on. The rider name is the key
  // there, so names should not repeat within a package.
  const riders = toList(additional);
  // The sum is left out while needsSumInsured holds, since the user has yet to enter one. The
  // sales line tests for a number rather than a truthy value, so a count of 0 is shown and a
  // missing count is not.
  return (
    <CardForm padding={0}>
      <Touchable onPress={onPress} style={styles.area}>
        <View style={styles.row}>
          <View style={styles.insurer}>
            <ImageComponent source={{uri: main.logo_path}} style={styles.logo} />
            <Text isBalanced style={[styles.text, styles.name]}>
              {main.company}
            </Text>
          </View>
          <View style={styles.plan}>
            <Text style={styles.title}>{set_package_name}</Text>
            {!needsSumInsured(item) && <Text style={styles.text}>ทุนประกัน {moneyText(main.sum_insured)} บาท</Text>}
            {riders.length > 0 && <Text style={styles.heading}>สัญญาเพิ่มเติม</Text>}
            {riders.map(({name_package}) => (
              <Bullet key={name_package} text={name_package} style={styles.text} />
            ))}
          </View>
        </View>
        {typeof count === 'number' && (
          <Text style={[styles.text, styles.sold]}>
            จำนวนที่ขายได้ <Text style={styles.count}>{moneyText(count)}</Text> ครั้ง
          </Text>
        )}
      </Touchable>
    </CardForm>
  );
}

/**
 * The insurer column takes a third of the row and the plan fills the rest through flex, so a long
 * package name wraps beside the logo instead of pushing it aside.
 */
const styles = StyleSheet.create({
  area: {gap: normalize(8), padding: normalize(12)},
  row: {flexDirection: 'row', gap: normalize(10)},
  insurer: {width: '33%', alignItems: 'center', gap: normalize(4)},
  logo: {width: normalize(60), height: normalize(60)},
  plan: {flex: 1},
  title: {...fontStyle.Bold18, color: color.black},
  text: {...fontStyle.Regular16, color: color.gray},
  heading: {...fontStyle.Medium16, color: color.gray_input},
  name: {textAlign: 'center'},
  sold: {textAlign: 'right'},
  count: {color: color.red_main},
});
