/**
 * Generates both native projects in .cache/native and checks what a build would stop at, or what a phone would show
 * wrongly. Nothing here can build them.
 */
import {copyFileSync, existsSync, mkdirSync, readFileSync, rmSync, symlinkSync, writeFileSync} from 'node:fs';
import {join} from 'node:path';
import {root, run} from './run.mjs';

const folder = join(root, '.cache/native');

const BUILD_NUMBER = '7';
const SAME_NUMBER = 'the stores refuse a second upload with the same number';

const NO_ADVERTISING = 'the usage statistics would bring the advertising ID along, which the stores ask about';
const MANIFEST = 'android/app/src/main/AndroidManifest.xml';

/** With its files, though they are empty, the push service is built in as for users. */
const pushService = {
  GOOGLE_SERVICES_ANDROID: ['google-services.json', '{}'],
  GOOGLE_SERVICES_IOS: ['GoogleService-Info.plist', '<plist version="1.0"><dict/></plist>'],
};

/** What a file of the projects must hold, and why. */
const needed = {
  [MANIFEST]: [
    [/default_notification_color" [^>]*tools:replace="android:resource"/, 'two packages set the colour of notices'],
    [/"android.permission.POST_NOTIFICATIONS"/, 'Android 13 shows notices only with it'],
    [/"android.permission.RECORD_AUDIO" tools:node="remove"/, 'the app records no sound'],
    [/"com.google.android.gms.permission.AD_ID" tools:node="remove"/, NO_ADVERTISING],
    [/android:allowBackup="false"/, 'what customers have told would leave the phone'],
    [/screenOrientation="portrait"/, 'sizes are taken from an upright screen'],
    [/configChanges="[^"]*\bdensity\b/, 'all screens would close when a foldable is opened'],
    [
      /<property android:name="android.window.PROPERTY_COMPAT_ALLOW_RESTRICTED_RESIZABILITY" android:value="true"\/>/,
      'Android 16 ignores on tablets how the app wants to stand',
    ],
  ],
  'android/app/src/main/java/th/co/kuv/field/MainActivity.kt': [
    [/onCreate\(.*FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY.*super\.onCreate\(/s, 'links would open again and again'],
    [/setIntent\(intent\)/, 'a link would be lost that comes while the script loads'],
    [
      /invokeDefaultOnBackPressed\(\) \{[^}]*if \(moveTaskToBack\(false\)\) return$/m,
      'no message could be opened any more after the back gesture has left the app',
    ],
  ],
  'android/app/src/main/res/values/styles.xml': [
    [
      /name="AppTheme" parent="Theme\.AppCompat\.Light\.NoActionBar"/,
      'on a phone set to dark, text would be white on white',
    ],
    [/"android:forceDarkAllowed"[^>]*>false</, 'some phones set to dark recolour the app by themselves'],
  ],
  'android/app/build.gradle': [[/versionCode 7\b/, SAME_NUMBER]],
  'android/gradle.properties': [
    [/^android\.packagingOptions\.pickFirsts=\*\*\/libc\+\+_shared\.so$/m, 'several packages bring this file along'],
    [/^android\.enableMinifyInReleaseBuilds=false$/m, 'classes that are found by name would be missing'],
  ],
  'firebase.json': [
    [/"google_analytics_adid_collection_enabled": false/, NO_ADVERTISING],
    [/"messaging_android_notification_channel_id": "\w+"/, 'what comes while the app is closed would not pop up'],
    [/"messaging_max_stored_notifications": [1-9]\d?\b/, 'messages in clear text would pile up, also after a sign-out'],
  ],
  'ios/Podfile': [[/^\$RNFirebaseAnalyticsWithoutAdIdSupport = true$/m, NO_ADVERTISING]],
  'ios/Podfile.properties.json': [
    [/"ios.useFrameworks": "dynamic"/, "the push service's packages can't be linked statically"],
    [/"expo.location.motionActivityEnabled": "false"/, 'the App Store wants a reason for code that reads motion'],
  ],
  'ios/KUV/AppDelegate.swift': [
    [/class AppDelegate: .*\bExpoReactNativeFactoryProvider\b/, 'the scene starts the app by it'],
    [/FirebaseApp\.configure\(\).*return super\.application\(/s, 'there would be no push messages'],
    [/childForStatusBarStyle: UIViewController\? { nil }/, "the status bar's signs would be dark on every screen"],
  ],
  'ios/KUV/SceneDelegate.swift': [
    [/class SceneDelegate: ExpoAppSceneDelegate\b/, 'it opens the window and hands on links'],
  ],
  'ios/KUV/Info.plist': [
    [
      /UISceneDelegateClassName<\/key>\s*<string>\$\(PRODUCT_MODULE_NAME\)\.SceneDelegate</,
      'iOS 27 ends an app without scenes as it starts',
    ],
    [/UIViewControllerBasedStatusBarAppearance<\/key>\s*<true\/>/, 'iOS 27 lets nobody else colour the status bar'],
    [/^(?!.*Allow \$\(PRODUCT_NAME\))/s, 'a package gives a reason of its own, in English'],
    [
      /~ipad<\/key>\s*<array>\s*(<string>UIInterfaceOrientation(Portrait|LandscapeRight)<\/string>\s*){2}<\/array>/,
      'on tablets single screens lie on their side, and none stands on its head',
    ],
    [/CFBundleLocalizations<\/key>\s*<array>\s*<string>th</, "the system's own texts are English without it"],
    [/CFBundleDevelopmentRegion<\/key>\s*<string>th</, 'an iPhone in another language falls back on it'],
    [/CFBundleVersion<\/key>\s*<string>7</, SAME_NUMBER],
    ...['Camera', 'FaceID', 'LocationWhenInUse', 'PhotoLibrary', 'PhotoLibraryAdd'].map((use) => [
      new RegExp(`NS${use}UsageDescription</key>\\s*<string>[ก-๛]`),
      'iOS ends an app that asks without a reason, and the App Store refuses one that could',
    ]),
  ],
};

/** All that the app needs to be allowed on Android. */
const permissions = [
  ...['INTERNET', 'ACCESS_NETWORK_STATE', 'DOWNLOAD_WITHOUT_NOTIFICATION'],
  // Push messages.
  ...['POST_NOTIFICATIONS', 'VIBRATE', 'WAKE_LOCK'],
  // Pictures. Only older versions guard the storage.
  ...['CAMERA', 'READ_EXTERNAL_STORAGE', 'WRITE_EXTERNAL_STORAGE'],
  // Places nearby.
  ...['ACCESS_COARSE_LOCATION', 'ACCESS_FINE_LOCATION'],
  // Sign-in by fingerprint or face.
  ...['USE_BIOMETRIC', 'USE_FINGERPRINT'],
].map((name) => `android.permission.${name}`);

/** What the app or one of its packages asks for without need. The parts that a build downloads can't be seen here. */
function needlessPermissions() {
  const {dependencies} = JSON.parse(readFileSync(join(root, 'package.json'), 'utf8'));
  const ofPackages = Object.keys(dependencies).map((name) =>
    join(root, 'node_modules', name, 'android/src/main/AndroidManifest.xml'),
  );
  const entriesOf = (file) => readFileSync(file, 'utf8').match(/<uses-permission\s[^>]*>/g) ?? [];
  const nameOf = (entry) => entry.match(/android:name="([^"]+)"/)[1];
  const own = entriesOf(join(folder, MANIFEST));
  const fine = [...permissions, ...own.filter((entry) => entry.includes('tools:node="remove"')).map(nameOf)];
  const asked = [...own, ...ofPackages.filter((file) => existsSync(file)).flatMap(entriesOf)].map(nameOf);
  return [...new Set(asked)].filter((name) => !fine.includes(name));
}

export async function checkNative(env) {
  rmSync(folder, {recursive: true, force: true});
  mkdirSync(folder, {recursive: true});
  for (const file of ['app.config.ts', 'firebase.json', 'package.json', '.env.example'])
    copyFileSync(join(root, file), join(folder, file));
  for (const name of ['src', 'node_modules']) symlinkSync(join(root, name), join(folder, name));
  for (const [name, text] of Object.values(pushService)) writeFileSync(join(folder, name), text);
  const files = Object.entries(pushService).map(([setting, [name]]) => [setting, `./${name}`]);
  await run('expo', ['prebuild', '--no-install'], {
    cwd: folder,
    env: {...env, ...Object.fromEntries(files), BUILD_NUMBER, CI: '1'},
    isQuiet: true,
  });

  const needless = needlessPermissions().map((name) => `The app asks for ${name}, which it doesn't use: block it`);
  const missing = Object.entries(needed).flatMap(([file, entries]) => {
    const text = readFileSync(join(folder, file), 'utf8');
    return entries.filter(([entry]) => !entry.test(text)).map(([entry, why]) => `${file} lacks ${entry}: ${why}`);
  });
  rmSync(folder, {recursive: true, force: true});
  const faults = [...missing, ...needless];
  if (faults.length) throw new Error(faults.join('\n'));
}
