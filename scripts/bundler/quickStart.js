const { commonChunkOnDemand } = require('./commonChunkOnDemand');
const { addCompileHints } = require('./compileHint');
const { nameByAddress } = require('./scriptNames');

/** All that the bundler does for a quick start. The bench's empty app gets the same. */
const withQuickStart = (config) => {
  // A module runs when it is first used: a start runs only what it shows.
  config.transformer.getTransformOptions = async () => ({
    transform: { experimentalImportSupport: true, inlineRequires: true },
  });

  const serialize = config.serializer.customSerializer;
  config.serializer.customSerializer = async (entry, preModules, graph, ...rest) => {
    const bundle = await serialize(entry, preModules, graph, ...rest);
    if (graph.transformOptions.platform === 'web' && bundle.artifacts) {
      nameByAddress(bundle.artifacts);
      addCompileHints(bundle.artifacts);
      commonChunkOnDemand(bundle.artifacts);
    }
    return bundle;
  };
  return config;
};

module.exports = { withQuickStart };
