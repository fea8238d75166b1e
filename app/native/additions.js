const { CodeGenerator } = require("expo/config-plugins");

/** Puts lines before the first one that matches their `anchor`, once for each tag, and stops where none does. */
const withLines = (source, additions) =>
  additions.reduce(
    (src, addition) => CodeGenerator.mergeContents({ offset: 0, ...addition, src, comment: "//" }).contents,
    source,
  );

exports.withLines = withLines;

/** The same as the step of a plugin that changes one source file. */
exports.adding =
  (additions) =>
  ({ modResults, ...rest }) => ({
    modResults: { ...modResults, contents: withLines(modResults.contents, additions) },
    ...rest,
  });
