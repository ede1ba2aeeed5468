/**
 * Runs the rules `trip-fields` and `until-focused` over short snippets that differ in what happens
 * before and after an `await`. Each snippet is only the body of an async function, and a helper
 * wraps it in the store or component around it. An invalid snippet must give exactly one report.
 */
const { RuleTester } = require('eslint');

const tripFields = require('./tripFields');
const untilFocused = require('./untilFocused');

const tester = new RuleTester();

/**
 * Only `feed` is declared as belonging to a trip, so writing `seen` after a wait stays valid.
 */
const store = (body) => `class FeedStore {
  constructor() { defineStore(this, { persisted: ['seen'], ofTrip: ['feed'] }); }
  async load() { ${body} }
}`;

// In the loop, the write stands before the `await`, but from the second round on it runs after
// one.
tester.run('trip-fields', tripFields, {
  valid: [
    'this.feed = []; await ask();',
    'await ask(); this.seen = true;',
    'await request(this, { send: () => ask(), onDone: (feed) => { this.feed = feed; } });',
    'const inItsTrip = rememberTrip(); const feed = await ask(); inItsTrip(() => { this.feed = feed; });',
  ].map(store),
  invalid: [
    'const feed = await ask(); this.feed = feed;',
    'this.feed = await ask();',
    'await ask().then((feed) => { this.feed = feed; });',
    'for (const day of days) { this.feed = [...this.feed, day]; await ask(day); }',
  ].map((body) => ({ code: store(body), errors: 1 })),
});

const screen = (body) => `function Tips({ navigation }) { useSubmit(async () => { ${body} }); }`;

// An early `return` decides two of these pairs: with it, `goBack` is reached only when nothing was
// sent.
tester.run('until-focused', untilFocused, {
  valid: [
    'await send(); await untilFocused(navigation); navigation.goBack();',
    'await send(); if (navigation.isFocused()) navigation.goBack();',
    "if (await isLoggedIn()) navigation.navigate('Tips');",
    'if (isKnown) await send(); else navigation.goBack();',
    'if (isKnown) { await send(); return; } navigation.goBack();',
    'if (isKnown) return await send(); navigation.goBack();',
  ].map(screen),
  invalid: [
    'await send(); navigation.goBack();',
    'await send(); props.navigation.goBack();',
    'if (isKnown) { await send(); } navigation.goBack();',
    'if (await send()) return; navigation.goBack();',
    'if (isKnown) for (const one of all) await send(one); navigation.goBack();',
    "await untilFocused(navigation); await send(); navigation.navigate('Tips');",
    'await send().then(() => navigation.goBack());',
  ].map((body) => ({ code: screen(body), errors: 1 })),
});
