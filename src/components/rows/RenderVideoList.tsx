/*
 * Shows a video as a card with its picture at the left and a title of at most two lines at the
 * right. The whole content of the card is one link, which opens the video's `ytb_link`.
 */
import {StyleSheet} from 'react-native';
import {ImageComponent} from '@/components/display/ImageComponent';
import {CardForm, Touchable} from '@/components/layout';
import type {GuideVideo} from '@/core/records/material';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontType, size} from '@/core/theme/fonts';
import {openLink} from '@/platform/openLink';
import {Text} from '@/platform/Text';
import {memoRow} from './memoRow';

/** A video in the user manual. */
export const RenderVideoList = memoRow(({item}: {item: GuideVideo; index?: number}) => (
  <CardForm padding={0} viewStyle={styles.card}>
    <Touchable role="link" onPress={() => openLink(item.ytb_link)} style={styles.row}>
      <ImageComponent source={{uri: item.img_url}} style={styles.picture} />
      <Text style={styles.title} numberOfLines={2}>
        {item.title}
      </Text>
    </Touchable>
  </CardForm>
));

/**
 * The picture is as high as the card, so it fills the card from top to bottom, and `overflow` cuts
 * it off at the card's edges. The growth factors 1 and 2 give the title about twice the width of
 * the picture.
 */
const styles = StyleSheet.create({
  card: {height: normalize(80), overflow: 'hidden'},
  row: {flex: 1, flexDirection: 'row', alignItems: 'center', paddingVertical: 0},
  picture: {flex: 1, height: normalize(80)},
  title: {
    flex: 2,
    paddingHorizontal: normalize(12),
    fontFamily: fontType.medium,
    fontSize: size.s16,
    color: color.gray,
  },
});
