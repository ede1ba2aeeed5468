/** @type {import('jest').Config} */
module.exports = {
  preset: 'jest-expo/android',
  roots: ['<rootDir>/src', '<rootDir>/sandbox', '<rootDir>/scripts'],
  moduleNameMapper: {
    '^#/(.*)$': '<rootDir>/src/$1',
    '^#art/(.*)$': '<rootDir>/art/$1',
    '^#assets/(.*)$': '<rootDir>/assets/$1',
    '^#sandbox/(.*)$': '<rootDir>/sandbox/$1',
    '^#tests/(.*)$': '<rootDir>/tests/$1',
  },
  setupFilesAfterEnv: ['<rootDir>/tests/setup.ts'],
};
