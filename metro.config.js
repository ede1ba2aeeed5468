const { getDefaultConfig } = require('expo/metro-config');

process.env.EXPO_PUBLIC_ENVIRONMENT ??= process.env.ENVIRONMENT ?? 'local';

const config = getDefaultConfig(__dirname);

// Settings of the build are written into the code, so a cached module is only good for the same settings.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
config.cacheVersion = JSON.stringify(settings.sort());

module.exports = config;
