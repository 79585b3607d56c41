import {useState} from 'react';
import {StyleSheet, type TextInputInstance, View} from 'react-native';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {Glyph} from '@/platform/Glyph';
import {hasPhysicalKeyboard} from '@/platform/hasPhysicalKeyboard';
import {TextInput} from '@/platform/TextInput';

interface InputSearchRBProps {
  value?: string;
  onChangeText: (text: string) => void;
}

/**
 * Focuses the search box once the sheet's window has the focus. `autoFocus` is too early if the sheet opens above a
 * dialog, which then takes the focus back.
 */
function focusWithWindow(box: TextInputInstance | null) {
  const element = box as unknown as HTMLElement | null;
  if (!element || !hasPhysicalKeyboard() || document.activeElement === element) return;
  const window = element.closest('[tabindex="-1"]');
  window?.addEventListener('focus', () => queueMicrotask(() => element.focus()), {once: true});
}

/** The search box of the option sheets. */
export function InputSearchRB({value, onChangeText}: InputSearchRBProps) {
  const [isFocused, setFocused] = useState(false);
  return (
    <View style={[styles.box, isFocused && styles.focused]}>
      <TextInput
        ref={focusWithWindow}
        role="searchbox"
        aria-label="ค้นหา"
        placeholder="ค้นหา"
        placeholderTextColor={color.gray}
        autoCapitalize="none"
        autoCorrect={false}
        value={value}
        onChangeText={onChangeText}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
        autoFocus={hasPhysicalKeyboard()}
        // Keeps the focus after Enter if there is a physical keyboard, so that the arrow keys can move it to the
        // options.
        blurOnSubmit={!hasPhysicalKeyboard()}
        style={styles.input}
      />
      <Glyph set="Feather" name="search" size={normalize(20)} color={color.gray} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    height: normalize(44),
    marginVertical: normalize(10),
    paddingRight: normalize(12),
    borderWidth: 1,
    borderColor: 'transparent',
    borderRadius: normalize(10),
    backgroundColor: '#f2f2f4',
  },
  focused: {borderColor: color.primary, backgroundColor: '#fff'},
  input: {
    flex: 1,
    width: 0,
    height: '100%',
    paddingHorizontal: normalize(12),
    fontSize: normalize(20),
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});
