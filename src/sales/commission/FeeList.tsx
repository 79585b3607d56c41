import {StyleSheet, View} from 'react-native';
import {SkeletonBox} from '@/components/display/SkeletonBox';
import {InputSearch} from '@/components/inputs/InputSearch';
import {Content, PADDING} from '@/components/layout';
import {WorkList} from '@/components/lists/WorkList';
import {type ScreenProps, screenWrapper} from '@/components/screen/screenWrapper';
import {getParams} from '@/core/navigation/navigate';
import {normalize} from '@/core/scaling';
import {type FeeRow, feeLists} from './feeLists';
import {useFeeList} from './useFeeList';

/** Returns the key of a row. `quo_num` isn't unique, as a life policy can have a row for each commission payment. */
const getKey = ({quo_num, count}: FeeRow) => `${quo_num} ${count ?? ''}`;

/** A list of commissions or fees, with their total. The route name determines which of `feeLists` is shown. */
const FeeList = (props: ScreenProps) => {
  const settings = feeLists[props.route.name];
  const {Card, Strip, Row, canSearch, emptyLabel} = settings;
  const fees = useFeeList(settings, getParams<'WaitCom' | 'WaitComPos'>(props).item);
  const {summary, choice, selectChip, isLoading, hasFailed, message} = fees;

  return (
    <Content>
      {canSearch && (
        <InputSearch
          key={fees.searchBarKey}
          placeholder="ค้นหาตามใบเสนอราคา"
          onSubmitEditing={fees.search}
          onClearSearch={() => fees.search('')}
        />
      )}
      <WorkList
        ref={fees.list}
        header={
          (summary || isLoading) && (
            <View style={styles.head}>
              {summary ? <Card item={summary} /> : <SkeletonBox style={styles.waiting} />}
              {Strip && (
                <View style={styles.strip}>
                  <Strip selectedIndex={choice.chipIndex} onChoose={selectChip} />
                </View>
              )}
            </View>
          )
        }
        rows={fees.shown}
        rowShape="low"
        getKey={getKey}
        renderRow={(row) => <Row data={row} />}
        emptyLabel={choice.text === undefined ? emptyLabel : 'ไม่พบรายการ'}
        isLoading={isLoading}
        hasFailed={hasFailed}
        message={message}
        onRefresh={fees.load}
      />
    </Content>
  );
};

export default screenWrapper()(FeeList);

const styles = StyleSheet.create({
  head: {gap: normalize(12), paddingBottom: normalize(12)},
  waiting: {height: normalize(90), borderRadius: normalize(10)},
  // Cancels the padding of the list, so that the chips can scroll across the full width of the screen.
  strip: {marginHorizontal: -PADDING},
});
