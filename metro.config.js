const { getDefaultConfig } = require('expo/metro-config');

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

/**
 * Nearly all of the first script runs at once. Told so in its first line, and nowhere else, a browser compiles it
 * while it arrives, and not function by function when they are called.
 */
function compileOnArrival([prelude, ...others]) {
  const [output] = prelude.output;
  const { code, lineCount } = output.data;
  const data = { ...output.data, code: `//# allFunctionsCalledOnLoad\n${code}`, lineCount: lineCount + 1 };
  return [{ ...prelude, output: [{ ...output, data }] }, ...others];
}

const { customSerializer } = config.serializer;
config.serializer.customSerializer = (entryFile, preModules, graph, options) => {
  const isShippedToBrowsers = !options.dev && graph.transformOptions.platform === 'web';
  return isShippedToBrowsers
    ? customSerializer(entryFile, compileOnArrival(preModules), withOneLateScript(graph, entryFile), options)
    : customSerializer(entryFile, preModules, graph, options);
};

module.exports = config;
