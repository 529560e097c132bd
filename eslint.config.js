/* global __dirname */
const expo = require('eslint-config-expo/flat');
const importCycles = require('./scripts/import-cycles');

/** The shared packages in layers. A package may only import packages of the layers above its own. */
const layers = [
  ['platform', 'shared-types'],
  ['utils', 'themes'],
  ['services'],
  ['atoms'],
  ['hooks'],
  ['providers'],
  ['components'],
];
const shared = layers.flat();

const restrictImports = (allowed) => ({
  'no-restricted-imports': [
    'error',
    {
      patterns: [
        {
          group: ['@talkvane/*', ...allowed.map((name) => `!@talkvane/${name}`)],
          message:
            'A package may only import packages of the layers above its own: see eslint.config.js.',
        },
        {
          group: ['@talkvane/*/**'],
          message: 'Import a package by its root, not one of its files.',
        },
        {
          regex: '^(\\.\\./)+(src|school|gallery|e2e)/',
          message: 'Packages must not import the app, the school, the gallery or e2e.',
        },
      ],
    },
  ],
});

module.exports = [
  { ignores: ['dist/', 'test-results/', 'node_modules/', '.expo/', 'android/', 'ios/'] },
  ...expo,
  {
    // Packages that the app imports need their own entry in package.json. One that only another package
    // depends on may disappear with that package's next version.
    settings: { 'import/internal-regex': '^@talkvane/' },
    rules: { 'import/no-extraneous-dependencies': ['error', { packageDir: __dirname }] },
  },
  {
    files: ['**/*.{ts,tsx}'],
    plugins: { talkvane: { rules: { 'import-cycles': importCycles } } },
    rules: {
      '@typescript-eslint/no-explicit-any': 'error',
      'talkvane/import-cycles': 'error',
      // Builds for the browser rely on constant exports, see scripts/build.mjs.
      'import/no-mutable-exports': 'error',
      // TypeScript already checks exports, and these rules would parse every package again.
      'import/namespace': 'off',
      'import/export': 'off',
      'import/no-named-as-default': 'off',
      'import/no-named-as-default-member': 'off',
      // An enum object and the type of its values may share a name. TypeScript reports real redeclarations.
      '@typescript-eslint/no-redeclare': 'off',
      // Images and sounds need `require`, and so does code that only some builds include.
      '@typescript-eslint/no-require-imports': 'off',
    },
  },
  {
    files: ['{src,packages}/**/*.{ts,tsx}'],
    ignores: ['packages/themes/animation.ts'],
    rules: {
      'no-restricted-properties': [
        'error',
        ...['timing', 'spring', 'loop'].map((property) => ({
          object: 'Animated',
          property,
          message:
            'Use useAnimatedTo, useAnimatedLoop or animateTo of @talkvane/themes, which respect reduced motion.',
        })),
      ],
    },
  },
  {
    files: ['src/**/*.{ts,tsx}'],
    rules: {
      'no-restricted-syntax': [
        'error',
        {
          selector: ':matches(Property[key.name=fontSize], JSXAttribute[name.name=fontSize])',
          message:
            'Texts take a size of the scale: <BodyText size="small">, <Heading level="title"> or ...textStyles.body of @talkvane/themes. Other sizes are defined there, each with a name and a reason.',
        },
      ],
    },
  },
  {
    // Tests may import any folder, because some of them run a package against the local school.
    files: ['packages/**/*.{ts,tsx}'],
    ignores: ['**/*.test.{ts,tsx}'],
    rules: restrictImports(shared),
  },
  ...layers.flatMap((layer, depth) =>
    layer.map((name) => ({
      files: [`packages/${name}/**/*.{ts,tsx}`],
      ignores: ['**/*.test.{ts,tsx}'],
      rules: restrictImports(layers.slice(0, depth).flat()),
    })),
  ),
];
