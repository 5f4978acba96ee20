/*
 * Sets the lint rules for the whole project: shared presets first, then the project's own rules,
 * then blocks that hold for parts of the tree. When several blocks set the same rule for a file,
 * the last one wins, so their order matters. Prettier's block follows the presets to switch off
 * their formatting rules, and the last block lifts no-console again for code that runs outside the
 * app.
 */
import js from '@eslint/js'
import prettier from 'eslint-config-prettier'
import regexp from 'eslint-plugin-regexp'
import vue from 'eslint-plugin-vue'
import ts from 'typescript-eslint'
import velmora from './build/borders.js'

/**
 * Each name becomes a restricted global for the app's code outside src/platform and src/web; a
 * local variable or an import of the same name isn't reported.
 */
const browserOnly = ['window', 'document', 'localStorage', 'sessionStorage', 'fetch', 'WebSocket']

/**
 * A block with nothing but ignores keeps those folders out of linting altogether, while ignores
 * beside files narrow only their own block. The syntax selectors go by the name of the argument:
 * store.get(roles, id) is reported in the service, but the same table under another variable name
 * isn't.
 */
export default ts.config(
  { ignores: ['dist', 'node_modules', '.data', 'test-results', 'playwright-report'] },
  js.configs.recommended,
  ts.configs.recommended,
  vue.configs['flat/recommended'],
  prettier,
  {
    files: ['**/*.vue'],
    languageOptions: { parserOptions: { parser: ts.parser } },
  },
  {
    plugins: { velmora },
    rules: {
      'no-undef': 'off',
      'no-console': ['error', { allow: ['warn', 'error'] }],
      'vue/multi-word-component-names': 'off',
      'vue/require-default-prop': 'off',
      'velmora/borders': 'error',
      '@typescript-eslint/no-unused-vars': ['error', { argsIgnorePattern: '^_' }],
    },
  },
  {
    files: ['src/**'],
    // What runs beside the app has no platform under it.
    ignores: ['src/platform/**', 'src/web/**', '**/*.test.ts'],
    rules: {
      'no-restricted-globals': [
        'error',
        ...browserOnly.map((name) => ({ name, message: 'Only platform/ touches the browser.' })),
        { name: 'crypto', message: 'Half of it is missing on a phone that opens the app by http.' },
      ],
    },
  },
  {
    files: ['src/**'],
    ignores: ['src/ui/lazy/{onDemand,lazyPart}.ts'],
    rules: {
      'no-restricted-imports': [
        'error',
        {
          name: 'vue',
          importNames: ['defineAsyncComponent'],
          message: 'onDemand and lazyPart of ui/ know what to do when the line drops.',
        },
      ],
    },
  },
  {
    files: ['service/**'],
    ignores: ['service/{roles,mods}/access.ts', 'service/{seeds,testing}/**', '**/*.test.ts'],
    rules: {
      'no-restricted-syntax': [
        'error',
        {
          selector: "CallExpression[callee.property.name='get'][arguments.0.name=/^(roles|mods)$/]",
          message:
            'access.ts of its folder asks who reads. Where that is settled, say anyRole or anyMod.',
        },
        {
          selector:
            "CallExpression[callee.property.name='put'][arguments.0.name=/^(roles|premises)$/]",
          message: 'putRole and putPremise keep what readers have seen.',
        },
      ],
    },
  },
  {
    // Long texts of strangers pass here, while everybody waits.
    files: [
      'service/**',
      'src/api/images.ts',
      'src/cards/markup/**',
      'src/mods/{card/*,client/*,merging/*,source/*}',
      'src/ui/format/*',
    ],
    plugins: { regexp },
    rules: {
      'regexp/no-super-linear-backtracking': ['error', { report: 'potential' }],
      'regexp/no-super-linear-move': ['error', { report: 'potential' }],
    },
  },
  {
    files: ['scripts/**', 'service/**', 'bench/**', 'build/**', 'src/web/**'],
    rules: { 'no-console': 'off' },
  },
)
