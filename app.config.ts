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
  withMainApplication,
  withPodfile,
} from 'expo/config-plugins';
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

/**
 * Keeps tablets with Android 16 or newer from rotating and resizing the app, which only adapts to the screen size at
 * launch.
 */
const keepUpright: ConfigPlugin = (app) =>
  withAndroidManifest(app, (manifest) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(manifest.modResults);
    const name = 'android.window.PROPERTY_COMPAT_ALLOW_RESTRICTED_RESIZABILITY';
    Object.assign(application, {property: [{$: {'android:name': name, 'android:value': 'true'}}]});
    return manifest;
  });

/**
 * Keeps Android from restarting the activity, which would close all screens, when a foldable is opened, a keyboard is
 * connected, or the user changes the phone's language or font.
 */
const keepScreens: ConfigPlugin = (app) =>
  withAndroidManifest(app, (manifest) => {
    const {$: activity} = AndroidConfig.Manifest.getMainActivityOrThrow(manifest.modResults);
    const handled = activity['android:configChanges']?.split('|') ?? [];
    const added = ['density', 'fontScale', 'fontWeightAdjustment', 'layoutDirection', 'locale', 'navigation'];
    activity['android:configChanges'] = [...new Set([...handled, ...added])].join('|');
    return manifest;
  });

/**
 * Prevents push messages from starting the app's JavaScript in the background, where it has nothing to do. Otherwise,
 * users who open the app later would see outdated data, which the app loaded when the message arrived.
 */
const startOnlyWhenOpened: ConfigPlugin = (app) =>
  withAndroidManifest(app, (manifest) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(manifest.modResults);
    const name = 'io.invertase.firebase.messaging.ReactNativeFirebaseMessagingHeadlessService';
    const others = application.service?.filter(({$: service}) => service['android:name'] !== name) ?? [];
    application.service = [...others, {$: {'android:name': name, 'tools:node': 'remove'}}];
    return manifest;
  });

/** Gives Gradle twice the template's memory, as release builds with this many packages can run out of it. */
const addBuildMemory = AndroidConfig.BuildProperties.createBuildGradlePropsConfigPlugin<ExpoConfig>([
  {propName: 'org.gradle.jvmargs', propValueGetter: () => '-Xmx4096m -XX:MaxMetaspaceSize=1024m'},
]);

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

/**
 * Keeps the text in text boxes vertically centred on phones that are set to Thai. Otherwise, Android 15 and newer would
 * make each line high enough for the system's Thai font, which is higher than the app's.
 */
const keepTextCentred: ConfigPlugin = (app) =>
  withAndroidStyles(app, (styles) => {
    const {assignStylesValue, getAppThemeGroup} = AndroidConfig.Styles;
    const item = {name: 'android:useLocalePreferredLineHeightForMinimum', value: 'false', targetApi: '35'};
    styles.modResults = assignStylesValue(styles.modResults, {add: true, parent: getAppThemeGroup(), ...item});
    return styles;
  });

// Kotlin code that discards links and notifications that have already been opened, as Android passes them to the app
// again when it restores the app.
const forgetLink = `
    val isFromHistory = intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY != 0
    if (savedInstanceState != null || isFromHistory) intent = android.content.Intent(android.content.Intent.ACTION_MAIN)`;
// Kotlin code that stores each new link or notification. Otherwise, those that arrive while the JavaScript is loading
// would be lost.
const takeLink = `
  override fun onNewIntent(intent: android.content.Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }
`;

// Kotlin code that moves the app to the background when the user leaves it by the back gesture. Otherwise, newer
// Android versions might finish the activity, and the user could no longer open notifications.
const keepWindow = '    if (moveTaskToBack(false)) return';

// Kotlin code that lets Android 12 and 13 remove the splash screen themselves. If the user leaves the app while it is
// starting, the animation of `expo-splash-screen` could crash it on these versions.
const endSplash = '    if (Build.VERSION.SDK_INT in 31..33) splashScreen.clearOnExitAnimationListener()';

