// Babel, with each file compiled once. Left to Jest, both platforms and all workers would compile it side by side.
const { existsSync, mkdirSync, readFileSync, renameSync, rmSync, writeFileSync } = require("node:fs");
const { join } = require("node:path");
const { createTransformer } = require("babel-jest");

/** A run that was ended leaves its marks behind. */
const LONGEST_WAIT_MS = 20_000;

const pause = (ms) => Atomics.wait(new Int32Array(new SharedArrayBuffer(4)), 0, 0, ms);

function tryToMark(mark) {
  try {
    writeFileSync(mark, "", { flag: "wx" });
    return true;
  } catch {
    return false;
  }
}

/** What the file holds. The first to ask makes it, and the others wait for that. */
function madeOnce(file, make) {
  const mark = `${file}.making`;
  const end = Date.now() + LONGEST_WAIT_MS;
  while (!existsSync(file) && !tryToMark(mark) && Date.now() < end) pause(3);
  if (existsSync(file)) return JSON.parse(readFileSync(file, "utf8"));
  try {
    const made = make();
    writeFileSync(`${file}.${process.pid}`, JSON.stringify(made));
    renameSync(`${file}.${process.pid}`, file);
    return made;
  } finally {
    rmSync(mark, { force: true });
  }
}

exports.createTransformer = (options) => {
  const babel = createTransformer(options);
  const forBoth = createTransformer({ ...options, caller: { ...options.caller, platform: "both" } });
  const keys = new Map();

  /** Outside a release, this name is all that Babel fills in for a platform. */
  function getCacheKey(source, path, run) {
    const compiler = source.includes("EXPO_OS") ? babel : forBoth;
    const key = compiler.getCacheKey(source, path, { ...run, configString: "" });
    keys.set(path, key);
    return key;
  }

  return {
    getCacheKey,
    process(source, path, run) {
      const folder = join(run.config.cacheDirectory, "compiled");
      mkdirSync(folder, { recursive: true });
      const key = keys.get(path) ?? getCacheKey(source, path, run);
      return madeOnce(join(folder, key), () => babel.process(source, path, run));
    },
  };
};
