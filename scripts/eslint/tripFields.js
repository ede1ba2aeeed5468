const findWait = require('./findWait');

/**
 * Refuses a store's method that writes a field about the selected trip once it has waited for something: by then
 * another trip may be selected.
 */
module.exports = {
  meta: { type: 'problem', schema: [] },
  create(context) {
    const { sourceCode } = context;
    const awaits = [];
    const writes = [];
    let tripFields = [];

    const valueOf = (node) =>
      node.type === 'Identifier' ? sourceCode.getScope(node).set.get(node.name)?.defs[0].node.init : node;
    const isInItsTrip = ({ callee }) =>
      new RegExp(`\\b${callee.name} = rememberTrip\\(`).test(sourceCode.text);

    return {
      'CallExpression[callee.name=defineStore] Property[key.name=ofTrip]'({ value }) {
        tripFields = valueOf(value)?.elements?.map((field) => field.value) ?? [];
      },
      AwaitExpression: (node) => void awaits.push(node),
      'AssignmentExpression[left.object.type=ThisExpression]': (node) => void writes.push(node),

      'Program:exit'() {
        for (const node of writes) {
          const { name } = node.left.property;
          if (!tripFields.includes(name) || !findWait(node, awaits, isInItsTrip)) continue;
          context.report({
            node,
            message: `Another trip may be selected by now. Write "${name}" in the request's onDone, or in rememberTrip.`,
          });
        }
      },
    };
  },
};
