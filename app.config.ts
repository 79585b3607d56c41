import {readFileSync} from 'node:fs';
import type {ExpoConfig} from 'expo/config';
import {
  AndroidConfig,
  CodeGenerator,
  type ConfigPlugin,
  withAndroidManifest,
  withAndroidStyles,
  withAppDelegate,
  withMainActivity,
} from 'expo/config-plugins';
import {version} from './package.json';

const {NODE_ENV, RELEASE, BUILD_NUMBER, GOOGLE_SERVICES_ANDROID, GOOGLE_SERVICES_IOS} = process.env;

// A build without its settings would start and then reach nobody; with those of the stand-in, only this computer.
const settings = [...readFileSync(`${__dirname}/.env.example`, 'utf8').matchAll(/^(EXPO_PUBLIC_\w+)=(.*)$/gm)];
const namesOf = (entries: string[][]) => entries.map(([, name]) => name).join(', ');
const missing = settings.filter(([, name]) => !process.env[name]);
if ((RELEASE || NODE_ENV === 'production') && missing.length)
  throw new Error(`These settings are missing (see .env.example): ${namesOf(missing)}`);

const alsoReal = ['EXPO_PUBLIC_APP_NAME', 'EXPO_PUBLIC_LINK_SCHEME'];
const standIns = settings.filter(([, name, value]) => process.env[name] === value && !alsoReal.includes(name));
if (RELEASE && standIns.length) throw new Error(`These settings are still the stand-in's: ${namesOf(standIns)}`);

// Whoever is in the same network could read and change what passes.
const open = settings.filter(([, name]) => /^(http|ws):/i.test(process.env[name] ?? ''));
if (RELEASE && open.length) throw new Error(`These addresses need https:// in place of http://: ${namesOf(open)}`);

// The stores take a number only once, and the Play Store none above this limit.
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
    // Only an app that fills the screen decides on a tablet which way it stands.
    requireFullScreen: true,
    googleServicesFile: GOOGLE_SERVICES_IOS,
    infoPlist: {
      // The system's own texts follow the languages of the app.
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
    // There are customers' ID numbers in what is begun.
    allowBackup: false,
    permissions: ['android.permission.POST_NOTIFICATIONS'],
    // Packages ask for them, for what the app doesn't do.
    blockedPermissions: [
      'android.permission.SYSTEM_ALERT_WINDOW',
      'android.permission.READ_MEDIA_VISUAL_USER_SELECTED',
      'android.permission.ACCESS_WIFI_STATE',
      'android.permission.RECEIVE_BOOT_COMPLETED',
      // The usage statistics do without the advertising ID.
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
  web: {name: 'KUV', lang: 'th', favicon: './src/resource/app/favicon.png'},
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
        locationFullAccuracyPermission: false,
        motionUsagePermission: false,
      },
    ],
    'expo-secure-store',
    ['expo-notifications', {icon: './src/resource/app/notice.png', color: RED}],
    // Both packages set the colour of notices. This one, after the other, lets its entry replace theirs.
    '@react-native-firebase/messaging',
    ['@react-native-firebase/analytics', {ios: {withoutAdIdSupport: true}}],
    [
      'expo-build-properties',
      {
        android: {
          // Several native libraries bring the same C++ runtime along.
          packagingOptions: {pickFirst: ['**/libc++_shared.so']},
          // The PDF reader doesn't say which of its classes are found by name. Only a release build would miss them.
          enableMinifyInReleaseBuilds: false,
        },
        // The packages of the push service can't be linked statically.
        ios: {useFrameworks: 'dynamic'},
      },
    ],
    ['expo-splash-screen', {image: './src/resource/app/splash.png', imageWidth: 120, backgroundColor: RED}],
  ],
};

/** From Android 16 on a tablet turns and resizes any app that doesn't object, and all sizes are read but once. */
const keepUpright: ConfigPlugin = (app) =>
  withAndroidManifest(app, (manifest) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(manifest.modResults);
    const name = 'android.window.PROPERTY_COMPAT_ALLOW_RESTRICTED_RESIZABILITY';
    Object.assign(application, {property: [{$: {'android:name': name, 'android:value': 'true'}}]});
    return manifest;
  });

