const { getDefaultConfig } = require('expo/metro-config');

// With live bindings, default imports are run at once: in the browser that is everything from react-native.
process.env.EXPO_UNSTABLE_LIVE_BINDINGS ??= 'false';

process.env.EXPO_PUBLIC_ENVIRONMENT ??= process.env.ENVIRONMENT ?? 'local';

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
 * Nearly all of the first script runs at once. Told so, a browser compiles it while it arrives, and not function by
 * function when they are called. The note stands at the end of a line, so that source maps stay right.
 */
function compileOnArrival(script) {
  script.source = script.source.replace('\n', ' //# allFunctionsCalledOnLoad\n');
}

const { customSerializer } = config.serializer;
config.serializer.customSerializer = async (entryFile, preModules, graph, options) => {
  if (!options.dev) keepScreensTogether(graph);
  const built = await customSerializer(entryFile, preModules, graph, options);
  if (graph.transformOptions.platform === 'web') {
    built.artifacts
      ?.filter(({ type, metadata }) => type === 'js' && !metadata.isAsync)
      .forEach(compileOnArrival);
  }
  return built;
};

module.exports = config;
