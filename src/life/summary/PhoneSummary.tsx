import {useState} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {ButtonLifeChangeType} from '@/components/buttons/ButtonLifeChangeType';
import {CardCornerWhite} from '@/components/cards/CardCorner';
import {SeparatorComponent} from '@/components/display/LineComponent';
import {CardForm, ContentFoot, ContentRedRaduis} from '@/components/layout';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {size} from '@/core/theme/fonts';
import {Text} from '@/platform/Text';
import {FigureRows, MainPlanCard, Riders} from './PlanCards';
import {PriceSummaryNORMAL} from './PriceSummary';
import {getCoveredAgeRange} from './policyYearAmounts';
import {PieLegend, SharePie} from './SharePie';
import type {SummaryProps} from './summaryProps';
import {VerticalAgeSlider} from './VerticalAgeSlider';

/** The summary on a phone: the main plan or its riders, next to the age slider. */
export function PhoneSummary({summary, figures, onAgeChange, openPlan, openRider, onRoute}: SummaryProps) {
  const [active, setActive] = useState<1 | 2>(1);
  return (
    <ContentRedRaduis>
      <CardCornerWhite style={styles.page}>
        <View style={styles.columns}>
          <View style={styles.wide}>
            <ButtonLifeChangeType active={active} onPress={setActive} />
            <ScrollView
              key={active}
              showsVerticalScrollIndicator={false}
              keyboardShouldPersistTaps="handled"
              contentContainerStyle={styles.content}
            >
              {active === 1 ? (
                <>
                  <MainPlanCard summary={summary} onShowDetails={openPlan} />
                  <CardForm index={1} padding={6}>
                    <SharePie figures={figures} />
                    <PieLegend />
                    <SeparatorComponent width="90%" lineStyle={styles.line} />
                    <FigureRows figures={figures} />
                  </CardForm>
                </>
              ) : (
                <Riders riders={summary.additional} onShowDetails={openRider} />
              )}
            </ScrollView>
          </View>
          <View style={styles.slider}>
            <VerticalAgeSlider {...getCoveredAgeRange(summary)} height="90%" onAgeChange={onAgeChange} />
            <View style={styles.side}>
              <Text style={styles.sideText}> สไลด์เพื่อดูรายละเอียดค่าใช้จ่ายแต่ละปีกรมธรรม์</Text>
            </View>
          </View>
        </View>
        <ContentFoot style={styles.foot}>
          <PriceSummaryNORMAL figures={figures} onRoute={onRoute} />
        </ContentFoot>
      </CardCornerWhite>
    </ContentRedRaduis>
  );
}

const TEXT_LENGTH = normalize(260);
const TEXT_HEIGHT = normalize(25);
const TURNED = (TEXT_LENGTH - TEXT_HEIGHT) / 2;

const styles = StyleSheet.create({
  page: {overflow: 'hidden'},
  columns: {flex: 1, flexDirection: 'row', gap: normalize(4), paddingTop: normalize(14), paddingLeft: normalize(12)},
  wide: {flex: 4, gap: normalize(8)},
  content: {padding: 2, paddingBottom: normalize(12)},
  line: {alignSelf: 'center', marginVertical: normalize(8)},
  slider: {flex: 1, flexDirection: 'row'},
  side: {width: TEXT_HEIGHT, height: TEXT_LENGTH, alignSelf: 'center'},
  /** A single line of text, rotated to read from bottom to top. */
  sideText: {
    width: TEXT_LENGTH,
    height: TEXT_HEIGHT,
    fontSize: size.s16,
    lineHeight: TEXT_HEIGHT,
    color: color.gray_2,
    textAlign: 'center',
    backgroundColor: color.red_light,
    transform: [{translateX: -TURNED}, {translateY: TURNED}, {rotate: '-90deg'}],
  },
  foot: {paddingRight: 0},
});
