/**
 * Builds the lint rules from Expo's set and adds the project's own on top.
 */
const { defineConfig } = require('eslint/config');
const expo = require('eslint-config-expo/flat');

// Where two entries set the same rule for a file, the later one wins, so the project's entries
// follow Expo's. An entry with nothing but `ignores` takes those folders out of linting
// altogether. The ban on `Modal` and `Alert` covers `src` except `src/platform`, and `eqeqeq`
// still lets `== null` test for null and undefined at once.
module.exports = defineConfig([
  expo,
  {
    ignores: [
      'build/*',
      'dist/*',
      '.expo/*',
      'android/*',
      'ios/*',
      'test-results/*',
      'playwright-report/*',
    ],
  },
  {
    rules: {
      'import/order': [
        'error',
        {
          groups: ['builtin', 'external', 'internal', 'parent', 'sibling'],
          pathGroups: [{ pattern: '@/**', group: 'internal' }],
          'newlines-between': 'always',
          alphabetize: { order: 'asc', caseInsensitive: true },
        },
      ],
      eqeqeq: ['error', 'always', { null: 'ignore' }],
    },
  },
  {
    files: ['src/**'],
    ignores: ['src/platform/**'],
    rules: {
      'no-restricted-imports': [
        'error',
        {
          name: 'react-native',
          importNames: ['Modal', 'Alert'],
          message: 'Use ScreenModal and showAlert: they wait until no other window is open.',
        },
      ],
    },
  },
  { files: ['jest.setup.js'], languageOptions: { globals: { jest: 'readonly' } } },
  {
    files: ['**/*.ts', '**/*.tsx'],
    rules: {
      '@typescript-eslint/no-explicit-any': 'error',
      '@typescript-eslint/no-require-imports': 'off',
    },
  },
]);
