import {type ReactNode, startTransition, useState} from 'react';
import {
  type ImageSourcePropType,
  Keyboard,
  Pressable,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
} from 'react-native';
import {normalizeThaiText} from '@/core/lib/text/text';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {Glyph} from '@/platform/Glyph';
import {ImageBackground} from '@/platform/ImageBackground';
import {TextInput} from '@/platform/TextInput';
import {DoubleTapShield} from './DoubleTapShield';

export interface SearchBarProps {
  placeholder?: string;
  /** Called with the search text while the user types. */
  onChangeText?: (text: string) => void;
  /** Called with the search text when the user submits it. */
  onSubmitEditing?: (text: string) => void;
  onClearSearch?: () => void;
  /**
   * The keyword by which the list is filtered. Displayed again if the user submits an empty search field, as only the
   * clear button resets the search.
   */
  activeKeyword?: string;
  /** Rendered to the right of the search field. */
  right?: ReactNode;
}

interface SearchBarLook {
  picture: ImageSourcePropType;
  textStyle: StyleProp<TextStyle>;
}

/**
 * Calls a function that updates the list, and renders the list in the background. Otherwise, the search box would only
 * show a typed letter once a long list has rendered.
 */
const updateInBackground = (update: () => unknown) =>
  // Drops the result, as `startTransition` would only show the updates after a returned promise has resolved.
  startTransition(() => void update());

/**
 * The search bar at the top of a list. Its callbacks receive the text as normalised by `normalizeThaiText`. After a
 * search, the search button turns into a button that clears the search.
 */
export function SearchBar({
  placeholder = 'ค้นหา',
  onChangeText,
  onSubmitEditing,
  onClearSearch,
  activeKeyword = '',
  right,
  picture,
  textStyle,
}: SearchBarProps & SearchBarLook) {
  const [text, setText] = useState(activeKeyword);
  const [isSubmitted, setSubmitted] = useState(Boolean(activeKeyword));
  const isSearched = isSubmitted || Boolean(onChangeText && text);
  const handleTyping = (typed: string) => {
    setText(typed);
    updateInBackground(() => onChangeText?.(normalizeThaiText(typed)));
  };
  const search = () => {
    setSubmitted(true);
    // Otherwise, the keyboard of a phone would stay open after a press on the search button, and cover the results.
    Keyboard.dismiss();
    const keyword = normalizeThaiText(text);
    if (activeKeyword && !keyword) setText(activeKeyword);
    onSubmitEditing?.(keyword);
  };
  const clear = () => {
    setText('');
    setSubmitted(false);
    updateInBackground(() => onClearSearch?.());
  };
  return (
    <ImageBackground source={picture} resizeMode="stretch" style={styles.bar}>
      <View style={styles.pill}>
        <TextInput
          aria-label={placeholder}
          placeholder={placeholder}
          placeholderTextColor={color.gray_2}
          value={text}
          onChangeText={handleTyping}
          onSubmitEditing={search}
          returnKeyType="search"
          autoCapitalize="none"
          autoCorrect={false}
          style={[styles.text, textStyle]}
        />
        <View>
          <Pressable
            role="button"
            aria-label={isSearched ? 'ล้างคำค้นหา' : 'เริ่มค้นหา'}
            onPress={isSearched ? clear : search}
            style={({pressed}) => [styles.button, pressed && styles.pressed]}
          >
            <Glyph
              set={isSearched ? 'Ionicons' : 'Entypo'}
              name={isSearched ? 'close' : 'magnifying-glass'}
              size={normalize(20)}
              color={color.red_main}
            />
          </Pressable>
          <DoubleTapShield key={String(isSearched)} />
        </View>
      </View>
      {right}
    </ImageBackground>
  );
}

const HEIGHT = normalize(44);

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: normalize(10),
    width: '100%',
    paddingTop: normalize(10),
    paddingBottom: normalize(20),
    paddingHorizontal: normalize(20),
    // Visible while the background image is loading.
    backgroundColor: color.bg_red,
  },
  pill: {
    flex: 1,
    flexDirection: 'row',
    height: HEIGHT,
    borderRadius: normalize(40),
    backgroundColor: '#fff',
    overflow: 'hidden',
  },
  text: {flex: 1, width: 0, height: HEIGHT, paddingLeft: normalize(18), outlineStyle: 'solid', outlineWidth: 0},
  button: {flex: 1, width: normalize(48), alignItems: 'center', justifyContent: 'center'},
  pressed: {opacity: 0.5},
});
