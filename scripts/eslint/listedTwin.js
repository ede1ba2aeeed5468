/**
 * Reports a browser file that lies outside the platform folder, or whose pair with a phone file is
 * missing from `twins.ts`. It looks only at file names and the text of that list, so it runs once
 * per file and reports at its start.
 */
const { existsSync, readFileSync } = require('node:fs');
const path = require('node:path');

const { SRC } = require('./resolveImport');

const PLATFORM = path.join(SRC, 'platform');

/** A browser file with a phone half is listed in twins.ts, where the type check compares the two. */
module.exports = {
  meta: {
    type: 'problem',
    schema: [],
    messages: {
      misplaced: 'What differs between phone and browser belongs in src/platform.',
      unlisted: 'Add this pair to src/platform/twins.ts: {{entry}},',
    },
  },

  create: (context) => ({
    Program() {
      const loc = { line: 1, column: 0 };
      const stem = context.filename.replace(/\.web\.tsx?$/, '');
      if (!stem.startsWith(PLATFORM)) return context.report({ loc, messageId: 'misplaced' });
      if (!existsSync(`${stem}.ts`) && !existsSync(`${stem}.tsx`)) return;

      // For `src/platform/share.web.ts` the name is `share`, and the entry pairs `./share` with
      // `./share.web`.
      const name = path.relative(PLATFORM, stem);
      const entry = `Twin<typeof import('./${name}'), typeof import('./${name}.web')>`;
      // Blanks are ignored, so an entry that is wrapped over several lines still counts.
      const withoutBlanks = (text) => text.replace(/\s/g, '');
      const list = readFileSync(path.join(PLATFORM, 'twins.ts'), 'utf8');
      if (withoutBlanks(list).includes(withoutBlanks(entry))) return;
      context.report({ loc, messageId: 'unlisted', data: { entry } });
    },
  }),
};
