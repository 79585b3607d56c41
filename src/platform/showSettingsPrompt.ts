import {Alert, Linking} from 'react-native';

/** For whoever has forbidden pictures and files for good: the system doesn't ask again, and only its settings help. */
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
