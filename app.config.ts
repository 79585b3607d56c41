import {readFileSync} from 'node:fs';
import type {ExpoConfig} from 'expo/config';
import {version} from './package.json';

const {NODE_ENV, FOR_MOCK_SERVER, BUILD_NUMBER, GOOGLE_SERVICES_ANDROID, GOOGLE_SERVICES_IOS} = process.env;

// Stops production builds if a setting is missing, as it would be empty in the app.
const isProduction = NODE_ENV === 'production';
const settings = [...readFileSync(`${__dirname}/.env.example`, 'utf8').matchAll(/^(EXPO_PUBLIC_\w+)=(.*)$/gm)];
const namesOf = (entries: string[][]) => entries.map(([, name]) => name).join(', ');
const missing = settings.filter(([, name]) => !process.env[name]);
if (isProduction && missing.length)
  throw new Error(`These settings are missing (see .env.example): ${namesOf(missing)}`);

// Stops releases if a setting has a value that only works with the mock server.
const sameInReleases = ['EXPO_PUBLIC_APP_NAME', 'EXPO_PUBLIC_LINK_SCHEME'];
const mockServerValues = settings.filter(
  ([, name, value]) => process.env[name] === value && !sameInReleases.includes(name),
);
/** Whether the build may be published. `FOR_MOCK_SERVER` has no effect on builds for other servers. */
const isRelease =
  isProduction && !(FOR_MOCK_SERVER && mockServerValues.some(([, name]) => name === 'EXPO_PUBLIC_MAIN_API'));
if (isRelease && mockServerValues.length)
  throw new Error(`These settings are still the mock server's: ${namesOf(mockServerValues)}`);

// Stops releases with unencrypted URLs, as anyone on the same network could read and change the requests. wss:// URLs are
// also rejected, as the app sends HTTP requests to the chat server, too.
const withoutHttps = settings.filter(([, name]) => /^(http|wss?):/i.test(process.env[name] ?? ''));
if (isRelease && withoutHttps.length)
  throw new Error(`These URLs have to start with https://: ${namesOf(withoutHttps)}`);

// Each upload to a store needs a new build number. The Play Store accepts numbers up to 2100000000.
const build = Number(BUILD_NUMBER || 1);
if (!Number.isInteger(build) || build < 1 || build > 2_100_000_000)
  throw new Error(`BUILD_NUMBER must be a whole number from 1 to 2100000000, not "${BUILD_NUMBER}"`);

const RED = '#f41f2c';
const PICK_PICTURES = 'เลือกรูปภาพเพื่อแนบเอกสาร';

const config: ExpoConfig = {
  name: 'KUV',
  slug: 'kuv-field-app',
  version,
  orientation: 'portrait',
  scheme: process.env.EXPO_PUBLIC_LINK_SCHEME || 'kuvfield',
  platforms: ['ios', 'android', 'web'],
  icon: './src/resource/app/icon.png',
  ios: {
    bundleIdentifier: 'th.co.kuv.field',
    buildNumber: String(build),
    supportsTablet: true,
    // On iPads, only apps that require the full screen can restrict their orientation. From iOS 27, users can resize
    // the app nevertheless.
    requireFullScreen: true,
    googleServicesFile: GOOGLE_SERVICES_IOS,
    infoPlist: {
      // Makes iOS show its own dialogs and menus in Thai within the app.
      CFBundleDevelopmentRegion: 'th',
      CFBundleLocalizations: ['th'],
      NSFaceIDUsageDescription: 'ใช้ใบหน้าเพื่อเข้าสู่ระบบ',
      'UISupportedInterfaceOrientations~ipad': [
        'UIInterfaceOrientationPortrait',
        'UIInterfaceOrientationLandscapeRight',
      ],
    },
  },
  android: {
    package: 'th.co.kuv.field',
    versionCode: build,
    // Excludes the app's data from backups, as unfinished jobs contain customers' ID numbers.
    allowBackup: false,
    permissions: ['android.permission.POST_NOTIFICATIONS'],
    // Removes permissions that packages request for features that the app doesn't use.
    blockedPermissions: [
      'android.permission.SYSTEM_ALERT_WINDOW',
      'android.permission.READ_MEDIA_VISUAL_USER_SELECTED',
      'android.permission.ACCESS_WIFI_STATE',
      'android.permission.RECEIVE_BOOT_COMPLETED',
      // Permissions for advertising, which the usage statistics don't need.
      'com.google.android.gms.permission.AD_ID',
      'android.permission.ACCESS_ADSERVICES_AD_ID',
      'android.permission.ACCESS_ADSERVICES_ATTRIBUTION',
    ],
    googleServicesFile: GOOGLE_SERVICES_ANDROID,
    adaptiveIcon: {
      foregroundImage: './src/resource/app/adaptiveFront.png',
      backgroundImage: './src/resource/app/adaptiveBack.png',
      monochromeImage: './src/resource/app/adaptiveFront.png',
    },
  },
  web: {name: 'KUV', favicon: './src/resource/app/favicon.png'},
  plugins: [
    // Changes to the generated native projects.
    './plugins/android.ts',
    './plugins/ios.ts',
    // Leaves out this plugin if there is no configuration file for the push service, as it would throw.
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
        locationFullAccuracyPermission: false,
        motionUsagePermission: false,
      },
    ],
    'expo-secure-store',
    ['expo-notifications', {icon: './src/resource/app/notice.png', color: RED}],
    // Must be listed after `expo-notifications`. Otherwise, the notification colours that both packages set would
    // conflict.
    '@react-native-firebase/messaging',
    ['@react-native-firebase/analytics', {ios: {withoutAdIdSupport: true}}],
    [
      'expo-build-properties',
      {
        android: {
          // Several native libraries contain a copy of this C++ runtime. The build uses the first copy.
          packagingOptions: {pickFirst: ['**/libc++_shared.so']},
          // Minification would remove classes that the PDF viewer looks up by name.
          enableMinifyInReleaseBuilds: false,
        },
        // By default, the packages of the push service only support dynamic linking.
        ios: {useFrameworks: 'dynamic'},
      },
    ],
    [
      'expo-splash-screen',
      {
        image: './src/resource/app/splash.png',
        imageWidth: 120,
        backgroundColor: RED,
        // On iPhones, the app's own splash screen replaces this one without a transition, so both have to show the
        // emblem in the same place. Android fades from one to the other, and can only show this image in the centre.
        ios: {image: './src/resource/app/splashIphone.png', imageWidth: 208},
      },
    ],
  ],
};

export default config;
