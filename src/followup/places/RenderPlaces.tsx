import {Image, StyleSheet, View} from 'react-native';
import {EmptyComponent} from '@/components/display/EmptyComponent';
import {CardForm, Touchable} from '@/components/layout';
import {memoRow} from '@/components/rows/memoRow';
import {BORDER_RADIUS} from '@/constants/borderRadius';
import type {PlaceGroup} from '@/core/records/place';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {icon} from '@/core/theme/icons';
import type {ShownPlace} from '@/dialogs/modals/ModalMap';
import {FadingScroll} from '@/kit/base/FadingScroll';
import {Text} from '@/platform/Text';

interface RenderPlacesProps {
  item: PlaceGroup;
  onPress: (place: ShownPlace) => void;
}

const getPlaceIcon = (type: string) => (type === 'hospital' || type === 'police' ? icon[type] : icon.mark);

/** The places of one type, in a list that scrolls separately. */
export const RenderPlaces = memoRow(({item: {type, type_th, places}, onPress}: RenderPlacesProps) => (
  <View style={styles.group}>
    <Text role="heading" style={styles.kind}>
      {type_th}
    </Text>
    <CardForm padding={0} viewStyle={styles.card}>
      <FadingScroll nestedScrollEnabled style={styles.list}>
        {places?.length ? (
          places.map((place, index) => (
            <Touchable
              // biome-ignore lint/suspicious/noArrayIndexKey: names may repeat, and the list is replaced as a whole
              key={index}
              onPress={() => onPress({...place, icon: getPlaceIcon(type)})}
              style={[styles.row, index > 0 && styles.next]}
            >
              <Image source={getPlaceIcon(type)} resizeMode="contain" style={styles.picture} alt="" />
              <View style={styles.texts}>
                <Text style={styles.name}>{place.name}</Text>
                <Text style={styles.phone}>
                  {place.formatted_phone_number ? `เบอร์ติดต่อ ${place.formatted_phone_number}` : 'ไม่มีเบอร์ติดต่อ'}
                </Text>
              </View>
              <Text style={styles.distance}>{place.distance}</Text>
            </Touchable>
          ))
        ) : (
          <EmptyComponent label="ไม่พบสถานที่ใกล้เคียง" />
        )}
      </FadingScroll>
    </CardForm>
  </View>
));

const styles = StyleSheet.create({
  group: {gap: normalize(10), paddingBottom: normalize(12)},
  kind: {
    ...fontStyle.Bold18,
    width: normalize(150),
    paddingVertical: normalize(4),
    paddingHorizontal: normalize(12),
    borderRadius: BORDER_RADIUS,
    color: '#fff',
    backgroundColor: color.red_main,
  },
  card: {overflow: 'hidden'},
  list: {maxHeight: normalize(280)},
  row: {flexDirection: 'row', alignItems: 'center', gap: normalize(12), padding: normalize(12)},
  next: {borderTopWidth: 1, borderTopColor: color.border_light},
  picture: {width: normalize(35), height: normalize(35)},
  texts: {flex: 1},
  name: {...fontStyle.Medium18, color: color.black},
  phone: {...fontStyle.Regular16, color: color.gray},
  distance: {...fontStyle.Medium16, color: color.gray_input},
});
