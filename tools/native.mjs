/**
 * Generates the native projects for Android and iOS in .cache/native, and checks their content and the app's
 * permissions. The projects aren't compiled.
 */
import {copyFileSync, existsSync, mkdirSync, readFileSync, rmSync, symlinkSync, writeFileSync} from 'node:fs';
import {join} from 'node:path';
import {root, run} from './run.mjs';

/**
 * Scratch project for the generation. `checkNative` deletes it before and after its work, so
 * nothing here outlives a completed check. `needlessPermissions` reads the generated manifest from
 * it and therefore only works between those two deletions.
 */
const folder = join(root, '.cache/native');

/**
 * A string, as it is passed to `expo prebuild` as an environment variable. The patterns for
 * `versionCode` and `CFBundleVersion` in `needed` spell out the same digit, so all three have to
 * change together.
 */
const BUILD_NUMBER = '7';
const SAME_NUMBER = 'the stores reject a second upload with the same build number';

/**
 * Shared by the entries for the Android manifest, `firebase.json` and the Podfile, as each
 * platform has its own switch.
 */
const NO_ADVERTISING = 'the usage statistics would include the advertising ID, which the stores ask about';
/**
 * Relative to `folder`. It is a key of `needed` and also the file in which `needlessPermissions`
 * finds the app's own entries.
 */
const MANIFEST = 'android/app/src/main/AndroidManifest.xml';

/** Empty configuration files of the push service. With them, the projects include the push service, as in a release. */
const pushService = {
  GOOGLE_SERVICES_ANDROID: ['google-services.json', '{}'],
  GOOGLE_SERVICES_IOS: ['GoogleService-Info.plist', '<plist version="1.0"><dict/></plist>'],
};

