/** Packages that ship modules which Node.js cannot run as they are. */
const transformed = [
  '(jest-)?react-native',
  '@react-native(-community)?',
  'expo(nent)?',
  '@expo(nent)?/.*',
  '@react-navigation/.*',
  'react-redux',
  '@reduxjs/toolkit',
  'immer',
  'redux',
  'redux-thunk',
  'reselect',
];

module.exports = {
  preset: 'jest-expo',
  // A cold, busy machine needs long for the first test of a file.
  testTimeout: 30_000,
  roots: ['<rootDir>/src'],
  setupFiles: ['react-native-gesture-handler/jestSetup', './jest.setup.js'],
  moduleNameMapper: {
    '^@/(.*)$': '<rootDir>/src/$1',
    '^@school$': '<rootDir>/schools/dorvalequillon.json',
  },
  transformIgnorePatterns: [`/node_modules/(?!(${transformed.join('|')}))`],
};
