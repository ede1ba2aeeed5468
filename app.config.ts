import type { ExpoConfig } from 'expo/config';

import { BLOCKED_PERMISSIONS } from './scripts/build/androidPermissions';
import { readEnvironment } from './scripts/build/readEnvironment';

const usesSandbox = readEnvironment() === 'local';
const sharedLinks = new URL(process.env.EXPO_PUBLIC_SHARED_LINKS_URL || 'https://www.quilmora.example/');

const config: ExpoConfig = {
  name: 'Quilmora',
  slug: 'quilmora',
  version: '1.0.0',
  scheme: 'qlm',
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  icon: './assets/icon.png',
  platforms: ['android', 'web'],
  android: {
    package: process.env.EXPO_PUBLIC_ANDROID_PACKAGE ?? 'com.quilmora.app',
    versionCode: 1,
    adaptiveIcon: { foregroundImage: './assets/adaptive-icon.png', backgroundColor: '#094E37' },
    // Passports and vouchers are kept on the phone; they must not travel into a backup.
    allowBackup: false,
    blockedPermissions: Object.values(BLOCKED_PERMISSIONS).flat(),
    // The links that travellers share lead to the start page, with the screen to open in their query.
    intentFilters: [
      {
        action: 'VIEW',
        autoVerify: true,
        category: ['BROWSABLE', 'DEFAULT'],
        data: { scheme: 'https', host: sharedLinks.host, path: '/' },
      },
    ],
    ...(process.env.GOOGLE_SERVICES_FILE && { googleServicesFile: process.env.GOOGLE_SERVICES_FILE }),
  },
  web: { bundler: 'metro', output: 'single', favicon: './assets/favicon.png' },
  plugins: [
    'expo-secure-store',
    'expo-sqlite',
    ['expo-notifications', { icon: './assets/notification-icon.png', color: '#00C684' }],
    'expo-web-browser',
    'expo-system-ui',
    'expo-location',
    'expo-camera',
    ['expo-media-library', { granularPermissions: ['photo'] }],
    ['expo-audio', { recordAudioAndroid: false, enableBackgroundPlayback: false }],
    ['react-native-maps', { androidGoogleMapsApiKey: process.env.EXPO_PUBLIC_MAP_KEY }],
    [
      'expo-splash-screen',
      { image: './assets/splash-icon.png', imageWidth: 160, backgroundColor: '#FFFFFF' },
    ],
    // The sandbox speaks plain http.
    ['expo-build-properties', { android: { usesCleartextTraffic: usesSandbox } }],
    './scripts/build/withGradleMemory',
    './scripts/build/withLinkQueries',
    './scripts/build/withNewestIntent',
    './scripts/build/withoutBarcodeScanner',
  ],
};

export default config;
