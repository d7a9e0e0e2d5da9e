// Dates and numbers come out as on a member's phone.
process.env.TZ = 'America/Sao_Paulo';
require('./config/build-config').loadBuildConfig();
// There is no page whose server this could be.
process.env.EXPO_PUBLIC_ADM_URL = 'localhost';
process.env.EXPO_PUBLIC_VIACEP_URL = 'http://localhost/api/viacep';
process.env.EXPO_PUBLIC_WS_ENDPOINTS = 'ws://localhost/sockets/assistente';
process.env.EXPO_PUBLIC_ZELORA_WS_ENDPOINTS = 'ws://localhost/sockets/zelora';

const transformed = [
  '(jest-)?react-native.*',
  '@react-native(-(community|firebase))?/.*',
  '@react-native-async-storage/.*',
  '@react-navigation/.*',
  'expo(nent)?.*',
  '@expo(nent)?/.*',
  '@reduxjs/.*',
  'react-redux',
  'redux.*',
  'reselect',
  'immer',
  'supercluster',
  'kdbush',
  'd3-.*',
  'internmap',
  '@brazilian-utils/.*',
];

const scripts = '\\.[jt]sx?$';
const { transform } = require('jest-expo/jest-preset');
const [babel, expoOptions] = transform[scripts];
// What is remembered between two drawings is part of what a screen does.
const options = { ...expoOptions, caller: { ...expoOptions.caller, supportsReactCompiler: true } };

module.exports = {
  preset: 'jest-expo',
  // The machine stays usable; `npm test` takes all of it.
  maxWorkers: '50%',
  testTimeout: 180_000,
  transform: {
    ...transform,
    [scripts]: [babel, { ...options, plugins: [require.resolve('./src/testing/loadAtOnce')] }],
    '\\.mjs$': [babel, options],
  },
  resolver: 'react-native-worklets/jest/resolver.js',
  setupFiles: ['react-native-gesture-handler/jestSetup.js'],
  setupFilesAfterEnv: ['<rootDir>/src/testing/setup.ts'],
  moduleNameMapper: {
    // Tests run on the browser's side of the platform layer: the simulated phone.
    '^@/platform/(.*)$': ['<rootDir>/src/platform/$1.ts', '<rootDir>/src/platform/$1.tsx'],
    '^@/(.*)$': '<rootDir>/src/$1',
  },
  transformIgnorePatterns: [`/node_modules/(?!(${transformed.join('|')})/)`],
  testMatch: ['**/*.test.ts', '**/*.test.tsx'],
  testPathIgnorePatterns: ['/node_modules/', '<rootDir>/e2e/', '<rootDir>/dist/'],
  modulePathIgnorePatterns: ['<rootDir>/dist/', '<rootDir>/android/', '<rootDir>/ios/'],
};
