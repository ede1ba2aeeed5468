const { readFileSync, statSync } = require('node:fs');
const path = require('node:path');

const { resolveImport, SRC } = require('./resolveImport');

/** Imports that run when a module does: neither those of types nor `import()`. */
const STATIC_IMPORT = /^(?:import|export) (?!type )(?:[\w\s{},*$]+ from )?'([^']+)';/gm;

/** How long the imports of a file are remembered. An editor keeps the linter running while files change. */
const FRESH_FOR_MS = 5000;

const known = new Map();

function fileOf(source, importer) {
  const stem = resolveImport(source, importer);
  if (!stem) return undefined;
  const extensions = ['.ts', '.tsx'];
  if (importer.includes('.web.')) extensions.unshift('.web.ts', '.web.tsx');
  return extensions
    .map((extension) => stem + extension)
    .find((file) => statSync(file, { throwIfNoEntry: false }));
}

function importsOf(file) {
  const entry = known.get(file);
  if (entry && Date.now() - entry.readAt < FRESH_FOR_MS) return entry.files;
  const sources = [...readFileSync(file, 'utf8').matchAll(STATIC_IMPORT)];
  const files = sources.flatMap(([, source]) => fileOf(source, file) ?? []);
  known.set(file, { files, readAt: Date.now() });
  return files;
}

function findWay(from, to, visited) {
  if (from === to) return [to];
  if (visited.has(from)) return undefined;
  visited.add(from);
  for (const next of importsOf(from)) {
    const way = findWay(next, to, visited);
    if (way) return [from, ...way];
  }
  return undefined;
}

/** Like `import/no-cycle`, which parses every file within reach to lint one. This only reads their imports. */
module.exports = {
  meta: { type: 'problem', schema: [], messages: { cycle: 'This import leads back here: {{way}}' } },

  create(context) {
    const visited = new Set();

    function check({ source, importKind, exportKind }) {
      if (!source || (importKind ?? exportKind) === 'type') return;
      const file = fileOf(source.value, context.filename);
      const files = file && findWay(file, context.filename, visited);
      if (!files) return;
      const way = files.map((step) => path.relative(SRC, step)).join(' → ');
      context.report({ node: source, messageId: 'cycle', data: { way } });
    }

    return { 'ImportDeclaration, ExportNamedDeclaration, ExportAllDeclaration': check };
  },
};