/** Opening a foldable may change the density, too. Android would then close all screens and open the app's first one. */
const keepScreens: ConfigPlugin = (app) =>
  withAndroidManifest(app, (manifest) => {
    const {$: activity} = AndroidConfig.Manifest.getMainActivityOrThrow(manifest.modResults);
    const changes = new Set(activity['android:configChanges']?.split('|')).add('density');
    activity['android:configChanges'] = [...changes].join('|');
    return manifest;
  });

/**
 * The app is always light. On a phone set to dark, text that names no colour would be white on white, and phones of some
 * makers would recolour the whole app.
 */
const keepLight: ConfigPlugin = (app) =>
  withAndroidStyles(app, (styles) => {
    const {assignStylesValue, getAppThemeGroup, getStyleParent} = AndroidConfig.Styles;
    const parent = getAppThemeGroup();
    const theme = getStyleParent(styles.modResults, parent);
    if (theme) theme.$.parent = 'Theme.AppCompat.Light.NoActionBar';
    const item = {name: 'android:forceDarkAllowed', value: 'false', targetApi: '29'};
    styles.modResults = assignStylesValue(styles.modResults, {add: true, parent, ...item});
    return styles;
  });

// Android recreates an app that it has ended with the link or message that had once started it. One that comes while the
// script still loads is found there, too.
const forgetLink = `
    val isFromHistory = intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY != 0
    if (savedInstanceState != null || isFromHistory) intent = android.content.Intent(android.content.Intent.ACTION_MAIN)`;
const takeLink = `
  override fun onNewIntent(intent: android.content.Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }
`;

// From Android 14 on the way back closes a window that a link, a message or the store has opened, while the script lives
// on: the next window would get no messages.
const keepWindow = '    if (moveTaskToBack(false)) return';

/**
 * A link or message opens once, not each time the app comes back from the recent ones, and also after the user has left
 * the app.
 */
const openLinksOnce: ConfigPlugin = (app) =>
  withMainActivity(app, (activity) => {
    const add = (tag: string, newSrc: string, anchor: RegExp) => {
      const src = activity.modResults.contents;
      const merged = CodeGenerator.mergeContents({tag, src, newSrc, anchor, offset: 1, comment: '//'});
      activity.modResults.contents = merged.contents;
    };
    add('forget-link', forgetLink, /override fun onCreate\(savedInstanceState: Bundle\?\) \{/);
    add('take-link', takeLink, /class MainActivity : ReactActivity\(\) \{/);
    add('keep-window', keepWindow, /override fun invokeDefaultOnBackPressed\(\) \{/);
    return activity;
  });

// The screens of the navigation would otherwise decide how the status bar looks, and know nothing of it.
const ownStatusBar = `
  private class RootViewController: ExpoRootViewController {
    override var childForStatusBarStyle: UIViewController? { nil }
    override var childForStatusBarHidden: UIViewController? { nil }
  }

  override func createRootViewController() -> UIViewController {
    RootViewController()
  }`;

/** Adds to the start of the iPhone app what the packages leave out. */
const completeStart: ConfigPlugin = (app) =>
  withAppDelegate(app, (delegate) => {
    const add = (tag: string, newSrc: string, anchor: RegExp, offset: number) => {
      const src = delegate.modResults.contents;
      const merged = CodeGenerator.mergeContents({tag, src, newSrc, anchor, offset, comment: '//'});
      delegate.modResults.contents = merged.contents;
    };
    add('status-bar', ownStatusBar, /Extension point for config-plugins/, 1);
    // Version 26 of the push service's plugin doesn't find the place, and says so; 27 does it by itself.
    if (GOOGLE_SERVICES_IOS && !delegate.modResults.contents.includes('FirebaseApp.configure()'))
      add('push-service', '    FirebaseApp.configure()', /return super\.application\(.*didFinishLaunching/, 0);
    return delegate;
  });

export default completeStart(openLinksOnce(keepLight(keepScreens(keepUpright(config)))));
