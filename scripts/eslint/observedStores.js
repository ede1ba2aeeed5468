/** Refuses a component that reads a store while it is drawn and isn't an observer: it would not follow the store. */
module.exports = {
  meta: { type: 'problem', schema: [] },
  create(context) {
    const isFunction = ({ type }) =>
      /^(FunctionDeclaration|FunctionExpression|ArrowFunctionExpression)$/.test(type);
    const nameOf = ({ id, parent }) =>
      id?.name ?? (parent.type === 'VariableDeclarator' ? parent.id.name : undefined);
    const isObserver = ({ parent }) => parent.type === 'CallExpression' && parent.callee.name === 'observer';
    const isObservedLater = (name) => new RegExp(`observer\\(${name}\\)`).test(context.sourceCode.text);

    return {
      'Identifier[name=rootStore]'(node) {
        let drawn = node.parent;
        while (drawn && !isFunction(drawn)) drawn = drawn.parent;
        const name = drawn && nameOf(drawn);
        if (!/^[A-Z]/.test(name ?? '') || isObserver(drawn) || isObservedLater(name)) return;
        context.report({ node, message: 'A component that reads a store must be an observer.' });
      },
    };
  },
};
