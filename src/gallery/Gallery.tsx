import {useFonts} from 'expo-font';
import {type ComponentType, lazy, Suspense} from 'react';
import {ScrollView, View} from 'react-native';
import {color} from '@/core/theme/color';
import {fontFiles} from '@/core/theme/fontFiles';
import {fontStyle} from '@/core/theme/fonts';
import {Text} from '@/platform/Text';
import {pages} from './pages';

const opened = new URLSearchParams(globalThis.location?.search).get('page') as keyof typeof pages | null;
const Page: ComponentType | null = opened && pages[opened] ? lazy(pages[opened]) : null;

/** Shows the app's components in various states, one page at a time. For development, tests and benchmarks only. */
export function Gallery() {
  const [ready] = useFonts(fontFiles);
  if (!ready) return null;
  if (!Page)
    return (
      <ScrollView contentContainerStyle={{padding: 16, gap: 12}}>
        {Object.keys(pages).map((name) => (
          <Text
            key={name}
            role="link"
            onPress={() => globalThis.location.assign(`?page=${name}`)}
            style={[fontStyle.Bold16, {color: color.red_main}]}
          >
            {name}
          </Text>
        ))}
      </ScrollView>
    );
  return (
    <Suspense>
      <View style={{flex: 1, backgroundColor: color.bg}}>
        <Page />
      </View>
    </Suspense>
  );
}
