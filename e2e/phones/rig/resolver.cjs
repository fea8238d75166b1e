const resolveForPhones = require("@react-native/jest-preset/jest/resolver");

/** Worklets have no second runtime here: their plain files run them on the one that there is. */
module.exports = (request, options) => {
  const isWorklets = `${options.basedir} ${request}`.includes("react-native-worklets");
  const extensions = options.extensions?.filter((extension) => !isWorklets || !extension.includes("native"));
  return resolveForPhones(request, { ...options, extensions });
};
