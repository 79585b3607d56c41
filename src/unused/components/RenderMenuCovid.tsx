import {Image, StyleSheet, View} from 'react-native';
import {Touchable} from '@/components/layout';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {size} from '@/core/theme/fonts';
import type {MenuItem} from '@/core/types/tables';
import {Gradient} from '@/platform/Gradient';
import {Text} from '@/platform/Text';

interface RenderMenuCovidProps {
  item: Pick<MenuItem, 'id' | 'label' | 'sub_label'>;
  index?: number;
  onPress: () => void;
}

/** A tile with a banner image. An item with the id 99 is rendered as an empty cell. */
export const RenderMenuCovid = ({item, onPress}: RenderMenuCovidProps) =>
  item.id === 99 ? (
    <View style={{flex: 1, margin: normalize(22)}} />
  ) : (
    <Touchable onPress={() => onPress()} style={styles.area}>
      <Image source={require('@/resource/images/covid_nav.png')} style={styles.picture} resizeMode="cover" />
      <Gradient colors={color.card_covid} to="top right" style={styles.texts}>
        <Text style={styles.label}>{item.label}</Text>
        <Text style={styles.subLabel}>{item.sub_label}</Text>
      </Gradient>
    </Touchable>
  );

const styles = StyleSheet.create({
  area: {flex: 1, marginHorizontal: normalize(10)},
  picture: {width: '100%', height: normalize(70), borderRadius: normalize(10)},
  texts: {
    position: 'absolute',
    top: normalize(8),
    left: 0,
    right: 0,
    height: normalize(70),
    paddingHorizontal: normalize(10),
    alignItems: 'flex-end',
    justifyContent: 'center',
    borderRadius: normalize(10),
  },
  label: {fontSize: size.s22, color: '#fff'},
  subLabel: {fontSize: size.s20, color: '#fff'},
});
