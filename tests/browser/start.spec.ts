import { test } from './journey';

test('the app opens with its first screen', async ({ app }) => {
  await app.open();
  await app.sees(/\w/);
});
