/*
 * Draws one life package as a card with its insurer, names, riders, accepted ages and price. A
 * press on the card and a press on the button revealed by swiping lead to separate callbacks, so
 * the parent decides what each opens. A rank turns the card into a best-seller card: the first
 * three ranks get a crown, and a ranked package with a sales count also shows that count.
 */
import {Image, StyleSheet, View} from 'react-native';
import {Bullet} from '@/components/display/Bullet';
import {ImageComponent} from '@/components/display/ImageComponent';
import {CardForm, Row, Touchable} from '@/components/layout';
import {memoRow} from '@/components/rows/memoRow';
import {GRIP_ROOM, SwipeActions} from '@/components/rows/SwipeActions';
import {ageUnit} from '@/core/lib/life/ageUnit';
import type {LifePackageSet} from '@/core/records/life';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontType, size} from '@/core/theme/fonts';
import {icon} from '@/core/theme/icons';
import {Glyph} from '@/platform/Glyph';
import {Text} from '@/platform/Text';
import {PackagePriceLabel} from './PackagePriceLabel';
import {Tag} from './Tag';

interface PackageCardProps {
  item: LifePackageSet;
  /** Rank among the best sellers, starting at 1. */
  rank?: number;
  /**
   * Called for a press on the card itself.
   */
  onPress: () => void;
  /**
   * Called for a press on the revealed button, after the card has been told to close.
   */
  onPressDetail: () => void;
}

/**
 * Indexed by `rank - 1`: rank 1 gets gold, 3 gets bronze. The array's length also sets how many
 * ranks are crowned, so adding a picture here would crown rank 4 too.
 */
const crowns = [icon.goldcrown, icon.silvercrown, icon.bronzecrown];

/**
 * Expects a whole rank from 1 to 3. The caller checks the upper limit, as a higher rank would find
 * no picture.
 */
const Crown = ({rank}: {rank: number}) => (
  <View style={styles.crown}>
    <Image source={crowns[rank - 1]} style={styles.crownIcon} resizeMode="contain" />
    <Tag text={`NO.${rank}`} />
  </View>
);

/**
 * The unit is chosen from the upper limit alone and follows both numbers, so ages 15 to 65 read
 * "15-65" plus the unit for 65.
 */
const ages = ({min_age, max_age}: LifePackageSet) => `รับอายุ : ${min_age}-${max_age} ${ageUnit(max_age)}`;

/** A package in a list. Swiping the card reveals a button for the package's details. */
export const PackageCard = memoRow(({item, rank, onPress, onPressDetail}: PackageCardProps) => {
  // `count` is shown only together with a rank, and not if it's 0. The names of the riders are
  // used as keys, so they have to differ within a package.
  const {set_package_name, main, additional, count} = item;
  // The `!!` turns a missing rank or 0 into `false`, so React Native isn't handed a bare number to
  // draw outside a `Text`. A rank of 4 gives `false` as well, and the names then get the full
  // width.
  const hasCrown = !!rank && rank <= crowns.length;
  return (
    <SwipeActions
      width={normalize(84)}
      label="แสดงปุ่มรายละเอียด"
      style={styles.frame}
      renderActions={(close) => (
        <Touchable
          aria-label={`รายละเอียด ${set_package_name}`}
          onPress={() => {
            // Closes first, so the card isn't left swiped open when the user returns from the
            // details.
            close();
            onPressDetail();
          }}
          style={styles.detail}
        >
          <Glyph set="Ionicons" name="document-text-outline" size={normalize(28)} color={color.red_main} />
        </Touchable>
      )}
    >
      <CardForm padding={0}>
        <Touchable onPress={onPress} style={styles.card}>
          <Row alignItems="stretch" style={styles.content}>
            <View style={styles.insurer}>
              <ImageComponent source={{uri: main.logo_path}} style={styles.logo} />
              <Text isBalanced style={styles.company}>
                {main.company}
              </Text>
            </View>
            <View style={styles.divider} />
            <View style={styles.package}>
              <View style={hasCrown && styles.besideCrown}>
                <Text style={styles.name}>{set_package_name}</Text>
                <Text style={styles.plan}>{main.name_package}</Text>
              </View>
              {additional ? (
                <View>
                  <Text style={styles.riders}>สัญญาเพิ่มเติม</Text>
                  {additional.map(({name_package}) => (
                    <Bullet key={name_package} text={name_package} style={styles.rider} />
                  ))}
                </View>
              ) : (
                <Text style={styles.noRiders}>ไม่มีสัญญาเพิ่มเติม</Text>
              )}
            </View>
          </Row>
          {hasCrown && <Crown rank={rank} />}
          <Row justifyContent="space-between" alignItems="flex-start" style={styles.foot}>
            <Text style={styles.ages}>{ages(item)}</Text>
            <View style={styles.price}>
              <PackagePriceLabel item={item} />
              {!!rank && !!count && <Tag text={`ขายได้ ${count}`} style={styles.sold} />}
            </View>
          </Row>
        </Touchable>
      </CardForm>
    </SwipeActions>
  );
});

/**
 * The crown is positioned absolutely and takes no room, which is why `besideCrown` keeps the names
 * clear of it. `GRIP_ROOM` on the right does the same for the swipe grip in both rows. The detail
 * button is a circle, its radius being half of its width, and fits the 84 units of the swipe area:
 * 14 margin plus 64 width leaves 6.
 */
const styles = StyleSheet.create({
  // Keeps the card's shadow from being cut off.
  frame: {overflow: 'visible'},
  detail: {
    alignSelf: 'center',
    width: normalize(64),
    height: normalize(64),
    marginLeft: normalize(14),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: normalize(32),
    backgroundColor: '#fff',
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.2)',
  },
  card: {paddingVertical: 0},
  content: {gap: normalize(12), padding: normalize(12), paddingRight: GRIP_ROOM},
  insurer: {width: normalize(72), alignItems: 'center', justifyContent: 'center', gap: normalize(4)},
  logo: {width: normalize(50), height: normalize(50), borderRadius: normalize(7)},
  company: {fontSize: size.s14, color: color.gray, textAlign: 'center'},
  divider: {width: 1, backgroundColor: color.place},
  package: {flex: 1, gap: normalize(6)},
  besideCrown: {paddingRight: normalize(40)},
  name: {fontFamily: fontType.bold, fontSize: size.s20, color: color.red_main},
  plan: {fontFamily: fontType.bold, fontSize: size.s18, color: color.black},
  riders: {fontFamily: fontType.medium, fontSize: size.s16, color: color.gray_input},
  rider: {fontSize: size.s16, color: color.gray},
  noRiders: {fontSize: size.s16, color: color.red_main},
  crown: {position: 'absolute', top: normalize(6), right: normalize(14), alignItems: 'center'},
  crownIcon: {width: normalize(34), height: normalize(28)},
  foot: {
    gap: normalize(8),
    paddingHorizontal: normalize(12),
    paddingRight: GRIP_ROOM,
    paddingVertical: normalize(8),
    borderTopWidth: 1,
    borderTopColor: color.bg,
  },
  ages: {
    paddingHorizontal: normalize(8),
    borderRadius: normalize(10),
    overflow: 'hidden',
    fontFamily: fontType.medium,
    fontSize: size.s16,
    color: color.gray_input,
    backgroundColor: color.bg,
  },
  price: {flex: 1, alignItems: 'flex-end', gap: normalize(4)},
  sold: {fontSize: size.s14, backgroundColor: color.orange},
});
