import {useState} from 'react';
import {ScrollView, View} from 'react-native';
import {SafeAreaProvider} from 'react-native-safe-area-context';
import {icon} from '@/core/theme/icons';
import {Boxes} from '@/sales/games/boxes/Boxes';
import {GiftStage} from '@/sales/games/boxes/GiftStage';

/** The boxes of the box game: selectable, disabled (no points left), shaking, and opened with and without a prize. */
export default function GameBoxes() {
  const [tapped, setTapped] = useState<number>();
  return (
    <SafeAreaProvider>
      <ScrollView contentContainerStyle={{gap: 12}}>
        <Boxes pointsLeft={2} openedId={tapped} onPress={setTapped} />
        <Boxes pointsLeft={0} onPress={setTapped} />
        <View style={{gap: 12, paddingHorizontal: 30}}>
          <GiftStage number={1} isPrize={false} />
          <GiftStage number={2} content={icon.reward} isPrize />
          <GiftStage number={3} content={icon.sad} isPrize={false} />
        </View>
      </ScrollView>
    </SafeAreaProvider>
  );
}
