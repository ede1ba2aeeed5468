module.exports = function babelConfig(api) {
  api.cache(true);
  return {
    // The compiler stays off: it silently breaks components that observe stores.
    presets: [['babel-preset-expo', { 'react-compiler': false }]],
  };
};
