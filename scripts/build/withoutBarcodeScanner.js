const { withAppBuildGradle } = require('expo/config-plugins');

const EXCLUDED = `
configurations.configureEach {
    exclude group: 'com.google.mlkit'
    exclude module: 'camera-mlkit-vision'
    exclude module: 'play-services-code-scanner'
}
`;

/**
 * Leaves out what only scans barcodes. The camera package's own setting does so where Gradle compiles that package,
 * but it comes compiled.
 */
module.exports = function withoutBarcodeScanner(config) {
  return withAppBuildGradle(config, (gradle) => {
    gradle.modResults.contents += EXCLUDED;
    return gradle;
  });
};
