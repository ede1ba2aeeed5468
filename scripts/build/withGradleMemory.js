const { withGradleProperties } = require('expo/config-plugins');

const NAME = 'org.gradle.jvmargs';

/** With the memory that Expo's template allows, checking the libraries of a release build ends in an error. */
module.exports = function withGradleMemory(config) {
  return withGradleProperties(config, (properties) => {
    properties.modResults = [
      ...properties.modResults.filter(({ key }) => key !== NAME),
      { type: 'property', key: NAME, value: '-Xmx4096m -XX:MaxMetaspaceSize=1536m' },
    ];
    return properties;
  });
};
