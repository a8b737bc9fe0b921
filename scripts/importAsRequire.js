// Jest runs CommonJS, where Node knows no import(): tests load the same modules with require().
module.exports = ({ template, types }) => {
  const load = template.expression(`
    Promise.resolve().then(() => {
      const loaded = require(MODULE);
      return loaded.__esModule ? loaded : { ...loaded, default: loaded };
    })
  `);
  return {
    visitor: {
      CallExpression(path) {
        if (!types.isImport(path.node.callee)) return;
        path.replaceWith(load({ MODULE: path.node.arguments[0] }));
      },
    },
  };
};
