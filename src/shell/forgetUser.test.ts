/*
 * Searches the features' sources for files that call `defineStore(this`, and demands that
 * `forgetUser.ts` imports each of them, as a store can't be emptied before its code has run.
 */
import { readdirSync, readFileSync } from 'node:fs';

const read = (path: string) => readFileSync(`src/${path}`, 'utf8');

test('a logout reaches the stores of all features, whose code may not be loaded yet', () => {
  const files = readdirSync('src/features', { recursive: true, encoding: 'utf8' });
  const definers = files.filter(
    (file) => /(?<!test)\.tsx?$/.test(file) && /\bdefineStore\(this/.test(read(`features/${file}`)),
  );
  expect(definers).not.toHaveLength(0);
  for (const file of definers) {
    expect(read('shell/forgetUser.ts')).toContain(`import '#/features/${file.replace(/\.tsx?$/, '')}';`);
  }
});
