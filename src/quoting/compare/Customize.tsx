import {useMemo, useRef, useState} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';
import {ButtonMain} from '@/components/buttons/ButtonMain';
import {KeyboardComponent} from '@/components/display/KeyboardComponent';
import {HeadLine} from '@/components/headers/HeadLine';
import {CardForm, ContentScrollView, Row, Touchable} from '@/components/layout';
import {LoadNotice} from '@/components/lists/LoadNotice';
import {type ScreenProps, screenWrapper} from '@/components/screen/screenWrapper';
import {useOnMount} from '@/components/screen/useOnMount';
import {useRequest} from '@/components/screen/useRequest';
import {type CoverageChoice, coverageChoices} from '@/constants/motor/coverageChoices';
import {delay} from '@/core/clock';
import {roundToSatang} from '@/core/lib/payment/figures';
import {bahtText} from '@/core/lib/text/formats';
import {getParams, returnChoice} from '@/core/navigation/navigate';
import {CAL_PREMIUM} from '@/core/net/endpoints';
import {POST} from '@/core/net/request';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontType, size} from '@/core/theme/fonts';
import type {OpenRecord} from '@/core/types/records';
import {ShowDiscountModal, type ShowDiscountModalHandle} from '@/dialogs/modals/motor/discount/discountNotices';
import {FormFields} from '@/forms/fields/FormFields';
import {useFormScreen} from '@/forms/fields/useFormScreen';
import {Glyph} from '@/platform/Glyph';
import {Text} from '@/platform/Text';
import {CardCarCompare} from '../cards/CardCarCompare';
import {reshapedPlan, tariffOf} from './reshapedPlan';

/** What the chosen cover changes, and what the premium has become less. */
interface CoverPrice {
  tariffList: OpenRecord;
  discount: number;
}

/** Fits the cover of a plan to the customer. Each combination has its price. */
const Customize = screenWrapper()((props: ScreenProps) => {
  const params = getParams<'Customize'>(props);
  const {state: plan, answer} = params;
  const {data, specific_data} = plan;
  const request = useRequest(props, {latestWins: true});
  const notice = useRef<ShowDiscountModalHandle>(null);
  const priced = useRef(new Map<string, number>()).current;
  const [price, setPrice] = useState<CoverPrice>();
  const {tariffList, discount} = price ?? {tariffList: {}, discount: 0};
  const [hasFailed, setFailed] = useState(false);
  const [explained, setExplained] = useState('');
  const groups = useMemo(() => coverageChoices(plan.option ?? {}), [plan.option]);

  /** A cover changes together with its price: without a price the old cover stays. */
  const take = async (covers: OpenRecord): Promise<CoverPrice | undefined> => {
    const changed = tariffOf(covers, specific_data);
    const combination = JSON.stringify(changed);
    const ask = () =>
      POST(CAL_PREMIUM, {
        plan_uuid: plan.plan_uuid,
        nonTariffList: answer,
        commission: Number(data.com_sp),
        tariffList: changed,
      });
    const keep = ({totalPrem}: {totalPrem: number}) => priced.set(combination, totalPrem);
    if (!priced.has(combination) && !(await request(ask, keep, {failedMessage: 'ไม่สามารถคำนวณเบี้ยได้'})))
      return undefined;
    const taken = {
      tariffList: changed,
      discount: roundToSatang(data.amount_inc_before_customize - Number(priced.get(combination))),
    };
    screen.set(covers);
    setPrice(taken);
    return taken;
  };
  // Who reshapes a plan again finds the covers that they chose before.
  const screen = useFormScreen(() => ({...specific_data, ...plan.reshaped?.tariffList}), {
    onChange({ref, value}, covers) {
      void take({...covers, [ref]: value});
      return false;
    },
  });
  const {values: covers} = screen;

  const begin = async () => {
    const own = await take(covers);
    setFailed(!own);
    // With covers that were chosen before, the answers alone haven't won it.
    if (!own || own.discount <= 0 || Object.keys(own.tariffList).length) return;
    await delay();
    notice.current?.openModal({discount: own.discount});
  };
  useOnMount(begin);

  const row = ({ref, label, tooltip, option}: CoverageChoice) => (
    <View key={ref} style={[styles.row, explained === ref && styles.raised]}>
      <Row justifyContent="space-between">
        <View>
          {explained === ref && (
            <View style={styles.bubble}>
              <Text style={styles.tooltip}>{tooltip}</Text>
            </View>
          )}
          <Touchable
            aria-expanded={explained === ref}
            onPress={() => setExplained(explained === ref ? '' : ref)}
            style={styles.label}
          >
            <Text style={styles.labelText}>{`• ${label}`}</Text>
            <Glyph set="AntDesign" name="question-circle" size={size.s16} color={color.primary} />
          </Touchable>
        </View>
        <Text style={styles.value}>{bahtText(covers[ref])}</Text>
      </Row>
      <FormFields form={[{...option, btnStyle: styles.amount}]} screen={screen} />
    </View>
  );

  return (
    <KeyboardComponent>
      <CardCarCompare
        custom
        item={{
          ...plan,
          total_amount: data.amount_inc_before_customize - discount,
          customizeCoverageDiscount: discount,
        }}
      />
      <ContentScrollView>
        {hasFailed && !price && <LoadNotice onRetry={begin} />}
        {groups.map(({title, data_item}, index) => (
          <CardForm key={title} index={index}>
            <Pressable accessible={false} tabIndex={-1} onPress={() => setExplained('')} style={styles.group}>
              <HeadLine title={`เลือก ${title}`} />
              {data_item.map(row)}
            </Pressable>
          </CardForm>
        ))}
        <ButtonMain
          title="ยืนยัน"
          disabled={!price}
          onPress={() => returnChoice('CompareAuto', reshapedPlan(params, {covers, tariffList, discount}))}
          touchStyle={styles.button}
        />
      </ContentScrollView>
      <ShowDiscountModal ref={notice} />
    </KeyboardComponent>
  );
});

export default Customize;

const styles = StyleSheet.create({
  group: {cursor: 'auto'},
  row: {marginTop: normalize(10)},
  raised: {zIndex: 1},
  label: {flexDirection: 'row', alignItems: 'center', gap: normalize(6), paddingVertical: normalize(2)},
  labelText: {fontFamily: fontType.medium, fontSize: size.s18, color: color.gray_input},
  value: {fontFamily: fontType.bold, fontSize: size.s18, color: color.black},
  amount: {flexBasis: '30%', flexGrow: 1, paddingHorizontal: 0},
  bubble: {
    position: 'absolute',
    bottom: '100%',
    left: 0,
    width: normalize(260),
    padding: normalize(8),
    borderRadius: normalize(8),
    backgroundColor: color.gray_input,
  },
  tooltip: {fontSize: size.s16, color: '#fff'},
  button: {marginVertical: normalize(16)},
});
