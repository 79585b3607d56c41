import type {ExpoConfig} from 'expo/config';
import {
  AndroidConfig,
  CodeGenerator,
  type ConfigPlugin,
  withAndroidManifest,
  withAndroidStyles,
  withMainActivity,
  withMainApplication,
  withPlugins,
} from 'expo/config-plugins';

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

/** Adds Kotlin code to a file, below the line that contains `anchor`. */
function addCode(file: {contents: string}, tag: string, newSrc: string, anchor: RegExp) {
  const merged = CodeGenerator.mergeContents({tag, src: file.contents, newSrc, anchor, offset: 1, comment: '//'});
  file.contents = merged.contents;
}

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

/** Adds Kotlin code that opens each link or notification exactly once, and removes the splash screen safely. */
const extendMainActivity: ConfigPlugin = (app) =>
  withMainActivity(app, (activity) => {
    const {modResults: file} = activity;
    addCode(file, 'forget-link', forgetLink, /override fun onCreate\(savedInstanceState: Bundle\?\) \{/);
    addCode(file, 'end-splash', endSplash, /super\.onCreate\(/);
    addCode(file, 'take-link', takeLink, /class MainActivity : ReactActivity\(\) \{/);
    addCode(file, 'keep-window', keepWindow, /override fun invokeDefaultOnBackPressed\(\) \{/);
    return activity;
  });

// Kotlin code that configures the HTTP client for bad networks:
// - HTTP/1.1, as HTTP/2 sends all requests over one connection. If this connection breaks without notice, for example
//   because the phone has left a Wi-Fi network, all requests fail for up to 15 minutes.
// - A `ConnectionPool` that closes unused connections after 4 seconds instead of 5 minutes, as they may also break.
// - A new connection for each upload (`evictAll` closes the unused ones). Otherwise, the client could reuse one that
//   the server has just closed. The upload would then fail, as the client can't read a photo again to retry.
// - Up to 20 requests per server at once instead of 5, as 5 requests on broken connections would block all others.
// - IPv4 addresses first (`dns`). Otherwise, on networks with broken IPv6, the client would try a server's IPv6 address
//   until the request fails.
// - `setTcpNoDelay`, which sends the first request on a new connection one round trip earlier.
// - No cache, as it would store customers' data unencrypted.
const configureClient = `
    com.facebook.react.modules.network.OkHttpClientProvider.setOkHttpClientFactory {
      val pool = okhttp3.ConnectionPool(5, 4, java.util.concurrent.TimeUnit.SECONDS)
      com.facebook.react.modules.network.OkHttpClientProvider.createClientBuilder()
        .protocols(listOf(okhttp3.Protocol.HTTP_1_1))
        .connectionPool(pool)
        .dispatcher(okhttp3.Dispatcher().apply { maxRequestsPerHost = 20 })
        .dns(object : okhttp3.Dns {
          override fun lookup(hostname: String) =
            okhttp3.Dns.SYSTEM.lookup(hostname).sortedBy { it is java.net.Inet6Address }
        })
        .addInterceptor { chain ->
          if (chain.request().body?.contentType()?.type == "multipart") pool.evictAll()
          chain.proceed(chain.request())
        }
        .addNetworkInterceptor { chain ->
          chain.connection()?.socket()?.setTcpNoDelay(true)
          chain.proceed(chain.request())
        }
        .build()
    }`;

/** Adds Kotlin code that keeps requests working on bad mobile networks. */
const surviveBadNetworks: ConfigPlugin = (app) =>
  withMainApplication(app, (application) => {
    addCode(application.modResults, 'http-client', configureClient, /super\.onCreate\(\)/);
    return application;
  });

/** Changes the generated Android project. */
const withAndroidChanges: ConfigPlugin = (app) =>
  withPlugins(app, [
    keepUpright,
    keepScreens,
    startOnlyWhenOpened,
    addBuildMemory,
    keepLight,
    keepTextCentred,
    extendMainActivity,
    surviveBadNetworks,
  ]);
export default withAndroidChanges;
