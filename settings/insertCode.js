const { CodeGenerator } = require('expo/config-plugins');

/** Writes code above the line of a phone's project that `anchor` finds, or so many lines below that. */
const insertCode = (step, tag, newSrc, anchor, offset = 0) => {
  const src = step.modResults.contents;
  const merged = CodeGenerator.mergeContents({ src, newSrc, tag, anchor, offset, comment: '//' });
  step.modResults.contents = merged.contents;
  return step;
};

module.exports = { insertCode };
