const path = require('node:path');

const SRC = path.join(path.dirname(require.resolve('../../package.json')), 'src');

/** The late script is named after this module, and fetched ahead by importing it. */
const LATE_SCRIPT = path.join(SRC, 'shell/launch/lateScript.ts');

/** The screens that a start begins with. They are in the first script, however they are imported. */
const START_SCREENS = [
  'shell/onboarding/intro/PreTripIntroScreen.tsx',
  'features/explore/PreTripHomeTabsScreen.tsx',
  'shell/postBookingTabs/BookedItineraryTabsScreen.tsx',
].map((file) => path.join(SRC, file));

const isLate = (edge) => Boolean(edge.data.data.asyncType);

const asStatic = (edge) => ({
  ...edge,
  data: { ...edge.data, data: { ...edge.data.data, asyncType: null } },
});

/** These files, and all that they import other than by `import()`, directly or through others. */
function staticallyReached(modules, files) {
  const reached = new Set(files);
  for (const file of reached) {
    for (const edge of modules.get(file)?.dependencies.values() ?? []) {
      if (!isLate(edge)) reached.add(edge.absolutePath);
    }
  }
  return reached;
}

/** Animations and their player: they share nothing with other scripts, and few are ever needed. */
function standsAlone(module, edges) {
  return (
    !module.path.startsWith(SRC) &&
    module.dependencies.size === 0 &&
    edges.every((edge) => edge.absolutePath !== module.path || isLate(edge))
  );
}

/**
 * Rearranges Metro's graph so that browsers get two scripts: the first with what a start needs, and a late one with
 * whatever is behind an `import()`. Left to itself, Expo makes a script for each `import()` and has the page load
 * all that any two of them share up front, so that every new screen would slow the start.
 */
function withOneLateScript(graph, entryFile) {
  const modules = graph.dependencies;
  if (!modules.has(LATE_SCRIPT)) return graph;
  const missing = START_SCREENS.find((file) => !modules.has(file));
  if (missing) throw new Error(`${missing} is listed as a start screen, but is not part of the app`);

  const first = staticallyReached(modules, [entryFile, ...START_SCREENS]);
  const edges = [...modules.values()].flatMap((module) => [...module.dependencies.values()]);
  const lateEdges = edges.filter((edge) => isLate(edge) && modules.has(edge.absolutePath));

  const arranged = new Map(modules);
  function attach(holderPath, key, edge) {
    const holder = arranged.get(holderPath);
    const dependencies = new Map(holder.dependencies).set(key, asStatic({ ...edge, absolutePath: key }));
    arranged.set(holderPath, { ...holder, dependencies });
  }

  for (const edge of lateEdges) {
    const module = modules.get(edge.absolutePath);
    if (first.has(module.path)) {
      attach(entryFile, module.path, edge);
    } else if (module.path !== LATE_SCRIPT && !standsAlone(module, edges)) {
      // Expo starts a script at a module that it finds under the path that an `import()` names. When it finds none,
      // it points that `import()` at the script that holds the module.
      const key = `late:${module.path}`;
      arranged.delete(module.path);
      arranged.set(key, module);
      attach(LATE_SCRIPT, key, edge);
    }
  }
  return { ...graph, dependencies: arranged };
}

module.exports = { withOneLateScript };
