/*
 * Lays out what a life package contains: insurer logo and names, sum insured, riders with their
 * amounts, and free-text details and remarks. It only reads the package record and keeps no state.
 * Riders, details and remarks are left out together with their headings if there are none, so the
 * card shrinks to what the package has.
 */
import {StyleSheet, View} from 'react-native';
import {BULLET_INDENT, Bullet} from '@/components/display/Bullet';
import {ImageComponent} from '@/components/display/ImageComponent';
import {SeparatorComponent} from '@/components/display/LineComponent';
import {CardForm, Row} from '@/components/layout';
import {toList} from '@/core/forms/given';
import {convertStrToFormat} from '@/core/lib/text/formats';
import type {LifePackageSet} from '@/core/records/life';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {Text} from '@/platform/Text';

/**
 * The role makes screen readers announce the title as a heading.
 */
const Heading = ({title}: {title: string}) => (
  <Text role="heading" style={styles.heading}>
    {title}
  </Text>
);

/**
 * Renders nothing for missing or empty `lines`. The `!!` matters: a plain `lines?.length` of 0
 * would be handed to React Native as a bare number, which can't be drawn outside a `Text`. The
 * line itself is the key, so two equal lines would clash.
 */
const Lines = ({title, lines}: {title: string; lines: LifePackageSet['detail']}) =>
  !!lines?.length && (
    <View style={styles.block}>
      <Heading title={title} />
      {toList(lines).map((line) => (
        <Bullet key={line} text={line} style={styles.text} />
      ))}
    </View>
  );

/** Card with the contents of a package. */
export function PackageFacts({item: {set_package_name, main, additional, detail, remark}}: {item: LifePackageSet}) {
  // The length of this list decides whether the riders' section appears at all. Each rider's name
  // is its key and must be unique in the package.
  const riders = toList(additional);
  return (
    <CardForm viewStyle={styles.card}>
      <Row justifyContent="flex-start" style={styles.top}>
        <ImageComponent source={{uri: main.logo_path}} style={styles.logo} />
        <View style={styles.names}>
          <Text role="heading" style={styles.name}>
            {set_package_name.toUpperCase()}
          </Text>
          <Text style={styles.plan}>{main.name_package?.toUpperCase()}</Text>
        </View>
      </Row>
      <SeparatorComponent width="100%" lineStyle={styles.line} />
      <Row justifyContent="space-between">
        <Heading title="ทุนประกัน" />
        <Text style={styles.sum}>{convertStrToFormat(main.sum_insured, 'money')}</Text>
      </Row>
      {riders.length > 0 && (
        <View style={styles.block}>
          <Heading title="สัญญาเพิ่มเติม" />
          {riders.map(({name_package, short_description, option}) => (
            <View key={name_package}>
              <Bullet text={name_package} style={styles.text} />
              <Row justifyContent="space-between" alignItems="flex-start" style={styles.rider}>
                <Text style={styles.short}>{short_description}</Text>
                <Text style={styles.sum}>{convertStrToFormat(option, 'money')}</Text>
              </Row>
            </View>
          ))}
        </View>
      )}
      <Lines title="รายละเอียดเพิ่มเติม" lines={detail} />
      <Lines title="หมายเหตุ" lines={remark} />
    </CardForm>
  );
}

/**
 * A rider's second row starts at `BULLET_INDENT`, in line with the text of the bullet above.
 * `flex: 1` on the description lets a long one wrap, while the amount keeps its place on the
 * right.
 */
const styles = StyleSheet.create({
  card: {gap: normalize(12)},
  top: {gap: normalize(12)},
  logo: {width: normalize(56), height: normalize(56), borderRadius: normalize(8)},
  names: {flex: 1},
  name: {...fontStyle.Bold22, color: color.red_main},
  plan: {...fontStyle.Medium18, color: color.gray_input},
  line: {backgroundColor: color.border_light},
  block: {gap: normalize(4)},
  heading: {...fontStyle.Bold18, color: color.black, textDecorationLine: 'underline'},
  text: {...fontStyle.Regular18, color: color.gray_input},
  rider: {gap: normalize(12), paddingLeft: BULLET_INDENT},
  short: {...fontStyle.Regular16, flex: 1, color: color.gray},
  sum: {...fontStyle.Medium18, color: color.red_main},
});
