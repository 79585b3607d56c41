import {useState} from 'react';
import {Image, ScrollView, StyleSheet, View} from 'react-native';
import {CardBgWave} from '@/components/cards/CardCorner';
import {MenuGrid, type MenuGridProps} from '@/components/rows/MenuGrid';
import {normalize} from '@/core/scaling';

/** A menu that fills the screen, with a decorative wave behind the tiles and another one at the bottom. */
export function MenuPage(props: MenuGridProps) {
  const [pageHeight, setPageHeight] = useState(0);
  return (
    <ScrollView
      bounces={false}
      showsVerticalScrollIndicator={false}
      onLayout={({nativeEvent}) => setPageHeight(nativeEvent.layout.height)}
    >
      <CardBgWave>
        {/* The minimum height keeps the wave at the bottom, even if there are few tiles. */}
        <View style={[styles.content, {minHeight: pageHeight && pageHeight - normalize(5)}]}>
          <Image
            source={require('@/resource/images/wave.png')}
            style={[styles.wave, {height: pageHeight / 5}]}
            resizeMode="stretch"
          />
          <MenuGrid {...props} />
        </View>
      </CardBgWave>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: {paddingBottom: normalize(60)},
  wave: {position: 'absolute', bottom: 0, width: '100%'},
});
