import {
  copyFileSync,
  existsSync,
  mkdirSync,
  readdirSync,
  readFileSync,
  rmSync,
  symlinkSync,
} from 'node:fs';
import path from 'node:path';
import { ended, Fault, ROOT, start, startExpo } from './run';

const FOLDER = path.join(ROOT, 'dist/prebuild');

/** A stand-in for the project, in which its Android and iOS projects are made afresh. */
function makeFolder() {
  rmSync(FOLDER, { recursive: true, force: true });
  mkdirSync(FOLDER, { recursive: true });
  for (const name of readdirSync(ROOT)) {
    if (['android', 'dist', 'ios', 'package.json'].includes(name) || name === '.git') continue;
    symlinkSync(path.join(ROOT, name), path.join(FOLDER, name));
  }
  // The tool writes into this one.
  copyFileSync(path.join(ROOT, 'package.json'), path.join(FOLDER, 'package.json'));
}

const PLIST = 'ios/Corvia/Info.plist';
export const XCODE = 'ios/Corvia.xcodeproj/project.pbxproj';
const GRADLE = 'android/gradle.properties';
const ACTIVITY = 'android/app/src/main/java/br/example/corvia/MainActivity.kt';
const MANIFEST = 'android/app/src/main/AndroidManifest.xml';
const OWN_CODE = 'modules/corvia-native';

