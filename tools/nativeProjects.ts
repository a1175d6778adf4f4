import {
  cpSync,
  existsSync,
  mkdtempSync,
  readFileSync,
  rmSync,
  symlinkSync,
  writeFileSync,
} from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { PROGRAMS, ROOT, run } from './processes.ts'

/** What the phones' systems want to read before the app may ask for something. */
const IOS_TEXTS = {
  camera: 'NSCameraUsageDescription',
  'photo library': 'NSPhotoLibraryUsageDescription',
  'saving photos': 'NSPhotoLibraryAddUsageDescription',
  location: 'NSLocationWhenInUseUsageDescription',
  calendar: 'NSCalendarsFullAccessUsageDescription',
  'calendar before iOS 17': 'NSCalendarsUsageDescription',
  reminders: 'NSRemindersFullAccessUsageDescription',
  'reminders before iOS 17': 'NSRemindersUsageDescription',
  tracking: 'NSUserTrackingUsageDescription',
  'face recognition': 'NSFaceIDUsageDescription',
}

const ANDROID_PERMISSIONS = [
  'android.permission.CAMERA',
  'android.permission.ACCESS_FINE_LOCATION',
  'android.permission.READ_CALENDAR',
  'android.permission.WRITE_CALENDAR',
  'android.permission.POST_NOTIFICATIONS',
  'android.permission.USE_BIOMETRIC',
  'android.permission.VIBRATE',
]

/** Stores refuse an app that may read all photos only to let the user pick one. */
const BLOCKED_PERMISSIONS = [
  'android.permission.READ_MEDIA_IMAGES',
  'android.permission.READ_MEDIA_VIDEO',
  'android.permission.READ_MEDIA_VISUAL_USER_SELECTED',
]

/** Also has the form of the address for error reports, with a key and a project number. */
const VALUE = `https://${'0'.repeat(32)}@given.test/1`

const CHANNEL = 'expo-channel-name'
const MANIFEST = 'android/app/src/main/AndroidManifest.xml'
const ACTIVITY = 'android/app/src/main/java/org/vantor/app/MainActivity.kt'
const APPLICATION = 'android/app/src/main/java/org/vantor/app/MainApplication.kt'
const NO_CRASH_REPORTS = 'crashes of native code are not reported'

/** What the projects' files must contain, and what goes wrong without it. */
const REQUIRED_TEXTS: [file: string, text: string, fault: string][] = [
  ['ios/Vantor/Supporting/Expo.plist', CHANNEL, 'updates name no channel'],
  [
    'ios/Podfile.properties.json',
    '"EXPO_USE_PRECOMPILED_MODULES": "false"',
    'a package has no privacy manifest, and the store refuses the app',
  ],
  ['ios/Vantor/AppDelegate.swift', 'RNSentrySDK.start()', NO_CRASH_REPORTS],
  [MANIFEST, CHANNEL, 'updates name no channel'],
  [
    MANIFEST,
    `com.google.android.geo.API_KEY" android:value="${VALUE}"`,
    'maps have no key, and end the app',
  ],
  [MANIFEST, 'android:supportsRtl="false"', 'phones set to Arabic or Hebrew mirror the app'],
  [ACTIVITY, 'LAUNCHED_FROM_HISTORY', 'a link is followed again from the list of recent apps'],
  [ACTIVITY, 'savedInstanceState != null', 'a restored app follows its first link again'],
  [ACTIVITY, 'setIntent(intent)', 'a link that opens a restored app is lost'],
  [
    ACTIVITY,
    'ExpoNotificationLifecycleListener().onNewIntent(intent)',
    'a tap on a notification that opens a restored app is lost',
  ],
  [ACTIVITY, 'clearOnExitAnimationListener()', 'Android 12 and 13 can crash the app at its start'],
  [APPLICATION, '.connectTimeout(', 'a request waits without end for a connection'],
  [APPLICATION, '.pingInterval(', 'requests use a connection that is dead'],
  [APPLICATION, 'RNSentrySDK.init(this)', NO_CRASH_REPORTS],
  ['sentry.options.json', VALUE, NO_CRASH_REPORTS],
]

const missingTexts = (project: string): string[] =>
  REQUIRED_TEXTS.filter(
    ([file, text]) => !readFileSync(join(project, file), 'utf8').includes(text),
  ).map(([file, text, fault]) => `${file} lacks ${text}: ${fault}`)

function iosFaults(project: string): string[] {
  const plist = readFileSync(join(project, 'ios/Vantor/Info.plist'), 'utf8')
  return Object.entries(IOS_TEXTS).flatMap(([thing, key]) => {
    const text = plist.match(new RegExp(`<key>${key}</key>\\s*<string>([^<]*)</string>`))?.[1]
    // A package that got no text of ours writes one that says nothing of the reason.
    return text?.startsWith('Vantor ') ? [] : [`iOS: no text of ours for ${thing} (${key})`]
  })
}

function androidFaults(project: string): string[] {
  const manifest = readFileSync(join(project, MANIFEST), 'utf8')
  const entries = manifest.match(/<uses-permission [^>]*>/g) ?? []
  const find = (name: string) => entries.filter((entry) => entry.includes(`"${name}"`))
  // An entry that is marked so also takes away what packages ask for.
  const isRemoved = (entry: string) => entry.includes('tools:node="remove"')
  const isAllowed = (name: string) => find(name).length > 0 && !find(name).some(isRemoved)
  return [
    ...ANDROID_PERMISSIONS.filter((name) => !isAllowed(name)).map(
      (name) => `Android: ${name} is missing`,
    ),
    ...BLOCKED_PERMISSIONS.filter((name) => !find(name).some(isRemoved)).map(
      (name) => `Android: ${name} is not blocked`,
    ),
  ]
}

/** A value for each setting that a build for users demands. */
async function givenSettings(project: string): Promise<Record<string, string>> {
  const environment = { APP_ENVIRONMENT: 'production' }
  const { output } = await run([PROGRAMS.expo, 'config'], { folder: project, env: environment })
  const names = new Set(output.match(/\bAPP_[A-Z_]+/g))
  const googleServicesFile = join(project, 'google-services.json')
  writeFileSync(googleServicesFile, '{}')
  return {
    ...Object.fromEntries([...names].map((name) => [name, VALUE])),
    ...environment,
    APP_GOOGLE_SERVICES_FILE: googleServicesFile,
    APP_UPDATES_URL: VALUE,
  }
}

/**
 * Makes the projects of a production build for Xcode and Gradle, away from the sources, and gives what
 * is wrong with them.
 */
export async function nativeProjectFaults(): Promise<string[]> {
  const project = mkdtempSync(join(tmpdir(), 'vantor-native-'))
  try {
    for (const name of ['app.config.ts', 'package.json', 'index.ts', 'assets']) {
      if (existsSync(join(ROOT, name))) {
        cpSync(join(ROOT, name), join(project, name), { recursive: true })
      }
    }
    symlinkSync(join(ROOT, 'node_modules'), join(project, 'node_modules'))
    const { ok, output } = await run([PROGRAMS.expo, 'prebuild', '--no-install'], {
      folder: project,
      env: { ...(await givenSettings(project)), CI: '1', EXPO_OFFLINE: '1' },
    })
    if (!ok) return [`The projects could not be made:\n${output}`]
    return [...missingTexts(project), ...iosFaults(project), ...androidFaults(project)]
  } finally {
    rmSync(project, { recursive: true, force: true })
  }
}
