import {readFileSync} from 'node:fs';
import type {ExpoConfig} from 'expo/config';

// A build without its settings would start and then reach nobody.
const needed = readFileSync(`${__dirname}/.env.example`, 'utf8').match(/^EXPO_PUBLIC_\w+(?==)/gm) ?? [];
const missing = needed.filter((name) => !process.env[name]);
if (process.env.NODE_ENV === 'production' && missing.length)
  throw new Error(`These settings are missing (see .env.example): ${missing.join(', ')}`);

const RED = '#f41f2c';
const PICK_PICTURES = 'เลือกรูปภาพเพื่อแนบเอกสาร';
const {GOOGLE_SERVICES_ANDROID, GOOGLE_SERVICES_IOS} = process.env;

const config: ExpoConfig = {
  name: 'KUV',
  slug: 'kuv-field-app',
  version: '2.9.3',
  orientation: 'portrait',
  scheme: process.env.EXPO_PUBLIC_LINK_SCHEME || 'kuvfield',
  platforms: ['ios', 'android', 'web'],
  icon: './src/resource/app/icon.png',
  ios: {
    bundleIdentifier: 'th.co.kuv.field',
    supportsTablet: true,
    // Only an app that fills the screen decides on a tablet which way it stands.
    requireFullScreen: true,
    googleServicesFile: GOOGLE_SERVICES_IOS,
    infoPlist: {
      NSFaceIDUsageDescription: 'ใช้ใบหน้าเพื่อเข้าสู่ระบบ',
      'UISupportedInterfaceOrientations~ipad': [
        'UIInterfaceOrientationPortrait',
        'UIInterfaceOrientationLandscapeRight',
      ],
    },
  },
  android: {
    package: 'th.co.kuv.field',
    permissions: ['android.permission.POST_NOTIFICATIONS'],
    googleServicesFile: GOOGLE_SERVICES_ANDROID,
    adaptiveIcon: {
      foregroundImage: './src/resource/app/adaptiveFront.png',
      backgroundImage: './src/resource/app/adaptiveBack.png',
      monochromeImage: './src/resource/app/adaptiveFront.png',
    },
  },
  web: {bundler: 'metro', output: 'single', name: 'KUV', lang: 'th', favicon: './src/resource/app/favicon.png'},
  plugins: [
    // The push service asks for its configuration files before it lets itself be built in.
    ...(GOOGLE_SERVICES_ANDROID || GOOGLE_SERVICES_IOS ? ['@react-native-firebase/app'] : []),
    ['expo-local-authentication', {faceIDPermission: 'ใช้ใบหน้าเพื่อเข้าสู่ระบบ'}],
    [
      'expo-image-picker',
      {
        photosPermission: PICK_PICTURES,
        cameraPermission: 'ถ่ายภาพเอกสารและรถยนต์',
        microphonePermission: false,
      },
    ],
    [
      'expo-media-library',
      {photosPermission: PICK_PICTURES, savePhotosPermission: 'บันทึกรูปภาพลงในคลังภาพ', granularPermissions: []},
    ],
    [
      'expo-location',
      {
        locationWhenInUsePermission: 'ค้นหาสถานที่ใกล้เคียง',
        locationAlwaysAndWhenInUsePermission: false,
        locationAlwaysPermission: false,
        motionUsagePermission: false,
      },
    ],
    // Two native libraries bring the same C++ runtime along.
    '@config-plugins/react-native-pdf',
    'expo-secure-store',
    ['expo-notifications', {icon: './src/resource/app/notice.png', color: RED}],
    // Both packages set the colour of notices. This one, after the other, lets its entry replace theirs.
    '@react-native-firebase/messaging',
    // The packages of the push service can't be linked statically.
    ['expo-build-properties', {ios: {useFrameworks: 'dynamic'}}],
    ['expo-splash-screen', {image: './src/resource/app/splash.png', imageWidth: 120, backgroundColor: RED}],
  ],
};

export default config;
