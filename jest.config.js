/** @type {import('jest').Config} */
module.exports = {
  preset: 'jest-expo/android',
  roots: ['<rootDir>/src', '<rootDir>/sandbox', '<rootDir>/scripts', '<rootDir>/tests/trials'],
  moduleNameMapper: {
    '^#/platform/notices/(dialog|toast)$': '<rootDir>/tests/device/$1',
    '^#/platform/webView/WebView$': '<rootDir>/tests/device/WebView',
    '^#/platform/files/(filePart|fileSize)$': '<rootDir>/tests/device/localFiles',
    '^(expo-camera|#/platform/camera/saveToGallery)$': '<rootDir>/tests/device/camera',
    '^#/(.*)$': '<rootDir>/src/$1',
    '^#art/(.*)$': '<rootDir>/art/$1',
    '^#assets/(.*)$': '<rootDir>/assets/$1',
    '^#sandbox/(.*)$': '<rootDir>/sandbox/$1',
    '^#tests/(.*)$': '<rootDir>/tests/$1',
    '^d3-(path|shape)$': '<rootDir>/node_modules/d3-$1/dist/d3-$1.js',
    '^@react-native-community/netinfo$': '@react-native-community/netinfo/jest/netinfo-mock.js',
    '^expo-sqlite/kv-store$': '<rootDir>/tests/device/keyValueStore',
    '^(expo-media-library/legacy|expo-image-manipulator)$': '<rootDir>/tests/device/photos',
    '^expo-audio$': '<rootDir>/tests/device/audio',
    '^react-native-maps$': '<rootDir>/tests/device/maps',
    '^expo-document-picker$': '<rootDir>/tests/device/documentPicker',
    '^expo-secure-store$': '<rootDir>/tests/device/secureStore',
    '^expo-notifications$': '<rootDir>/tests/device/notifications',
  },
  // Other checks run beside the tests, on machines of any speed.
  testTimeout: 60_000,
  // Each test file leaves some 20 MB behind in its process.
  workerIdleMemoryLimit: '1GB',
  setupFilesAfterEnv: ['<rootDir>/tests/setup.ts'],
};
