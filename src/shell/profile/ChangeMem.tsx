/*
 * Shows the staff member who looks after the user and sends a request for another one. The loaded
 * record is copied into the form's values, and the screen renders from there, so a sent request
 * updates it in the same way as a load. A record with `status_send` set means that a request
 * exists: the dropdown disappears, a notice with the date takes its place and the button is
 * disabled.
 */
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {FormButton} from '@/components/buttons/NextButton';
import {HeadLine} from '@/components/headers/HeadLine';
import {LabelRow} from '@/components/inputs/LabelRow';
import {CardForm, ContentScrollView, PADDING} from '@/components/layout';
import {LoadState} from '@/components/lists/LoadState';
import {type ScreenProps, screenWrapper} from '@/components/screen/screenWrapper';
import {useBusy} from '@/components/screen/useBusy';
import {useLoad} from '@/components/screen/useLoad';
import {useRequest} from '@/components/screen/useRequest';
import {useSendOnce} from '@/components/screen/useSendOnce';
import {SelectForm} from '@/components/sheets/SelectForm';
import {rowsOf} from '@/constants/rows';
import {isSet} from '@/core/forms/given';
import {frozen} from '@/core/frozen';
import {withValue} from '@/core/lib/text/displayText';
import {CHANGE_MEM, GET_DETAIL_MEM} from '@/core/net/endpoints';
import {GET, POST} from '@/core/net/request';
import type {AdviserDetail, StaffRequest} from '@/core/records/account';
import {normalize} from '@/core/scaling';
import {sessionStore} from '@/core/session/sessionStore';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import type {FormField} from '@/core/types/form';
import {FormFields} from '@/forms/fields/FormFields';
import {useFormScreen} from '@/forms/fields/useFormScreen';
import {Text} from '@/platform/Text';

/**
 * Each `ref` is the key of the loaded record whose value the row shows. It is also the React key,
 * so it must stay unique.
 */
const staffRows = rowsOf<AdviserDetail>([
  {label: 'เจ้าหน้าที่', ref: 'mem'},
  {label: 'ชื่อ-สกุล', ref: 'namesale'},
  {label: 'เบอร์โทรศัพท์', ref: 'telsale', format: 'phone_number'},
  {label: 'Line', ref: 'line', format: 'line', label_line: 'กดเพื่อติดต่อ', valueStyle: {color: color.line}},
]);

/**
 * The `ref` has to match the `salemem` that the screen reads from the form's values, and `data`
 * names the value that holds the choices.
 */
const staffFields = frozen<FormField[]>([
  {
    id: 0,
    type: 'DROPDOWN',
    ref: 'salemem',
    label: 'รายการเจ้าหน้าที่',
    isRequire: true,
    data: 'data_sale_mem',
    labelKey: 'label',
    valueKey: 'value',
    placeholder: 'เลือกรายการเจ้าหน้าที่',
  },
]);

/** Fetches the user's earlier request for another staff member. Resolves to `false` if there is none. */
async function findStaffRequest() {
  // If this GET rejects, so does the function. A failed lookup is thus not mistaken for the
  // absence of a request.
  const {result} = await GET(GET_DETAIL_MEM);
  return isSet(result.status_send) && result;
}

/** The screen on which users request another staff member to look after them. */
const ChangeMem = (props: ScreenProps) => {
  // Starts with an empty list of choices, so the key that the dropdown refers to exists before the
  // record is loaded.
  const form = useFormScreen<Partial<AdviserDetail> & {salemem?: string}>({data_sale_mem: []});
  const request = useRequest(props);
  const sendOnce = useSendOnce();
  const {bottom} = useSafeAreaInsets();
  // Separates the user's choice from the server's record. The upper card is filled from `detail`
  // alone, so it keeps showing the current staff member while another one is being chosen.
  const {salemem, ...detail} = form.values;
  const isRequested = isSet(detail.status_send);

  // `result` only tells whether a record has arrived. The values on the screen come from the form,
  // which `onLoaded` fills.
  const {result, load, ...loading} = useLoad(() => GET(GET_DETAIL_MEM), {
    onLoaded: (loaded) => form.set({...loaded}),
  });
  const {run: submit} = useBusy(async () => {
    const {cuscode, mem: present_mem} = detail;
    // With "A" as the current staff member and "B" chosen in the dropdown, `present_mem` is "A"
    // and `new_mem` is "B".
    const staffRequest: StaffRequest = {cuscode, present_mem, new_mem: salemem, rank_now: sessionStore.rank_type};
    const isSent = await request(
      () => sendOnce(staffRequest, () => POST(CHANGE_MEM, staffRequest), findStaffRequest),
      (record) => {
        // Clears the choice along with storing the record, so the sent staff member doesn't stay
        // selected.
        form.set({...record, salemem: ''});
        props.openFlashMessage({type: 'success', header: 'ส่งคำขอสำเร็จ'});
      },
      {loadingText: 'กำลังทำรายการ'},
    );
    // Reloads the data to show the user's earlier request, if any, as the server refuses a second one.
    if (!isSent) await load();
  });

  // Has to stay below all hooks, because React needs the same hooks to run in every render.
  if (!result) return <LoadState {...loading} onRetry={load} />;
  return (
    <View style={styles.screen}>
      <ContentScrollView contentContainerStyle={styles.cards}>
        <CardForm>
          <HeadLine title="เจ้าหน้าที่ดูแลปัจจุบัน" viewStyle={styles.head} />
          {staffRows.map((row) => (
            <LabelRow key={row.ref} item={withValue(row, detail)} rowStyle={styles.row} />
          ))}
        </CardForm>
        {!isRequested && (
          <CardForm>
            <HeadLine title="เลือกเจ้าหน้าที่ดูแลใหม่" viewStyle={styles.head} />
            <FormFields form={staffFields} screen={form} />
          </CardForm>
        )}
      </ContentScrollView>
      <View style={[styles.foot, {paddingBottom: PADDING + bottom}]}>
        {isRequested && (
          <Text style={styles.notice}>
            ท่านทำการเปลี่ยนเจ้าหน้าที่ดูแลล่าสุด วันที่ {detail.datesend}
            {'\n'}ยังไม่สามารถเปลี่ยนเจ้าหน้าที่ดูแลใหม่ได้
          </Text>
        )}
        <FormButton
          title="ยืนยัน"
          // The text above the button explains why it is disabled.
          disabled={isRequested}
          disabledReason={!isRequested && !salemem && 'กรุณาเลือกเจ้าหน้าที่ดูแลใหม่'}
          onNext={submit}
        />
      </View>
      <SelectForm {...form.sheet} />
    </View>
  );
};

export default screenWrapper()(ChangeMem);

/**
 * `paddingBottom` is set where `foot` is used and overrides `padding` on that side, which adds the
 * safe area's inset to the usual space.
 */
const styles = StyleSheet.create({
  screen: {flex: 1},
  cards: {gap: normalize(12)},
  head: {marginBottom: normalize(8)},
  row: {paddingVertical: normalize(4)},
  foot: {padding: PADDING, gap: normalize(4)},
  notice: {...fontStyle.Medium14, color: color.red_main, textAlign: 'center'},
});
