/** Chromium compiles a script that begins so on another thread, while it arrives. Others skip it. */
const HINT = '//# allFunctionsCalledOnLoad\n';

const oneLineDown = (sourceMap) => {
  const map = JSON.parse(sourceMap);
  return JSON.stringify({ ...map, mappings: `;${map.mappings}` });
};

const firstScreens = /\/(__common|OnBoarding|signedInStart|BottomNavigator|NewHome)-/;

const isOfStart = ({ type, filename, metadata }) =>
  type === 'js' && (!metadata.isAsync || firstScreens.test(filename));

/** For the scripts that a start in the browser runs: they would be compiled bit by bit, as they run. */
const withCompileHint =
  (serialize) =>
  async (entry, preModules, graph, options, ...rest) => {
    const bundle = await serialize(entry, preModules, graph, options, ...rest);
    if (graph.transformOptions.platform !== 'web' || !bundle.artifacts) return bundle;

    for (const script of bundle.artifacts.filter(isOfStart)) {
      script.source = HINT + script.source;
      const map = bundle.artifacts.find(({ filename }) => filename === `${script.filename}.map`);
      if (map) map.source = oneLineDown(map.source);
    }
    return bundle;
  };

module.exports = { withCompileHint };