/** Patterns that the files of the projects have to match, and why. */
const needed = {
  [MANIFEST]: [
    [/default_notification_color" [^>]*tools:replace="android:resource"/, 'two packages set the notification colour'],
    [/"android.permission.POST_NOTIFICATIONS"/, 'Android 13 shows notifications only with this permission'],
    [/"android.permission.RECORD_AUDIO" tools:node="remove"/, 'the app records no sound'],
    [/"com.google.android.gms.permission.AD_ID" tools:node="remove"/, NO_ADVERTISING],
    [
      /ReactNativeFirebaseMessagingHeadlessService" tools:node="remove"/,
      'push messages would start the app in the background, and users would later see outdated data',
    ],
    [/android:allowBackup="false"/, 'backups would contain data of customers'],
    [/screenOrientation="portrait"/, 'the layout is calculated for an upright screen'],
    ...['density', 'fontScale', 'locale', 'navigation'].map((change) => [
      new RegExp(`configChanges="[^"]*\\b${change}\\b`),
      'all screens would close when a foldable is opened or a setting of the phone changes',
    ]),
    [
      /<property android:name="android.window.PROPERTY_COMPAT_ALLOW_RESTRICTED_RESIZABILITY" android:value="true"\/>/,
      'Android 16 ignores the orientation of the app on tablets',
    ],
  ],
  'android/app/src/main/java/th/co/kuv/field/MainActivity.kt': [
    [/onCreate\(.*FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY.*super\.onCreate\(/s, 'the same link would open again and again'],
    [/setIntent\(intent\)/, 'a link that arrives while the script loads would be lost'],
    [
      /registerOnActivity\(this\).*clearOnExitAnimationListener\(\)/s,
      'Android 12 and 13 could crash the app if the user leaves it while it is starting',
    ],
    [
      /invokeDefaultOnBackPressed\(\) \{[^}]*if \(moveTaskToBack\(false\)\) return$/m,
      'notifications could not be opened any more after the back gesture has left the app',
    ],
  ],
  'android/app/src/main/java/th/co/kuv/field/MainApplication.kt': [
    [
      /super\.onCreate\(\)[^}]*\.setOkHttpClientFactory \{[^}]*\.ConnectionPool\([^}]*\.HTTP_1_1\b/,
      'all requests could fail for minutes after the phone has changed to another network',
    ],
  ],
  'android/app/src/main/res/values/styles.xml': [
    [/name="AppTheme" parent="Theme\.AppCompat\.Light\.NoActionBar"/, 'text would be white on white in dark mode'],
    [/"android:forceDarkAllowed"[^>]*>false</, 'some phones would recolour the app in dark mode'],
    [
      /"android:useLocalePreferredLineHeightForMinimum"[^>]*>false</,
      'text would sit too high in text boxes on phones that are set to Thai',
    ],
  ],
  'android/app/build.gradle': [[/versionCode 7\b/, SAME_NUMBER]],
  'android/gradle.properties': [
    [/^android\.packagingOptions\.pickFirsts=\*\*\/libc\+\+_shared\.so$/m, 'several packages contain this file'],
    [/^android\.enableMinifyInReleaseBuilds=false$/m, 'classes that are looked up by name would be missing'],
    [/^org\.gradle\.jvmargs=.*-XX:MaxMetaspaceSize=1024m\b/m, 'release builds could run out of memory'],
  ],
  'firebase.json': [
    [/"google_analytics_adid_collection_enabled": false/, NO_ADVERTISING],
    [/"messaging_android_notification_channel_id": "\w+"/, 'notifications would not pop up while the app is closed'],
    [
      /"messaging_max_stored_notifications": [1-9]\d?\b/,
      'unencrypted messages would accumulate, even after a sign-out',
    ],
  ],
  'ios/Podfile': [
    [/^\$RNFirebaseAnalyticsWithoutAdIdSupport = true$/m, NO_ADVERTISING],
    [/post_install do .*start_with\?\('RNFB'\).*-ObjC/s, 'analytics could hang or crash at launch'],
  ],
  'ios/Podfile.properties.json': [
    [/"ios.useFrameworks": "dynamic"/, "by default, the push service's packages only support dynamic linking"],
    [
      /"expo.location.motionActivityEnabled": "false"/,
      'the App Store requires a reason for code that reads motion data',
    ],
  ],
  'ios/KUV/AppDelegate.swift': [
    [/class AppDelegate: .*\bExpoReactNativeFactoryProvider\b/, 'the scene delegate needs it to start the app'],
    [/FirebaseApp\.configure\(\).*return super\.application\(/s, 'there would be no push messages'],
    [/childForStatusBarStyle: UIViewController\? { nil }/, 'the text of the status bar would be dark on every screen'],
    [
      /applicationDidEnterBackground\(.*application\.beginBackgroundTask\b/s,
      'a job that is being sent would fail when the user switches to another app',
    ],
  ],
  'ios/KUV/SceneDelegate.swift': [
    [
      /class SceneDelegate: ExpoAppSceneDelegate\b/,
      'it opens the window, and passes links and life-cycle events on to the app delegate',
    ],
  ],
  'ios/KUV/Info.plist': [
    [
      /UISceneDelegateClassName<\/key>\s*<string>\$\(PRODUCT_MODULE_NAME\)\.SceneDelegate</,
      'iOS 27 terminates an app without scenes at launch',
    ],
    [
      /UIViewControllerBasedStatusBarAppearance<\/key>\s*<true\/>/,
      'from iOS 27, only view controllers can style the status bar',
    ],
    [/^(?!.*Allow \$\(PRODUCT_NAME\))/s, 'a package has added its own reason for a permission, in English'],
    [
      /~ipad<\/key>\s*<array>\s*(<string>UIInterfaceOrientation(Portrait|LandscapeRight)<\/string>\s*){2}<\/array>/,
      'some screens use landscape on tablets, and none is upside down',
    ],
    [/CFBundleLocalizations<\/key>\s*<array>\s*<string>th</, 'iOS would show its own dialogs in English'],
    [/CFBundleDevelopmentRegion<\/key>\s*<string>th</, 'iPhones in other languages fall back to Thai'],
    [/CFBundleVersion<\/key>\s*<string>7</, SAME_NUMBER],
    ...['Camera', 'FaceID', 'LocationWhenInUse', 'PhotoLibrary', 'PhotoLibraryAdd'].map((use) => [
      new RegExp(`NS${use}UsageDescription</key>\\s*<string>[ก-๛]`),
      'iOS terminates an app that requests access without a reason, and the App Store rejects the app',
    ]),
  ],
};

/** Permissions that the app needs on Android. */
const permissions = [
  ...['INTERNET', 'ACCESS_NETWORK_STATE', 'DOWNLOAD_WITHOUT_NOTIFICATION'],
  // Push messages.
  ...['POST_NOTIFICATIONS', 'VIBRATE', 'WAKE_LOCK'],
  // Images. Only older Android versions need the storage permissions.
  ...['CAMERA', 'READ_EXTERNAL_STORAGE', 'WRITE_EXTERNAL_STORAGE'],
  // Places nearby.
  ...['ACCESS_COARSE_LOCATION', 'ACCESS_FINE_LOCATION'],
  // Sign-in by fingerprint or face.
  ...['USE_BIOMETRIC', 'USE_FINGERPRINT'],
].map((name) => `android.permission.${name}`);

/**
 * Returns the permissions that the app or its packages request although the app doesn't need them. Can't check
 * libraries that are only downloaded by a build.
 */
function needlessPermissions() {
  // Only direct dependencies are looked at. What `devDependencies` or the packages of a package
  // request isn't noticed here.
  const {dependencies} = JSON.parse(readFileSync(join(root, 'package.json'), 'utf8'));
  // Many packages have no Android code, so these paths are only candidates. Those that don't exist
  // are dropped before they are read.
  const ofPackages = Object.keys(dependencies).map((name) =>
    join(root, 'node_modules', name, 'android/src/main/AndroidManifest.xml'),
  );
  // `[^>]*` also matches line breaks, so entries that span several lines are found. `match`
  // returns null for a manifest without permissions, hence the empty list.
  const entriesOf = (file) => readFileSync(file, 'utf8').match(/<uses-permission\s[^>]*>/g) ?? [];
  // Expects each entry to have a name in double quotes, and throws if there is none.
  const nameOf = (entry) => entry.match(/android:name="([^"]+)"/)[1];
  const own = entriesOf(join(folder, MANIFEST));
  // An entry with `tools:node="remove"` makes the manifest merger drop the permission, even if a
  // package requests it. Such names therefore count as allowed: RECORD_AUDIO isn't in
  // `permissions`, but passes because the app's manifest removes it.
  const allowed = [...permissions, ...own.filter((entry) => entry.includes('tools:node="remove"')).map(nameOf)];
  const requested = [...own, ...ofPackages.filter((file) => existsSync(file)).flatMap(entriesOf)].map(nameOf);
  // Several packages may request the same permission, which should be reported once. Full names
  // are compared, so a permission with another prefix than `android.permission.` only passes if
  // the app's manifest removes it.
  return [...new Set(requested)].filter((name) => !allowed.includes(name));
}

/**
 * Generates the projects with the settings in `env`, then compares them with `needed` and
 * `permissions`. Rejects with all faults in one message, so that a single run shows everything
 * there is to correct.
 */
export async function checkNative(env) {
  // A run that failed during the generation leaves its folder behind. Deleting it removes the
  // links to `src` and `node_modules`, but not what they point to.
  rmSync(folder, {recursive: true, force: true});
  mkdirSync(folder, {recursive: true});
  // Copies, because `expo prebuild` may rewrite `package.json`, and the project's own file has to
  // stay as it is. `firebase.json` is also read from here when `needed` is checked.
  for (const file of ['app.config.ts', 'firebase.json', 'package.json', '.env.example'])
    copyFileSync(join(root, file), join(folder, file));
  // Links save copying `node_modules`. Anything written through them would end up in the project
  // itself.
  for (const name of ['plugins', 'src', 'node_modules']) symlinkSync(join(root, name), join(folder, name));
  for (const [name, text] of Object.values(pushService)) writeFileSync(join(folder, name), text);
  // Results in pairs such as `GOOGLE_SERVICES_ANDROID` and `./google-services.json`. The paths are
  // relative to `folder`, which is the working directory of the command below.
  const files = Object.entries(pushService).map(([setting, [name]]) => [setting, `./${name}`]);
  // `cwd` replaces the project's folder, which `run` uses by default. The file paths and the build
  // number come after `env`, so a setting of the same name can't override them. `CI` keeps Expo
  // from asking questions that nobody could answer, as a quiet run has no input.
  await run('expo', ['prebuild', '--no-install'], {
    cwd: folder,
    env: {...env, ...Object.fromEntries(files), BUILD_NUMBER, CI: '1'},
    isQuiet: true,
  });

  // Has to follow the generation, as it reads the generated manifest, and precede the deletion of
  // the folder.
  const needless = needlessPermissions().map(
    (name) => `The app requests ${name}, which it doesn't use. Add it to blockedPermissions in app.config.ts`,
  );
  // A file of `needed` that wasn't generated makes `readFileSync` throw, which ends the check with
  // that error instead of the list of faults.
  const missing = Object.entries(needed).flatMap(([file, entries]) => {
    const text = readFileSync(join(folder, file), 'utf8');
    // The message contains the pattern itself, such as `android/app/build.gradle lacks
    // /versionCode 7\b/`, followed by the reason. A pattern can also demand that a text is absent:
    // the one with `(?!` for `Info.plist` fails if the text occurs anywhere.
    return entries.filter(([entry]) => !entry.test(text)).map(([entry, why]) => `${file} lacks ${entry}: ${why}`);
  });
  // Comes before the error is thrown, so that the folder is also removed when there are faults.
  rmSync(folder, {recursive: true, force: true});
  const faults = [...missing, ...needless];
  if (faults.length) throw new Error(faults.join('\n'));
}
