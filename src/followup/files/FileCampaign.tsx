/*
 * Lets the user pick an insurance type, then an insurer, then one of the insurer's files to
 * preview. Type, insurer and product live in FileCampaign's state: the first two decide what the
 * two useLoad calls fetch, while the product only filters files already loaded. Insurers and files
 * load separately, so each has its own loading and error state. Changing the type clears the
 * insurer, and changing either one resets the product. Pressing a type or insurer that is already
 * selected reloads instead.
 */
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {Blank} from '@/components/display/Blank';
import {EmptyComponent} from '@/components/display/EmptyComponent';
import {SeparatorComponent} from '@/components/display/LineComponent';
import {ScrollIntoView} from '@/components/display/ScrollIntoView';
import {SkeletonBox} from '@/components/display/SkeletonBox';
import {ContentScrollView, PADDING, Row} from '@/components/layout';
import {ChipStrip} from '@/components/lists/ChipStrip';
import {LoadNotice} from '@/components/lists/LoadNotice';
import {LoadState} from '@/components/lists/LoadState';
import {RenderCampaignNon, RenderFileCampaign} from '@/components/rows/RenderFileCampaign';
import {RenderFilterNonmotor} from '@/components/rows/RenderFilterNonmotor';
import {type ScreenProps, screenWrapper} from '@/components/screen/screenWrapper';
import {useLoad} from '@/components/screen/useLoad';
import {filter_file_campign, filter_nonmotor_campaign, withActiveChip} from '@/constants/menus/filters';
import {animationSlide} from '@/core/lib/animationSlide';
import {getParams, route} from '@/core/navigation/navigate';
import type {CampaignFile} from '@/core/records/material';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {RefreshControl} from '@/platform/RefreshControl';
import {Text} from '@/platform/Text';
import {ALL_PRODUCTS, fetchCampaignFiles, fetchInsurers, filterByProduct, NON_MOTOR} from './campaignFiles';
import {SelectCompany} from './SelectCompany';

/**
 * The result of the files loader while no insurer is selected. It has the shape of a server
 * response, so the load ends with an empty list without a request.
 */
const NO_FILES = {success: true, result: [], message: ''};

const FilesPlaceholder = () => (
  <View role="progressbar" aria-label="กำลังโหลด" style={styles.waiting}>
    {[0, 1, 2].map((index) => (
      <SkeletonBox key={index} style={styles.waitingFile} />
    ))}
  </View>
);

/**
 * The part of a useLoad result that is needed to show its state and to retry. It leaves out the
 * data, so the loads of insurers and of files both fit.
 */
type LoadResult = Pick<ReturnType<typeof useLoad>, 'isLoading' | 'hasFailed' | 'message' | 'load'>;

/**
 * Does nothing while a load is pending, so repeated presses don't send the same request twice.
 */
const reloadUnlessLoading = ({isLoading, load}: LoadResult) => {
  if (!isLoading) void load();
};

/** A notice that the last reload failed. Shown with the data from an earlier load. */
const ReloadFailedNotice = ({hasFailed, message, load}: LoadResult) =>
  hasFailed && <LoadNotice message={message} onRetry={load} style={[styles.inset, styles.notice]} />;

interface FileRowsProps {
  loaded: LoadResult;
  files: readonly CampaignFile[];
  FileRow: typeof RenderFileCampaign | typeof RenderCampaignNon;
  onOpen: (item: CampaignFile) => void;
}

/** The files of the selected insurer, or a loading, error or empty state if there are none to show. */
function FileRows({loaded, files, FileRow, onOpen}: FileRowsProps) {
  // Files are checked before the loading and error states, so a reload that is running or has
  // failed leaves them in view. With two files and a failed reload, the notice appears above both.
  if (files.length > 0)
    return (
      <>
        <ReloadFailedNotice {...loaded} />
        {files.map((file) => (
          <FileRow key={`${file.campaign_name} ${file.file1}`} item={file} onPress={() => onOpen(file)} />
        ))}
      </>
    );
  // Also reached during a reload if the product filter leaves no files, as `files` is the filtered
  // list.
  if (loaded.isLoading)
    return (
      <View style={styles.inset}>
        <FilesPlaceholder />
      </View>
    );
  return (
    <View style={styles.inset}>
      <LoadState {...loaded} onRetry={loaded.load}>
        <EmptyComponent label="ไม่มีไฟล์แคมเปญ" />
      </LoadState>
    </View>
  );
}

