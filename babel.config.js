module.exports = function babelConfig(api) {
  api.cache(true);
  return {
    // The compiler stays off: it silently breaks components that observe stores.
    presets: [['babel-preset-expo', { 'react-compiler': false }]],
    // Metro understands `import()`, Jest doesn't.
    env: { test: { plugins: ['@babel/plugin-transform-dynamic-import'] } },
  };
};
