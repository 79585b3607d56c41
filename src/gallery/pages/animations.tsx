/*
 * Shows the entries of the `animation` map as tiles, each with its name and the number of times it
 * has finished.
 */
import {useState} from 'react';
import {Pressable, ScrollView, View} from 'react-native';
import {animation} from '@/core/theme/animations';
import {color} from '@/core/theme/color';
import {AnimationPlayer} from '@/platform/AnimationPlayer';
import {Text} from '@/platform/Text';

/** All animations. Pressing an animation replays it. */
export default () => (
  <ScrollView contentContainerStyle={{flexDirection: 'row', flexWrap: 'wrap', gap: 12, padding: 12}}>
    {Object.entries(animation).map(([name, source]) => (
      <Clip key={name} name={name} source={source} />
    ))}
  </ScrollView>
);

function Clip({name, source}: {name: string; source: (typeof animation)[keyof typeof animation]}) {
  // Used as the player's `key`: going from 0 to 1 makes React discard the old player and mount a
  // new one, which restarts the clip.
  const [plays, setPlays] = useState(0);
  // Kept in `Clip`, outside the keyed player, so the count survives a replay. The updater form
  // adds to the latest count even if `onFinish` comes from an earlier render.
  const [ends, setEnds] = useState(0);
  return (
    <Pressable onPress={() => setPlays(plays + 1)}>
      <View style={{backgroundColor: name === 'fireworks' ? color.red_main : '#fff', borderRadius: 12}}>
        <AnimationPlayer
          key={plays}
          source={source}
          loop={name.startsWith('load')}
          style={{width: 165, height: 165}}
          onFinish={() => setEnds((count) => count + 1)}
        />
      </View>
      <Text>
        {name} {ends}
      </Text>
    </Pressable>
  );
}
