/** A phone has at least so many cores to spare while it waits for the app. */
const PARTS = 4;

/** With this first line a browser compiles a script while it arrives, and not function by function when called. */
const COMPILE_HINT = '//# allFunctionsCalledOnLoad\n';

/** Each module is defined by a call that begins a line. */
const BEFORE_MODULE = /^(?=__d\()/m;

/** Cuts a script between its modules into parts of about the same size. */
function cutIntoParts(source) {
  const parts = [''];
  for (const module of source.split(BEFORE_MODULE)) {
    if (parts.at(-1).length >= source.length / PARTS) parts.push('');
    parts[parts.length - 1] += module;
  }
  return parts;
}

/** The page loads the parts in the order in which they require each other. The last one starts the app. */
function toParts(script) {
  const nameOf = (index) => script.filename.replace(/\.js$/, `-${index + 1}.js`);
  return cutIntoParts(script.source).map((source, index) => ({
    ...script,
    filename: nameOf(index),
    source: COMPILE_HINT + source,
    metadata: { ...script.metadata, requires: index > 0 ? [nameOf(index - 1)] : script.metadata.requires },
  }));
}

/**
 * Nearly all of the first script runs at once, so it is best compiled whole, off the main thread. A browser gives each
 * file one thread: cut into several, the script is ready in a fraction of the time.
 */
function compileOnArrival(bundle) {
  // A source map describes the script only as long as it is whole.
  if (!bundle.artifacts || bundle.artifacts.some(({ type }) => type === 'map')) return bundle;
  const isFirstScript = ({ type, metadata }) => type === 'js' && !metadata.isAsync;
  const artifacts = bundle.artifacts.flatMap((file) => (isFirstScript(file) ? toParts(file) : file));
  return { ...bundle, artifacts };
}

module.exports = { compileOnArrival };
