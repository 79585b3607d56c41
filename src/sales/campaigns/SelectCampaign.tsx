/*
 * Loads which campaigns the user may see and shows a banner card for each, leading to its screen.
 * The travel campaign is offered once loading ends, whatever the response, while the bonus depends
 * on a flag in it. A failed request therefore still leaves one usable card below the error notice.
 */
import {StyleSheet, View} from 'react-native';
import {ContentScrollView, PADDING} from '@/components/layout';
import {LoadingRows} from '@/components/lists/LoadingRows';
import {LoadNotice} from '@/components/lists/LoadNotice';
import {screenWrapper} from '@/components/screen/screenWrapper';
import {useLoad} from '@/components/screen/useLoad';
import {settings} from '@/core/config';
import {isSet} from '@/core/forms/given';
import {route} from '@/core/navigation/navigate';
import {CHECK_SPC_CAMPAIGN} from '@/core/net/endpoints';
import {POST} from '@/core/net/request';
import {normalize} from '@/core/scaling';
import {CardCampaign} from './CardCampaign';

/**
 * Builds the address of a default banner, used when the response has no image or an empty one.
 */
const bannerUrl = (name: string) => `${settings.fileStore}/asset/${name}`;

/** The campaigns that are available to the user. Each opens its ranking or bonus. */
const SelectCampaign = () => {
  const {result, isLoading, hasFailed, message, load} = useLoad(() => POST(CHECK_SPC_CAMPAIGN, {}));
  // Spreading an undefined `result` gives an empty object, so the fields can be read before
  // loading has finished or after it has failed.
  const {KSBshow, imgBanner, imgBanner_sale_2p} = {...result};
  // `KSBshow` goes through `isSet` because it can be the string '0', which is truthy in
  // JavaScript.
  return (
    <ContentScrollView contentContainerStyle={styles.page}>
      {isLoading ? (
        <View style={styles.inset}>
          <LoadingRows />
        </View>
      ) : (
        <>
          {hasFailed && <LoadNotice onRetry={load} message={message} style={[styles.inset, styles.notice]} />}
          {isSet(KSBshow) && (
            <CardCampaign
              campaignName="Kuv Special Bonus 2%"
              imguri={imgBanner_sale_2p || bannerUrl('sale_campaign_2p_9.jpg')}
              onPress={() => route('ReportSales')}
            />
          )}
          <CardCampaign
            campaignName="แคมเปญท่องเที่ยว"
            imguri={imgBanner || bannerUrl('trip_yaya.jpg')}
            onPress={() => route('Ranking')}
          />
        </>
      )}
    </ContentScrollView>
  );
};

export default screenWrapper()(SelectCampaign);

/**
 * The page has no side padding, so the placeholder rows and the notice bring their own margin
 * through `inset`.
 */
const styles = StyleSheet.create({
  page: {paddingTop: normalize(20), paddingHorizontal: 0},
  inset: {marginHorizontal: PADDING},
  notice: {marginBottom: normalize(20)},
});