/** Adds native code to the Android app, so that each link or notification is opened exactly once. */
const openLinksOnce: ConfigPlugin = (app) =>
  withMainActivity(app, (activity) => {
    const add = (tag: string, newSrc: string, anchor: RegExp) => {
      const src = activity.modResults.contents;
      const merged = CodeGenerator.mergeContents({tag, src, newSrc, anchor, offset: 1, comment: '//'});
      activity.modResults.contents = merged.contents;
    };
    add('forget-link', forgetLink, /override fun onCreate\(savedInstanceState: Bundle\?\) \{/);
    add('end-splash', endSplash, /super\.onCreate\(/);
    add('take-link', takeLink, /class MainActivity : ReactActivity\(\) \{/);
    add('keep-window', keepWindow, /override fun invokeDefaultOnBackPressed\(\) \{/);
    return activity;
  });

// Kotlin code that configures the HTTP client for bad networks:
// - HTTP/1.1, as all requests share one connection with HTTP/2. If it breaks without notice, for example because the
//   phone has left a Wi-Fi network, all requests fail for up to 15 minutes.
// - A `ConnectionPool` that closes unused connections after 4 seconds instead of 5 minutes, as they may also break. In
//   addition, many servers close them after 5 seconds, and the upload of a photo would then fail.
// - Up to 20 requests at once (`maxRequestsPerHost`), as 5 requests on broken connections would block all others.
// - IPv4 addresses first (`dns`), as the client would otherwise wait for a server's IPv6 address until the request
//   fails, even if the network doesn't support IPv6.
// - `setTcpNoDelay`, which sends the first request on a new connection one round trip earlier.
// - No cache, as it would store customers' data unencrypted.
const configureClient = `
    com.facebook.react.modules.network.OkHttpClientProvider.setOkHttpClientFactory {
      com.facebook.react.modules.network.OkHttpClientProvider.createClientBuilder()
        .protocols(listOf(okhttp3.Protocol.HTTP_1_1))
        .connectionPool(okhttp3.ConnectionPool(5, 4, java.util.concurrent.TimeUnit.SECONDS))
        .dispatcher(okhttp3.Dispatcher().apply { maxRequestsPerHost = 20 })
        .dns(object : okhttp3.Dns {
          override fun lookup(hostname: String) =
            okhttp3.Dns.SYSTEM.lookup(hostname).sortedBy { it is java.net.Inet6Address }
        })
        .addNetworkInterceptor { chain ->
          chain.connection()?.socket()?.setTcpNoDelay(true)
          chain.proceed(chain.request())
        }
        .build()
    }`;

/** Adds Kotlin code that keeps requests working on bad mobile networks. */
const surviveBadNetworks: ConfigPlugin = (app) =>
  withMainApplication(app, (application) => {
    const src = application.modResults.contents;
    const place = {anchor: /super\.onCreate\(\)/, offset: 1, comment: '//'};
    const merged = CodeGenerator.mergeContents({tag: 'http-client', src, newSrc: configureClient, ...place});
    application.modResults.contents = merged.contents;
    return application;
  });

// Swift code that lets the app set the style of the status bar. Otherwise, the navigation library would decide it.
const ownStatusBar = `
  private class RootViewController: ExpoRootViewController {
    override var childForStatusBarStyle: UIViewController? { nil }
    override var childForStatusBarHidden: UIViewController? { nil }
  }

  override func createRootViewController() -> UIViewController {
    RootViewController()
  }`;

// Swift code that gives requests about 30 more seconds when the user leaves the app. Otherwise, iOS would suspend the
// app within seconds, and a job that is being sent would fail. iOS terminates apps that don't end a background task.
const finishRequests = `
  private var backgroundTask = UIBackgroundTaskIdentifier.invalid

  public override func applicationDidEnterBackground(_ application: UIApplication) {
    endBackgroundTask(application)
    backgroundTask = application.beginBackgroundTask { self.endBackgroundTask(application) }
    super.applicationDidEnterBackground(application)
  }

  public override func applicationWillEnterForeground(_ application: UIApplication) {
    endBackgroundTask(application)
    super.applicationWillEnterForeground(application)
  }

  private func endBackgroundTask(_ application: UIApplication) {
    if backgroundTask != .invalid { application.endBackgroundTask(backgroundTask) }
    backgroundTask = .invalid
  }`;

/** Adds Swift code that styles the status bar, lets pending requests finish and starts the push service on iOS. */
const extendAppDelegate: ConfigPlugin = (app) =>
  withAppDelegate(app, (delegate) => {
    const add = (tag: string, newSrc: string, anchor: RegExp, offset: number) => {
      const src = delegate.modResults.contents;
      const merged = CodeGenerator.mergeContents({tag, src, newSrc, anchor, offset, comment: '//'});
      delegate.modResults.contents = merged.contents;
    };
    add('status-bar', ownStatusBar, /Extension point for config-plugins/, 1);
    add('finish-requests', finishRequests, /var window: UIWindow\?/, 1);
    // Starts the push service. Version 26 of the service's plugin doesn't add this line, but only prints a warning.
    if (GOOGLE_SERVICES_IOS && !delegate.modResults.contents.includes('FirebaseApp.configure()'))
      add('push-service', '    FirebaseApp.configure()', /return super\.application\(.*didFinishLaunching/, 0);
    return delegate;
  });

// Ruby code that makes the linker keep Objective-C categories in the frameworks of the Firebase packages. Otherwise,
// analytics could hang or crash at launch. Version 26 of these packages only sets the flag for the app itself.
const keepCategories = `
    installer.pods_project.targets.select { |target| target.name.start_with?('RNFB') }.each do |target|
      target.build_configurations.each { |build| build.build_settings['OTHER_LDFLAGS'] = '$(inherited) -ObjC' }
    end`;

/** Adds the linker flag for the Firebase packages to the iOS project. */
const addFirebaseLinkerFlag: ConfigPlugin = (app) =>
  withPodfile(app, (podfile) => {
    const src = podfile.modResults.contents;
    const place = {anchor: /post_install do \|installer\|/, offset: 1, comment: '#'};
    const merged = CodeGenerator.mergeContents({tag: 'link-firebase', src, newSrc: keepCategories, ...place});
    podfile.modResults.contents = merged.contents;
    return podfile;
  });

const plugins: ConfigPlugin[] = [
  keepUpright,
  keepScreens,
  startOnlyWhenOpened,
  addBuildMemory,
  keepLight,
  keepTextCentred,
  openLinksOnce,
  surviveBadNetworks,
  extendAppDelegate,
  addFirebaseLinkerFlag,
];
export default plugins.reduce((app, plugin) => plugin(app), config);
