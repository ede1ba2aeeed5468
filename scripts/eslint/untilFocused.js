const findWait = require('./findWait');

const MOVES = /^(goBack|navigate|push|replace|pop|popTo|popToTop|reset|dispatch)$/;

/** What the phone answers at once, or covers the whole app with. Nobody leaves the screen meanwhile. */
const SAFE_TO_AWAIT = /^(isLoggedIn|getLeadSource|writeItem|openCheckout)\(/;

/**
 * Refuses a screen that closes itself or leads on after a request without a look whether it is in front: when the
 * traveller has gone back meanwhile, it would close the screen beneath.
 */
module.exports = {
  meta: { type: 'problem', schema: [] },
  create(context) {
    const awaits = [];
    const looks = [];
    const moves = [];

    return {
      AwaitExpression: (node) =>
        void (SAFE_TO_AWAIT.test(context.sourceCode.getText(node.argument)) || awaits.push(node)),
      'Identifier[name=/^(untilFocused|isFocused)$/]': (node) => void looks.push(node),
      'CallExpression:matches([callee.object.name=navigation], [callee.object.property.name=navigation])': (
        node,
      ) => void (MOVES.test(node.callee.property.name) && moves.push(node)),

      'Program:exit'() {
        const isBetween = (wait, move) => (look) =>
          wait.range[0] < look.range[0] && look.range[1] < move.range[0];
        for (const node of moves) {
          const wait = findWait(node, awaits);
          if (!wait || looks.some(isBetween(wait, node))) continue;
          context.report({ node, message: 'The screen may be gone by now. Await untilFocused before this.' });
        }
      },
    };
  },
};
