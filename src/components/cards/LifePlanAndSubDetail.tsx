/*
 * Lays out a life insurance quotation from top to bottom: the main plan, the riders if there are
 * any, and the price. The main plan and the riders go through the same cover row. The price texts
 * come from `describeLifePrice`, which gets the plan and the session's membership flag. That flag
 * is read while the observer component renders, which is what lets a change of observable session
 * state update the price.
 */
import {observer} from 'mobx-react-lite';
import {StyleSheet, View} from 'react-native';
import {ImageComponent} from '@/components/display/ImageComponent';
import {SeparatorComponent} from '@/components/display/LineComponent';
import {labelStyle} from '@/components/display/textStyles';
import {Row} from '@/components/layout';
import {describeLifePrice} from '@/core/lib/life/lifePrice';
import {convertStrToFormat} from '@/core/lib/text/formats';
import type {LifeCover, LifePlan} from '@/core/records/life';
import {normalize} from '@/core/scaling';
import {sessionStore} from '@/core/session/sessionStore';
import {color} from '@/core/theme/color';
import {fontType, size} from '@/core/theme/fonts';
import {Text} from '@/platform/Text';

/**
 * Reads `styles` only when it renders. By then the constant at the end of the module is
 * initialised, although it is declared after this component.
 */
const Line = () => <SeparatorComponent width="100%" lineStyle={styles.line} />;

const Title = ({title}: {title: string}) => (
  <>
    <Text role="heading" style={styles.title}>
      {title}
    </Text>
    <Line />
  </>
);

/**
 * A falsy result of the formatter, such as an empty string or undefined, is shown as 0, so the
 * currency never stands without a number.
 */
const Amount = ({label, value}: {label: string; value?: number | string}) => (
  <Row justifyContent="space-between">
    <Text style={styles.caption}>{label}</Text>
    <Text style={styles.amount}>{convertStrToFormat(value, 'money') || 0} บาท</Text>
  </Row>
);

/**
 * `sum` is a separate prop because the main plan keeps it in `sum_insured` and a rider in
 * `option`. The row stretches its children, which gives the divider its height, as its style sets
 * only a width. Each cover ends with a line of its own, so callers add none between covers.
 */
const Cover = ({cover, sum}: {cover: LifeCover; sum?: number | string}) => (
  <>
    <Row alignItems="stretch" style={styles.cover}>
      <View style={styles.insurer}>
        <ImageComponent source={{uri: cover.logo_path}} style={styles.logo} />
        <Text isBalanced numberOfLines={2} style={styles.company}>
          {cover.company}
        </Text>
      </View>
      <View style={styles.divider} />
      <View style={styles.detail}>
        <Text style={styles.name}>{cover.name_package}</Text>
        <Amount label="ราคาเบี้ย/ปี" value={cover.premium} />
        <Amount label="ทุนประกัน" value={sum} />
      </View>
    </Row>
    <Line />
  </>
);

/** The plan, the riders and the price of a life insurance quotation. */
export const LifePlanAndSubDetail = observer(({Data}: {Data?: LifePlan | null}) => {
  // Covers null as well as undefined, which a default value in the parameter list would not. With
  // an empty plan, the card still renders its first heading and one cover without values.
  const plan = Data ?? {};
  const main = plan.main ?? {};
  // May be missing or empty. The heading needs at least one rider, and its `!!` turns a length of
  // 0 into false, because React Native can't render a bare 0 outside a text.
  const {additional} = plan;
  const {price, isReduced, premiumPerPeriod} = describeLifePrice(plan, sessionStore.isMember);
  return (
    <View style={styles.frame}>
      <Line />
      <Title title="ประกันชีวิต" />
      <Cover cover={main} sum={main.sum_insured} />
      {!!additional?.length && <Title title="สัญญาเพิ่มเติม" />}
      {additional?.map((rider, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: riders have no id, and their order never changes
        <Cover key={index} cover={rider} sum={rider.option} />
      ))}
      <Text style={[styles.price, {color: isReduced ? color.green : color.red_main}]}>{price}</Text>
      {!!premiumPerPeriod && <Text style={styles.premiumPerPeriod}>{premiumPerPeriod}</Text>}
    </View>
  );
});

const styles = StyleSheet.create({
  frame: {backgroundColor: '#fff'},
  line: {backgroundColor: color.border_light},
  title: {
    paddingVertical: normalize(8),
    fontFamily: fontType.bold,
    fontSize: size.s22,
    color: color.primary_black,
    textAlign: 'center',
  },
  cover: {gap: normalize(12), paddingVertical: normalize(12)},
  insurer: {width: '26%', alignItems: 'center', justifyContent: 'center', gap: normalize(4)},
  logo: {width: normalize(45), height: normalize(45), borderRadius: normalize(7)},
  company: {fontSize: size.s14, color: color.gray, textAlign: 'center'},
  divider: {width: 1, backgroundColor: color.place},
  detail: {flex: 1, gap: normalize(4)},
  name: {fontFamily: fontType.bold, fontSize: size.s20, color: color.black},
  caption: {fontSize: size.s18, color: color.gray},
  amount: {fontFamily: fontType.bold, fontSize: size.s18, color: color.red_solf},
  price: {marginTop: normalize(12), fontFamily: fontType.bold, fontSize: size.s30, textAlign: 'center'},
  premiumPerPeriod: {...StyleSheet.flatten(labelStyle), fontSize: size.s22, color: color.gray, textAlign: 'center'},
});
