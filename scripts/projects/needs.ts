// What the phones' systems and each SDK's own sources ask of the app. Written apart from the plugins, which it checks.
import type { Project } from './generate';
import { podFolder } from './pods';

/**
 * Made-up values, some of which the patterns below repeat word for word: change `maps-key` here
 * and both needs for Google's key fail. The two GOOGLE_SERVICES settings name files that
 * `generate` writes beside the .env.
 */
export const EVERY_VENDOR = {
  EXPO_PUBLIC_SHOP_DOMAIN: 'shop.example',
  EXPO_PUBLIC_ADYEN_CLIENT_KEY: 'test_adyenclientkey',
  EXPO_PUBLIC_TPAY_CLIENT_ID: 'tpay-client',
  EXPO_PUBLIC_APPLE_PAY_MERCHANT_ID: 'merchant.example.shop',
  EXPO_PUBLIC_BUGSNAG_API_KEY: 'bugsnag-key',
  EXPO_PUBLIC_FIREBASE_ENABLED: 'true',
  GOOGLE_SERVICES_JSON: 'firebase.android.json',
  GOOGLE_SERVICES_PLIST: 'firebase.ios.plist',
  EXPO_PUBLIC_ONESIGNAL_APP_ID: 'onesignal-app',
  EXPO_PUBLIC_EXPONEA_PROJECT_ID: 'exponea-project',
  EXPO_PUBLIC_EXPONEA_AUTH_TOKEN: 'exponea-token',
  EXPO_PUBLIC_EXPONEA_BASE_URL: 'https://marketing.example',
  EXPO_PUBLIC_IOS_APP_GROUP: 'group.example.shop',
  EXPO_PUBLIC_CODEPUSH_KEY_PRODUCTION: 'deployment-key',
  CODEPUSH_PUBLIC_KEY: 'signing-key',
  EXPO_PUBLIC_MAPS_API_KEY: 'maps-key',
};

/**
 * `what` completes a message such as "react-native-maps lacks ...". For a vendor, `isMet` is asked
 * in both directions: it must hold when every vendor is set and must not when none is. A vendor's
 * need must therefore be something that the plain project does not have.
 */
type Need = { what: string; isMet(project: Project): boolean };

/**
 * The paths are relative to the generated project's root. One that no longer fits reads as empty,
 * so its needs count as unmet.
 */
const MAIN = 'android/app/src/main';
const MANIFEST = `${MAIN}/AndroidManifest.xml`;
const STRINGS = `${MAIN}/res/values/strings.xml`;
const APPLICATION = `${MAIN}/java/example/ostrel/android/MainApplication.kt`;
const ACTIVITY = `${MAIN}/java/example/ostrel/android/MainActivity.kt`;
const GRADLE = 'android/app/build.gradle';
const DELEGATE = 'ios/Ostrel/AppDelegate.swift';
const INFO = 'ios/Ostrel/Info.plist';
const ENTITLEMENTS = 'ios/Ostrel/Ostrel.entitlements';
const PODFILE = 'ios/Podfile';
const XCODE_PROJECT = 'ios/Ostrel.xcodeproj/project.pbxproj';
const EXTENSION_INFO =
  'ios/OneSignalNotificationServiceExtension/OneSignalNotificationServiceExtension-Info.plist';

/**
 * Without a pattern any one character will do, so the file only has to exist with some content.
 * The pattern must not have the flag `g`: `test` would then remember its place and could miss a
 * match in the next project.
 */
const need = (what: string, file: string, text = /./): Need => ({
  what: `${what} (${file})`,
  isMet: ({ read }) => text.test(read(file)),
});

/**
 * Two push vendors share this need, so a missing icon is reported once under each name.
 */
const pushIcon = need('the push icon', `${MAIN}/res/drawable-xxxhdpi/ic_stat_onesignal_default.png`);
/**
 * `[\s\S]*` also crosses line breaks, which `.` does not: the merchant may stand on any line after
 * the entitlement's name.
 */
const applePay = need(
  'the Apple Pay merchant',
  ENTITLEMENTS,
  /in-app-payments[\s\S]*merchant\.example\.shop/,
);

/** What the systems of today ask of the app, whatever vendors it has. */
export const APP_NEEDS: Need[] = [
  need('a scene, without which iOS ends it', INFO, /UIApplicationSceneManifest[\s\S]*EXExpoAppSceneDelegate/),
  need('a photo picker that asks the scene', PODFILE, /'ExpoImagePicker', :path => 'mended/),
  need('an in-app browser that asks the scene', PODFILE, /'ExpoWebBrowser', :path => 'mended/),
  need(
    "its own oldest iOS for the pods' resources",
    PODFILE,
    /resource_bundle_targets[\s\S]*DEPLOYMENT_TARGET/,
  ),
  need(
    'a screen that outlives a change of the text size',
    MANIFEST,
    /configChanges="(?=[^"]*fontScale)(?=[^"]*density)(?=[^"]*fontWeightAdjustment)/,
  ),
];

/**
 * Read from the package's own source, in the folder that `podFolder` gives for this project. The
 * pattern takes any variable name but insists on a computed property, which looks the controller
 * up at each use instead of keeping an earlier one.
 */
