/*
 * Places a search bar above a filtered list and keeps no state: rows, flags and handlers all come
 * from the `jobs` object that `useJobPages` returns. A pressed chip or a submitted search calls a
 * handler of that object, and the resulting rows come back through the same prop. The search bar
 * is outside `FilteredList`, so it stays in place on tablets too, where the chips scroll with the
 * rows.
 */
import type {ReactElement} from 'react';
import {StyleSheet, View} from 'react-native';
import {HeadLine} from '@/components/headers/HeadLine';
import {InputSearch} from '@/components/inputs/InputSearch';
import {PADDING} from '@/components/layout';
import type {FollowItem} from '@/core/records/job';
import {normalize} from '@/core/scaling';
import {ChipStrip} from './ChipStrip';
import {FilteredList} from './FilteredList';
import type {useJobPages} from './useJobPages';

interface JobPagesProps {
  jobs: ReturnType<typeof useJobPages>;
  renderRow: (job: FollowItem) => ReactElement;
  /**
   * Shown when a load succeeds without returning rows.
   */
  emptyLabel: string;
}

/**
 * Used twice: as the visible heading and as the label of the chip strip.
 */
const TITLE = 'ประเภทประกัน';

/** A list of submitted jobs with a search bar and a filter by line of business. */
export const JobPages = ({jobs, renderRow, emptyLabel}: JobPagesProps) => (
  <View style={styles.screen}>
    <InputSearch
      key={jobs.searchBarKey}
      placeholder="ค้นหาตามใบเสนอราคา เลขทะเบียน หรือชื่อ"
      onSubmitEditing={jobs.onSearch}
      onClearSearch={jobs.onClearSearch}
      activeKeyword={jobs.keyword}
    />
    <FilteredList
      filters={
        <>
          <HeadLine title={TITLE} viewStyle={styles.head} />
          <ChipStrip label={TITLE} chips={jobs.chips} onPress={jobs.onChip} />
        </>
      }
      rows={jobs.rows}
      getKey={({quo_num}) => quo_num}
      renderRow={renderRow}
      isOutdated={jobs.isOutdated}
      hasMore={jobs.hasMore}
      isLoading={jobs.isLoading}
      hasFailed={jobs.hasFailed}
      message={jobs.message}
      onRefresh={jobs.load}
      onEnd={jobs.loadMore}
      emptyLabel={emptyLabel}
    />
  </View>
);

const styles = StyleSheet.create({
  screen: {flex: 1},
  head: {paddingHorizontal: PADDING, paddingTop: normalize(6), paddingBottom: normalize(8)},
});
