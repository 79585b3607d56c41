import type {ReactNode} from 'react';
import {Image, StyleSheet, View} from 'react-native';
import {ImageComponent} from '@/components/display/ImageComponent';
import {HeadType} from '@/components/headers/HeadLine';
import {LabelCols} from '@/components/inputs/LabelCol';
import {LabelRows} from '@/components/inputs/LabelRow';
import {Row} from '@/components/layout';
import {content_cover, content_cover_plan} from '@/constants/motor/motorCover';
import {addCoverInquiryNote} from '@/constants/nonmotor/sheets';
import {flowOfInsuranceType} from '@/core/lib/jobs/flows';
import {getNonForm, policyCoverRows} from '@/core/lib/jobs/nonMotorRows';
import {withValue} from '@/core/lib/text/displayText';
import {convertStrToFormat} from '@/core/lib/text/formats';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {type IconName, icon} from '@/core/theme/icons';
import type {OpenRecord} from '@/core/types/records';
import type {DisplayGroup} from '@/core/types/tables';
import {CardDivider} from '@/dialogs/cards/frame/CardDivider';
import {FitText} from '@/platform/FitText';
import {Text} from '@/platform/Text';
import type {PartialPolicy} from './jobRecord';

// Components that the cards of a member's policy share.

/** The logo of an insurer or car brand, with the name below. The children are rendered to the right of both. */
export const Branded = ({logo, name, children}: {logo?: string; name?: string; children: ReactNode}) => (
  <Row>
    <View style={styles.brand}>
      <ImageComponent source={{uri: logo}} style={styles.logo} />
      {name ? (
        <FitText minimumFontScale={0.75} style={styles.name}>
          {name}
        </FitText>
      ) : null}
    </View>
    <View style={styles.rule} />
    <View style={styles.facts}>{children}</View>
  </Row>
);

type Cell = [caption: string, value?: string | null];

/** Two captioned values with an icon between them. */
export const TwoCells = ({picture, cells}: {picture: IconName; cells: [Cell, Cell]}) => {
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

interface PolicySummaryProps {
  item: PartialPolicy;
  /** Thai name of the insurance type. */
  flow: string;
  /** Rendered to the right of the insurer's logo, below the policy details. */
  link?: ReactNode;
  /** Rendered above the sum insured and the dates. */
  children?: ReactNode;
}

/** The insurance type, insurer, sum insured and period of cover of a policy. */
export const PolicySummary = ({item, flow, link, children}: PolicySummaryProps) => {
  const sum = convertStrToFormat(item.assured_insurance_capital1, 'money');
  // Contains the formatted sum insured, as `rows` includes it for some lines of business.
  const formattedPolicy = {...item, assured_insurance_capital1: sum};
  const covers = getNonForm(flowOfInsuranceType(flow), 'Acc');
  // Omits the type of traveller if the travel policy doesn't specify it.
  const rows = covers?.filter(({ref}) => ref !== 'traveler_type' || item.traveler_type);
  return (
    <>
      <CardDivider />
      <Text style={styles.type}>{flow}</Text>
      <CardDivider />
      <Branded
        logo={flow === 'ประกันชีวิต' ? item.logo_path : item.company_url}
        name={flow === 'ประกันรถ' ? '' : item.company}
      >
        <LabelRows<OpenRecord> rows={rows} item={formattedPolicy} />
        {link}
      </Branded>
      {children}
      <CardDivider />
      {!['', '0'].includes(sum) && (
        <>
          <Text style={styles.sum}>ทุนประกัน {sum} บาท</Text>
          <CardDivider />
        </>
      )}
      <TwoCells
        picture="calendar"
        cells={[
          ['วันที่เริ่มคุ้มครอง', convertStrToFormat(item.date_warranty, 'date')],
          ['วันสิ้นสุดคุ้มครอง', convertStrToFormat(item.date_exp, 'date')],
        ]}
      />
    </>
  );
};

interface CoverGroup extends Omit<DisplayGroup, 'title'> {
  title?: string;
}

/**
 * Returns the rows that show a policy's cover. For motor policies, they are divided into groups with titles. A motor
 * policy without the field `protect7` has the fields of a plan from a price list.
 */
export function getCoverGroups(flowCode: string, policy: PartialPolicy): readonly CoverGroup[] {
  if (flowCode !== 'AUTO') return [{data_item: policyCoverRows(flowCode, policy.typecovid)}];
  return 'protect7' in policy ? content_cover : content_cover_plan;
}

export const Covers = ({groups, item}: {groups: readonly CoverGroup[]; item: PartialPolicy}) => {
  const policy = addCoverInquiryNote(item);
  return groups.map(({title, data_item}) => (
    <View key={title ?? ''}>
      {title ? <HeadType title={title} viewStyle={styles.head} /> : null}
      <LabelCols rows={data_item.map((row) => withValue(row, policy))} />
    </View>
  ));
};

const styles = StyleSheet.create({
  type: {...fontStyle.Bold20, color: color.black, textAlign: 'center'},
  // Wide enough to show most insurers' names in full.
  brand: {minWidth: normalize(84), maxWidth: '40%', alignItems: 'center', gap: normalize(4)},
  logo: {width: normalize(60), height: normalize(60), borderRadius: normalize(7)},
  name: {...fontStyle.Medium14, color: color.gray_input, textAlign: 'center'},
  rule: {width: 1, alignSelf: 'stretch', marginHorizontal: normalize(12), backgroundColor: '#DDDDDD'},
  facts: {flex: 1},
  sum: {...fontStyle.Bold20, color: color.red_main, textAlign: 'center'},
  pair: {gap: normalize(8), paddingVertical: normalize(4)},
  cell: {flex: 1, alignItems: 'center'},
  picture: {width: normalize(32), height: normalize(32)},
  caption: {...fontStyle.Regular16, color: color.gray, textAlign: 'center'},
  value: {...fontStyle.Medium16, color: color.black, textAlign: 'center'},
  head: {marginTop: normalize(6), marginBottom: normalize(8)},
});
