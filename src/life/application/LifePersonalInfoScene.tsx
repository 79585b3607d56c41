/*
 * Fetches what the life application form needs and renders the form once it has arrived. The
 * navigation parameters supply the plan, whose `quo_num` drives the request. `fetchApplication`
 * merges three responses into one result, which `ApplicationForm` receives as `loaded`. Until
 * there is a result, `LoadState` takes the form's place and its retry calls the same `load`, while
 * the customer card above needs only `item`.
 */
import {useRef} from 'react';
import {type ScrollViewInstance, StyleSheet} from 'react-native';
import {KeyboardComponent} from '@/components/display/KeyboardComponent';
import {ContentScrollView} from '@/components/layout';
import {LoadState} from '@/components/lists/LoadState';
import {type ScreenProps, screenWrapper} from '@/components/screen/screenWrapper';
import {useLoad} from '@/components/screen/useLoad';
import {toList} from '@/core/forms/given';
import {getParams} from '@/core/navigation/navigate';
import {GET_COVID_DEFAULT, GET_DEFAULT_WORK1, GET_INFORMATION_LIFE} from '@/core/net/endpoints';
import {getShared} from '@/core/net/getShared';
import {joinResponses} from '@/core/net/joinResponses';
import {GET} from '@/core/net/request';
import {normalize} from '@/core/scaling';
import type {ResponseEnvelope} from '@/core/types/records';
import {AccorLifeCustomerDetail} from '@/dialogs/cards/life/AccorLifeCustomerDetail';
import {filterPersonTitles} from '@/forms/fields/holderTypes';
import {ApplicationForm} from './ApplicationForm';
import type {LoadedApplication} from './applicationAnswers';

/** Loads the saved plan and the form's option lists. Fails if the plan, titles or places are missing. */
async function fetchApplication(quo_num: string): Promise<ResponseEnvelope<LoadedApplication>> {
  // The requests don't depend on each other, so they run at the same time. If one promise rejects,
  // so does the whole call.
  const [defaults, lists, information] = await Promise.all([
    getShared(GET_DEFAULT_WORK1()),
    getShared(GET_COVID_DEFAULT),
    GET(GET_INFORMATION_LIFE(quo_num)),
  ]);
  const titles = filterPersonTitles(defaults.result?.data_title);
  const table = toList(lists.result?.address);
  // `lists.result` needs no check of its own: `table` comes from its `address`, so a table with
  // rows implies that it exists.
  return joinResponses(
    [defaults, lists, information],
    {titles, table, lists: lists.result, information: information.result},
    titles.length > 0 && table.length > 0 && !!information.result,
  );
}

/** The screen with the application form for a life insurance plan. */
const LifePersonalInfoScene = (props: ScreenProps) => {
  const {item, flow} = getParams<'LifePersonalInfoScene'>(props);
  const {quo_num} = item;
  const {result, load, ...loading} = useLoad(() => fetchApplication(quo_num), {subject: quo_num});
  const scrollView = useRef<ScrollViewInstance>(null);
  // The `key` makes React mount a new form when `quo_num` changes, so state held for one plan
  // can't carry over to another.
  return (
    <KeyboardComponent>
      <ContentScrollView ref={scrollView} contentContainerStyle={styles.page}>
        <AccorLifeCustomerDetail item={item} />
        {result ? (
          <ApplicationForm key={quo_num} {...props} item={item} flow={flow} loaded={result} scrollView={scrollView} />
        ) : (
          <LoadState {...loading} onRetry={load} />
        )}
      </ContentScrollView>
    </KeyboardComponent>
  );
};

export default screenWrapper()(LifePersonalInfoScene);

const styles = StyleSheet.create({page: {gap: normalize(12)}});
