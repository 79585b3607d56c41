import {useId, useRef} from 'react';
import {Image, StyleSheet} from 'react-native';
import {ContentPinkLight, Touchable} from '@/components/layout';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontType, size} from '@/core/theme/fonts';
import {icon} from '@/core/theme/icons';
import type {PickedFile} from '@/core/types/files';
import {attachmentLabel} from '@/kit/base/PickedFileView';
import {Text} from '@/platform/Text';
import {PicturePicker, type PicturePickerHandle} from './PicturePicker';
import {ReadingOverlay} from './ReadingOverlay';

interface AttachmentBoxProps {
  /** Text above the box that says what to attach. */
  caption?: string;
  /** Shown in the empty box, and used as the label for screen readers. */
  label: string;
  file?: PickedFile;
  isStamped?: boolean;
  onPicked: (file: PickedFile) => void;
}

/** A box for attaching an image. A tap lets the user pick an image or replace it. */
export function AttachmentBox({caption, label, file, isStamped, onPicked}: AttachmentBoxProps) {
  const picker = useRef<PicturePickerHandle>(null);
  const ref = useId();
  return (
    <>
      {caption && <Text style={styles.caption}>{caption}</Text>}
      <ContentPinkLight style={styles.box}>
        <Touchable
          aria-label={attachmentLabel(label, file)}
          onPress={() => picker.current?.open({ref})}
          style={styles.area}
        >
          {file ? (
            <Image source={{uri: file.uri}} alt={label} resizeMode="contain" style={styles.picture} />
          ) : (
            <>
              <Image source={icon.camera} resizeMode="contain" style={styles.icon} />
              <Text style={styles.label}>{label}</Text>
            </>
          )}
        </Touchable>
        <ReadingOverlay field={ref} />
      </ContentPinkLight>
      <PicturePicker ref={picker} isStamped={isStamped} onPicked={onPicked} />
    </>
  );
}

const styles = StyleSheet.create({
  caption: {marginTop: normalize(16), marginBottom: normalize(6), fontSize: size.label, color: color.gray},
  box: {height: normalize(200), padding: 0, overflow: 'hidden'},
  area: {flex: 1, alignItems: 'center', justifyContent: 'center', gap: normalize(6)},
  picture: {width: '100%', height: '100%'},
  icon: {width: normalize(44), height: normalize(44)},
  label: {fontFamily: fontType.medium, fontSize: size.s18, color: color.black2},
});
