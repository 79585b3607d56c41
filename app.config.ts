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

// Production builds and releases fail if settings are missing, as these would be empty in the app. Releases also reject
// the values that only work with the stand-in.
const settings = [...readFileSync(`${__dirname}/.env.example`, 'utf8').matchAll(/^(EXPO_PUBLIC_\w+)=(.*)$/gm)];
const namesOf = (entries: string[][]) => entries.map(([, name]) => name).join(', ');
const missing = settings.filter(([, name]) => !process.env[name]);
if ((RELEASE || NODE_ENV === 'production') && missing.length)
  throw new Error(`These settings are missing (see .env.example): ${namesOf(missing)}`);

const sameInReleases = ['EXPO_PUBLIC_APP_NAME', 'EXPO_PUBLIC_LINK_SCHEME'];
const standInValues = settings.filter(
  ([, name, value]) => process.env[name] === value && !sameInReleases.includes(name),
);
if (RELEASE && standInValues.length)
  throw new Error(`These settings are still the stand-in's: ${namesOf(standInValues)}`);

// Releases reject unencrypted URLs: anyone on the same network could read and change the requests.
const unencrypted = settings.filter(([, name]) => /^(http|ws):/i.test(process.env[name] ?? ''));
if (RELEASE && unencrypted.length)
  throw new Error(`These URLs have to be encrypted (https:// or wss://): ${namesOf(unencrypted)}`);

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
    // On iPads, only apps that require the full screen can restrict their orientation.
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
      // The usage statistics work without the advertising ID.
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
    // Only added if a configuration file of the push service is set, as the plugin throws without one.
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
    // This package and `expo-notifications` both set the notification colour. The plugin only resolves the conflict if
    // it is listed after `expo-notifications`.
    '@react-native-firebase/messaging',
    ['@react-native-firebase/analytics', {ios: {withoutAdIdSupport: true}}],
    [
      'expo-build-properties',
      {
        android: {
          // Several native libraries contain a copy of this C++ runtime. The build uses the first copy.
          packagingOptions: {pickFirst: ['**/libc++_shared.so']},
          // The PDF viewer doesn't declare which of its classes are looked up by name. Minification would remove these
          // classes from release builds.
          enableMinifyInReleaseBuilds: false,
        },
        // By default, the packages of the push service only support dynamic linking.
        ios: {useFrameworks: 'dynamic'},
      },
    ],
    ['expo-splash-screen', {image: './src/resource/app/splash.png', imageWidth: 120, backgroundColor: RED}],
  ],
};

/**
 * From Android 16, tablets rotate and resize every app that doesn't opt out. The app opts out, as it is only scaled to
 * the screen at launch.
 */
const keepUpright: ConfigPlugin = (app) =>
  withAndroidManifest(app, (manifest) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(manifest.modResults);
    const name = 'android.window.PROPERTY_COMPAT_ALLOW_RESTRICTED_RESIZABILITY';
    Object.assign(application, {property: [{$: {'android:name': name, 'android:value': 'true'}}]});
    return manifest;
  });

/**
 * Keeps the activity when the screen density changes, for example because a foldable is opened. Otherwise Android would
 * restart it, which closes all screens and opens the first one.
 */
const keepScreens: ConfigPlugin = (app) =>
  withAndroidManifest(app, (manifest) => {
    const {$: activity} = AndroidConfig.Manifest.getMainActivityOrThrow(manifest.modResults);
    const changes = new Set(activity['android:configChanges']?.split('|')).add('density');
    activity['android:configChanges'] = [...changes].join('|');
    return manifest;
  });

/**
 * Keeps the app light in dark mode. Otherwise text without an explicit colour would be white on white, and phones of
 * some makers would recolour the whole app.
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

// When Android recreates a terminated app, it passes on the link or notification that originally started the app. This
// code discards it, as it has already been opened.
const forgetLink = `
    val isFromHistory = intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY != 0
    if (savedInstanceState != null || isFromHistory) intent = android.content.Intent(android.content.Intent.ACTION_MAIN)`;
// Stores each new link or notification. One that arrives while the JavaScript is loading would otherwise be lost.
const takeLink = `
  override fun onNewIntent(intent: android.content.Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }
`;

// Moves the app to the background when the user leaves it by the back gesture. Otherwise, newer Android versions would
// finish an activity that was opened by a link, a notification or an app store. The next activity would then receive no
// notifications.
const keepWindow = '    if (moveTaskToBack(false)) return';

/**
 * Opens each link or notification only once, not again whenever the app is reopened from the recent apps. Also opens
 * links and notifications that arrive after the user has left the app.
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

// Lets the app set the style of the status bar. By default, the navigation library's view controllers decide it, and
// they don't know the app's setting.
const ownStatusBar = `
  private class RootViewController: ExpoRootViewController {
    override var childForStatusBarStyle: UIViewController? { nil }
    override var childForStatusBarHidden: UIViewController? { nil }
  }

  override func createRootViewController() -> UIViewController {
    RootViewController()
  }`;

/** Adds native code to the iOS app: for the style of the status bar, and to start the push service. */
const completeStart: ConfigPlugin = (app) =>
  withAppDelegate(app, (delegate) => {
    const add = (tag: string, newSrc: string, anchor: RegExp, offset: number) => {
      const src = delegate.modResults.contents;
      const merged = CodeGenerator.mergeContents({tag, src, newSrc, anchor, offset, comment: '//'});
      delegate.modResults.contents = merged.contents;
    };
    add('status-bar', ownStatusBar, /Extension point for config-plugins/, 1);
    // Adds the line that starts the push service, unless the service's plugin has added it. Version 26 of the plugin
    // doesn't add it, but only prints a warning.
    if (GOOGLE_SERVICES_IOS && !delegate.modResults.contents.includes('FirebaseApp.configure()'))
      add('push-service', '    FirebaseApp.configure()', /return super\.application\(.*didFinishLaunching/, 0);
    return delegate;
  });

export default completeStart(openLinksOnce(keepLight(keepScreens(keepUpright(config)))));
