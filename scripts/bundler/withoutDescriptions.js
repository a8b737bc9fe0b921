/**
 * A Babel plug-in for the crash reporter's list of names, which gives each a constant, a getter and a
 * description: what is left is one object of names.
 */
module.exports = ({ types }) => ({
  visitor: {
    Program({ node }) {
      const values = new Map(
        node.body
          .flatMap((statement) => statement.declarations ?? [])
          .map(({ id, init }) => [id.name, init]),
      );
      const names = node.body
        .flatMap((statement) => statement.specifiers ?? [])
        .filter(({ local }) => types.isStringLiteral(values.get(local.name)))
        .map(({ local, exported }) => types.objectProperty(exported, values.get(local.name)));
      const list = types.memberExpression(types.identifier('module'), types.identifier('exports'));
      node.body = [
        types.expressionStatement(
          types.assignmentExpression('=', list, types.objectExpression(names)),
        ),
      ];
    },
  },
});