/** Many libraries write into the same files, and only members' phones would show what got lost. */
const RULES: { rule: string; file: string; has?: RegExp; lacks?: RegExp }[] = [
  {
    rule: 'Saving a picture says what for, or the iPhone ends the app.',
    file: PLIST,
    has: /<key>NSPhotoLibraryAddUsageDescription</,
  },
  {
    rule: 'The calendar is only added to.',
    file: PLIST,
    has: /<key>NSCalendarsWriteOnlyAccessUsageDescription</,
    lacks: /NSCalendarsFullAccess/,
  },
  {
    rule: 'iPhones ask in Portuguese.',
    file: PLIST,
    lacks: /<string>Allow |wants to /,
  },
  {
    rule: "The phone's health record says what it is used for, or the iPhone ends the app.",
    file: PLIST,
    has: /<key>NSHealthShareUsageDescription<[\s\S]*<key>NSHealthUpdateUsageDescription</,
  },
  {
    rule: 'Health Connect leads to the policy alone, which is that of the app, and not to its start.',
    file: MANIFEST,
    has: /"app\.corvia\.POLICY_ADDRESS" android:value="https?:.*\/politicaprivacidade\.html"[\s\S]*"app\.corvia\.POLICY_GROUND" android:value="#/,
    lacks: /SHOW_PERMISSIONS_RATIONALE|VIEW_PERMISSION_USAGE/,
  },
  {
    rule: 'Nothing of an Android phone is backed up or moves to the next one.',
    file: MANIFEST,
    has: /android:allowBackup="false".* android:dataExtractionRules="@xml\/no_transfer"/,
    lacks: /android:fullBackupContent/,
  },
  {
    rule: 'That overrules what a library says of it, or Android refuses to build.',
    file: MANIFEST,
    has: /<manifest [^>]*xmlns:tools=[\s\S]*<application [^>]*tools:replace="android:allowBackup"/,
  },
  {
    rule: 'Nothing of an Android phone is backed up or moves to the next one.',
    file: `${OWN_CODE}/android/src/main/res/xml/no_transfer.xml`,
    has: /<device-transfer>\s+<exclude domain="root"/,
    lacks: / path=/,
  },
  {
    rule: 'Androids up to 11 let the app see whether Bluetooth is on.',
    file: MANIFEST,
    has: /"android\.permission\.BLUETOOTH"/,
  },
  {
    rule: 'A build for members has the memory that it needs.',
    file: GRADLE,
    has: /^org\.gradle\.jvmargs=.*MaxMetaspaceSize=1536m$/m,
    lacks: /jvmargs[\s\S]*jvmargs/,
  },
  {
    rule: 'The splash goes away over an app that was left while it started.',
    file: ACTIVITY,
    has: /onRestart\(\) \{[^}]*setOnExitAnimationListener/,
  },
  {
    rule: 'A tapped link opens its page, and no old one comes back.',
    file: ACTIVITY,
    has: /onNewIntent\(intent: Intent\) \{\s+setIntent\(intent\)[\s\S]*intent = Intent\(Intent\.ACTION_MAIN\)[\s\S]*super\.onCreate/,
  },
  {
    rule: 'No text loses its last word.',
    file: 'android/app/src/main/res/values/styles.xml',
    has: /"AppTheme"[\s\S]*textViewStyle">@style\/WholeText<[\s\S]*"WholeText"[^>]*>\s*<item name="android:useBoundsForWidth">false/,
  },
  {
    rule: 'iPhones start the app in a scene, or end it at launch.',
    file: PLIST,
    has: /<key>UISceneDelegateClassName<\/key>\s+<string>EXExpoAppSceneDelegate</,
  },
  {
    rule: 'That scene finds the app by its name.',
    file: 'ios/Corvia/AppDelegate.swift',
    has: /ExpoReactNativeFactoryProvider \{[\s\S]*let reactNativeFactoryModuleName = "Pelmavoria"/,
    lacks: /startReactNative/,
  },
  {
    rule: 'No part of the app is made for iPhones that Xcode no longer builds for.',
    file: XCODE,
    lacks: /IPHONEOS_DEPLOYMENT_TARGET = ([0-9]|1[0-5])\b/,
  },
  {
    rule: 'The push service reads no location, or the store asks what for.',
    file: 'ios/Podfile',
    has: /ONESIGNAL_DISABLE_LOCATION'\] = 'true'/,
  },
  {
    rule: 'Whatever a library could ask about has its text, or the store refuses the app.',
    file: PLIST,
    has: /<key>NSMotionUsageDescription<\/key>\s+<string>\S/,
  },
];

/** Ready-built they come without their privacy manifests, and the store refuses the app. */
const UNDECLARED = ['expo-file-system', 'expo-image', 'expo-image-manipulator'];

/** The files that patches change, as `node_modules/…`. */
function patchedFiles() {
  const folder = path.join(ROOT, 'patches');
  const patches = readdirSync(folder).map((name) => readFileSync(path.join(folder, name), 'utf8'));
  return patches.flatMap((patch) => patch.match(/(?<=^\+\+\+ b\/).+/gm) ?? []);
}

/** Packages that the phones' builds would take as their makers have built them, and must not. */
function builtByMakers() {
  const { expo } = JSON.parse(readFileSync(path.join(ROOT, 'package.json'), 'utf8'));
  const READY = { android: 'local-maven-repo', ios: 'prebuilds' };
  const files = [...patchedFiles(), ...UNDECLARED.map((name) => `node_modules/${name}/ios/`)];
  return files.filter((file) => {
    const [, name, platform] = /^node_modules\/(.+?)\/(android|ios)\//.exec(file) ?? [];
    if (!name || (platform !== 'android' && platform !== 'ios')) return false;
    const isReady = existsSync(path.join(ROOT, 'node_modules', name, READY[platform]));
    return isReady && !expo.autolinking[platform].buildFromSource.includes(name);
  });
}

/**
 * What the phones' projects must take of our own code, by the names of its files: they leave out the
 * rest without a word.
 */
const LINKED = {
  android: /(Module|Package)\.kt$/,
  ios: /((Module|Subscriber)\.swift|\.podspec)$/,
};

async function leftOut(platform: keyof typeof LINKED) {
  let found = '';
  const linker = 'node_modules/expo-modules-autolinking/bin/expo-modules-autolinking.js';
  const args = [linker, 'resolve', '--platform', platform, '--json'];
  const exitCode = await ended(
    start(process.execPath, args, { output: (text) => (found += text) }),
  );
  if (exitCode) throw new Fault(found);
  // Node's own warnings may stand around it.
  const json = found.slice(found.indexOf('{'), found.lastIndexOf('}') + 1);
  const { modules }: { modules: { packageName: string }[] } = JSON.parse(json);
  // Libraries have modules of the same names.
  const own = modules.find(({ packageName }) => packageName === 'corvia-native');
  const linked: string[] = JSON.stringify(own ?? '').match(/\w+(?=")/g) ?? [];
  const folder = path.join(ROOT, OWN_CODE, platform);
  return readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .filter((file) => LINKED[platform].test(file))
    .map((file) => path.parse(file).name)
    .filter((name) => !linked.includes(name));
}

/** An iPhone's project also leaves out what asks for a newer iOS than its own. */
function asksForNewerIos() {
  const versionIn = (file: string, pattern: RegExp) =>
    Number(pattern.exec(readFileSync(path.join(FOLDER, file), 'utf8'))?.[1]);
  const own = versionIn(`${OWN_CODE}/ios/CorviaNative.podspec`, /:ios => '([\d.]+)'/);
  return !(own <= versionIn(XCODE, /IPHONEOS_DEPLOYMENT_TARGET = ([\d.]+)/));
}

/** Makes the phones' projects and reads what became of them. */
export async function checkPhoneProjects(output: (text: string) => void) {
  makeFolder();
  const args = ['prebuild', FOLDER, '--no-install'];
  if (await ended(startExpo(args, { env: { CI: '1' }, output }))) {
    throw new Fault('The projects could not be made.');
  }
  const broken = RULES.filter(({ file, has, lacks }) => {
    const text = readFileSync(path.join(FOLDER, file), 'utf8');
    return (has && !has.test(text)) || lacks?.test(text);
  });
  if (broken.length) throw new Fault(broken.map(({ rule, file }) => `${file}: ${rule}`).join('\n'));
  const ready = builtByMakers();
  if (ready.length) {
    throw new Fault(`package.json: autolinking must build from source ${ready.join(', ')}`);
  }
  const missing = [...(await leftOut('android')), ...(await leftOut('ios'))];
  if (missing.length) throw new Fault(`${OWN_CODE}: not linked are ${missing.join(', ')}`);
  if (asksForNewerIos()) throw new Fault(`${OWN_CODE}: its podspec asks for a newer iOS.`);
}
