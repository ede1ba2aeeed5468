const { getDefaultConfig } = require('expo/metro-config');

const { readEnvironment } = require('./scripts/build/readEnvironment');

// With live bindings, default imports are run at once: in the browser that is everything from react-native.
process.env.EXPO_UNSTABLE_LIVE_BINDINGS ??= 'false';

process.env.EXPO_PUBLIC_ENVIRONMENT = readEnvironment();

const config = getDefaultConfig(__dirname);

// Settings of the build are written into the code, so a cached module is only good for the same settings.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
config.cacheVersion = JSON.stringify(settings.sort());

// Modules run when they are first used, so a start costs no more as the app grows.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

/**
 * Browsers get the app in two pieces: one that shows the brand, and one with all screens, which then open without a
 * network. Left to itself, the bundler puts whatever two screens share into the first. Files that import nothing,
 * such as animations, stay on their own.
 */
function keepScreensTogether({ dependencies: modules }) {
  for (const { path, dependencies } of modules.values()) {
    if (path.endsWith('/src/shell/AppRoot.tsx')) continue;
    for (const { absolutePath, data } of dependencies.values()) {
      if (data.data.asyncType && modules.get(absolutePath)?.dependencies.size) data.data.asyncType = null;
    }
  }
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
  if (options.dev) return customSerializer(entryFile, preModules, graph, options);
  keepScreensTogether(graph);
  return customSerializer(entryFile, compileOnArrival(preModules), graph, options);
};

module.exports = config;
