import {type ImageSourcePropType, StyleSheet, View} from 'react-native';
import {ImageComponent} from '@/components/display/ImageComponent';
import {CardForm, Touchable} from '@/components/layout';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontType, size} from '@/core/theme/fonts';
import {Text} from '@/platform/Text';

interface MenuMemberProps {
  item: {title: string; desc: string; icon: ImageSourcePropType; align?: string};
  onPress: () => void;
}

const PINK = '#FFD7DB';

/** An item in the member menu. The image is on the right if `align` is "right", otherwise on the left. */
export function MenuMember({item, onPress}: MenuMemberProps) {
  const isRight = item.align === 'right';
  return (
    <CardForm padding={0} viewStyle={styles.card}>
      <Touchable onPress={() => onPress()} style={[styles.row, !isRight && styles.mirrored]}>
        <View style={[styles.texts, !isRight && {alignItems: 'flex-end'}]}>
          <Text style={styles.title}>{item.title}</Text>
          <View style={styles.bar} />
          <Text style={styles.desc} numberOfLines={1}>
            {item.desc}
          </Text>
        </View>
        <View style={[styles.panel, isRight ? styles.roundLeft : styles.roundRight]}>
          <ImageComponent source={item.icon} style={styles.icon} />
        </View>
      </Touchable>
    </CardForm>
  );
}

const HALF_CIRCLE = normalize(55);

const styles = StyleSheet.create({
  card: {marginBottom: normalize(13), overflow: 'hidden'},
  row: {flexDirection: 'row', paddingVertical: 0},
  mirrored: {flexDirection: 'row-reverse'},
  texts: {width: '65%', height: normalize(105), padding: normalize(12)},
  title: {fontFamily: fontType.bold, fontSize: size.s26, color: color.red_text_coupon},
  bar: {width: '40%', height: normalize(3), marginTop: normalize(2), backgroundColor: PINK},
  desc: {marginTop: 'auto', fontSize: size.s18, color: color.gray_input},
  panel: {width: '35%', alignItems: 'center', justifyContent: 'center', backgroundColor: PINK},
  roundLeft: {borderTopLeftRadius: HALF_CIRCLE, borderBottomLeftRadius: HALF_CIRCLE},
  roundRight: {borderTopRightRadius: HALF_CIRCLE, borderBottomRightRadius: HALF_CIRCLE},
  icon: {width: '90%', height: normalize(70)},
});
