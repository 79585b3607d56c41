import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {BunttonClear} from '@/components/buttons/BunttonClear';
import {ImageComponent} from '@/components/display/ImageComponent';
import {warnOfRejectedImage} from '@/components/files/PicturePicker';
import {ContentNoScroll, PADDING} from '@/components/layout';
import {type ScreenProps, screenWrapper} from '@/components/screen/screenWrapper';
import {BORDER_RADIUS} from '@/constants/borderRadius';
import {settings} from '@/core/config';
import {onPickerCamera, type PhotoInfo, type PickerInfo} from '@/core/device/pictures';
import {onStampWaterMark} from '@/core/device/watermark';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import type {PickedFile} from '@/core/types/files';
import {Glyph} from '@/platform/Glyph';
import {saveToGallery} from '@/platform/gallery';

const example = {uri: `${settings.fileStore}/fileagent/campaign/carcap.jpg`};

/**
 * The screen for taking photos, e.g. of a car. Stamps them with the time and the broker's name and logo, and saves them
 * on the device.
 */
const TakePhoto = ({openLoading, closeLoading, openFlashMessage}: ScreenProps) => {
  const {bottom} = useSafeAreaInsets();
  const [lastPhoto, setLastPhoto] = useState<PickedFile>();

  const stampAndSave = async (picture: PickedFile, info: PhotoInfo<PickerInfo>) => {
    try {
      const uri = await onStampWaterMark(picture.uri, info);
      await saveToGallery(uri, {keepsFile: true});
      setLastPhoto({...picture, uri});
      openFlashMessage({type: 'success', header: 'บันทึกภาพลงเครื่องสำเร็จ'});
    } catch {
      openFlashMessage({type: 'warn', header: 'บันทึกภาพไม่สำเร็จ กรุณาลองใหม่อีกครั้ง'});
    } finally {
      closeLoading();
    }
  };
  const handleRejected = (isForbidden: boolean) => {
    closeLoading();
    warnOfRejectedImage(isForbidden);
  };
  const openCamera = () => onPickerCamera({take: true}, stampAndSave, handleRejected, false, openLoading);

  return (
    <ContentNoScroll style={[styles.page, {paddingBottom: bottom + PADDING}]}>
      <View style={styles.frame}>
        {lastPhoto ? (
          <ImageComponent source={lastPhoto} alt="ภาพถ่ายล่าสุด" style={styles.photo} />
        ) : (
          <ImageComponent source={example} alt="ตัวอย่างรูปถ่ายรถ" resizeMode="cover" style={styles.example} />
        )}
      </View>
      <BunttonClear
        title="ถ่ายรูป"
        glyph={<Glyph set="Entypo" name="camera" size={normalize(22)} color={color.red_main} />}
        onPress={openCamera}
      />
    </ContentNoScroll>
  );
};

export default screenWrapper()(TakePhoto);

const styles = StyleSheet.create({
  page: {gap: normalize(12), padding: PADDING},
  frame: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: color.main,
    borderRadius: BORDER_RADIUS,
    backgroundColor: '#fff',
    overflow: 'hidden',
  },
  example: {width: '100%', height: '100%'},
  photo: {width: '100%', height: '80%'},
});
