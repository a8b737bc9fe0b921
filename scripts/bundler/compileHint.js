/** Chromium compiles a script that begins so on another thread, while it arrives. Others skip it. */
const HINT = '//# allFunctionsCalledOnLoad\n';

const oneLineDown = (sourceMap) => {
  const map = JSON.parse(sourceMap);
  for (const { offset } of map.sections) offset.line += 1;
  return JSON.stringify(map);
};

const firstScreens = /\/(__common|signedInStart|BottomNavigator|NewHome)-/;

const isOfStart = ({ type, filename, metadata }) =>
  type === 'js' && (!metadata.isAsync || firstScreens.test(filename));

/** For the scripts that a start in the browser runs: they would be compiled bit by bit, as they run. */
const addCompileHints = (artifacts) => {
  for (const script of artifacts.filter(isOfStart)) {
    script.source = HINT + script.source;
    const map = artifacts.find(({ filename }) => filename === `${script.filename}.map`);
    if (map) map.source = oneLineDown(map.source);
  }
};

module.exports = { addCompileHints };
