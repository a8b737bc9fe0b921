const HANDLER = /^(on[A-Z]|leadOn$|run$)/;

/** What hands the value of an expression on as its own. */
const passesOn = (parent, node) =>
  (parent.type === 'LogicalExpression' && parent.right === node) ||
  (parent.type === 'ConditionalExpression' && parent.test !== node);

const outermost = (node) => (passesOn(node.parent, node) ? outermost(node.parent) : node);

/** Nobody takes what a handler gives. */
const isHandler = (node) => {
  const { parent } = outermost(node);
  const holder = parent.type === 'JSXExpressionContainer' ? parent.parent : parent;
  return holder.type === 'JSXAttribute'
    ? HANDLER.test(holder.name.name)
    : holder.type === 'Property' && HANDLER.test(holder.key.name);
};

const functionAround = (node) => (/Function/.test(node.type) ? node : functionAround(node.parent));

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
  create: ({ sourceCode, report }) => {
    const isUsedAsHandler = (declaration) =>
      sourceCode
        .getDeclaredVariables(declaration)
        .some(({ references }) => references.some(({ identifier }) => isHandler(identifier)));

    const isDropped = (call) => {
      const node = outermost(call);
      const { parent } = node;
      const isGiven = parent.type === 'ReturnStatement' || parent.body === node;
      if (!isGiven) return parent.type === 'ExpressionStatement' || parent.operator === 'void';
      const giver = functionAround(parent);
      return isHandler(giver) || isUsedAsHandler(giver.parent);
    };

    return {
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
    };
  },
};
