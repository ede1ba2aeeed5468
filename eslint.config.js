/**
 * Sets the lint rules for the whole project: Expo's base, stricter TypeScript and import rules,
 * and the project's own rules from scripts/eslint. The configuration is a list in which a later
 * entry that matches a file overrides earlier ones, rule by rule. The general entries therefore
 * come first and the exceptions for tests, web files and tools follow.
 */
const expo = require('eslint-config-expo/flat');

const layers = require('./scripts/eslint/layers');
const listedTwin = require('./scripts/eslint/listedTwin');
/**
 * Unlike its neighbours, this is not a single rule registered in the plugin but a ready set of
 * rule settings, used as the whole `rules` of an entry.
 */
const missingOnPhones = require('./scripts/eslint/missingOnPhones');
const noCycles = require('./scripts/eslint/noCycles');
const observedStores = require('./scripts/eslint/observedStores');
const textInText = require('./scripts/eslint/textInText');
const tripFields = require('./scripts/eslint/tripFields');
const untilFocused = require('./scripts/eslint/untilFocused');

/** The features that are built on others, as in `booking: ['itinerary']`. No arrow may have a way back. */
const FEATURE_ARROWS = { campaigns: ['explore'] };

/**
 * Shared by the entries that spare tests and the one that loosens their imports, so they agree on
 * what a test is.
 */
const TESTS = '**/*.test.{ts,tsx}';

const onlyAliases = {
  group: ['../*'],
  message: 'Import neighbours with "./" and everything else with "#/".',
};

const ownEffectEvent = {
  name: 'react',
  importNames: ['useEffectEvent'],
  message: 'React’s goes stale in memo and observer components. Use "#/platform/react/useEffectEvent".',
};

/**
 * Lifted for the files that wrap these views, which have to import the originals, and for tests.
 */
const ownViews = {
  name: 'react-native',
  importNames: ['KeyboardAvoidingView', 'Modal'],
  message: 'Use the one in "#/platform/display", which makes up for the faults of React Native’s.',
};

/**
 * A later entry replaces a rule's options as a whole and doesn't merge them. Building the options
 * here means that an exception, such as the one that passes only ownEffectEvent, drops the ban on
 * the views but keeps the ban on "../" paths.
 */
const restrictImports = (...paths) => ({
  '@typescript-eslint/no-restricted-imports': ['error', { patterns: [onlyAliases], paths }],
});

// The `app` plugin is registered for src only, so an entry that turns on an `app/` rule must stay
// within those files. Registering a rule doesn't enable it: `listed-twin` runs just on web files
// and `until-focused` just in features and shell, through their own entries below.
module.exports = [
  { ignores: ['node_modules/', 'dist/', 'android/', '.expo/', 'assets/', 'test-results/'] },
  ...expo,
  {
    files: ['**/*.{ts,tsx}'],
    rules: {
      ...restrictImports(ownEffectEvent, ownViews),
      '@typescript-eslint/no-explicit-any': 'error',
      '@typescript-eslint/consistent-type-imports': 'error',
      '@typescript-eslint/no-import-type-side-effects': 'error',
      '@typescript-eslint/no-unused-vars': [
        'error',
        { args: 'all', argsIgnorePattern: '^_', ignoreRestSiblings: true },
      ],
      'no-console': 'error',
      'import/order': [
        'error',
        {
          groups: [['builtin', 'external'], 'internal', ['parent', 'sibling', 'index']],
          pathGroups: [{ pattern: '#*/**', group: 'internal' }],
          'newlines-between': 'always',
          alphabetize: { order: 'asc', caseInsensitive: true },
        },
      ],
      // These parse every imported file to find what the type check finds anyway.
      'import/namespace': 'off',
      'import/no-named-as-default': 'off',
      'import/no-named-as-default-member': 'off',
    },
  },
  {
    files: ['src/**/*.{ts,tsx}'],
    plugins: {
      app: {
        rules: {
          layers,
          'listed-twin': listedTwin,
          'no-cycles': noCycles,
          'observed-stores': observedStores,
          'text-in-text': textInText,
          'trip-fields': tripFields,
          'until-focused': untilFocused,
        },
      },
    },
    rules: {
      'app/layers': ['error', FEATURE_ARROWS],
      'app/no-cycles': 'error',
      'app/observed-stores': 'error',
      'app/text-in-text': 'error',
      'app/trip-fields': 'error',
    },
  },
  {
    files: ['src/{features,shell}/**'],
    ignores: [TESTS],
    rules: { 'app/until-focused': 'error' },
  },
  {
    files: ['src/platform/display/{KeyboardAvoidingView,Modal,Modal.web}.tsx', TESTS],
    rules: restrictImports(ownEffectEvent),
  },
  { files: ['src/**/*.web.{ts,tsx}'], rules: { 'app/listed-twin': 'error' } },
  { files: ['src/platform/twins.ts'], rules: { '@typescript-eslint/consistent-type-imports': 'off' } },
  {
    files: ['index.ts', 'src/**/*.{ts,tsx}'],
    ignores: ['**/*.web.{ts,tsx}', TESTS],
    rules: missingOnPhones,
  },
  {
    files: ['scripts/**', 'sandbox/**', 'art/**', 'tests/**'],
    rules: { 'no-console': 'off' },
  },
  {
    files: ['tests/browser/**'],
    ignores: ['tests/browser/journey.ts'],
    rules: {
      'no-restricted-syntax': [
        'error',
        {
          selector: 'CallExpression[callee.property.name="click"]',
          message: 'Use `app.press`, which waits until the control has come to rest.',
        },
      ],
    },
  },
];
