const { getDefaultConfig } = require('expo/metro-config');

const { compileOnArrival } = require('./scripts/build/compileOnArrival');
const { readEnvironment } = require('./scripts/build/readEnvironment');
const { withOneLateScript } = require('./scripts/build/withOneLateScript');

// With live bindings, default imports are run at once: in the browser that is everything from react-native.
process.env.EXPO_UNSTABLE_LIVE_BINDINGS ??= 'false';

const environment = readEnvironment();
process.env.EXPO_PUBLIC_ENVIRONMENT = environment;

const config = getDefaultConfig(__dirname);

// Settings of the build are written into the code, so a cached module is only good for the same settings.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
config.cacheVersion = JSON.stringify(settings.sort());

// Modules run when they are first used, so a start costs no more as the app grows.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

// Nothing opens the catalogue in production.
if (environment === 'production') {
  config.resolver.resolveRequest = (context, name, platform) =>
    name.startsWith('#/catalogue/') ? { type: 'empty' } : context.resolveRequest(context, name, platform);
}

const { customSerializer } = config.serializer;
config.serializer.customSerializer = async (entryFile, preModules, graph, options) => {
  const isShippedToBrowsers = !options.dev && graph.transformOptions.platform === 'web';
  return isShippedToBrowsers
    ? compileOnArrival(
        await customSerializer(entryFile, preModules, withOneLateScript(graph, entryFile), options),
      )
    : customSerializer(entryFile, preModules, graph, options);
};

module.exports = config;
