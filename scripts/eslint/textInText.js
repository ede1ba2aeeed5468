function isText(node) {
  switch (node.type) {
    case 'JSXText':
      // Blanks that hold a line break are dropped.
      return !/^\s*\n\s*$/.test(node.value);
    case 'Literal':
      return typeof node.value === 'number' || (typeof node.value === 'string' && node.value !== '');
    case 'TemplateLiteral':
      return true;
    case 'BinaryExpression':
      return node.operator === '+';
    case 'LogicalExpression':
      return isText(node.right);
    case 'ConditionalExpression':
      return isText(node.consequent) || isText(node.alternate);
    case 'JSXExpressionContainer':
      return isText(node.expression);
    case 'JSXFragment':
      return node.children.some(isText);
    default:
      return false;
  }
}

/** A phone crashes on a text that isn't drawn by `Text`. What draws the text it is given has "Text" in its name. */
module.exports = {
  meta: {
    type: 'problem',
    schema: [],
    messages: { bare: 'A phone crashes on a text in <{{name}}>. Wrap it in <Text>.' },
  },

  create: (context) => ({
    JSXElement({ openingElement, children }) {
      const name = context.sourceCode.getText(openingElement.name);
      if (/Text|^Fragment$/.test(name)) return;
      for (const node of children.filter(isText)) context.report({ node, messageId: 'bare', data: { name } });
    },
  }),
};
