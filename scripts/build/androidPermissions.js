// Android merges the permissions of every library into the app's. Each is either used or blocked here.

const android = (...names) => names.map((name) => `android.permission.${name}`);

const INSTALL_REFERRER = 'com.google.android.finsky.permission.BIND_GET_INSTALL_REFERRER_SERVICE';
const RECEIVE_PUSH = 'com.google.android.c2dm.permission.RECEIVE';
const BIOMETRICS = android('USE_BIOMETRIC', 'USE_FINGERPRINT');
const LAUNCHER_BADGES = [
  'android.permission.READ_APP_BADGE',
  'com.anddoes.launcher.permission.UPDATE_COUNT',
  'com.htc.launcher.permission.READ_SETTINGS',
  'com.htc.launcher.permission.UPDATE_SHORTCUT',
  'com.huawei.android.launcher.permission.CHANGE_BADGE',
  'com.huawei.android.launcher.permission.READ_SETTINGS',
  'com.huawei.android.launcher.permission.WRITE_SETTINGS',
  'com.majeur.launcher.permission.UPDATE_BADGE',
  'com.oppo.launcher.permission.READ_SETTINGS',
  'com.oppo.launcher.permission.WRITE_SETTINGS',
  'com.sec.android.provider.badge.permission.READ',
  'com.sec.android.provider.badge.permission.WRITE',
  'com.sonyericsson.home.permission.BROADCAST_BADGE',
  'com.sonymobile.home.permission.PROVIDER_INSERT_BADGE',
  'me.everything.badger.permission.BADGE_COUNT_READ',
  'me.everything.badger.permission.BADGE_COUNT_WRITE',
];

/** The permissions that the app needs, by what it needs them for. */
const USED_PERMISSIONS = {
  network: android('INTERNET', 'ACCESS_NETWORK_STATE'),
  placesNearBy: android('ACCESS_COARSE_LOCATION', 'ACCESS_FINE_LOCATION'),
  photosAndVideos: android('CAMERA', 'RECORD_AUDIO'),
  photoLibrary: android('READ_EXTERNAL_STORAGE', 'READ_MEDIA_IMAGES', 'READ_MEDIA_VISUAL_USER_SELECTED'),
  savingUpToAndroid12: android('WRITE_EXTERNAL_STORAGE'),
  push: [RECEIVE_PUSH, ...android('POST_NOTIFICATIONS', 'WAKE_LOCK', 'VIBRATE')],
  installReferrer: [INSTALL_REFERRER],
};

/** The permissions that only libraries ask for, by what they would allow. The app does none of it. */
const BLOCKED_PERMISSIONS = {
  drawingOverOtherApps: android('SYSTEM_ALERT_WINDOW'),
  musicAndVideoLibrary: android('READ_MEDIA_AUDIO', 'READ_MEDIA_VIDEO'),
  wifiDetails: android('ACCESS_WIFI_STATE'),
  routingSound: android('MODIFY_AUDIO_SETTINGS'),
  scheduledWork: android('RECEIVE_BOOT_COMPLETED', 'FOREGROUND_SERVICE'),
  unlockingCredentials: BIOMETRICS,
  countsOnTheIcon: LAUNCHER_BADGES,
};

/**
 * The permissions of libraries that only Gradle downloads, so that their manifests can't be read from
 * `node_modules`. Kept by hand: after an update, compare them with `aapt dump permissions` of a built app.
 */
const PERMISSIONS_OF_MAVEN_LIBRARIES = {
  'androidx.biometric:biometric:1.1.0': BIOMETRICS,
  'androidx.work:work-runtime:2.9.1': android('WAKE_LOCK', 'RECEIVE_BOOT_COMPLETED', 'FOREGROUND_SERVICE'),
  'com.android.installreferrer:installreferrer:2.2': [INSTALL_REFERRER],
  'com.google.firebase:firebase-messaging:25.0.1': [RECEIVE_PUSH, ...android('WAKE_LOCK')],
  'me.leolin:ShortcutBadger:1.1.22': LAUNCHER_BADGES,
};

module.exports = { BLOCKED_PERMISSIONS, PERMISSIONS_OF_MAVEN_LIBRARIES, USED_PERMISSIONS };
