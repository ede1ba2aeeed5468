const isFunction = ({ type }) => /^(FunctionDeclaration|(Function|ArrowFunction)Expression)$/.test(type);
const isLoop = ({ type }) => /^(For|While|DoWhile)/.test(type);
const isBranch = (node) => node.parent?.type === 'IfStatement' && node !== node.parent.test;
const lastOf = (branch) => (branch.type === 'BlockStatement' ? branch.body.at(-1) : branch);
const ends = (branch) => /^(Return|Throw)Statement$/.test(lastOf(branch)?.type);
const holds = (outer, { range }) => outer?.range[0] <= range[0] && range[1] <= outer.range[1];

/** The innermost node around this one that passes. */
function around(node, passes) {
  let found = node.parent;
  while (found && !passes(found)) found = found.parent;
  return found;
}

/**
 * What a node's turn has waited for: the last of the file's awaits that is over by then, or the function around it when
 * a promise calls that, as in `load().then(() => …)`. Other functions that are called back count as a part of the one
 * around them, unless `isSafe` says that the call takes care of it.
 */
function findWait(node, awaits, isSafe = () => false) {
  const scope = around(node, isFunction);
  if (!scope) return undefined;
  const loop = around(node, (outer) => outer === scope || isLoop(outer));
  const isOver = (one) => one.range[0] < node.range[1] || (loop !== scope && holds(loop, one));
  const isElsewhere = (one) =>
    around(node, ({ consequent, alternate }) => holds(alternate, node) && holds(consequent, one));
  const hasLeft = (one) => around(one, (branch) => isBranch(branch) && ends(branch) && !holds(branch, node));
  const last = awaits
    .filter((one) => around(one, isFunction) === scope && isOver(one) && !isElsewhere(one) && !hasLeft(one))
    .at(-1);
  if (last) return last;

  const { parent: call } = scope;
  if (call.type !== 'CallExpression' || isSafe(call)) return undefined;
  return /^(then|catch|finally)$/.test(call.callee.property?.name) ? scope : findWait(call, awaits, isSafe);
}

module.exports = findWait;
