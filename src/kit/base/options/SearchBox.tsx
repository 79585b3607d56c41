/*
 * Draws a text field and a magnifier glyph side by side in one rounded row. It holds no state: the
 * text comes in as `value` and edits leave through `onChangeText`, so the owner has to pass the
 * new text back.
 */
import {StyleSheet, View} from 'react-native';
import {normalize} from '@/core/scaling';
import {Glyph} from '@/platform/Glyph';
import {TextInput} from '@/platform/TextInput';

interface SearchBoxProps {
  value?: string;
  onChangeText: (text: string) => void;
}

/** The search box of the option sheets. It reports every change of its text. */
export const SearchBox = ({value, onChangeText}: SearchBoxProps) => (
  <View style={styles.box}>
    <TextInput
      role="searchbox"
      aria-label="ค้นหา"
      placeholder="ค้นหา"
      placeholderTextColor="#767676"
      autoCapitalize="none"
      autoCorrect={false}
      value={value}
      onChangeText={onChangeText}
      style={styles.input}
    />
    <Glyph set="Feather" name="search" size={normalize(20)} color="#767676" />
  </View>
);

/**
 * The box pads only its right side, after the glyph, because the input already insets its own text
 * by the same 12.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    height: normalize(44),
    marginVertical: normalize(10),
    paddingRight: normalize(12),
    borderRadius: normalize(10),
    backgroundColor: '#f2f2f4',
  },
  input: {flex: 1, height: '100%', paddingHorizontal: normalize(12), fontSize: normalize(20)},
});
