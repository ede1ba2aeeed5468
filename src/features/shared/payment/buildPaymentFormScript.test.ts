/*
 * Runs the built script in a bare Node context against a fake form and checks what it would post.
 */
import { runInNewContext } from 'node:vm';

import { buildPaymentFormScript } from './buildPaymentFormScript';

/** Returns what the script posts. The page has no storage, like the frame in the browser. */
function run(script: string) {
  const inputs: { name: string; value: unknown }[] = [];
  const posts: object[] = [];
  const form = {
    action: '',
    appendChild: (input: (typeof inputs)[number]) => inputs.push(input),
    submit: () =>
      posts.push({ to: form.action, fields: inputs.map(({ name, value }) => `${name}=${value}`) }),
  };
  // There is no `localStorage` here, so the script must survive the error from using it.
  // `setTimeout` calls back at once, which means that `posts` is complete when `run` returns.
  runInNewContext(script, {
    setTimeout: (callback: () => void) => callback(),
    console: { log() {} },
    document: { getElementById: () => form, createElement: () => ({}) },
  });
  return posts;
}

it('posts every field but the URL to that URL, records and lists key by key', () => {
  // The 0 has to be posted although it is falsy, while null makes no input. A list's keys are its
  // indexes, hence "items[0]".
  const fields = {
    url: 'https://bank.example/pay',
    amount: 0,
    notes: { a: 1, b: 'x' },
    items: ['p'],
    none: null,
  };
  expect(run(buildPaymentFormScript(fields))).toEqual([
    { to: 'https://bank.example/pay', fields: ['amount=0', 'notes[a]=1', 'notes[b]=x', 'items[0]=p'] },
  ]);
  // Without a `url` the script returns before it submits.
  expect(run(buildPaymentFormScript({}))).toEqual([]);
});

it('lets no value end the script', () => {
  const name = '</script><script>alert(1)</script>';
  const script = buildPaymentFormScript({ url: 'https://bank.example', name });
  expect(script).not.toContain('<');
  expect(run(script)).toMatchObject([{ fields: [`name=${name}`] }]);
});
