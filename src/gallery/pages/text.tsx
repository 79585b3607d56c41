import {ScrollView} from 'react-native';
import {fontStyle} from '@/core/theme/fonts';
import {Text} from '@/platform/Text';

/** All named text styles, with Thai marks above and below the characters. */
export default () => (
  <ScrollView contentContainerStyle={{padding: 16, gap: 4}}>
    {Object.entries(fontStyle).map(([name, style]) => (
      <Text key={name} style={style} numberOfLines={1}>
        {name} ผู้เอาประกันภัย น้ำท่วม ฎีกา ปั๊ม
      </Text>
    ))}
  </ScrollView>
);
