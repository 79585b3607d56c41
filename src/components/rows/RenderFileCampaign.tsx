/*
 * Renders a campaign file as a card with a PDF icon and the campaign's name, and hands the whole
 * file to the caller when it is pressed. The card has no padding of its own. The touchable inside
 * it carries the padding instead, so that presses near the edges of the card count too.
 */
import {Image, StyleSheet} from 'react-native';
import {CardForm, PADDING, Touchable} from '@/components/layout';
import type {CampaignFile} from '@/core/records/material';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontType, size} from '@/core/theme/fonts';
import {Text} from '@/platform/Text';
import {memoRow} from './memoRow';

interface RenderFileCampaignProps {
  item: CampaignFile;
  value?: unknown;
  index?: number;
  /**
   * Without it, a press does nothing, but the row still looks the same.
   */
  onPress?: (item: CampaignFile) => void;
}

/** A list row for a campaign file. */
export const RenderFileCampaign = memoRow(({item, onPress}: RenderFileCampaignProps) => (
  <CardForm padding={0} viewStyle={styles.card}>
    <Touchable onPress={() => onPress?.(item)} style={styles.row}>
      <Image source={require('@/resource/icons/pdf.png')} style={styles.icon} resizeMode="contain" />
      <Text style={styles.name} numberOfLines={1}>
        {item.campaign_name}
      </Text>
    </Touchable>
  </CardForm>
));

/** The same row, for campaign files about non-motor insurance. */
export const RenderCampaignNon = RenderFileCampaign;

/**
 * The name takes the width that the icon leaves, so a long one is cut off at the end of its single
 * line.
 */
const styles = StyleSheet.create({
  card: {marginHorizontal: PADDING, marginVertical: normalize(5)},
  row: {flexDirection: 'row', alignItems: 'center', padding: normalize(12)},
  icon: {width: normalize(35), height: normalize(35)},
  name: {flex: 1, marginLeft: normalize(10), fontFamily: fontType.medium, fontSize: size.s16, color: color.gray},
});
