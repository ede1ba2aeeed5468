const path = require('node:path');

const { resolveImport, SRC } = require('./resolveImport');

/** The layers from the bottom up. The shell opens the catalogue, which shows components of the shell. */
const ORDER = [
  ['platform'],
  ['foundation'],
  ['ui'],
  ['stores'],
  ['features/shared'],
  ['features'],
  ['shell', 'catalogue'],
];

const levelOf = (layer) => ORDER.findIndex((layers) => layers.includes(layer));

function placeOf(file) {
  const [folder, feature] = path.relative(SRC, file).split(path.sep);
  if (folder !== 'features') return { layer: folder };
  return feature === 'shared' ? { layer: 'features/shared' } : { layer: folder, feature };
}

function refuseWayBack(arrows, way = []) {
  const next = way.length === 0 ? Object.keys(arrows) : (arrows[way.at(-1)] ?? []);
  for (const feature of next) {
    if (way.includes(feature)) throw new Error(`Features form a circle: ${[...way, feature].join(' → ')}`);
    refuseWayBack(arrows, [...way, feature]);
  }
}

/** Imports point down the layers. The rule's option names, for a feature, the features that it may import. */
module.exports = {
  meta: {
    type: 'problem',
    schema: [{ type: 'object', additionalProperties: { type: 'array', items: { type: 'string' } } }],
    messages: {
      upwards:
        'src/{{from}} lies below src/{{to}}. Move the piece down, or reach it through storeRegistry or by navigating.',
      sideways: '{{from}} is not built on {{to}}. Navigate there, or move the piece to features/shared.',
    },
  },

  create(context) {
    const [arrows = {}] = context.options;
    refuseWayBack(arrows);
    const from = placeOf(context.filename);
    const isTest = context.filename.includes('.test.');

    function check({ source, importKind, exportKind }) {
      const target = typeof source?.value === 'string' && resolveImport(source.value, context.filename);
      if (!target) return;
      const to = placeOf(target);
      // What reaches the stores through `storeRegistry` needs their types, and its tests need the real ones.
      if (to.layer === 'stores' && (isTest || (importKind ?? exportKind) === 'type')) return;

      if (levelOf(to.layer) > levelOf(from.layer)) {
        context.report({ node: source, messageId: 'upwards', data: { from: from.layer, to: to.layer } });
      } else if (from.feature && to.feature && from.feature !== to.feature) {
        if (arrows[from.feature]?.includes(to.feature)) return;
        context.report({ node: source, messageId: 'sideways', data: { from: from.feature, to: to.feature } });
      }
    }

    return { 'ImportDeclaration, ImportExpression, ExportNamedDeclaration, ExportAllDeclaration': check };
  },
};
