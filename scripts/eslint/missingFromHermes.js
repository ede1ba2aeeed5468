const message = 'Hermes, which runs the app on phones, does not have this.';

const STATICS = {
  Object: ['groupBy'],
  Map: ['groupBy'],
  Promise: ['withResolvers'],
  Array: ['fromAsync'],
  Intl: ['RelativeTimeFormat', 'PluralRules', 'ListFormat', 'DisplayNames'],
};

const ITERATOR_HELPER = /^(map|filter|flatMap|reduce|forEach|some|every|find|take|drop|toArray)$/;

/** Calls that return an iterator. `Object.keys(x)` takes an argument and returns an array. */
const ITERATORS = [
  '[object.callee.property.name=/^(keys|values|entries)$/][object.arguments.length=0]',
  '[object.callee.property.name="matchAll"]',
];

/** Rules against what browsers and Node.js have, so that only a phone would crash. */
module.exports = {
  'no-restricted-globals': ['error', { name: 'Iterator', message }],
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
