/** A Babel plug-in for the crash reporter's list of names: nothing reads what it says about each. */
module.exports = () => ({
  visitor: {
    ObjectExpression({ node }) {
      node.properties = [];
    },
  },
});
