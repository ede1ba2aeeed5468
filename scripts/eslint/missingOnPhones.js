/**
 * Builds the options of three ESLint rules that refuse what phones lack: globals, static methods
 * and the helper methods of iterators. The globals are worked out from Expo's own config, while
 * the other two lists are kept by hand. The result is spread or assigned into a config as rules.
 */
const expo = require('eslint-config-expo/flat');

const message = 'Hermes, which runs the app on phones, does not have this.';

const STATICS = {
  Object: ['groupBy'],
  Map: ['groupBy'],
  Promise: ['withResolvers'],
  Array: ['fromAsync'],
  Intl: ['RelativeTimeFormat', 'PluralRules', 'ListFormat', 'DisplayNames'],
};

/** What React Native shares with browsers and Node.js. */
const SHARED_GLOBALS = new Set([
  ...['__DEV__', 'console', 'performance', 'process', 'require'],
  ...['cancelAnimationFrame', 'clearInterval', 'clearTimeout', 'queueMicrotask'],
  ...['requestAnimationFrame', 'setInterval', 'setTimeout'],
  ...['AbortController', 'AbortSignal', 'fetch', 'FormData', 'Headers', 'Request', 'Response'],
  ...['TextDecoder', 'TextEncoder', 'URL', 'URLSearchParams', 'WebSocket', 'XMLHttpRequest'],
]);

/**
 * Some entries of the config set no globals, hence the fallback.
 */
const knownGlobals = new Set(
  expo.flatMap(({ languageOptions }) => Object.keys(languageOptions?.globals ?? {})),
);
/**
 * Whatever Expo's config knows is refused unless it is listed as shared: `fetch` stays allowed,
 * while a browser global such as `localStorage` is refused. A shared global that is missing from
 * the list above is therefore reported too.
 */
const globals = [...knownGlobals]
  .filter((name) => !SHARED_GLOBALS.has(name))
  .map((name) => ({
    name,
    message: 'Phones do not have this. Use it in a ".web.ts" file of src/platform.',
  }));

/**
 * Put into the selector as text, the pattern keeps its slashes, which make the selector match by
 * pattern. So `seen.values().map(f)` is refused, and `[...seen.values()].map(f)` passes.
 */
const ITERATOR_HELPER = /^(map|filter|flatMap|reduce|forEach|some|every|find|take|drop|toArray)$/;

/** Calls that return an iterator. `Object.keys(x)` takes an argument and returns an array. */
const ITERATORS = [
  '[object.callee.property.name=/^(keys|values|entries)$/][object.arguments.length=0]',
  '[object.callee.property.name="matchAll"]',
];

/** Rules against what browsers and Node.js have, so that only a phone would crash. */
module.exports = {
  'no-restricted-globals': [
    'error',
    { globals: [{ name: 'Iterator', message }, ...globals], checkGlobalObject: true },
  ],
  'no-restricted-properties': [
    'error',
    { property: 'toSorted', message: `${message} Sort a copy.` },
    ...Object.entries(STATICS).flatMap(([object, properties]) =>
      properties.map((property) => ({ object, property, message })),
    ),
  ],
  'no-restricted-syntax': [
    'error',
    ...ITERATORS.map((iterator) => ({
      selector: `MemberExpression${iterator}[property.name=${ITERATOR_HELPER}]`,
      message: `${message} Spread the iterator into an array first.`,
    })),
  ],
};