const presentsFromTop: Need = {
  what: 'a sheet that is presented from the controller now on top',
  isMet: (project) =>
    /var \w+: UIViewController\? \{ RCTPresentedViewController\(\) \}/.test(
      project.read(
        `${podFolder(project, 'react-native-tpay')}/ios/Source/Presentation/PaymentPresentation.swift`,
      ),
    ),
};

const extensionMatchesApp: Need = {
  what: "an extension with the app's version and oldest iOS",
  isMet({ read }) {
    // Takes the text of the first version entry in the plist.
    const versionIn = (plist: string) => read(plist).match(/ShortVersionString<\/key>\s*<string>(.+)</)?.[1];
    // The Set folds equal lines into one. If every target has the same oldest iOS, its size is 1;
    // an extension that differs makes it 2, and a project that names none leaves it 0. Both of
    // these fail.
    const targets = new Set(read(XCODE_PROJECT).match(/IPHONEOS_DEPLOYMENT_TARGET = .+/g));
    return versionIn(EXTENSION_INFO) === versionIn(INFO) && targets.size === 1;
  },
};

/**
 * The keys must be package names as autolinking gives them, because the inspection also looks them
 * up among the linked packages. An empty list, as for analytics, thus still demands the link.
 * Where a pattern joins two calls, their order is part of the need: `Bugsnag.start(this)` has to
 * stand before `loadReactNative(this)`. Needs with the same words, such as the return link, are
 * told apart by the file in their message.
 */
export const VENDOR_NEEDS: Record<string, Need[]> = {
  '@adyen/react-native': [
    need('its launcher activity', ACTIVITY, /AdyenCheckout\.setLauncherActivity/),
    need('the return link', ACTIVITY, /AdyenCheckout\.handleIntent/),
    need('a Material theme', `${MAIN}/res/values/styles.xml`, /"AppTheme" parent="Theme\.MaterialComponents/),
    need('the return link', DELEGATE, /RedirectComponent\.applicationDidOpen/),
    applePay,
  ],
  'react-native-tpay': [
    presentsFromTop,
    applePay,
    need("Google's wallet", MANIFEST, /wallet\.api\.enabled" android:value="true"/),
  ],
  '@bugsnag/react-native': [
    need('its key', MANIFEST, /com\.bugsnag\.android\.API_KEY" android:value="bugsnag-key"/),
    need('a start before React Native', APPLICATION, /Bugsnag\.start\(this\)[\s\S]*loadReactNative\(this\)/),
    need('its key', INFO, /<key>bugsnag<\/key>[\s\S]*bugsnag-key/),
    need(
      'a start before React Native',
      DELEGATE,
      /import Bugsnag[\s\S]*Bugsnag\.start\(\)[\s\S]*ExpoReactNativeFactory\(/,
    ),
  ],
  '@react-native-firebase/app': [
    need('its project', 'android/app/google-services.json'),
    need('its Gradle plugin', GRADLE, /com\.google\.gms\.google-services/),
    need('a start', DELEGATE, /FirebaseApp\.configure\(\)/),
    need('static frameworks', 'ios/Podfile.properties.json', /"ios\.useFrameworks": "static"/),
    need('pods in place of Swift packages', PODFILE, /\$RNFirebaseDisableSPM = true/),
  ],
  '@react-native-firebase/analytics': [],
  '@react-native-firebase/crashlytics': [
    need('its Gradle plugin', GRADLE, /com\.google\.firebase\.crashlytics/),
    need('the file that its build phase reads', 'ios/Ostrel/GoogleService-Info.plist'),
  ],
  'react-native-onesignal': [
    pushIcon,
    need('its service extension', PODFILE, /target 'OneSignalNotificationServiceExtension'/),
    extensionMatchesApp,
    need('pushes in the background', INFO, /remote-notification/),
  ],
  'react-native-exponea-sdk': [
    pushIcon,
    need(
      'an end to the conflict of backup rules',
      MANIFEST,
      /<application[^>]*tools:replace="[^"]*fullBackupContent/,
    ),
    need('a receiver of pushes', MANIFEST, /ostrel\.push\.MarketingPushService/),
    need('a receiver of pushes', `${MAIN}/java/ostrel/push/MarketingPushService.kt`),
    need("the receiver's library", GRADLE, /firebase-messaging/),
    need('a receiver of pushes', DELEGATE, /MarketingPush\.listen\(\)[\s\S]*class MarketingPush/),
    need('its app group', ENTITLEMENTS, /group\.example\.shop/),
  ],
  '@revopush/react-native-code-push': [
    need('the key that its package reads', STRINGS, /"CodePushDeploymentKey"[^>]*>deployment-key</),
    need('the public key', STRINGS, /"CodePushPublicKey"[^>]*>signing-key</),
    need('the choice of bundle', APPLICATION, /CodePush\.getJSBundleFile\(\)/),
    need('the public key', INFO, /CodePushPublicKey<\/key>\s*<string>signing-key/),
    need('the choice of bundle', DELEGATE, /CodePush\.bundleURL\(\)/),
  ],
  'react-native-maps': [
    need("Google's key", MANIFEST, /geo\.API_KEY" android:value="maps-key"/),
    need("Google's key", DELEGATE, /provideAPIKey\("maps-key"\)/),
    need("Google's pod", PODFILE, /react-native-maps\/Google/),
  ],
};
