/**
 * A script tells the crash reporter by a stack which source map is its own. Making one has the browser read the whole
 * script a second time, and only the script's address is taken from it.
 */
const nameByAddress = (artifacts) => {
  for (const script of artifacts.filter(({ type }) => type === 'js'))
    script.source = script.source.replace(
      'var stack=(new Error).stack;',
      'var stack="at "+document.currentScript.src+":1:1";',
    );
};

module.exports = { nameByAddress };
