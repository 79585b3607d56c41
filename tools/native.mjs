/**
 * Generates both native projects in .cache/native and checks what a build would stop at, or what a phone would show
 * wrongly. Nothing here can build them.
 */
import {copyFileSync, mkdirSync, readFileSync, rmSync, symlinkSync} from 'node:fs';
import {join} from 'node:path';
import {root, run} from './run.mjs';

const folder = join(root, '.cache/native');

const BUILD_NUMBER = '7';
const SAME_NUMBER = 'the stores refuse a second upload with the same number';

/** What a generated file must hold, and why. */
const needed = {
  'android/app/src/main/AndroidManifest.xml': [
    [/default_notification_color" [^>]*tools:replace="android:resource"/, 'two packages set the colour of notices'],
    [/"android.permission.POST_NOTIFICATIONS"/, 'Android 13 shows notices only with it'],
    [/"android.permission.RECORD_AUDIO" tools:node="remove"/, 'the app records no sound'],
    [/screenOrientation="portrait"/, 'sizes are taken from an upright screen'],
    [
      /<property android:name="android.window.PROPERTY_COMPAT_ALLOW_RESTRICTED_RESIZABILITY" android:value="true"\/>/,
      'Android 16 ignores on tablets how the app wants to stand',
    ],
  ],
  'android/app/build.gradle': [[/versionCode 7\b/, SAME_NUMBER]],
  'ios/Podfile.properties.json': [
    [/"ios.useFrameworks": "dynamic"/, "the push service's packages can't be linked statically"],
  ],
  'ios/KUV/Info.plist': [
    [
      /~ipad<\/key>\s*<array>\s*(<string>UIInterfaceOrientation(Portrait|LandscapeRight)<\/string>\s*){2}<\/array>/,
      'on tablets single screens lie on their side, and none stands on its head',
    ],
    [/CFBundleLocalizations<\/key>\s*<array>\s*<string>th</, "the system's own texts are English without it"],
    [/CFBundleDevelopmentRegion<\/key>\s*<string>th</, 'an iPhone in another language falls back on it'],
    [/CFBundleVersion<\/key>\s*<string>7</, SAME_NUMBER],
    ...['Camera', 'FaceID', 'LocationWhenInUse', 'Motion', 'PhotoLibrary', 'PhotoLibraryAdd'].map((use) => [
      new RegExp(`NS${use}UsageDescription</key>\\s*<string>[ก-๛]`),
      'iOS ends an app that asks without a reason, and the App Store refuses one that could',
    ]),
  ],
};

export async function checkNative(env) {
  rmSync(folder, {recursive: true, force: true});
  mkdirSync(folder, {recursive: true});
  for (const file of ['app.config.ts', 'package.json', '.env.example'])
    copyFileSync(join(root, file), join(folder, file));
  for (const name of ['src', 'node_modules']) symlinkSync(join(root, name), join(folder, name));
  await run('expo', ['prebuild', '--no-install'], {
    cwd: folder,
    env: {...env, BUILD_NUMBER, CI: '1'},
    isQuiet: true,
  });

  const missing = Object.entries(needed).flatMap(([file, entries]) => {
    const text = readFileSync(join(folder, file), 'utf8');
    return entries.filter(([entry]) => !entry.test(text)).map(([entry, why]) => `${file} lacks ${entry}: ${why}`);
  });
  rmSync(folder, {recursive: true, force: true});
  if (missing.length) throw new Error(missing.join('\n'));
}
