const expo = require('eslint-config-expo/flat');

/** Each layer with the layers it must not import from. Types may come from anywhere. */
const LAYERS = {
  platform: ['foundation', 'ui', 'stores', 'features', 'shell', 'catalogue'],
  foundation: ['ui', 'stores', 'features', 'shell', 'catalogue'],
  ui: ['stores', 'features', 'shell', 'catalogue'],
  stores: ['features', 'shell', 'catalogue'],
};

const onlyAliases = {
  group: ['../*'],
  message: 'Import neighbours with "./" and everything else with "#/".',
};

const layerRules = Object.entries(LAYERS).map(([layer, above]) => ({
  files: [`src/${layer}/**/*.{ts,tsx}`],
  rules: {
    '@typescript-eslint/no-restricted-imports': [
      'error',
      {
        patterns: [
          onlyAliases,
          {
            group: above.map((name) => `#/${name}/*`),
            allowTypeImports: true,
            message: `src/${layer} lies below this folder. Move the piece down, or bind it late.`,
          },
        ],
      },
    ],
  },
}));

module.exports = [
  { ignores: ['node_modules/', 'dist/', 'android/', '.expo/', 'assets/', 'test-results/'] },
  ...expo,
  {
    files: ['**/*.{ts,tsx}'],
    rules: {
      '@typescript-eslint/no-restricted-imports': ['error', { patterns: [onlyAliases] }],
      '@typescript-eslint/no-explicit-any': 'error',
      '@typescript-eslint/consistent-type-imports': 'error',
      'no-console': 'error',
    },
  },
  ...layerRules,
  {
    files: ['scripts/**', 'sandbox/**', 'art/**', 'tests/**'],
    rules: { 'no-console': 'off' },
  },
];
