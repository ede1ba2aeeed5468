const path = require('node:path');

const SRC = path.join(path.dirname(require.resolve('../../package.json')), 'src');

/** The path, without its extension, that an import of the app's own code names. Nothing for a package. */
function resolveImport(source, importer) {
  if (source.startsWith('#/')) return path.join(SRC, source.slice(2));
  if (source.startsWith('.')) return path.resolve(path.dirname(importer), source);
  return undefined;
}

module.exports = { resolveImport, SRC };
