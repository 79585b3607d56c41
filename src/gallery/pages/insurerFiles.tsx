import {NavigationContainer} from '@react-navigation/native';
import {createNativeStackNavigator} from '@react-navigation/native-stack';
import {useRef} from 'react';
import {ScrollView} from 'react-native';
import {SafeAreaProvider} from 'react-native-safe-area-context';
import {ButtonMain} from '@/components/buttons/ButtonMain';
import {CardInsurerFiles} from '@/components/cards/CardInsurerFiles';
import {settings} from '@/core/config';
import {RBShared, type RBSharedHandle} from '@/dialogs/share/RBShared';
import {picture} from '../picture';

const Stack = createNativeStackNavigator();
const files = [settings.manualFile, picture('#698FF2', 600, 400)];

function Sample() {
  const formats = useRef<RBSharedHandle>(null);
  return (
    <ScrollView contentContainerStyle={{padding: 16}}>
      <CardInsurerFiles files={files} shared />
      <ButtonMain title="แชร์เพื่อส่งต่อ" onPress={() => formats.current?.open()} />
      <ButtonMain title="ถ่ายรูปเอกสาร" onPress={() => formats.current?.openModal(settings.manualFile)} />
      <RBShared ref={formats} fnCallback={() => {}} />
    </ScrollView>
  );
}

/** The papers that an insurer has attached, and the ways to send a document on. */
export default () => (
  <SafeAreaProvider>
    <NavigationContainer>
      <Stack.Navigator screenOptions={{headerShown: false}}>
        <Stack.Screen name="Sample" component={Sample} />
      </Stack.Navigator>
    </NavigationContainer>
  </SafeAreaProvider>
);
