import {Image, StyleSheet, View} from 'react-native';
import {ReadingOverlay} from '@/components/files/ReadingOverlay';
import {ContentPinkLight, Touchable} from '@/components/layout';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontType, size} from '@/core/theme/fonts';
import {icon} from '@/core/theme/icons';
import type {FormField} from '@/core/types/form';
import {memoField} from '@/kit/base/memoField';
import {attachmentLabel, PickedFileView} from '@/kit/base/PickedFileView';
import {Text} from '@/platform/Text';
import type {FieldProps} from './fieldProps';
import {inputStyles} from './inputStyles';

interface FileCustomProps extends Pick<FieldProps, 'item' | 'value' | 'containerStyle'> {
  /** Index of the tile in its row. `undefined` if the tile isn't in a row. */
  index?: number;
  onPress?(item: FormField): void;
}

/** The `id` of an invisible tile that fills up a row, so that the other tiles keep their width. */
const SPACER_ID = 99;

/** A tile for an attachment. Shows what to attach, or the picked file. */
export const FileCustom = memoField(({item, value, containerStyle, index, onPress}: FileCustomProps) => {
  const {id, ref = '', label, ic = icon.camera, ic_size = 36, imageStyle, keepsLabel} = item;
  const [name, star] = label?.split(/ (?=\*$)/) ?? [];
  // Many forms only mark required files with an asterisk in the label.
  const isRequired = item.isRequire ?? Boolean(star);
  // A tile outside a row is as wide as the fields around it.
  const outerStyle = [inputStyles.field, containerStyle, index === undefined && styles.alone];
  if (Number(id) === SPACER_ID) return <View style={[outerStyle, styles.spacer]} />;

  const side = normalize(ic_size);
  return (
    <ContentPinkLight style={[outerStyle, styles.tile, isRequired && !value && styles.missing]}>
      <Touchable aria-label={attachmentLabel(label, value)} onPress={() => onPress?.(item)} style={styles.area}>
        <PickedFileView value={value} documentIcon={icon.file} nameStyle={styles.text} imageStyle={imageStyle}>
          <Image source={ic} resizeMode="contain" style={{width: side, height: side}} />
          <Text style={[styles.text, index !== undefined && styles.besideOthers]}>
            {name}
            {/* The non-breaking space keeps the asterisk on the line of the last word. */}
            {isRequired && star && <Text style={styles.star}>{`\u00a0${star}`}</Text>}
          </Text>
        </PickedFileView>
        {Boolean(value && keepsLabel) && (
          <Text numberOfLines={1} style={styles.keptLabel}>
            {label?.replace('\n', ' ')}
          </Text>
        )}
      </Touchable>
      <ReadingOverlay field={ref} />
    </ContentPinkLight>
  );
});

const LINE_HEIGHT = normalize(21);

const styles = StyleSheet.create({
  alone: {width: 'auto'},
  tile: {alignSelf: 'stretch', padding: 0, overflow: 'hidden'},
  missing: {borderColor: color.red_main},
  // An invisible border, so that the spacer is as wide as the other tiles.
  spacer: {borderWidth: 1, borderColor: 'transparent'},
  area: {flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: normalize(2)},
  text: {fontSize: size.s18, color: color.black2, textAlign: 'center'},
  // Space for two lines of text, so that the icons of all tiles in a row are level.
  besideOthers: {lineHeight: LINE_HEIGHT, minHeight: 2 * LINE_HEIGHT},
  star: {fontFamily: fontType.bold, color: color.red_main},
  keptLabel: {marginTop: normalize(4), fontSize: size.s16, color: color.black2},
});
