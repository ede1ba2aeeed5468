const { withAndroidManifest } = require('expo/config-plugins');

const VIEWED_SCHEMES = [
  'https',
  'http',
  'tel',
  'mailto',
  'sms',
  'geo',
  'whatsapp',
  'market',
  'upi',
  'twitter',
  'fb',
];

/** Android tells an app about others only for the links that its manifest names. */
module.exports = function withLinkQueries(config) {
  return withAndroidManifest(config, (manifest) => {
    const intents = VIEWED_SCHEMES.map((scheme) => ({
      action: [{ $: { 'android:name': 'android.intent.action.VIEW' } }],
      data: [{ $: { 'android:scheme': scheme } }],
    }));
    manifest.modResults.manifest.queries = [{ intent: intents }];
    return manifest;
  });
};
