import {Image, type ImageStyle, Pressable, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {normalize} from '@/core/scaling';
import type {PictureSource} from '@/core/types/form';
import {Text} from '@/platform/Text';
import {memoField} from '../base/memoField';
import {attachmentLabel, PickedFileView} from '../base/PickedFileView';
import {ContentPinkLight} from '../pieces/layout';
import {useStyles, useTheme} from '../theme/KuvProvider';
import type {FieldProps} from './fieldProps';
import {fieldStyles} from './styles';

interface FileCustomProps extends Pick<FieldProps, 'refs' | 'value' | 'label' | 'containerInputStyle'> {
  id?: number | string;
  /** Index of the tile in its row. */
  index?: number;
  ic?: PictureSource;
  ic_size?: number;
  imageStyle?: StyleProp<ImageStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  onPressImage?(ref: string, value: unknown, index?: number, label?: string): void;
}

/** The `id` of an empty tile that fills up a row, so that the other tiles keep their width. */
const SPACER = 99;

/** An attachment tile. Shows what to attach, or the attached file. */
export const FileCustom = memoField((props: FileCustomProps) => {
  const {refs, value, label, index = 0, id, ic_size = 36, imageStyle, onPressImage} = props;
  const styles = useStyles(fieldStyles);
  const {icon} = useTheme();
  const tileStyle = [
    styles.containerInputLabel,
    props.containerInputStyle,
    props.containerStyle,
    index > 0 && look.next,
  ];
  if (Number(id) === SPACER) return <View style={[tileStyle, look.spacer]} />;

  const side = normalize(ic_size);
  return (
    <ContentPinkLight style={[tileStyle, look.tile]}>
      <Pressable
        role="button"
        aria-label={attachmentLabel(label, value)}
        disabled={!onPressImage}
        onPress={() => onPressImage?.(refs, value, index, label)}
        style={({pressed}) => [look.area, pressed && look.pressed]}
      >
        <PickedFileView value={value} documentIcon={icon.file} nameStyle={styles.text_file} imageStyle={imageStyle}>
          <Image source={props.ic ?? icon.camera} resizeMode="contain" style={{width: side, height: side}} />
          <Text style={styles.text_file}>{label}</Text>
        </PickedFileView>
      </Pressable>
    </ContentPinkLight>
  );
});

const look = StyleSheet.create({
  next: {marginLeft: normalize(5)},
  tile: {padding: 0},
  // Takes up the same space as the border of the other tiles.
  spacer: {borderWidth: 1, borderColor: 'transparent'},
  area: {flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: normalize(12)},
  pressed: {opacity: 0.8},
});
