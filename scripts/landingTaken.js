const HANDLER = /^(on[A-Z]|leadOn$|run$)/;

/** What hands the value of an expression on as its own. */
const passesOn = (parent, node) =>
  (parent.type === 'LogicalExpression' && parent.right === node) ||
  (parent.type === 'ConditionalExpression' && parent.test !== node);

const holderOf = (handler) =>
  handler.parent.type === 'JSXExpressionContainer' ? handler.parent.parent : handler.parent;

/** Nobody takes what a handler gives. */
const isHandler = (node) => {
  const { type, name, key } = holderOf(node);
  return type === 'JSXAttribute'
    ? HANDLER.test(name.name)
    : type === 'Property' && HANDLER.test(key.name);
};

const isDropped = (node) => {
  const { parent } = node;
  if (passesOn(parent, node)) return isDropped(parent);
  if (parent.type === 'ArrowFunctionExpression') return parent.body === node && isHandler(parent);
  return parent.type === 'ExpressionStatement' || parent.operator === 'void';
};

/**
 * Refuses the call of a function of `landings.ts` whose value nobody takes: it does nothing.
 *
 * @type {import('eslint').Rule.RuleModule}
 */
module.exports = {
  meta: {
    type: 'problem',
    schema: [],
    messages: { dropped: '{{name}} only says where it leads: `land` goes there.' },
  },
  create: ({ sourceCode, report }) => ({
    ImportDeclaration: (declaration) => {
      if (!/\/landings$/.test(declaration.source.value)) return;
      for (const { name, references } of sourceCode.getDeclaredVariables(declaration)) {
        if (name === 'land') continue;
        for (const { identifier } of references) {
          const isCalled = identifier.parent.callee === identifier;
          if (isCalled ? isDropped(identifier.parent) : isHandler(identifier))
            report({ node: identifier, messageId: 'dropped', data: { name } });
        }
      }
    },
  }),
};
