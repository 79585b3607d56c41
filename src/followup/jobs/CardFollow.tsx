import {type ReactNode, useRef} from 'react';
import {Image, StyleSheet, View} from 'react-native';
import {ImageComponent} from '@/components/display/ImageComponent';
import {LabelRow} from '@/components/inputs/LabelRow';
import {CardForm, Row, Touchable} from '@/components/layout';
import {heed_follow_member} from '@/constants/jobs/customerCards';
import {card_car_detail_follow} from '@/constants/motor/carCards';
import {accidentAnswers, isAccident} from '@/core/lib/jobs/accidentAnswers';
import {getFlowInvert} from '@/core/lib/jobs/flows';
import {getNonForm} from '@/core/lib/jobs/nonMotorRows';
import {withValue} from '@/core/lib/text/displayText';
import {convertStrToFormat} from '@/core/lib/text/formats';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {type IconName, icon} from '@/core/theme/icons';
import type {OpenRecord} from '@/core/types/records';
import type {DisplayRow} from '@/core/types/tables';
import {CardDivider} from '@/dialogs/cards/frame/CardDivider';
import {LineContact, PhoneContact} from '@/dialogs/modals/contact/contacts';
import {Text} from '@/platform/Text';
import {RBInfoFollowMember, type RBInfoFollowMemberHandle} from './RBInfoFollowMember';

interface CardFollowProps {
  item: OpenRecord;
  /** Thai name of the insurance type. */
  flow?: string;
}

/** What members see of a job of theirs: the policy with its car, its dates and whom to ask. */
export function CardFollow({item, flow = ''}: CardFollowProps) {
  const cover = useRef<RBInfoFollowMemberHandle>(null);
  const isMotor = flow === 'ประกันรถ';
  const code = getFlowInvert(flow);
  const shown = isAccident(item.type_insure) ? accidentAnswers(item) : item;
  const phone = convertStrToFormat(item.tel_sale, 'phone_number');
  return (
    <CardForm>
      <Rows rows={heed_follow_member} item={shown} />
      <CardDivider />
      <Text style={styles.type}>{flow}</Text>
      <CardDivider />
      <Branded logo={flow === 'ประกันชีวิต' ? item.logo_path : item.company_url} name={isMotor ? '' : item.company}>
        <Rows rows={getNonForm(code, 'Acc')} item={shown} />
        <Touchable role="link" onPress={() => cover.current?.open(shown)} style={styles.cover}>
          <Image source={icon.document} style={styles.document} resizeMode="contain" />
          <Text style={styles.link}>ดูความคุ้มครองเพิ่มเติม</Text>
        </Touchable>
      </Branded>
      {isMotor && (
        <>
          <CardDivider />
          <Branded logo={item.logo_brand} name={item.brandcar}>
            <Rows rows={card_car_detail_follow} item={item} />
          </Branded>
        </>
      )}
      <CardDivider />
      {item.assured_insurance_capital1 ? (
        <>
          <Text style={styles.sum}>ทุนประกัน {convertStrToFormat(item.assured_insurance_capital1, 'money')} บาท</Text>
          <CardDivider />
        </>
      ) : null}
      <Pair
        picture="calendar"
        cells={[
          ['วันที่เริ่มคุ้มครอง', convertStrToFormat(item.date_warranty, 'date')],
          ['วันสิ้นสุดคุ้มครอง', convertStrToFormat(item.date_exp, 'date')],
        ]}
      />
      {isMotor && (
        <Pair
          picture="engine"
          cells={[
            ['เลขเครื่องยนต์', item.id_motor1],
            ['เลขตัวถัง', item.id_motor2],
          ]}
        />
      )}
      <CardDivider />
      <Text style={styles.caption}>ติดต่อเจ้าหน้าที่ขาย</Text>
      <Row style={styles.contacts}>
        <PhoneContact tel={item.tel_sale} text={phone || 'ไม่มีเบอร์ติดต่อ'} />
        <LineContact text="@Line" address={item.line_ac} />
      </Row>
      <RBInfoFollowMember ref={cover} flow={code} />
    </CardForm>
  );
}

const Rows = ({rows = [], item}: {rows?: readonly DisplayRow[]; item: OpenRecord}) =>
  rows.map((row) => <LabelRow key={row.label} item={withValue(row, item)} />);

/** A logo with its name, beside what is told of it. */
const Branded = ({logo, name, children}: {logo?: string; name?: string; children: ReactNode}) => (
  <Row>
    <View style={styles.brand}>
      <ImageComponent source={{uri: logo}} style={styles.logo} />
      {name ? (
        <Text numberOfLines={1} style={styles.name}>
          {name}
        </Text>
      ) : null}
    </View>
    <View style={styles.rule} />
    <View style={styles.facts}>{children}</View>
  </Row>
);

/** Two captions over their values, with a picture between them. */
const Pair = ({picture, cells}: {picture: IconName; cells: [[string, string?], [string, string?]]}) => {
  const [left, right] = cells.map(([caption, value]) => (
    <View key={caption} style={styles.cell}>
      <Text style={styles.caption}>{caption}</Text>
      <Text style={styles.value}>{value || '-'}</Text>
    </View>
  ));
  return (
    <Row style={styles.pair}>
      {left}
      <Image source={icon[picture]} style={styles.picture} resizeMode="contain" />
      {right}
    </Row>
  );
};

const styles = StyleSheet.create({
  type: {...fontStyle.Bold20, color: color.black, textAlign: 'center'},
  brand: {width: normalize(84), alignItems: 'center', gap: normalize(4)},
  logo: {width: normalize(60), height: normalize(60), borderRadius: normalize(7)},
  name: {...fontStyle.Medium14, color: color.gray_input, textAlign: 'center'},
  rule: {width: 1, alignSelf: 'stretch', marginHorizontal: normalize(12), backgroundColor: '#DDDDDD'},
  facts: {flex: 1},
  cover: {flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: normalize(6)},
  document: {width: normalize(20), height: normalize(20)},
  link: {...fontStyle.Medium16, color: color.red_main, textDecorationLine: 'underline'},
  sum: {...fontStyle.Bold20, color: color.red_main, textAlign: 'center'},
  pair: {gap: normalize(8), paddingVertical: normalize(4)},
  cell: {flex: 1, alignItems: 'center'},
  picture: {width: normalize(32), height: normalize(32)},
  caption: {...fontStyle.Regular16, color: color.gray, textAlign: 'center'},
  value: {...fontStyle.Medium16, color: color.black, textAlign: 'center'},
  contacts: {gap: normalize(8), marginTop: normalize(10)},
});
