import {Alert, Linking} from 'react-native';

/**
 * Offers to open the device's settings. Call this if the user has permanently denied access to images and files, as
 * they can then only allow it in the settings.
 */
export const showSettingsPrompt = () =>
  Alert.alert(
    'กรุณาอนุญาตการเข้าถึงรูปภาพและไฟล์',
    'แอปยังไม่ได้รับอนุญาต สามารถเปิดสิทธิ์ได้ในการตั้งค่า',
    [
      {text: 'ยกเลิก', style: 'cancel'},
      {text: 'เปิดการตั้งค่า', onPress: () => void Linking.openSettings()},
    ],
    {cancelable: true},
  );