/** The campaign files of an insurer, such as premium tables and brochures, for motor, non-motor or life insurance. */
const FileCampaign = (props: ScreenProps) => {
  // The route parameter only sets the initial type. Later choices are kept in the state below.
  const {flow = 'ประกันรถ'} = getParams<'FileCampign'>(props);
  const [insuranceType, setInsuranceType] = useState(flow);
  const [company, setCompany] = useState('');
  const [product, setProduct] = useState(ALL_PRODUCTS);
  const insuranceTypes = withActiveChip(filter_file_campign, ({value}) => value === insuranceType);
  const products = withActiveChip(filter_nonmotor_campaign, ({value}) => value === product);
  const insurers = useLoad(() => fetchInsurers(insuranceType), {subject: insuranceType});
  // The subject contains both inputs of the request, so a change of either replaces the old files
  // rather than counting as a reload. Otherwise the files of one insurer could appear under the
  // heading of another.
  const files = useLoad(async () => (company ? fetchCampaignFiles(insuranceType, company) : NO_FILES), {
    subject: `${insuranceType} ${company}`,
    onLoaded: animationSlide,
  });
  // Filters what is already loaded, so choosing a product sends no request.
  const shownFiles = filterByProduct(product, files.result ?? []);

  const reload = () => {
    for (const each of [insurers, files]) reloadUnlessLoading(each);
  };
  const selectInsuranceType = (index: number) => {
    // A chip without a value counts as the current type, so pressing it reloads.
    const {value = insuranceType} = insuranceTypes[index];
    // Comes before the early return, so pressing the current type also removes the product filter.
    setProduct(ALL_PRODUCTS);
    if (value === insuranceType) return reload();
    setInsuranceType(value);
    // The insurer was chosen from the list of the previous type. Keeping it would request its
    // files under the new type.
    setCompany('');
  };
  // The default covers a logo without a `company_name`: pressing it leaves no insurer selected.
  const selectCompany = (name = '') => {
    setProduct(ALL_PRODUCTS);
    // Setting the same name again would change no state and so load nothing. A repeated press
    // therefore has to ask for the reload itself.
    if (name === company) reloadUnlessLoading(files);
    else setCompany(name);
  };

  // Only reloads show the refresh spinner. Selecting another insurer or insurance type shows a placeholder instead, as
  // the spinner would push the page down on iOS.
  const isReloading = [insurers, files].some(({isLoading, result}) => isLoading && result);
  const FileRow = insuranceType === NON_MOTOR ? RenderCampaignNon : RenderFileCampaign;
  // Rows are rendered only while an insurer is selected, so `company` is never empty here.
  const open = (item: CampaignFile) => route('PreviewFile', {item, company_name: company});
  return (
    <ContentScrollView
      refreshControl={<RefreshControl refreshing={isReloading} onRefresh={reload} />}
      contentContainerStyle={styles.page}
    >
      <Row role="radiogroup" aria-label="ประเภทประกัน">
        {insuranceTypes.map((chip, index) => (
          <RenderFilterNonmotor key={chip.id} item={chip} index={index} onPress={selectInsuranceType} />
        ))}
      </Row>
      <SeparatorComponent width="100%" lineStyle={styles.line} />
      <SelectCompany
        key={insuranceType}
        logos={insurers}
        value={company}
        onPress={({company_name}) => selectCompany(company_name)}
      />
      {company === '' ? (
        !!insurers.result?.length && (
          <>
            <ReloadFailedNotice {...insurers} />
            <EmptyComponent label="เลือกบริษัทประกันเพื่อดูไฟล์แคมเปญ" marginTop={60} />
          </>
        )
      ) : (
        <ScrollIntoView key={company}>
          <Text role="heading" style={styles.company}>
            {company}
          </Text>
          {insuranceType === NON_MOTOR && (
            <ChipStrip
              label="ผลิตภัณฑ์"
              chips={products}
              onPress={(index) => setProduct(products[index].value ?? ALL_PRODUCTS)}
            />
          )}
          <FileRows loaded={files} files={shownFiles} FileRow={FileRow} onOpen={open} />
        </ScrollIntoView>
      )}
      <Blank />
    </ContentScrollView>
  );
};

export default screenWrapper()(FileCampaign);

const styles = StyleSheet.create({
  page: {paddingHorizontal: 0},
  line: {marginBottom: normalize(10), backgroundColor: '#DDDDDD'},
  inset: {marginHorizontal: PADDING},
  notice: {marginVertical: normalize(5)},
  waiting: {gap: normalize(10), marginTop: normalize(5)},
  waitingFile: {height: normalize(51)},
  company: {...fontStyle.Bold24, marginVertical: normalize(12), color: color.black, textAlign: 'center'},
});
