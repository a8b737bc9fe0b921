/**
 * A Babel plug-in for the app's own modules. The bundler gives every export a getter, in case it changes;
 * a constant is simply assigned here, which spares thousands of functions to load and to compile.
 */
module.exports = ({ template, types }) => {
  const assign = template.statement('exports.NAME = NAME;');
  const markAsModule = template.statement(
    `Object.defineProperty(exports, '__esModule', { value: true });`,
  );
  const isConstant = ({ type, declaration }) =>
    type === 'ExportNamedDeclaration' && declaration?.kind === 'const' && !declaration.declare;

  const plain = ({ declaration }) => [
    declaration,
    ...Object.keys(types.getBindingIdentifiers(declaration)).map((NAME) => assign({ NAME })),
  ];

  return {
    visitor: {
      Program({ node }) {
        if (!node.body.some(isConstant)) return;
        node.body = [
          markAsModule(),
          ...node.body.flatMap((one) => (isConstant(one) ? plain(one) : one)),
        ];
      },
    },
  };
};
